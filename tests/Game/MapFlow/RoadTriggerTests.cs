/*
 * Checks the triggers that act on a runner as he passes them. World builds a level order in which
 * road 1 takes turns with road 2, whose contents each test writes as XML. Pass brings the runner
 * to the road in question and Push carries him on past the gates on it, and the tests then read
 * the chain, the runner's Course and his Lanes. Many go round more than once, because a road is
 * laid again and its triggers have to work again. The last two tests fill a trigger from level
 * data instead.
 */
using Scamper.Game.Bridge;
using Scamper.Game.LevelData;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Tests;

/// <summary>Places on a road where something happens to the runner.</summary>
public sealed class RoadTriggerTests
{
    const string Gate = """<BoxCollider IsTrigger="true" Size="90 150 4"/>""";
    const string Start = $"""<Object name="Start"><RoadStart/>{Gate}</Object>""";
    /// <summary>
    /// Three nodes 300 apart with a duration of 10, so the middle one, at 600, is reached at time
    /// 5.
    /// </summary>
    const string Path = """
        <Object name="Path"><SplineController SplineRoot="#Nodes" AutoClose="false" Duration="10"/>
          <Object name="Nodes">
            <Object name="pivot01" position="0 0 300"/><Object name="pivot02" position="0 0 600"/><Object name="pivot03" position="0 0 900"/>
          </Object>
        </Object>
        """;

    /// <summary>
    /// Road 1 comes first and road 2 second, so after Load one Pass leads onto road 1 and two lead
    /// onto the road under test.
    /// </summary>
    static RoadWorld World(string road)
    {
        var world = new RoadWorld(["A:1_1:80", "A:2_1:80"], [1], RoadWorld.Road(2, road));
        world.Load();
        return world;
    }

    [Fact]
    public void AnotherExitThanTheStartWorksEachTime()
    {
        using var world = World($"""<Object name="Start"/><Object name="Gate" position="0 0 100"><RoadStart/>{Gate}</Object>""");
        // Eight roads are four times road 2, so its gate has to work again whenever the road is
        // laid again.
        world.Pass(8);
        Assert.Empty(world.Game.Errors);
    }

    [Fact]
    public void OnALoopTheRoadBeforeStaysInSight()
    {
        using var world = World(
            $"""<Object name="Start"><SplineStart/>{Gate}</Object><Object name="Loop" position="0 0 500"><RecycleRoadTrigger/>{Gate}</Object>""");
        for (var round = 0; round < 2; round++)
        {
            world.Pass(1);
            // The road just left. It would normally go when the runner enters the next one, but a
            // loop may lead him back within sight of it.
            var kept = world.Chain.preMap!;
            world.Pass(1);
            // Four roads instead of the usual three: the kept one, the one before, the loop and
            // the next. Passing the trigger at 500 lets the kept road go.
            Assert.Equal((4, true, true), (world.Laid.Count(), kept.Active, PlayerControl.self!.Course.isRecycleRoad));
            Push(world, 600);
            Assert.Equal((3, false), (world.Laid.Count(), PlayerControl.self.Course.isRecycleRoad));
        }
        // Puts the runner on the loop once more without reaching its trigger, so DestroyAll has to
        // clear the fourth road as well.
        world.Pass(2);
        world.Chain.DestroyAll();
        Assert.Empty(world.Laid);
    }

    [Fact]
    public void APathLeadsTheRunnerFromItsStartToItsEnd()
    {
        using var world = World($"""
            {Start}{Path}
            <Object name="In" position="0 0 300"><StartSpline splineCtrl="#Path"/>{Gate}</Object>
            <Object name="Out" position="0 0 800"><EndSpline/>{Gate}</Object>
            """);
        var runner = PlayerControl.self!;
        // The second time the road lies elsewhere, and so does its path.
        for (var round = 0; round < 2; round++)
        {
            world.Pass(2);
            var road = world.Chain.curMap!;
            Assert.Equal(CharacterState.旧版道路普通模式, runner.Course.characterState);
            Push(world, 400);
            Assert.Equal(CharacterState.旧版道路引导线模式, runner.Course.characterState);
            var path = road.GetBelow<SplineController>()!;
            // Compares the path with the road's present place. Nodes remembered from the first
            // round would be off in the second.
            Assert.InRange(Vector3.Distance(road.ToWorld(new(0, 0, 600)), path.GetPointAtTime(5)), 0, 0.01f);
            // 400 and 500 make 900, which is past the exit gate at 800.
            Push(world, 500);
            Assert.Equal(CharacterState.旧版道路普通模式, runner.Course.characterState);
        }
    }

