using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>On his feet, straight ahead.</summary>
class Running(PlayerControl runner) : Movement(runner)
{
    /// <summary>Whether he follows gestures outside the tutorial run too.</summary>
    public bool IsSteered { get; init; }

    public override void Step() => Runner.NormalRun(IsSteered || MobbleGameManager.getInstance().mInf?.IsGuide() == true);
}

/// <summary>The run as everyone knows it, at the pace of the road but never faster than he can.</summary>
class NormalRunning : Running
{
    const float Fastest = 2;

    public NormalRunning(PlayerControl runner) : base(runner) => IsSteered = true;

    public override float SpeedMulti => MathF.Min(Fastest, Runner.Pace / Runner.speed);
}
