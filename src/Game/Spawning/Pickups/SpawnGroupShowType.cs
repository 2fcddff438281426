namespace Scamper.Game.Spawning;

/// <summary>Whether the pickups of a group appear at once or one after another.</summary>
public enum SpawnGroupShowType { 同时出现, 顺序出现 }
