namespace Scamper.Game.LevelData;

public enum ObstacleMoreState { 初始化 = 0, 激活 = 1 }

public enum ObstacleMoreItemType { 显示 = 0, 隐藏 = 1, 移动 = 2, 旋转 = 3, 动画 = 4 }

/// <summary>A step of an obstacle that follows a script.</summary>
public sealed class ObstacleMoreData : IDataSerializable
{
    public ObstacleMoreState state;
    public float gapTime;
    public ObstacleMoreItemType type;

    /// <summary>How far the step moves or turns its target.</summary>
    public Vector3 Vec;
    public float time;
    public string? str;

    public SceneObject? target { get; set; }

    public void SetData(ObstacleMoreData other) => RecordFields.Copy(other, this);
}

public sealed class ObstacleMoreDataFactory : DefaultDataSerializableFactory<ObstacleMoreData>;
