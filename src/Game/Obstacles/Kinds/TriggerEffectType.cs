namespace Scamper.Game.Obstacles;

/// <summary>What an obstacle shows that was avoided as it wants to be: nothing, or that it can be seen through.</summary>
public enum TriggerEffectType { 无, 半透明效果 }

/// <summary>Whether the obstacle alone shows that, or all around it too.</summary>
public enum TriggerEffectRangeType { 仅自身, 范围影响 }
