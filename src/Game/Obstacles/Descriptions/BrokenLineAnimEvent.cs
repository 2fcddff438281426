namespace Scamper.Game.Obstacles;

/// <summary>Whether the next entry of a clip sequence starts when the clip has ended, or at the next corner.</summary>
public enum BrokenLineType { 动画播放完触发, 折点触发 }

/// <summary>An entry in the clip sequence of a polyline obstacle.</summary>
public sealed class BrokenLineAnimEvent
{
    public BrokenLineType type;
    public string? animName;
    public float animSpeed;
    public bool loop;

    /// <summary>Units a second along the line while this entry is current.</summary>
    public float moveSpeed;

    public bool isExpend;
}
