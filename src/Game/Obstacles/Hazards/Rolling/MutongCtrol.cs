namespace Scamper.Game.Obstacles;

/// <summary>A barrel that rolls along the road on a character controller, so that it follows slopes.</summary>
public sealed class MutongCtrol : GunshiControl
{
    /// <summary>The downward speed that keeps it on the ground.</summary>
    const float Press = 100;

    public override bool FollowsSlopes => true;

    protected override void Roll()
    {
        if (Runs && IsRunnerNear && Body is CharacterController ctrol) ctrol.Move(Owner.Rotation.Turn(new(0, -Press, speed)) * Clock.Delta);
    }
}
