namespace Scamper.Game.LevelData;

/// <summary>A round volume that offers an item or a story.</summary>
public sealed class GamePushItemData : IDataSerializable
{
    public int pushType, id, storyId;
    public float wingAnimDistance;
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale;
    public float radius;
    public Vector3 center;
}

public sealed class GamePushItemFactory : DefaultDataSerializableFactory<GamePushItemData>;
