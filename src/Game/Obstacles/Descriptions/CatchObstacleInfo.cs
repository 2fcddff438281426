namespace Scamper.Game.Obstacles;

/// <summary>Where an obstacle holds what it throws or has caught; the rotation is in degrees.</summary>
public sealed class CatchObstacleInfo
{
    public Vector3 localPosition, localRotation, localScale;
}
