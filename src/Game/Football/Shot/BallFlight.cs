namespace Scamper.Game.Football;

/// <summary>The curve of a kicked ball: through a catch point at the flight time, and on into the net.</summary>
public readonly struct BallFlight
{
    readonly Vector3 start, forward, right;

    // To the right, up and forward.
    readonly Vector3 speed, acceleration;

    /// <param name="heading">The kicker's forward axis, along which the net's distance is measured.</param>
    /// <param name="shift">How far the curve bulges to the side.</param>
    /// <param name="height">How far its peak lies above the catch point.</param>
    public BallFlight(ShotSetup setup, Vector3 start, Vector3 heading, Vector3 catchPoint, float shift, float height)
    {
        var way = catchPoint - start;
        var time = setup.ballFlyTime;
        var level = way with { Y = 0 };
        this.start = start;
        forward = level.Normalized();
        right = Vector3.Cross(Maths.Up, forward);
        var toNet = setup.shootInDistance / Vector3.Dot(heading, forward);
        try
        {
            speed = new(Ballistics.GetStartSpeed(0, shift, time), Ballistics.GetStartSpeed(way.Y, way.Y + height, time), setup.startSpeedForward);
            acceleration = new(
                Ballistics.GetAccelerate(speed.X, 0, time), Ballistics.GetAccelerate(speed.Y, way.Y, time),
                Ballistics.GetAccelerate(speed.Z, level.Length(), time));
            NetTime = Ballistics.GetTotalTime(toNet, speed.Z, acceleration.Z);
            if (acceleration.Y >= 0) throw new ArgumentException("The ball never comes down");
            if (speed.Z + time * acceleration.Z is < 0 and var end) Fault = $"错误：末速度={end},初速度至多为: {2 * level.Length() / time}";
        }
        catch (ArgumentException failure)
        {
            // A plain throw at the catch point.
            var gravity = setup.ballBounceData.bounceGravity;
            speed = new(0, way.Y / time + gravity * time / 2, level.Length() / time);
            acceleration = new(0, -gravity, 0);
            (NetTime, Fault) = (toNet / speed.Z, failure.Message);
        }
    }

    /// <summary>The seconds until the ball is at the back of the net.</summary>
    public float NetTime { get; }

    /// <summary>What is wrong with the values that the flight was made from, or null. It can be flown in either case.</summary>
    public string? Fault { get; }

    /// <summary>How far the ball is above the kick; never below it.</summary>
    public float HeightAt(float time) => MathF.Max(0, Offset(time).Y);

    public Vector3 At(float time) => start + Across(time) + Maths.Up * Offset(time).Y;

    /// <summary>The ball of a goal: the net stops it, and it drops there.</summary>
    public Vector3 NettedAt(float time) => start + Across(MathF.Min(time, NetTime)) + Maths.Up * HeightAt(time);

    Vector3 Across(float time) => right * Offset(time).X + forward * Offset(time).Z;

    Vector3 Offset(float time) => speed * time + acceleration * (time * time / 2);
}
