namespace Scamper.Engine;

/// <summary>Marks a button that wants a finger that hammers, also one that has begun before the button came.</summary>
public sealed class HammeringTarget : Component;
