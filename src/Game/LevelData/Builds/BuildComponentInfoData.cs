namespace Scamper.Game.LevelData;

/// <summary>How a decoration moves.</summary>
public sealed class BuildComponentInfoData : IDataSerializable
{
    /// <summary>0 to a target, 1 round itself, 2 not at all.</summary>
    public int moveType;

    /// <summary>The axis: 0 x, 1 y, 2 z.</summary>
    public int rotateType;
    public int cameraParamType;
    public Vector3 target;
    public float speed, acceration;

    /// <summary>How near the runner must be.</summary>
    public float activeDis;
    public ObstacleAnimClipData? animClip;
}

public sealed class BuildComponentFactory : DefaultDataSerializableFactory<BuildComponentInfoData>;
