/*
 * Opens road segments in the road view and drives its keys, its encoded data and its light baking.
 * The view keeps the segment as base 64 text in the one SegmentGeneratorEditorBehavior of the
 * scene, and the tests decode that text to learn what would be saved. The baking test works
 * without the view's own holder: it copies holders below a receiver, saves them, and builds one
 * more to see the saved record applied.
 */
using Scamper.Game.LevelData;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;
using Scamper.Game.Tools;
using Scamper.Game.Track;

namespace Scamper.Tests;

/// <summary>The view of <c>./play --road</c>, and the commands that build and save a segment in it.</summary>
public sealed class RoadViewTests
{
    const string SegmentRoad = "Road_4_1";

    /// <summary>
    /// Single fails when no holder or a second one is there, and inactive ones count too, since the
    /// keys may switch objects off.
    /// </summary>
    static SegmentGeneratorEditorBehavior Holder => Scenes.FindAll<SegmentGeneratorEditorBehavior>(inactiveToo: true).Single();

    [Fact]
    public void EveryRoadOpensAndKeepsItsSegmentThroughBuildingAndSaving()
    {
        using var game = new TestGame();
        foreach (var name in RoadFiles.Names().ToList())
        {
            RoadView.Show(name);
            game.Step(2);
            // Roads without a stored segment need only open without errors.
            if (AssetManager.LoadRoadSystemSegment(name) is { } stored)
            {
                // Building twice before saving shows that a second build neither doubles nor loses
                // content.
                foreach (var key in (Key[])[Key.M, Key.M, Key.S]) game.Player.Key(key);
                var saved = DataSerializer.Deserialize(Convert.FromBase64String(Holder.encodedData), SegmentFactory.Instance)!;
                Assert.Equal(Contents(stored), Contents((Segment)saved));
            }
            Assert.True(game.Errors.Count == 0, $"{name}: {game.Errors.FirstOrDefault()}");
            // Clears the scene for the next road. An object with several components would turn up
            // several times, hence Distinct, and a root may already be gone when its turn comes,
            // hence the question whether it is alive.
            foreach (var root in Scenes.FindAll<Component>(inactiveToo: true).Select(each => each.Owner).Where(each => each.Parent is null).Distinct())
                if (root.Alive() && !root.Survives) root.DestroyNow();
        }

        // Describes a segment as lines of text with two decimals, so that tiny rounding
        // differences do not count. Obstacles and coins are sorted by container first, because
        // only their content has to survive, not their order; waypoints and buildings must keep
        // theirs.
        static IEnumerable<string> Contents(Segment segment) =>
        [
            .. from track in ((SegmentSequence)segment).chunks! from chunk in track from point in chunk.waypoints! select $"waypoint {point.position:F2}",
            .. from plan in segment.GetObstacles()! from row in plan.obstacleInfoList!.OrderBy(row => row.containerId)
            select $"{row.obstacleID} {row.localPosition:F2}",
            .. from plan in segment.GetObstacles()! from coins in (plan.pickupGroups ?? []).OrderBy(coins => coins.containerId)
               from place in coins.position ?? [] select $"coin {place:F2}",
            .. from plan in segment.GetBuilds()! from row in plan.buildList! select $"{row.buildName} {row.localPosition:F2} {row.localScale:F2}",
        ];
    }

    [Fact]
    public void TheKeysSwitchBetweenPreviewModelAndOneChunk()
    {
        using var game = new TestGame();
        RoadView.Show(SegmentRoad);
        game.Step();
        var chunks = Shown("preview");
        Assert.True(chunks > 0);
        Assert.NotEmpty(Scenes.FindAll<ObstacleComponent>());
        // The keys act on the state the last one left, so the order matters. M replaces the
        // previews by built chunks, and a second M leaves the same number; S goes back to
        // previews; C hides them and shows them again; N leaves a single one.
        foreach (var (key, previewed, built) in
            ((Key, int, int)[])[(Key.M, 0, chunks), (Key.M, 0, chunks), (Key.S, chunks, 0), (Key.C, 0, 0), (Key.C, chunks, 0), (Key.N, 1, 0)])
        {
            game.Player.Key(key);
            // The key stands on both sides only so that a failure names it.
            Assert.Equal((key, previewed, built), (key, Shown("preview"), Shown("chunk")));
        }
        Assert.Empty(game.Errors);

        // Inactive chunks are not found here, so a hidden chunk counts as none.
        static int Shown(string name) => Scenes.FindAll<TrackChunkBehavior>().Count(chunk => chunk.Owner.Name.StartsWith(name, StringComparison.Ordinal));
    }

