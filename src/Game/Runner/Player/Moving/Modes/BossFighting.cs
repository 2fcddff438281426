namespace Scamper.Game.Runner;

/// <summary>The run during a boss fight. The runner brakes to his base speed, as he does for a slower road.</summary>
sealed class BossFighting(PlayerControl runner) : NormalRunning(runner)
{
    public override bool IsFight => true;

    public override float WantedPace => Runner.speed;
}
