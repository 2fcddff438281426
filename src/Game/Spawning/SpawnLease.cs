namespace Scamper.Game.Spawning;

/// <summary>The right to return an object to the pool. It expires when the object is lent again.</summary>
/// <param name="Turn">How many times the pool had lent anything by then.</param>
public readonly record struct SpawnLease(SceneObject? Object, int Turn);
