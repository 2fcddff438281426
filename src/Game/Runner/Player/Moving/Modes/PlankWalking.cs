namespace Scamper.Game.Runner;

/// <summary>Over a narrow plank, one foot before the other.</summary>
sealed class PlankWalking(PlayerControl runner) : Running(runner)
{
    public override float SpeedMulti => 0.2f;

    public override void Animate() => Runner.modeCtrl?.playSlowWalk();
}
