namespace Scamper.Game.Runner;

/// <summary>The ordinary run, at the road's pace up to the runner's top speed.</summary>
class NormalRunning : Running
{
    const float Fastest = 2;

    public NormalRunning(PlayerControl runner) : base(runner) => IsSteered = true;

    public override float SpeedMulti => MathF.Min(Fastest, Runner.Pace / Runner.speed);
}
