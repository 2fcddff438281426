/*
 * Checks how a MapRandom turns rows of text into roads. Order builds one with a scene for each
 * array it is given, and the tests then hand it the lists that the R and Z rows point into. Some
 * tests walk it: each GetNextMapContent, called directly or through Next, takes a road and moves
 * the order on, so the sequence of calls matters. The others ask it for counts of roads and
 * copies.
 */
using Scamper.Game.MapFlow;

namespace Scamper.Tests;

/// <summary>Which roads a level order names, and how many copies of them it needs.</summary>
public sealed class LevelOrderTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Scenes are numbered from 1 in the order of the arrays. The reset comes after the rows are
    /// in; mapLib and mapPackage can still be set later, as the tests do.
    /// </summary>
    static MapRandom Order(params string[][] scenes)
    {
        var order = new SceneObject("Order").Add<MapRandom>();
        foreach (var rows in scenes)
            order.mapContentArrList.Add(new() { SceneID = order.mapContentArrList.Count + 1, mapContents = [.. rows.Select(MapContent.Parse)] });
        order.ResetMapRandom();
        return order;
    }

    /// <summary>
    /// Reads as scene:map_obstacle_decoration_path:speed:loop, so "1:5_2_1_1:12:0" is map 5 with
    /// obstacles 2 at speed 12 in the first round.
    /// </summary>
    static string Next(MapRandom order)
    {
        var map = order.GetNextMapContent()!;
        return $"{map.sceneID}:{map.mapID}_{map.obstacleID}_{map.decorationID}_{map.pathID}:{map.speed}:{map.loop}";
    }

    [Fact]
    public void TheWalkGoesFromRowToRowAndFromSceneToScene()
    {
        var order = Order(["A:5_2:12", "R:1:13", "Z:1:14"], [], ["A:7_1:15"]);
        order.mapLib = [new() { maps = "3_1,3_2" }];
        order.mapPackage = [new() { maps = "1_16,1_17_4_2" }];
        Assert.Equal("1:5_2_1_1:12:0", Next(order));
        Assert.Matches("^1:3_[12]_0_1:13:0$", Next(order));
        // The empty scene 2 is passed over, and after scene 3 the walk returns to scene 1 with the
        // loop at 1.
        Assert.Equal(["1:1_16_0_1:14:0", "1:1_17_4_2:14:0", "3:7_1_1_1:15:0", "1:5_2_1_1:12:1"], new[] { Next(order), Next(order), Next(order), Next(order) });
        order.SetMapContentToFirst(3);
        Assert.Equal("3:7_1_1_1:15:1", Next(order));
        Assert.True(order.IsSceneMapFinished());
        // Row 3 is the Z row. The second call must give obstacles 16 again, not 17: asking does
        // not move on inside the package.
        Assert.Equal((1, 16), (order.GotoNewSceneAndMap(1, 3)!.mapID, order.GotoNewSceneAndMap(1, 3)!.obstacleID));
        Assert.Null(order.GotoNewSceneAndMap(1, 4));
    }

    [Fact]
    public void ADrawnPackageIsRunToItsEnd()
    {
        // The cast makes this one scene without rows. A bare [] would mean no scene at all, and
        // mapContentArrList[0] would fail.
        var order = Order((string[])[]);
        order.mapPackage = [new() { maps = "1_1,1_2" }, new() { maps = "2_1,2_2" }];
        order.mapPackageIDsArr = [new() { packages = "1,2" }];
        order.mapContentArrList[0].mapContents.Add(new() { type = MapType.随机组 });
        var seen = new HashSet<int>();
        for (var i = 0; i < 40; i++)
        {
            MapConfig first = order.GetNextMapContent()!, second = order.GetNextMapContent()!;
            Assert.Equal((first.mapID, 1, 2), (second.mapID, first.obstacleID, second.obstacleID));
            seen.Add(first.mapID);
        }
        Assert.Equal(2, seen.Count);
    }

    [Fact]
    public void ADrawAvoidsTheOneBeforeItWhereItCan()
    {
        // Each turn of the loop below takes all four rows. List 2 holds the same road twice, so
        // there the draw has to accept a repeat.
        var order = Order(["R:1:1", "R:1:1", "R:2:1", "R:2:1"]);
        (order.isRandomRepeat, order.mapLib) = (false, [new() { maps = "3_1,3_2" }, new() { maps = "4_1,4_1" }]);
        for (var i = 0; i < 30; i++)
        {
            Assert.NotEqual(order.GetNextMapContent()!.obstacleID, order.GetNextMapContent()!.obstacleID);
            Assert.Equal((4, 4), (order.GetNextMapContent()!.mapID, order.GetNextMapContent()!.mapID));
        }
    }

    [Fact]
    public void RowsThatNameNoRoadArePassedOver()
    {
        var order = Order(["R:9:1", "Z:9:1", "A:2_1:1"]);
        Assert.Equal(2, order.GetNextMapContent()!.mapID);
        Assert.Equal(2, order.GetNextMapContent()!.mapID);
        Assert.NotEmpty(game.Errors);
        // An order without a usable road has to end in null, not search for ever.
        Assert.Null(Order(["R:9:1"]).GetNextMapContent());
        Assert.Null(Order([], []).GetNextMapContent());
    }

    [Theory]
    [InlineData("5:1", "A:5_1", "A:5_2")]
    [InlineData("5:1 7:1", "A:5_1", "A:7_1", "A:5_2")]
    [InlineData("5:2 7:1 8:1", "A:5_1", "A:7_1", "A:8_1", "A:5_2")]
    [InlineData("5:3", "A:5_1", "A:5_1", "A:5_1")]
    [InlineData("3:1 4:1 1:2 5:1", "R:1", "Z:1", "Boss", "A:5_1")]
    public void TheOrderSaysHowManyCopiesOfARoadItNeeds(string expected, params string[] rows)
    {
        var order = Order([.. rows.Select(row => row + ":80")]);
        order.mapLib = [new() { maps = "3_1,4_2" }];
        order.mapPackage = [new() { maps = "1_16,1_17" }];
        // Keyed by scene, then by map. The numbers are not simply the rows: two rows of map 5
        // alone need one copy, three need three.
        var maps = order.GetSceneMapID(1)[1];
        Assert.Equal(expected, string.Join(' ', maps.Values.Select(info => $"{info.mapID}:{info.num}")));
    }

    /// <summary>A draw that never repeats itself can still give the same road with other obstacles.</summary>
    [Fact]
    public void ARoadThatCanComeThreeTimesRunningNeedsThreeCopies()
    {
        var order = Order(["R:1:80", "R:1:80", "R:1:80"]);
        (order.isRandomRepeat, order.mapLib) = (false, [new() { maps = "3_1,3_2" }]);
        Assert.Equal(3, order.GetSceneMapID(1)[1][3].num);
    }

    [Fact]
    public void RoadsOfAPassAreCounted()
    {
        var order = Order(["A:1_1:1", "R:1:1", "Z:1:1", "Boss:1"]);
        order.mapPackage = [new() { maps = "1_16,1_17" }];
        // The package row stands for two roads, so four rows make five. Scene 2 does not exist: it
        // counts as 0 and leaves the error below.
        Assert.Equal((5, 4, 0), (order.GetRoadCount(1), order.GetSceneMapCount(1), order.GetSceneMapCount(2)));
        Assert.Equal(["sceneID：2无效！"], game.Errors);
    }
}
