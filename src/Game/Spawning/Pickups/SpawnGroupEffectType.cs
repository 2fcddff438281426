namespace Scamper.Game.Spawning;

/// <summary>How a pickup arrives: at once, by an even descent, or along a parabola.</summary>
public enum SpawnGroupEffectType { 原地生成, 匀速下落, 抛物线 }