    [Fact]
    public void AMovedWaypointIsFoundMovedInTheEncodedData()
    {
        using var game = new TestGame();
        RoadView.Show(SegmentRoad);
        game.Step();
        // The second waypoint proxy belongs to the second waypoint of the first chunk, which is
        // the one read back below.
        var proxy = Holder.Owner.GetAllBelow<DataSerializableProxyBehavior>().Where(each => each.GetDataSerializable() is TrackWaypoint).ElementAt(1);
        var moved = proxy.Owner.LocalPosition += new Vector3(0, 7, 0);
        // The encoded text takes up the new position during a frame, so it must not be read before
        // this step.
        game.Step();
        var stored = (SegmentSequence)DataSerializer.Deserialize(Convert.FromBase64String(Holder.encodedData), SegmentFactory.Instance)!;
        Assert.Equal(moved, stored.chunks![0][0].waypoints![1].position);
    }

    [Fact]
    public void TheCaptureKeepsOneRecordForEachRoadAndPlanAndItsReaderAppliesIt()
    {
        using var game = new TestGame();
        RoadView.Show(SegmentRoad);
        var receiver = new SceneObject("Baking").Add<RoadBakingReceiver>();
        // Two roads with the same plan and one with a plan that does not exist: only the first can
        // give a record.
        var (first, twin, planless) = (Build(0), Build(0), Build(9));
        // A value to recognise later: the record must bring this 3 back to the first mesh of a new
        // model.
        first.FindPath("model")!.GetBelow<MeshView>()!.LightmapIndex = 3;
        // Drops what building the roads may have logged, so that the list below holds only the
        // messages of SaveData.
        game.Errors.Clear();
        receiver.SaveData();

        Assert.All([first, twin, planless], road => Assert.False(road.Alive()));
        Assert.Equal([SegmentRoad + "的第0个装饰已存在，忽略", SegmentRoad + " has no decoration plan 9"], game.Errors);
        var record = Assert.Single(receiver.roadBakingDic[SegmentRoad]);
        Assert.NotEmpty(record.buildBakingData!);
        // The record now covers one mesh only. The second mesh of the next model must get -1, no
        // lightmap, instead of a failure on the short array.
        record.roadBakingData = record.roadBakingData![..1];
        Assert.Equal([3, -1], Build(0).FindPath("model")!.GetAllBelow<MeshView>().Take(2).Select(view => view.LightmapIndex));

        // Copies a holder, names it after the road and builds its model. The name, the plan and
        // the segment have to be set before CreateRoadModel, which builds from them and applies a
        // record if the receiver has one.
        SceneObject Build(int plan)
        {
            var road = Content.Load<Template>("Tools/SegmentHolder")!.Copy(receiver.Owner);
            (road.Name, road.Get<RoadBakingTools>()!.buildId) = (SegmentRoad, plan);
            road.Get<SegmentGeneratorEditorBehavior>()!.SetDataSerializable(AssetManager.LoadRoadSystemSegment(SegmentRoad));
            road.Get<RoadBakingTools>()!.CreateRoadModel();
            return road;
        }
    }

    [Fact]
    public void ADamagedHolderIsReportedOnce()
    {
        using var game = new TestGame(("none", ""));
        Authoring.IsOn = true;
        new SceneObject("road").Add<SegmentGeneratorEditorBehavior>().encodedData = "not base 64";
        // Several frames, so that an error repeated in each frame would show.
        game.Step(5);
        Assert.Single(game.Errors);
    }
}
