namespace Scamper.Game.Obstacles;

/// <summary>When an obstacle is heard: never, all the time, at a moment of its clip, when the runner touches it, when he is near,
/// or while it moves and when it arrives.</summary>
public enum ObstacleAudioType { 无, 无限循环, 动画触发, 碰撞触发, 距离触发, 移动循环加终点触发 }
