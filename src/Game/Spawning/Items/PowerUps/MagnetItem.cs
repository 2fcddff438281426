using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>Starts the magnet. <c>PropManager</c> decides how long it lasts.</summary>
public sealed class MagnetItem : RoadItem
{
    public bool isRandom = true;

    protected override bool IsPresent() => !isRandom || IsDrawn();

    protected override void GiveTo(PlayerControl runner)
    {
        Sparkle(runner);
        MobbleGameManager.Meta?.StartMagnet();
    }
}
