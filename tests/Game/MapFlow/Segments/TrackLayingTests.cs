/*
 * Checks the life of roads from segments: reading them, replacing unusable ones, joining them to
 * template roads, and taking them away without leftovers. Most tests hand TrackWorld the level
 * order and the segments by id, let the runner pass a number of roads, and then look at the chain
 * and the error list. The chain's passMapCount is the clock of these tests. RoadModelGenerator is
 * also called directly, to build and remove a road by hand.
 */
using Scamper.Game.Bridge;
using Scamper.Game.LevelData;
using Scamper.Game.MapFlow;
using Scamper.Game.MapFlow.Dormant;
using Scamper.Game.Obstacles;
using Scamper.Game.Track;

namespace Scamper.Tests;

/// <summary>How roads from segments are loaded, joined, laid and taken away.</summary>
public sealed class TrackLayingTests
{
    /// <summary>
    /// A property, so that each use makes a segment of its own.
    /// </summary>
    static SegmentSequence Straight => Pieces.Road(Pieces.Way(600));

    [Fact]
    public void DamagedAndMissingSegmentsAreNamedAndReplaced()
    {
        // A single waypoint spans no stretch, which makes road 2 damaged. Road 3 has a file that
        // cannot be read as a segment, and road 4 has nothing at all.
        var point = Pieces.Way(100);
        point.waypoints = [point.waypoints![0]];
        using var world = new TrackWorld(
            ["A:1_1:300", "A:2_1:300", "A:3_1:300", "A:4_1:300", "A:5_1:300"],
            new() { [1] = Straight, [2] = Pieces.Road(Pieces.Way(100), point), [5] = Straight },
            ("tables/Segments/Road_4_3.bytes", "This is no segment."));
        foreach (var id in (ReadOnlySpan<int>)[2, 3, 4]) Assert.Contains(world.Game.Errors, error => error.Contains($"Road_4_{id} 不存在"));
        Assert.DoesNotContain(world.Game.Errors, error => error.Contains("Road_4_1") || error.Contains("Road_4_5"));
        // Ten roads are twice the five rows, so the run must get over the replacements as well.
        world.RunUntil(() => world.Chain.passMapCount == 10, patience: 120);
    }

    /// <summary>The road that stands in for a missing one comes without a row of the level order.</summary>
    [Fact]
    public void ARoadWithoutARowHasNoObstaclesAndTheFirstTrack()
    {
        var forked = Pieces.Tracks([Pieces.Way(600)], [Pieces.Way(600, rise: 10)]);
        (forked.obstacles, forked.builds) = ([new()], [new()]);
        using var world = new TrackWorld(["A:1_1:100", "A:7_1:100"], new() { [1] = forked });
        var rowless = world.Chain.nextGround!;
        // The road held here comes from the first row and has obstacles: one set, so the index is
        // 1 - 1 = 0.
        Assert.Equal(forked.obstacles.Length - 1, rowless.Owner.Get<Obstacles>()!.ID);
        world.RunUntil(() => world.Chain.passMapCount == 1);
        Assert.Null(world.Chain.nextMapConfig);
        // Row 7_1 has no segment. Its replacement has no config, and -1 says that no set of
        // obstacles was chosen.
        Assert.Equal((-1, 1), (world.Chain.nextGround!.Owner.Get<Obstacles>()!.ID, world.Chain.nextGround.roadID));
    }

    /// <summary>Template roads and segment roads can follow one another.</summary>
    [Theory]
    [InlineData(1 / 60f)]
    [InlineData(1 / 15f)]
    public void TemplateRoadsJoinThem(float frame)
    {
        // The template's floor fits the segments: 48 wide is 24 to each side, and its centre at -5
        // with a height of 10 puts its top at 0. Hence the runner must end at height 0 whichever
        // kind of road he is on.
        using var world = new TrackWorld(
            ["A:1_1:160", "A:2_1:160", "A:3_1:160"],
            new()
            {
                [1] = Pieces.Road(Pieces.Way(300), Pieces.Way(500, turn: 70), Pieces.Way(100)),
                [3] = Pieces.Road(Pieces.Way(300), Pieces.Way(500, turn: -50, useSpline: true)),
            },
            ("templates/scene4/Road_4_2.xml", """
                <Object name="Road_4_2"><MapNode ThemeID="4" ID="2"/>
                  <Object name="Start"><RoadStart/><BoxCollider enabled="false" IsTrigger="true" Centre="0 80 4" Size="60 200 4"/></Object>
                  <Object name="Floor" layer="Ground" position="0 -5 500"><BoxCollider Size="48 10 1000"/></Object>
                  <Object name="End" position="0 0 1000"/>
                </Object>
                """));
        world.RunUntil(() => world.Chain.passMapCount == 9, frame, 120);
        Assert.Equal(0, world.Place.Y, 0.2f);
        Assert.Empty(world.Game.Errors);
    }

