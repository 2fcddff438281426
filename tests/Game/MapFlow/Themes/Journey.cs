using Scamper.Game;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;

namespace Scamper.Tests;

/// <summary>The game scene with its own level order cut to two harmless roads a country, and without a boss.</summary>
sealed class Journey : IDisposable
{
    const float FrameTime = 1 / 30f;

    readonly TestGame game = new();

    public Journey(int start = Theme.Forest, bool isSmallDevice = false, Action<AssetManager>? change = null)
    {
        Scenes.Load("Boot");
        QualityManager.isLow = isSmallDevice;
        Scenes.Load("Game");
        BossManager.self?.DestroyNow();
        foreach (var list in Chain.mapRandom.mapContentArrList)
            list.mapContents = [MapContent.Parse(list.SceneID == Theme.Snow ? "A:11_0:160" : "A:0_0:160"), MapContent.Parse("A:0_0:160")];
        Launch.TakeRoadsOf(start);
        AssetManager.self!.life = int.MaxValue;
        change?.Invoke(AssetManager.self);
        Until(() => Master.gameState == GameState.Running);
    }

    public MapManager Chain => MapManager.Instance!;
    public List<string> Errors => game.Errors;

    /// <summary>The roads that the runner has entered, as "scene_number".</summary>
    public List<string> Roads { get; } = [];

    /// <summary>Runs after every frame.</summary>
    public Action? Watch { get; set; }

    public void Until(Func<bool> condition)
    {
        for (var frame = 0; !condition(); frame++)
        {
            Assert.True(frame < 10_000, $"stuck after {string.Join(' ', Roads)}");
            var passed = Chain.passMapCount;
            game.Step(1, FrameTime);
            if (Chain.passMapCount > passed) Roads.Add(string.Join('_', Chain.curMap!.Name.Split('_')[1..3]));
            Watch?.Invoke();
        }
    }

    /// <summary>Runs over some more roads, and names all that have been entered.</summary>
    public string Run(int roads)
    {
        var goal = Roads.Count + roads;
        Until(() => Roads.Count == goal);
        return string.Join(' ', Roads);
    }

    public void StartAnew()
    {
        var run = MobbleUIManager.getInstance().mInf!;
        run.OnMenu();
        Roads.Clear();
        run.StartGame1(GAME_TYPE.EndLess);
        Master.gameState = GameState.Running;
    }

    public void Dispose() => game.Dispose();
}
