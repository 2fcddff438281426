namespace Scamper.Game.Spawning;

/// <summary>A component without state or behaviour, which scenes may carry.</summary>
public sealed class PhysicControl : Component;
