using Scamper.Game;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Studio.Playing;

namespace Scamper.Tests;

/// <summary>The game as it is played, for as long as the longest competition, by a good player and by somebody who makes random moves.</summary>
public sealed class LongRunTests
{
    [Theory]
    [InlineData(1, 1 / 60f, true)]
    [InlineData(1, 1 / 15f, true)]
    [InlineData(1, 1 / 60f, false)]
    [InlineData(1, 1 / 15f, false)]
    [InlineData(4, 1 / 60f, true)]
    [InlineData(4, 1 / 15f, true)]
    [InlineData(4, 1 / 60f, false)]
    [InlineData(4, 1 / 15f, false)]
    public void TheRoadOutlastsTheRunner(int scene, float frame, bool isGood)
    {
        using var game = new TestGame();
        Scenes.Load("Boot");
        Scenes.Load("Game");
        Launch.TakeRoadsOf(scene);
        AssetManager.self!.life = int.MaxValue;
        for (var frames = 0; Master.gameState != GameState.Running; frames++)
        {
            Assert.InRange(frames, 0, 300);
            game.Step();
        }
        var (chain, runner, bot, onlooker) = (MapManager.Instance!, PlayerControl.self!, new Bot(game.Player, Skill.Perfect), new Onlooker());
        var (passed, things) = (0, 0);
        for (var time = 0f; time < 30 * 60; time += frame)
        {
            if (isGood) bot.Step(frame);
            else
            {
                if (Dice.Range(0, 30) == 0) runner.SetGestureId((Gesture)Dice.Range((int)Gesture.up, (int)Gesture.right + 1));
                game.Step(1, frame);
            }
            onlooker.Look();
            if (passed == chain.passMapCount) continue;
            passed = chain.passMapCount;
            Assert.True(Scenes.FindAll<MapNode>().Count + Scenes.FindAll<Ground>().Count <= 3);
            var end = chain.curMap!.FindPath(scene == 1 ? "End" : "Point_B")!;
            var start = chain.nextMap!.FindPath(scene == 1 ? "Start" : "Point_A")!;
            Assert.InRange(Vector3.Distance(end.Position, start.Position), 0, 0.1f);
            Assert.DoesNotContain(Scenes.FindAll<MeshView>(), view => view.Enabled && Vector3.Distance(view.Owner.Position, runner.Owner.Position) > 4000);
            // Well into the second round of the level order, all but a few of the things that come and go have been made.
            if (passed <= 110) things = Math.Max(things, Count());
            else Assert.InRange(Count(), 0, things * 1.05f);
        }
        Assert.Equal(GameState.Running, Master.gameState);
        Assert.True(passed > 150, $"{passed} roads");
        if (isGood) Assert.Equal(int.MaxValue, runner.life);
        Assert.Empty(game.Errors);

        static int Count() => Scenes.FindAll<Component>(true).Count;
    }
}

/// <summary>Sees to it that nothing vanishes from the road ahead before the runner has come near.</summary>
sealed class Onlooker
{
    const float Near = 60, Far = 500;

    readonly List<Collider> seen = [];

    // What must still be there at the next look, and what he may have kicked ahead of him.
    readonly HashSet<Collider> expected = [], met = [];

    public void Look()
    {
        var runner = PlayerControl.self!.Owner;
        seen.Clear();
        Physics.Overlap(runner.Position, Far + Near, seen, Layers.Mask("Obstacle"));
        foreach (var one in expected) Assert.True(seen.Contains(one), $"{one} has vanished");
        expected.Clear();
        met.IntersectWith(seen);
        foreach (var one in seen)
        {
            var way = one.Owner.Position - runner.Position;
            if (way.Length() < Near) met.Add(one);
            else if (way.Length() < Far && Vector3.Dot(way, runner.Forward) > 0 && !met.Contains(one)) expected.Add(one);
        }
    }
}
