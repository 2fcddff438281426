/*
 * Holds plain values that RecordFields passes in declaration order; a new record is shown, with a
 * showRate of 1 and a collider one unit wide.
 */
namespace Scamper.Game.LevelData;

/// <summary>A place where a buff appears.</summary>
public sealed class BuffPropInfoData : IDataSerializable
{
    public int type;
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale;
    public int spawnID;
    public float buffKeepDuration;
    public float showRate = 1;
    public Vector3 colliderSize = Vector3.One;
    public bool isShow = true;
}

public sealed class BuffPropInfoFactory : DefaultDataSerializableFactory<BuffPropInfoData>;
