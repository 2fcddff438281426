namespace Scamper.Game.Obstacles;

/// <summary>How an obstacle moves: not at all, between two points, along a curve, or along a broken line.</summary>
public enum ObstacleType { 静态障碍, 两点移动, 曲线移动, 折线移动 }
