namespace Scamper.Game.LevelData;

/// <summary>Lets an obstacle act at a keyframe just when the runner arrives.</summary>
public sealed class KeyframeAnimAttributeData : IDataSerializable
{
    /// <summary>0 only walks, 1 also plays the keyframe's clip.</summary>
    public int keyframeAnimType;
    public int keyframe, totalFrame;
    public float time;
    public string? runAnimName, keyframeAnimName;

    /// <summary>The runner's speed that the timing counts on.</summary>
    public float playerSpeed;

    /// <summary>Where on the road the keyframe lies.</summary>
    public int wayPointIndex;
    public float deltaDistance;
    public Vector3 position;
}

public sealed class KeyframeAnimAttributeFactory : DefaultDataSerializableFactory<KeyframeAnimAttributeData>;
