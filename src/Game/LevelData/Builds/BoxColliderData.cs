/*
 * Holds the pose and box of a named volume; BuildGroupData keeps a list of these and names
 * BoxColliderFactory for it.
 */
namespace Scamper.Game.LevelData;

/// <summary>A volume with a name.</summary>
public sealed class BoxColliderData : IDataSerializable
{
    public string? name;
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale;
    public Vector3 colliderCenter, colliderSize;
}

public sealed class BoxColliderFactory : DefaultDataSerializableFactory<BoxColliderData>;
