using Scamper.Game.Bridge;
using Scamper.Studio.Playing;

namespace Scamper.Tests;

public sealed class PacingTests
{
    [Fact]
    public void TheFirstDayMeetsItsAims()
    {
        using var career = new Career(Learner.Good, seed: 1);
        career.PlayDay();
        Assert.Empty(Pacing.Judge(career.AfterTenMinutes!, career.Days).Where(aim => !aim.IsMet).Select(aim => aim.Aim));
    }

    [Fact]
    public void ThreeOfFourBeginnersWithOneLifeLastTwentySeconds()
    {
        const int runs = 16;
        using var game = TestGame.On("default");
        var (round, survivors) = (game.StartRound().ToMenu().ToHub(), 0);
        for (var run = 0; run < runs; run++)
        {
            round.Start().Play(Skill.Beginner, 20, 1 / 30f);
            if (Master.gameState == GameState.Running) survivors++;
            if (!Round.IsDead) round.Die();
            round.GiveUp().Again();
        }
        Assert.True(4 * survivors >= 3 * runs, $"{survivors} of {runs}");
    }
}
