using Scamper.Game;
using Scamper.Studio.Playing;

namespace Scamper.Tests;

/// <summary>How far players of different skill get through the forest. Whoever tunes the level order or the obstacle plans hears of it here.</summary>
public sealed class DifficultyTests : IDisposable
{
    readonly TestGame game = new();

    public DifficultyTests()
    {
        Scenes.Load("Boot");
        Scenes.Load("Game");
        for (var frames = 0; Master.gameState != GameState.Running && frames < 300; frames++) game.Step();
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void AnyoneGetsFiveHundredMetres() => Assert.All(Play(Skill.Beginner, runs: 8, metres: 500), run => Assert.True(run.Metres >= 500, $"{run}"));

    [Fact]
    public void GoodPlayersSweat() => Assert.All(Play(Skill.Good, runs: 4, metres: 5000), run => Assert.True(run is { Metres: > 1500, Hurts: > 0 }, $"{run}"));

    /// <summary>Runs that end where somebody dies, or after so many metres.</summary>
    List<(float Metres, int Hurts)> Play(Skill skill, int runs, float metres) => [.. Enumerable.Range(1, runs).Select(seed =>
    {
        Dice.Seed(seed);
        var run = MobbleUIManager.getInstance().mInf!;
        run.OnMenu();
        run.StartGame1(GAME_TYPE.EndLess);
        Master.gameState = GameState.Running;
        var bot = new Bot(game.Player, skill);
        while (Master.gameState == GameState.Running && run.GetGameDistance() < metres) bot.Step();
        return (run.GetGameDistance(), AssetManager.self!.life - run.GetLife());
    })];
}
