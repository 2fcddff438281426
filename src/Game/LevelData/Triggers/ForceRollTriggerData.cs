/*
 * Holds a box volume and its switch; a new record has open false and zero scale and size until
 * they are filled in.
 */
namespace Scamper.Game.LevelData;

/// <summary>A volume that makes the runner slide.</summary>
public sealed class ForceRollTriggerData : IDataSerializable
{
    public bool open;
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale;
    public Vector3 colcenter, colsize;
}

public sealed class ForceRollTriggerDataFactory : DefaultDataSerializableFactory<ForceRollTriggerData>;
