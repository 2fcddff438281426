/*
 * Throws the obstacle along a direction fixed at the touch: Touch stores the course and calls
 * TakeOff, then the inherited Step calls Fly until Length has passed.
 */
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>The runner kicks it out of his way.</summary>
sealed class KnockedAway(ObstacleComponent obstacle) : FlyingResult(obstacle)
{
    Vector3 moveDirection, up;
    float rise;

    protected override float Length
    {
        get
        {
            var clip = Data.triggerAnimClip.name;
            return !string.IsNullOrEmpty(clip) && Obstacle.anim is { } clips && clips.Has(clip) ? clips[clip].Length : FlightTime;
        }
    }

    public override void Touch(PlayerControl runner)
    {
        moveDirection = Maths.Euler(0, Data.shiftAngle, 0).Turn(runner.Owner.Forward);
        up = runner.Owner.Up;
        rise = Data.upSpeed;
        TakeOff();
    }

    protected override void Fly()
    {
        // Gravity comes off before the move: with upSpeed 10, gravity 20 and a 0.1 s frame, the
        // first step rises at 8.
        rise -= Data.gravity * Clock.Delta;
        Obstacle.ObstacleTrans.Position += (moveDirection * Data.flySpeed + up * rise) * Clock.Delta;
    }
}
