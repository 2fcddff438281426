namespace Scamper.Game.Runner;

/// <summary>The rope section of a road, in which <see cref="PlayerRopeFlap"/> moves and animates him.</summary>
sealed class RopeSwinging(PlayerControl runner) : Movement(runner)
{
    public override void Leave() => Runner.ropeFlap.Clear();

    public override void Animate() { }

    public override void Step() => Runner.ropeFlap.OnUpdate();

    /// <summary>A line has taken him over the gap.</summary>
    public override void StepOnLine()
    {
        Runner.ropeFlap.OnFinished();
        Runner.StepOnLine();
    }
}
