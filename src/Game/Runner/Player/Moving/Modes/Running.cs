using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>Running on foot, straight ahead.</summary>
class Running(PlayerControl runner) : Movement(runner)
{
    /// <summary>Whether he follows gestures outside the tutorial run too.</summary>
    public bool IsSteered { get; init; }

    public override void Step() => Runner.NormalRun(IsSteered || MobbleGameManager.IsGuide);
}

/// <summary>The ordinary run, at the road's pace up to the runner's top speed.</summary>
class NormalRunning : Running
{
    const float Fastest = 2;

    public NormalRunning(PlayerControl runner) : base(runner) => IsSteered = true;

    public override float SpeedMulti => MathF.Min(Fastest, Runner.Pace / Runner.speed);
}
