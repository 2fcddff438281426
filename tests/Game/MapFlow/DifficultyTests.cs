using Scamper.Game;
using Scamper.Game.Bridge;
using Scamper.Studio.Playing;

namespace Scamper.Tests;

/// <summary>How far players of different skill get from the forest and from the snow country.
/// Whoever tunes the level order or the obstacle plans hears of it here.</summary>
public sealed class DifficultyTests : IDisposable
{
    const int Lives = 5;

    readonly ForestRun run = new();

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void BeginnersGetFiveHundredMetres(int scene)
    {
        var runs = Play(scene, Skill.Beginner, runs: 8, metres: 500);
        // One in some hundreds has no luck at all.
        Assert.True(runs.Count(one => one.Metres < 500) <= 1, string.Join(", ", runs));
    }

    [Theory, Slow]
    [InlineData(1)]
    [InlineData(4)]
    public void GoodPlayersGetFarButNotUnhurt(int scene)
    {
        // Twice through all countries: the second time is the hard one.
        var runs = Play(scene, Skill.Good, runs: 3, metres: 12_000);
        Assert.All(runs, one => Assert.True(one.Metres > 1500, $"{one}"));
        Assert.True(runs.Sum(one => one.Hurts) >= runs.Count, string.Join(", ", runs));
    }

    [Fact]
    public void RunsWithOtherSeedsTakeOtherRoadsWithinTwentySeconds()
    {
        var openings = Enumerable.Range(1, 6).Select(seed =>
        {
            Dice.Seed(seed);
            run.Start();
            HashSet<string> roads = [];
            for (var frame = 0; frame < 20 / ForestRun.Frame; frame++)
            {
                run.Bot.Step(ForestRun.Frame);
                roads.Add(string.Join('_', run.Chain.curMap!.Name.Split('_').Take(3)));
            }
            return string.Join(' ', roads);
        }).ToList();
        Assert.True(openings.Distinct().Count() >= 3, string.Join(", ", openings));
    }

    /// <summary>Runs that end where somebody dies, or after so many metres.</summary>
    List<(float Metres, int Hurts)> Play(int scene, Skill skill, int runs, float metres)
    {
        Launch.TakeRoadsOf(scene);
        (Screens.Answers[nameof(MobbleGameInf.GetCurLife)], Screens.Answers[nameof(MobbleGameInf.GetPropTime)]) = (Lives, 6f);
        return [.. Enumerable.Range(1, runs).Select(seed => Play(seed, skill, metres))];
    }

    (float Metres, int Hurts) Play(int seed, Skill skill, float metres)
    {
        Dice.Seed(seed);
        run.Start();
        var (bot, hurts) = (new Bot(run.Host, skill), 0);
        for (Screens.Asked.Clear(); Master.gameState == GameState.Running && run.Runner.Distance < metres; Screens.Asked.Clear())
        {
            bot.Step(1 / 30f);
            if (Screens.Asked.Contains(nameof(MobbleGameInf.OnHurt))) hurts++;
        }
        return (run.Runner.Distance, hurts);
    }
}
