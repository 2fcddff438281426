using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>Makes coins count double. One that is drawn is only there while no power-up is at work.</summary>
public sealed class DoubleCoinItem : RoadItem
{
    public bool isRandom = true;

    protected override bool IsPresent() => !isRandom || IsDrawn() && MetaGame.Current?.GetPropTime(PropType.DoubleCoin) == 0;

    protected override void GiveTo(PlayerControl runner)
    {
        Sparkle(runner);
        MetaGame.Current?.StartDoubleCoin();
    }
}
