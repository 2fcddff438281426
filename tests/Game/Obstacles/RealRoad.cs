using Scamper.Game;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Studio.Playing;

namespace Scamper.Tests;

/// <summary>The game scene by itself, with a level order that repeats some of the real roads.</summary>
sealed class RealRoad : IDisposable
{
    public RealRoad(int scene, params MapContent[] rows)
    {
        Scenes.Load("Boot");
        Scenes.Load("Game");
        Launch.TakeRoadsOf(scene);
        Chain.mapRandom.mapContentArrList.Single(list => list.SceneID == scene).mapContents = [.. rows];
        AssetManager.self!.life = 100;
        RunUntil(() => Master.gameState == GameState.Running);
    }

    public TestGame Game { get; } = new();
    public static MapManager Chain => MapManager.Instance!;
    public static PlayerControl Runner => PlayerControl.self!;

    public static MapContent Row(int road, int plan, float speed) => new() { mapID = road, obstacleID = plan, decorationID = 1, speed = speed };

    /// <summary>Steps the game, or lets a bot play it, until something is so.</summary>
    public void RunUntil(Func<bool> isSo, Bot? bot = null, float frameTime = HeadlessHost.FrameTime)
    {
        for (var frame = 0; !isSo(); frame++)
        {
            Assert.True(frame < 9000, "it never came to that");
            if (bot is null) Game.Step(1, frameTime);
            else bot.Step(frameTime);
        }
    }

    public void Dispose() => Game.Dispose();
}
