namespace Scamper.Game.LevelData;

/// <summary>A volume that tells a story.</summary>
public sealed class StoryControlData : IDataSerializable
{
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale;
    public Vector3 center, size;
    public int storyID;

    /// <summary>The story begins after a while instead of at once.</summary>
    public bool openTimeTrigger;
    public float time;
}

public sealed class StoryControlFactory : DefaultDataSerializableFactory<StoryControlData>;
