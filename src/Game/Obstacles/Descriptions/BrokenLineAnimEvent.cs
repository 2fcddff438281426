namespace Scamper.Game.Obstacles;

/// <summary>What an obstacle does at a corner of its way; the stored record tells the fields.</summary>
public sealed class BrokenLineAnimEvent
{
    public int type;
    public string? animName;
    public float animSpeed;
    public bool loop;
    public float moveSpeed;
    public bool isExpend;
}
