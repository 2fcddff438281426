namespace Scamper.Game.Spawning;

/// <summary>The right to give something back to the pool. It ends when that has been lent to somebody else.</summary>
/// <param name="Turn">How many times the pool had lent anything by then.</param>
public readonly record struct SpawnLease(SceneObject? Object, int Turn);
