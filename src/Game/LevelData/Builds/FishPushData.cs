namespace Scamper.Game.LevelData;

/// <summary>A volume in which something of a numbered kind pushes the runner.</summary>
public sealed class FishPushData : IDataSerializable
{
    public int type;
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale;
    public Vector3 colliderCenter, colliderSize;
}

public sealed class FishPushFactory : DefaultDataSerializableFactory<FishPushData>;
