/*
 * Checks for a tap while the obstacle rests, then flies it backwards and up through the inherited
 * Step.
 */
namespace Scamper.Game.Obstacles;

/// <summary>The player taps it out of the way, as long as it is at rest.</summary>
sealed class TappedAway(ObstacleComponent obstacle) : FlyingResult(obstacle)
{
    const float Reach = 100;

    protected override float Length => FlightTime;

    public override void Step()
    {
        // Taking off before base.Step makes the first move fall in the same frame as the tap.
        if (!Obstacle.isTriggered && Obstacle.Animator.isCanbeTap && IsTapped()) TakeOff();
        base.Step();
    }

    bool IsTapped()
    {
        if (!Pointer.Down && Pointer.Touches.Count < 2 || Camera.Main is not { } camera) return false;
        var (from, direction) = camera.RayThrough(Pointer.Position / Canvas.ScreenSize);
        return Physics.Ray(from, direction, Reach, out var hit) && hit.Object.GetAbove<ObstacleComponent>() == Obstacle;
    }

    protected override void Fly()
    {
        var body = Obstacle.ObstacleTrans;
        // Backward is brought into the body's space because the whole velocity is turned out again
        // below; the upward part therefore follows the body's tilt.
        var back = Quaternion.Conjugate(body.Rotation).Turn(-Obstacle.Owner.Forward);
        var velocity = back * Data.flySpeed + Maths.Up * (Data.upSpeed - Time * Data.gravity);
        body.Position += body.Rotation.Turn(velocity) * Clock.Delta;
    }
}
