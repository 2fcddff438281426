namespace Scamper.Game.Runner;

/// <summary>The height of a flyer above the line that leads him.</summary>
sealed class LineLift
{
    /// <summary>The least height, and the speed at which a lower flyer rises to it.</summary>
    const float Lowest = 20, Rise = 50;

    float? height;
    float lastY;

    /// <summary>Call in each frame without a line, so that the next line takes the runner over at his present height.</summary>
    public void Leave(PlayerControl runner) => (height, lastY) = (null, runner.Owner.Position.Y);

    /// <summary>Raises a runner whom the line has just put onto its point.</summary>
    public void Apply(PlayerControl runner, float verticalSpeed)
    {
        var last = height ?? lastY - runner.Owner.Position.Y;
        height = MathF.Max(last + verticalSpeed * Clock.Delta, MathF.Min(Lowest, last + Rise * Clock.Delta));
        runner.Owner.Position += Maths.Up * height.Value;
    }
}
