namespace Scamper.Game.Spawning;

/// <summary>The reward of a pickup.</summary>
public sealed class PickupData
{
    public GamePickUpType type = GamePickUpType.积分;
    public int num;
}
