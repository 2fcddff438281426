namespace Scamper.Game.Spawning;

/// <summary>A reward for picking something up.</summary>
public sealed class PickupData
{
    public GamePickUpType type = GamePickUpType.积分;
    public int num;
}