    /// <summary>A template can hold its segment, and the road is there as soon as it is copied. Authors take it down again to go on with the segment.</summary>
    [Fact]
    public void TemplatesBuildTheSegmentsThatTheyHold()
    {
        var stored = Convert.ToBase64String(DataSerializer.Serialize(Pieces.Road(Pieces.Way(300, turn: 90)), SegmentFactory.Instance));
        using var world = new TrackWorld(["A:1_1:160", "A:2_1:160"], new() { [1] = Straight }, ("templates/scene4/Road_4_2.xml", $"""
            <Object name="Road_4_2"><RoadModelGenerator/>
              <Object name="Segment" position="10 5 0"><SegmentGeneratorEditorBehavior encodedData="{stored}"/></Object>
            </Object>
            """));
        world.RunUntil(() => world.Chain.passMapCount == 6, patience: 60);
        Assert.Empty(world.Game.Errors);

        Authoring.IsOn = true;
        var road = Content.Load<Template>("scene4/Road_4_2")!.Copy();
        var generator = road.Get<RoadModelGenerator>()!;
        // The second round shows that taking down leaves nothing that would double the children or
        // stop the next build. No frame passes in between, so the removal must take effect at
        // once.
        for (var round = 0; round < 2; round++)
        {
            generator.CreateRoadModel();
            // The road starts where the Segment object stands, not at the origin of the road.
            Assert.Equal(new(10, 5, 0), road.Get<Ground>()!.StartPoint.Position);
            Assert.Equal(["Segment", "model", "Point_A", "Point_B", "start"], road.Children.Select(child => child.Name));
            generator.DeleteRoadMode();
            Assert.Null(road.Get<Ground>());
            Assert.Equal("Segment", road.Children.Single().Name);
        }
    }

    [Fact]
    public void ManyRoadsLeaveNothingBehind()
    {
        var segment = Pieces.Road(Pieces.Way(300), Pieces.Way(300, turn: 50, useSpline: true));
        (segment.obstacles, segment.builds) = ([new() { pickupGroups = [new() { name = "coins" }] }], [new()]);
        // The three rows share one segment, so the counts do not depend on which of the roads is
        // laid when they are taken.
        using var world = new TrackWorld(["A:1_1_1:160", "A:2_1_1:160", "A:3_1_1:160"], new() { [1] = segment, [2] = segment, [3] = segment });
        Pass(6);
        // The first six roads fill the stores before anything is measured. Passing true forces a
        // collection, so only memory that is still held counts, and up to a million bytes of
        // growth is allowed.
        var (things, memory) = (Count(), GC.GetTotalMemory(true));
        Pass(200);
        Assert.Equal(things, Count());
        Assert.InRange(GC.GetTotalMemory(true) - memory, long.MinValue, 1_000_000);
        // A run can be left in any frame, also in the one that lays a road.
        for (var run = 0; run < 3; run++)
        {
            // The first round ends the long run, the next two end runs that had 0 and 1 frames.
            // Chain and runner are both cleared before either starts again, and the frames between
            // let the roads go.
            world.Chain.DestroyAll();
            world.Runner.DestroyAll();
            world.Game.Step(2);
            Assert.Equal((3, false), (AssetManager.self!.IdleMaps, Scenes.FindAll<Ground>().Any()));
            world.Chain.Init();
            world.Runner.StartGame();
            Master.gameState = GameState.Running;
            world.Game.Step(run);
        }

        void Pass(int roads)
        {
            // The goal is met by equality, so the count must not jump by two between checks.
            var goal = world.Chain.passMapCount + roads;
            world.RunUntil(() => world.Chain.passMapCount == goal, 1 / 15f, 2000);
        }

        static (int, int) Count() => (Scenes.FindAll<Component>(true).Count, Scenes.FindAll<Collider>(true).Count);
    }
}
