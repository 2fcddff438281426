/*
 * Holds plain values for one prop's place; a new record is shown, with a showRate and a
 * colliderRadius of 1, but zero scale.
 */
namespace Scamper.Game.LevelData;

/// <summary>A place where a prop appears.</summary>
public sealed class PropSpawnInfoData : IDataSerializable
{
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale;
    public int spawnID;
    public float duration;
    public float colliderRadius = 1;
    public float showRate = 1;
    public bool isShow = true;
}

public sealed class PropSpawnInfoFactory : DefaultDataSerializableFactory<PropSpawnInfoData>;
