namespace Scamper.Game.Runner;

/// <summary>Walking slowly over a narrow plank.</summary>
sealed class PlankWalking(PlayerControl runner) : Running(runner)
{
    public override float SpeedMulti => 0.2f;

    public override void Animate() => Runner.modeCtrl?.playSlowWalk();
}
