namespace Scamper.Game.LevelData;

/// <summary>How a stored clip goes on when it has ended.</summary>
public enum AnimationWrapMode { Default = 0, Once = 1, Clamp = 1, Loop = 2, PingPong = 4, ClampForever = 8 }

/// <summary>One of several parts of an obstacle that move by themselves.</summary>
public sealed class ObstacleMultiAnimData : IDataSerializable
{
    public Vector3 animTargetPos;
    public bool isActive;

    /// <summary>The wait before the next part.</summary>
    public float nextTime = 0.2f;

    /// <summary>Whether the part shows before and after it is set off.</summary>
    public bool defShow = true, activeShow = true;
    public string? animName = "";
    public float speed = 1;
    public AnimationWrapMode wrapMode = AnimationWrapMode.Once;
    public bool isMove;
    public Vector3 moveVec;
    public float moveTime = 0.8f;
    public bool isRot;
    public Vector3 rotVec;
    public float rotTime = 0.8f;

    public SceneObject? animTarget { get; set; }

    public void SetData(ObstacleMultiAnimData other) => RecordFields.Copy(other, this);
}

public sealed class ObstacleMultiAnimDataFactory : DefaultDataSerializableFactory<ObstacleMultiAnimData>;
