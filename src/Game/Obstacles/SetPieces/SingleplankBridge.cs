namespace Scamper.Game.Obstacles;

/// <summary>Marks a plank bridge. It has no behaviour.</summary>
public sealed class SingleplankBridge : Component;
