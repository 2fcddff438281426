namespace Scamper.Game.Spawning;

/// <summary>Names the track that a runner standing on this decoration is on. It belongs on the object with the collider.</summary>
public sealed class BuildPathSelect : Component
{
    /// <summary>0 is the path of the road itself.</summary>
    public int pathId;
}
