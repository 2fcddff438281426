using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>The nose of a fork. A runner who chooses neither way is hurt and sent down one of them.</summary>
public sealed class ForkDeadTrigger : RoadTrigger
{
    public List<StartSpline> splines = [];

    /// <summary>Sends the runner down a random way.</summary>
    public void Resurrection()
    {
        if (splines.Count > 0) Dice.Pick(splines).TriggerResult();
    }

    protected override void Meet(PlayerControl runner)
    {
        // A runner who has grazed a gate first is on his way already.
        if (!splines.Exists(static way => way.IsTriggered)) runner.Wounds.ForkHurt(Resurrection);
    }
}
