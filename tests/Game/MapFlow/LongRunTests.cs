using Scamper.Game;

namespace Scamper.Tests;

/// <summary>The game as it is played, for as long as the longest competition, by somebody who makes random moves.</summary>
public sealed class LongRunTests
{
    [Theory]
    [InlineData(1, 1 / 60f)]
    [InlineData(1, 1 / 15f)]
    [InlineData(4, 1 / 60f)]
    [InlineData(4, 1 / 15f)]
    public void TheRoadOutlastsTheRunner(int scene, float frame)
    {
        using var game = new TestGame();
        Dice.Seed(1);
        Scenes.Load("Boot");
        Scenes.Load("Game");
        Launch.TakeRoadsOf(scene);
        AssetManager.self!.life = int.MaxValue;
        for (var frames = 0; Master.gameState != GameState.Running; frames++)
        {
            Assert.InRange(frames, 0, 300);
            game.Step();
        }
        var (chain, runner) = (MapManager.Instance!, PlayerControl.self!);
        var (passed, things) = (0, 0);
        for (var time = 0f; time < 30 * 60; time += frame)
        {
            if (Dice.Range(0, 30) == 0) runner.SetGestureId((Gesture)Dice.Range((int)Gesture.up, (int)Gesture.right + 1));
            game.Step(1, frame);
            if (passed == chain.passMapCount) continue;
            passed = chain.passMapCount;
            Assert.True(Scenes.FindAll<MapNode>().Count + Scenes.FindAll<Ground>().Count <= 3);
            Assert.InRange(Vector3.Distance(chain.curMap!.FindPath(scene == 1 ? "End" : "Point_B")!.Position, chain.nextMap!.FindPath(scene == 1 ? "Start" : "Point_A")!.Position), 0, 0.1f);
            // After two rounds of the level order everything that comes and goes has been made.
            if (passed <= 60) things = Count();
            else Assert.InRange(Count(), 0, things * 1.02f);
        }
        Assert.Equal(GameState.Running, Master.gameState);
        Assert.True(passed > 150, $"{passed} roads");
        Assert.Empty(game.Errors);

        static int Count() => Scenes.FindAll<Component>(true).Count;
    }
}
