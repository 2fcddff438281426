namespace Scamper.Game.Spawning;

/// <summary>When a group appears: at the same distance as obstacles, at its own, or when the runner enters its volume.</summary>
public enum SpawnGroupTriggerType { 默认距离激活, 自定义距离激活, 触发器激活 }
