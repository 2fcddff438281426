using Scamper.Game.LevelData;

namespace Scamper.Game.Obstacles;

/// <summary>Describes what carries several obstacles and moves them together; the stored record tells the fields.</summary>
public sealed class ObstacleContainerFieldInfo
{
    public int containerId, type;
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

    public ObstacleContainerFieldInfoData Serialize() => StoredForm.From(this, new ObstacleContainerFieldInfoData());

    public void Deserialize(ObstacleContainerFieldInfoData data) => StoredForm.From(data, this);
}
