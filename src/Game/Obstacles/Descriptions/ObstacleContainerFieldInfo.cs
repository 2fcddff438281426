using Scamper.Game.LevelData;

namespace Scamper.Game.Obstacles;

/// <summary>Describes an <see cref="ObstacleContainer"/>. The stored record documents the fields.</summary>
public sealed class ObstacleContainerFieldInfo
{
    public int containerId;
    public ObstacleContainerType type;
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale;
    public bool openDistanceMode;
    public Vector3 center, size;
    public ActiveType activeType;
    public float activeDistance, moveSpeed;
    public Vector3 moveStart, moveEnd, PointB;
    public float rotationSmooth;
    public bool isLoop, AutoClose = true;
    public Vector3[]? splineNodePos;
    public Quaternion[]? splineNodeRot;

    /// <summary>Describes a container that an author has placed in a scene.</summary>
    public static ObstacleContainerFieldInfo CreateObstacleContainerInfo(ObstacleContainer container)
    {
        var (at, mover, box) = (container.Owner, container.Mover, container.Owner.Get<BoxCollider>());
        var info = new ObstacleContainerFieldInfo
        {
            containerId = container.containerId, type = container.type, center = box?.Centre ?? default, size = box?.Size ?? default,
            localPosition = at.LocalPosition, localRotation = at.LocalRotation, localScale = at.LocalScale,
            activeType = mover.activeType, activeDistance = mover.ActiveDistance, openDistanceMode = mover.openDistanceMode,
        };
        if (mover is MoveObstacleAttribute line)
        {
            (info.moveStart, info.moveEnd, info.PointB) = (line.pointA, line.pointB, line.PointB);
            (info.moveSpeed, info.rotationSmooth, info.isLoop) = (line.Speed, line.RoationSmooth, line.isLoop);
        }
        else if (mover is SplineObstacleAttribute curve)
        {
            (info.isLoop, info.AutoClose, info.moveSpeed) = (curve.isLoop, curve.AutoClose, curve.speed);
            (info.splineNodePos, info.splineNodeRot) = curve.NodePoses("移动障碍容器没有设置引导点，containerID = " + container.containerId);
        }
        return info;
    }

    public ObstacleContainerFieldInfoData Serialize() => StoredForm.From(this, new ObstacleContainerFieldInfoData());

    public void Deserialize(ObstacleContainerFieldInfoData data) => StoredForm.From(data, this);
}
