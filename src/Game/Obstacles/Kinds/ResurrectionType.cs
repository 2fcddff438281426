namespace Scamper.Game.Obstacles;

/// <summary>Where the runner goes on whom an obstacle has stopped: where he is, or at a point that it names.</summary>
public enum ResurrectionType { 原地复活, 自定义点复活 }
