namespace Scamper.Game.Spawning;

/// <summary>Obstacles, pickups, and power-ups: each kind has a list of templates, numbered from 1.</summary>
public enum SpawnType { 障碍物, 收集物, 道具 }
