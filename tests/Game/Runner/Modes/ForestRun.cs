using Scamper.Game;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Studio.Playing;

namespace Scamper.Tests;

/// <summary>The game scene with a meta-game that answers what a test tells it to, and runs over chosen roads of the forest.</summary>
public sealed class ForestRun : IDisposable
{
    public const float Frame = 1 / 20f;

    readonly TestGame game = new();

    public ForestRun()
    {
        Scenes.Load("Boot");
        Scenes.Load("Game");
        MobbleGameManager.getInstance().initialize(Screens.Make());
        (Screens.Answers[nameof(MobbleGameInf.GetCurLife)], Screens.Answers[nameof(MobbleGameInf.GetPropTime)]) = (100, 0f);
        Until(AssetManager.self!.IsLoadingComplete);
        Run(1);
        // The roads are under test here, not the panels above them.
        foreach (var canvas in Scenes.FindAll<Canvas>()) canvas.Owner.Active = false;
        // A football detour would end only through them.
        Host.Stepped += Chain.Detour.EndWorldCupScene;
        Launch.SkipLessons();
        Bot = new(game.Player, Skill.Perfect) { Greed = Greed.TakesAll };
    }

    public Bot Bot { get; private set; }
    public HeadlessHost Host => game.Player;
    public List<string> Errors => game.Errors;
    public PlayerControl Runner => PlayerControl.self!;
    public PlayerRopeFlap Rope => Runner.ropeFlap;
    public MapManager Chain => MapManager.Instance!;
    public Vector3 Place => Runner.Owner.Position;

    /// <summary>Starts a run over one road, which empty ones follow.</summary>
    /// <param name="road">Its number and obstacle plan, such as "18_1".</param>
    public void Start(string road, float speed = 100)
    {
        Chain.mapRandom.mapContentArrList[0].mapContents = [MapContent.Parse($"A:{road}:{speed}"),
            .. Enumerable.Repeat("A:1_0:100", 12).Select(MapContent.Parse)];
        Start();
    }

    /// <summary>Starts a run over the level order as it is.</summary>
    public void Start()
    {
        var run = MobbleUIManager.getInstance().mInf!;
        run.OnMenu();
        Host.KeyUp(Key.Up);
        Host.Step();
        run.StartGame1(GAME_TYPE.EndLess);
        Master.gameState = GameState.Running;
        Bot = new(Host, Skill.Perfect) { Greed = Bot.Greed };
    }

    public void Revive()
    {
        Runner.SurrectionPlayer();
        Master.gameState = GameState.Running;
    }

    public void Run(float seconds) => game.Run(seconds, Frame);

    /// <summary>Steps without touching a key.</summary>
    public void Until(Func<bool> isDone) => Repeat(isDone, () => Host.Step(1, Frame));

    public void PlayUntil(Func<bool> isDone) => Repeat(isDone, () => Bot.Step(Frame));

    static void Repeat(Func<bool> isDone, Action step)
    {
        for (var frames = 0; !isDone(); frames++)
        {
            Assert.True(frames < 6000, $"It is not reached: {Master.gameMode}, {Master.gameState} at {PlayerControl.self?.Owner.Position}");
            step();
        }
    }

    public void Dispose() => game.Dispose();
}
