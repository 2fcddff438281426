namespace Scamper.Game.Spawning;

/// <summary>Says which path of a road somebody is on who stands on this decoration. It belongs on the object that has the collider.</summary>
public sealed class BuildPathSelect : Component
{
    /// <summary>0 is the path of the road itself.</summary>
    public int pathId;
}
