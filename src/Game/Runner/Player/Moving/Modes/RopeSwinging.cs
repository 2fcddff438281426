using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>The rope section of a road, in which <see cref="PlayerRopeFlap"/> moves and animates him.</summary>
sealed class RopeSwinging(PlayerControl runner) : Movement(runner)
{
    public override void Leave()
    {
        Runner.ropeFlap.Clear();
        // A remote's "up" holds the rope and also arrives as a gesture, which would become a jump after the landing.
        Runner.SetGestureId(Gesture.none);
    }

    public override void Animate() { }

    public override void Step() => Runner.ropeFlap.OnUpdate();

    /// <summary>A line leads the runner over the gap, which ends the swing.</summary>
    public override void StepOnLine()
    {
        Runner.ropeFlap.OnFinished();
        base.StepOnLine();
    }
}
