using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>Tells the runner that he has tripped over something.</summary>
public sealed class TripObstacle : RoadTrigger
{
    protected override void Meet(PlayerControl runner) => runner.Wounds.TripByObstacle();
}
