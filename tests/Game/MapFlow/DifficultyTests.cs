using Scamper.Game;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Studio.Playing;

namespace Scamper.Tests;

/// <summary>How far players of different skill get from the forest and from the snow country.
/// Whoever tunes the level order or the obstacle plans hears of it here.</summary>
public sealed class DifficultyTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void BeginnersGetFiveHundredMetres(int scene)
    {
        var runs = Play(scene, Skill.Beginner, runs: 8, metres: 500);
        // One in some hundreds has no luck at all.
        Assert.True(runs.Count(run => run.Metres < 500) <= 1, string.Join(", ", runs));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void GoodPlayersGetFarButNotUnhurt(int scene)
    {
        var runs = Play(scene, Skill.Good, runs: 4, metres: 5000);
        Assert.All(runs, run => Assert.True(run.Metres > 1500, $"{run}"));
        // One in a hundred gets through unhurt.
        Assert.True(runs.Sum(run => run.Hurts) >= runs.Count, string.Join(", ", runs));
    }

    /// <summary>Runs that end where somebody dies, or after so many metres.</summary>
    List<(float Metres, int Hurts)> Play(int scene, Skill skill, int runs, float metres)
    {
        Scenes.Load("Boot");
        Scenes.Load("Game");
        Launch.TakeRoadsOf(scene);
        for (var frames = 0; Master.gameState != GameState.Running && frames < 300; frames++) game.Step();
        return [.. Enumerable.Range(1, runs).Select(seed => Play(seed, skill, metres))];
    }

    (float Metres, int Hurts) Play(int seed, Skill skill, float metres)
    {
        Dice.Seed(seed);
        var run = MobbleUIManager.getInstance().mInf!;
        run.OnMenu();
        run.StartGame1(GAME_TYPE.EndLess);
        Master.gameState = GameState.Running;
        var bot = new Bot(game.Player, skill);
        while (Master.gameState == GameState.Running && run.GetGameDistance() < metres) bot.Step();
        return (run.GetGameDistance(), AssetManager.self!.life - run.GetLife());
    }
}
