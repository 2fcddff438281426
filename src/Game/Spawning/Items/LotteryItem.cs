using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>One more turn of the lottery.</summary>
public sealed class LotteryItem : RoadItem
{
    protected override void GiveTo(PlayerControl runner)
    {
        runner.effects.createAwardSpard();
        MobbleGameManager.Meta?.AddLotteryNum(1);
    }
}
