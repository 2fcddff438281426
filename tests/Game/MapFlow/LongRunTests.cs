using Scamper.Game;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Studio.Playing;

namespace Scamper.Tests;

/// <summary>The game as it is played, for as long as the longest competition, by a good player and by somebody who makes random moves.</summary>
public sealed class LongRunTests
{
    [Theory, Slow]
    [InlineData(1 / 60f, true, false)]
    [InlineData(1 / 15f, true, true)]
    [InlineData(1 / 15f, false, false)]
    public void TheRoadOutlastsTheRunner(float frame, bool isGood, bool isSmallDevice)
    {
        using var game = new TestGame();
        Scenes.Load("Boot");
        QualityManager.isLow = isSmallDevice;
        Scenes.Load("Game");
        Launch.SkipLessons();
        AssetManager.self!.life = int.MaxValue;
        for (var frames = 0; Master.gameState != GameState.Running; frames++)
        {
            Assert.InRange(frames, 0, 300);
            game.Step();
        }
        var (chain, runner, bot, onlooker) = (MapManager.Instance!, PlayerControl.self!, new Bot(game.Player, Skill.Perfect), new Onlooker());
        var (passed, things, countries) = (0, 0, new HashSet<int>());
        for (var time = 0f; time < 30 * 60; time += frame)
        {
            if (isGood) bot.Step(frame);
            else
            {
                if (Dice.Range(0, 30) == 0) runner.SetGestureId((Gesture)Dice.Range((int)Gesture.up, (int)Gesture.right + 1));
                game.Step(1, frame);
            }
            // Random moves do not get anybody over a gorge or a gap.
            if (!isGood && Master.gameState == GameState.Die) CarryOver(runner);
            if (isGood) Assert.True(runner.life == int.MaxValue, $"{chain.curMap} hurts him {chain.curMap!.ToLocal(runner.Owner.Position).Z:0} along");
            onlooker.Look();
            if (passed == chain.passMapCount) continue;
            passed = chain.passMapCount;
            Assert.True(Scenes.FindAll<MapNode>().Count + Scenes.FindAll<Ground>().Count <= 3);
            var start = chain.nextMap!.FindPath("Start") ?? chain.nextMap.FindPath("Point_A")!;
            Assert.Contains(chain.curMap!.Children, end => end.Name is "End" or "End2" or "Point_B" && Vector3.Distance(end.Position, start.Position) < 0.1f);
            countries.Add(chain.themeId);
            // Nothing is left behind. Only the end of the next road can be so far away, after a long one.
            Assert.DoesNotContain(Scenes.FindAll<MeshView>(), view =>
                view.Enabled && view.Owner.Root != chain.nextMap && Vector3.Distance(view.Owner.Position, runner.Owner.Position) > 4000);
            // Well into the third round of the level order, all but a few of the things that come and go have been made.
            if (passed <= 150) things = Math.Max(things, Count());
            else Assert.InRange(Count(), 0, things * 1.05f);
        }
        Assert.Equal(GameState.Running, Master.gameState);
        Assert.Equal([1, 2, 3, 4], countries.Order());
        Assert.True(passed > 170, $"{passed} roads");
        Assert.Empty(game.Errors);

        static void CarryOver(PlayerControl runner)
        {
            runner.ropeFlap.OnExit();
            runner.SurrectionPlayer();
            (Master.gameState, runner.life) = (GameState.Running, int.MaxValue);
        }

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

    Vector3 place;

    public void Look()
    {
        var runner = PlayerControl.self!.Owner;
        // The end of a rainbow and a revive put him somewhere else.
        if (Vector3.Distance(runner.Position, place) > Near) expected.Clear();
        place = runner.Position;
        seen.Clear();
        Physics.Overlap(runner.Position, Far + Near, seen, Layers.Mask("Obstacle"));
        foreach (var one in expected)
            if (!seen.Contains(one)) Assert.Fail($"{one} has vanished, in {Master.gameMode} on {MapManager.Instance!.curMap}");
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
