namespace Scamper.Game.Obstacles;

/// <summary>Whether a mover's way is kept in the world, or below the obstacle and goes with it.</summary>
public enum MoveSpaceType { 相对世界位置移动, 相对局部位置移动 }
