using Scamper.Game.MapFlow;

namespace Scamper.Game.Runner;

/// <summary>The glide above the rainbow road's path, without a mount. However it ends, the runner returns to the road that he left.</summary>
sealed class RainbowGliding(PlayerControl runner) : Gliding(runner)
{
    public override void Enter()
    {
        LeaveLine();
        Runner.Steps.End();
        Runner.modeCtrl?.StopAllRoutines();
    }

    public override void Leave()
    {
        Runner.effects.ShowAccSpark(false);
        if (MapManager.Instance is not { IsOnBonusRoad: true } chain) return;
        Runner.Detours.ReturnFromBonusRoad();
        chain.Bonus.destroyFuliRoad();
    }

    public override void Animate()
    {
        Runner.modeCtrl?.PlayGlide();
        Runner.effects.ShowAccSpark(true);
    }

    public override void Step()
    {
        Runner.NormalRun(isSteered: false);
        LeaveLine();
    }

    public override void StepOnLine()
    {
        RiseFromLine(0);
        Steer();
    }
}
