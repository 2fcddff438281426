namespace Scamper.Game.Runner;

/// <summary>A flight. Where a line leads him he keeps his height above it.</summary>
abstract class Gliding(PlayerControl runner) : Movement(runner)
{
    /// <summary>The least height above a line, and the speed at which a lower flyer rises to it.</summary>
    const float Lowest = 20, Rise = 50;

    float? height;
    float lastY;

    public override bool IsAirborne => true;

    public override Vector3 SparkPlace => new(0, 4.8f, 10);

    /// <summary>Call in each frame without a line, so that the next line takes the runner over at his present height.</summary>
    protected void LeaveLine()
    {
        height = null;
        lastY = Runner.Owner.Position.Y;
    }

    /// <summary>Raises him from the line that has just put him onto its point.</summary>
    protected void RiseFromLine(float verticalSpeed)
    {
        var last = height ?? lastY - Runner.Owner.Position.Y;
        height = MathF.Max(last + verticalSpeed * Clock.Delta, MathF.Min(Lowest, last + Rise * Clock.Delta));
        Runner.Owner.Position += Maths.Up * height.Value;
    }
}
