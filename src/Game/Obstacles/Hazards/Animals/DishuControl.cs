using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>A mole that pops up when the runner is near.</summary>
public sealed class DishuControl : Hazard
{
    /// <summary>How near the runner must be at the start of a run.</summary>
    public float activeDis = 1000;

    /// <summary>The idle clip and the pop-up clip.</summary>
    public string ani1 = "", ani2 = "";

    bool isTriggered;

    /// <summary>Opens the collider until the road is laid again, for the chaser.</summary>
    public void SetTrigger()
    {
        isTriggered = true;
        Open(true);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        isTriggered = false;
        ani.TryPlay(ani1);
    }

    protected override void Step()
    {
        if (Master.gameState != GameState.Die) ani.TryPlay(IsRunnerWithin(Grown(activeDis)) ? ani2 : ani1);
        if (!isTriggered) Open(IsRunnerOutOfReach);
    }
}
