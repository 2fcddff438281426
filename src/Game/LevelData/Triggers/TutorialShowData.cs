/*
 * Holds a sphere and a lesson type without defaults, so a new record has zero scale and radius
 * until they are filled in.
 */
namespace Scamper.Game.LevelData;

/// <summary>A round volume that shows a lesson.</summary>
public sealed class TutorialShowData : IDataSerializable
{
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale;
    public float radius;
    public Vector3 center;
    public int type;
}

public sealed class TutorialShowFactory : DefaultDataSerializableFactory<TutorialShowData>;
