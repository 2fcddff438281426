namespace Scamper.Game.Obstacles;

/// <summary>When an obstacle throws its particles: never, when the runner is near, when he touches it, or at the end of its way.</summary>
public enum ParticleType { 无, 距离触发, 碰撞触发, 移动到终点触发 }