    [Fact]
    public void AForkIsLeftByTheExitOfItsWay()
    {
        using var world = World($"""
            <Object name="Start"/>{Path}<Object name="End2" position="200 0 900" angles="0 30 0"/>
            <Object name="Right" position="0 0 300"><StartSpline splineCtrl="#Path" isLockShift="true" pathID="2"/>{Gate}</Object>
            <Object name="Out" position="0 0 800"><EndSpline trackID="1"/>{Gate}</Object>
            """);
        var runner = PlayerControl.self!;
        world.Pass(1);
        var fork = world.Chain.nextMap!;
        // Set on the laid copy, before the runner enters it.
        fork.Get<MapNode>()!.transitionType = 1;
        // A value other than the 0 expected below, so that the change on entering shows.
        runner.Lanes.curPath = -1;
        world.Pass(1);
        // Start has no trigger here, so the gate at 300 is the first he meets. It makes the fork
        // the current road and locks his lanes at the same moment.
        Assert.Equal((fork, true, 0), (world.Chain.curMap, runner.Lanes.IsLockShift(), runner.Lanes.curPath));
        // Path 2 leaves by End2, which lies to the side and is turned by 30 degrees. The next road
        // has to join there in place and direction.
        var (exit, entry) = (fork.FindPath("End2")!, world.Chain.nextMap!.Get<MapNode>()!.StartPoint!);
        Assert.InRange(Vector3.Distance(exit.Position, entry.Position), 0, 0.01f);
        Assert.InRange(Vector3.Dot(exit.Forward, entry.Forward), 0.9999f, 1.0001f);
        // From the gate at 300 this goes past the one at 800, which unlocks the lanes and puts him
        // in the lane of its trackID, 1.
        Push(world, 700);
        Assert.Equal((false, 1), (runner.Lanes.IsLockShift(), runner.Lanes.curPath));
    }

    [Fact]
    public void ARoadToAnotherSceneSeesWhoEntersIt()
    {
        using var world = World($"""<Object name="Start"><SplineStart/>{Gate}</Object>""");
        AssetManager.self!.SceneTranslateList.Add(Content.Load<Template>("scene1/Road_1_2")!);
        for (var i = 0; i < 2; i++)
        {
            var road = AssetManager.self.GetSceneTranslateMap(1)!;
            // The next road has to go first, so that the one laid by hand takes its place in the
            // chain.
            world.Chain.DestroyMap(world.Chain.nextMap);
            world.Chain.Roads.Lay(new(road, null));
            world.Pass(1);
            Assert.Same(road, world.Chain.curMap);
            world.Pass(1);
        }
        Assert.Null(AssetManager.self.GetSceneTranslateMap(2));
    }

    [Fact]
    public void ATriggerCanSwipeForThePlayer()
    {
        using var world = World(Start);
        var trigger = new SceneObject("Swipe").Add<RoadChangeTrigger>();
        // A box of 10 around the runner's own place, raised by 5, so he is inside it without
        // moving.
        RoadChangeData data = new()
        {
            swipeDir = (int)Gesture.up,
            localPosition = world.Runner.Position,
            localRotation = Maths.Euler(0, 90, 0),
            localScale = Vector3.One,
            colliderCenter = new(0, 5, 0),
            colliderSize = new(10),
        };
        trigger.Deserialize(data);
        world.Game.Step(2);
        Assert.Equal(Gesture.up, PlayerControl.self!.GetGestureId());
        var kept = trigger.Serialize();
        Assert.Equal(
            (data.swipeDir, data.localPosition, data.colliderCenter, data.colliderSize),
            (kept.swipeDir, kept.localPosition, kept.colliderCenter, kept.colliderSize));
    }

    /// <summary>At twice its speed the curve takes half its time. It ends in a lane.</summary>
    [Fact]
    public void ACurveCanLeadTheRunnerFromLaneToLane()
    {
        using var game = new RunningGame();
        var trigger = new SceneObject("Curve").Add<RoadSplineTrigger>();
        // The nodes are relative to the trigger, which stands 40 ahead of the runner. They rise to
        // 20 and come down at 15 to the side, which is where lane 1 lies.
        RoadSplineData data = new()
        {
            localPosition = game.Place + new Vector3(0, 0, 40),
            localScale = Vector3.One,
            colliderSize = new(60, 40, 4),
            splineNodesPos = [Vector3.Zero, new(10, 20, 150), new(15, 0, 300), new(15, 0, 400)],
            splineNodesRot = [.. Enumerable.Repeat(Quaternion.Identity, 4)],
            speed = 2,
            trackId = 1,
        };
        trigger.Deserialize(data);
        var kept = trigger.Serialize();
        Assert.Equal(data.splineNodesPos, kept.splineNodesPos);
        Assert.Equal((2f, 1, data.colliderSize), (kept.speed, kept.trackId, kept.colliderSize));

        game.Run(1.5f);
        Assert.Equal((CharacterState.旧版道路引导线模式, true), (game.Runner.Course.characterState, game.Runner.Lanes.IsLockShift()));
        game.Run(2);
        // 3.5 seconds in, he is in the air near the second node.
        Assert.InRange(game.Place.Y, 5, 25);
        game.Run(2.3f);
        // After 5.8 seconds the curve is over: he runs normally, can change lanes again and is in
        // lane 1, as trackId says.
        Assert.Equal((CharacterState.旧版道路普通模式, false, 1), (game.Runner.Course.characterState, game.Runner.Lanes.IsLockShift(), game.Runner.Lanes.curPath));
        Assert.Equal(15, game.Place.X, 0.5f);
        game.Do(Gesture.left);
        game.Run(0.5f);
        // One swipe to the left leads from 15 to 0, so the curve has left him in a real lane and
        // not just beside one.
        Assert.Equal(0, game.Place.X, 0.1f);
    }

    /// <summary>
    /// Goes 5 a frame, 150 times 1/30, so a way of 600 takes 120 frames. A way that is no multiple
    /// of 5 is rounded up.
    /// </summary>
    static void Push(RoadWorld world, float way)
    {
        for (; way > 0; way -= 5) world.Push(150, 1 / 30f);
    }
}
