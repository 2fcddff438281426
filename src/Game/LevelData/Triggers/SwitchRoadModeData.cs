namespace Scamper.Game.LevelData;

/// <summary>A volume that changes the way of running.</summary>
public sealed class SwitchRoadModeData : IDataSerializable
{
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale;
    public Vector3 center, size;
    public int roadType;
}

public sealed class SwicthRoadModeFactory : DefaultDataSerializableFactory<SwitchRoadModeData>;
