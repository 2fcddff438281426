namespace Scamper.Game.Obstacles;

/// <summary>Where a runner is revived after this obstacle: in place, or at its revive point.</summary>
public enum ResurrectionType { 原地复活, 自定义点复活 }
