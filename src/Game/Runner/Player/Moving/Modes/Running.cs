using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>Running on foot, straight ahead.</summary>
class Running(PlayerControl runner) : Movement(runner)
{
    /// <summary>Whether he follows gestures outside the tutorial run too.</summary>
    public bool IsSteered { get; init; }

    public override void Step() => Runner.NormalRun(IsSteered || MobbleGameManager.IsGuide);
}
