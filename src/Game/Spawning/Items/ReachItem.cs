using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>Counts as reached at each contact.</summary>
public sealed class ReachItem : RoadTrigger
{
    public int itemId;

    protected override void Meet(PlayerControl runner) => runner.ReachItems(itemId);
}
