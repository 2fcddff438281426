using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>A tiger or a seal that waits to be ridden. The road has to end the ride.</summary>
public sealed class TigerDriveItem : RoadItem
{
    public enum DriveAnimalType { 骑老虎, 骑海豹 }

    public DriveAnimalType type;

    /// <summary>The chance that it is there, from 0 to 1.</summary>
    public float rate = 1;

    public void SetVisible(bool visible) => ShowChild(visible);

    protected override bool IsPresent() => rate >= 1 || Dice.Value < rate;

    protected override void GiveTo(PlayerControl runner) => runner.StartTigerDrive(type == DriveAnimalType.骑老虎);
}
