namespace Scamper.Game.Spawning;

/// <summary>How a thing arrives: it is there, it comes down evenly, or it flies in a curve.</summary>
public enum SpawnGroupEffectType { 原地生成, 匀速下落, 抛物线 }
