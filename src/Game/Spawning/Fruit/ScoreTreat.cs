using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>A treat that gives score and sounds like a coin.</summary>
public abstract class ScoreTreat : RoadTreat
{
    protected abstract int Score { get; }

    protected override bool GiveTo(PlayerControl runner)
    {
        MusicManager.self?.PlayCoin();
        runner.effects.createAwardSpard();
        runner.AddScore(Score);
        return true;
    }
}
