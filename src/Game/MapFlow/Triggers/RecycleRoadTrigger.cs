namespace Scamper.Game;

/// <summary>The place on a loop from which the road below it is out of sight.</summary>
public sealed class RecycleRoadTrigger : Component;
