namespace Scamper.Game.Obstacles;

/// <summary>A clip of an obstacle, and how it is played.</summary>
public sealed class ObstacleAnimClip
{
    /// <summary>The clip's name. Where one loop is followed by another, both names joined by a comma.</summary>
    public string? name;
    public float speed = 1;
    public WrapMode wrapMode;

    /// <summary>In a list of clips: when this one starts.</summary>
    [Unstored] public float startTime;
}
