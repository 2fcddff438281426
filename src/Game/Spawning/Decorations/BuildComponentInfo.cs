using Scamper.Game.Obstacles;

namespace Scamper.Game.Spawning;

/// <summary>How a decoration moves; see <see cref="BuildComponent"/>.</summary>
public sealed class BuildComponentInfo
{
    public int moveType, rotateType, cameraParamType;
    public Vector3 target;
    public float speed, acceration, activeDis;
    public ObstacleAnimClip? animClip;
}
