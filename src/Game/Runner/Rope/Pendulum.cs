namespace Scamper.Game.Runner;

/// <summary>The arc of one swing: it speeds up evenly until the lowest point and slows down evenly behind it.</summary>
public readonly struct Pendulum
{
    readonly float length, startSpeed, accelerate, arcLength, accTime, maxSpeed;

    /// <param name="offset">From the runner to the anchor: ahead and up.</param>
    public Pendulum(Vector2 offset, float startSpeed, float accelerate)
    {
        length = offset.Length();
        this.startSpeed = startSpeed;
        this.accelerate = accelerate;
        AccAngle = MathF.Atan2(offset.X, offset.Y) / Maths.Radians;
        arcLength = AccAngle * Maths.Radians * length;
        maxSpeed = MathF.Sqrt(MathF.Max(0, startSpeed * startSpeed + 2 * accelerate * arcLength));
        accTime = 2 * arcLength / (startSpeed + maxSpeed);
    }

    /// <summary>Degrees from the throw to the lowest point.</summary>
    public float AccAngle { get; }

    /// <summary>Whether the swing has come to a stop by then.</summary>
    public bool HasStopped(float time) => maxSpeed - accelerate * (time - accTime) < 0 && time > accTime;

    /// <summary>Degrees travelled since the throw.</summary>
    public float AngleAt(float time)
    {
        var down = MathF.Min(time, accTime);
        var up = MathF.Max(0, time - accTime);
        return (startSpeed * down + maxSpeed * up + 0.5f * accelerate * (down * down - up * up)) / length / Maths.Radians;
    }

    public float SpeedAt(float angle) =>
        MathF.Sqrt(MathF.Max(0, maxSpeed * maxSpeed - 2 * accelerate * MathF.Abs(angle * Maths.Radians * length - arcLength)));

    /// <summary>The runner's place from where he threw, as he sees it.</summary>
    public Vector3 PlaceAt(float angle) => (TiltAt(0).Turn(Maths.Up) - TiltAt(angle).Turn(Maths.Up)) * length;

    /// <summary>Turns up towards the anchor, and forward along the swing.</summary>
    public Quaternion TiltAt(float angle) => Maths.Euler(AccAngle - angle, 0, 0);
}
