namespace Scamper.Game.Spawning;

/// <summary>Whether authors have laid a group along a curve or by hand.</summary>
public enum SpawnGroupType { 曲线, 手动 }
