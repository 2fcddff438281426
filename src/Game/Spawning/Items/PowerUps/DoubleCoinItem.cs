using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>Makes coins count double. A random one appears only while no power-up is active.</summary>
public sealed class DoubleCoinItem : RoadItem
{
    public bool isRandom = true;

    protected override bool IsPresent() => !isRandom || IsDrawn() && MobbleGameManager.Meta?.GetPropTime(PropType.DoubleCoin) == 0;

    protected override void GiveTo(PlayerControl runner)
    {
        Sparkle(runner);
        MobbleGameManager.Meta?.StartDoubleCoin();
    }
}
