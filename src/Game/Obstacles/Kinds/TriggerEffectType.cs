namespace Scamper.Game.Obstacles;

/// <summary>Whether an obstacle turns transparent once the runner has jumped it or slid under it.</summary>
public enum TriggerEffectType { 无, 半透明效果 }

/// <summary>Whether only that obstacle does so, or all within a radius.</summary>
public enum TriggerEffectRangeType { 仅自身, 范围影响 }
