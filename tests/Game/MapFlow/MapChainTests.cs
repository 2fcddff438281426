/*
 * Drives a runner along the chain and checks what is laid before and behind him. The chain holds
 * preMap, curMap and nextMap; entering the next road moves each of them on by one and lays
 * another. A RoadWorld supplies the level order and the road templates: Load lays the beginning,
 * Push moves the runner for one frame at a given speed, and Pass takes him on by a number of
 * roads. What a test changes in the level order has to be set before Load or Init. The special
 * rows are tested without a runner, by asking the Chooser directly.
 */
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Tests;

/// <summary>The chain of roads ahead of the runner.</summary>
public sealed class MapChainTests
{
    /// <summary>
    /// Map 2 comes twice running, once with speed 0, and the R row draws from mapLib, which a test
    /// has to set if a road is to come of it.
    /// </summary>
    static readonly string[] Rows = ["A:1_1:80", "A:2_1:120", "A:2_1:0", "R:1:100", "A:5_1:160", "A:1_1:90"];
    static readonly int[] Roads = [0, 1, 2, 3, 4, 5];

    [Theory]
    [InlineData(1 / 60f, 300)]
    [InlineData(1 / 15f, 160)]
    public void TheRoadNeverEnds(float frame, float speed)
    {
        using var world = new RoadWorld(Rows, Roads);
        world.Chain.mapRandom.mapLib = [new() { maps = "3_1,4_1,5_1" }];
        world.Load();
        var (things, passed) = (0, 0);
        for (var time = 0f; time < 30 * 60; time += frame)
        {
            world.Push(speed, frame);
            // The checks below are made once for each road, in the frame in which the runner
            // enters it.
            if (world.Chain.passMapCount == passed) continue;
            passed = world.Chain.passMapCount;
            Assert.True(world.Laid.Count() <= 3);
            var (cur, next) = (world.Chain.curMap!.Get<MapNode>()!, world.Chain.nextMap!.Get<MapNode>()!);
            // The end of one road and the start of the next must meet in place and in direction. A
            // dot product near 1 means that both point the same way.
            Assert.InRange(Vector3.Distance(cur.EndPoint!.Position, next.StartPoint!.Position), 0, 0.1f);
            Assert.InRange(Vector3.Dot(cur.EndPoint.Forward, next.StartPoint.Forward), 0.9999f, 1.0001f);
            // Once every road has had its turns, no more are made.
            var count = Scenes.FindAll<MapNode>(true).Count;
            // Idle roads count too, so a road that is made anew instead of reused shows up here.
            if (passed == 60) things = count;
            if (passed > 60) Assert.Equal(things, count);
        }
        // Roads are about 1000 long. At speed 300 half an hour covers 540,000, so between 491 and
        // 600 roads are expected.
        Assert.InRange(passed, 30 * 60 * speed / 1100, 30 * 60 * speed / 900);
        Assert.Empty(world.Game.Errors);
    }

    [Fact]
    public void EachRoadAdvancesTheChainOnce()
    {
        using var world = new RoadWorld(["A:1_1:80"], [1]);
        world.Load();
        Assert.Equal((1, 0), (world.Chain.totalMapCount, world.Chain.passMapCount));
        world.Pass(1);
        var (pre, cur) = (world.Chain.preMap!, world.Chain.curMap!);
        Assert.Equal(("startScene", 2), (pre.Name, world.Chain.totalMapCount));
        // Reports the current road as entered once more, as a second touch of its trigger would.
        // The chain must stay where it is.
        world.Chain.ChangeMap(cur.Name, 1, true);
        Assert.Same(cur, world.Chain.curMap);
        // The same road again and again: each time it bears another name.
        world.Pass(3);
        Assert.False(pre.Alive());
        // ChangeMap is told a road by its name, so copies of one template must not share a name
        // while they are laid.
        Assert.Equal(3, world.Laid.Select(map => map.Name).Distinct().Count());
        Assert.Empty(world.Game.Errors);
    }

    [Fact]
    public void ALevelOrderCanNameTheRoadOnWhichItsRunsBegin()
    {
        using var world = new RoadWorld(["A:1_1:80"], [1],
            ("templates/snowStart.xml", """<Object><MapNode/><Object name="End" position="0 0 300"/></Object>"""));
        // Load lays this road, so it has to be in place before. It takes the name startScene, and
        // the next road begins at its end, at 300.
        world.Chain.mapRandom.mapContentArrList[0].startScene = Content.Load<Template>("snowStart");
        world.Load();
        Assert.Equal(new(0, 0, 300), world.Chain.curMap!.Get<MapNode>()!.EndPoint!.Position);
        Assert.Equal(("startScene", 300f), (world.Chain.curMap.Name, world.Chain.nextMap!.Get<MapNode>()!.StartPoint!.Position.Z));
    }

    [Fact]
    public void AFlightGetsRoadsThatCanBeFlownOver()
    {
        using var world = new RoadWorld(["A:4_1:80", "A:5_1:80", "A:3_1:80"], [0, 3, 4, 5]);
        world.Load();
        var names = new List<string>();
        for (var i = 0; i < 3; i++)
        {
            // Looks at the next road only, so it is called again after each step along the chain.
            // Roads 4 and 5 give way to road 0, while road 3 may stay.
            world.Chain.CheckNextMapForFly();
            names.Add(world.Chain.nextMap!.Name[..8]);
            world.Pass(1);
        }
        Assert.Equal(["Road_1_0", "Road_1_0", "Road_1_3"], names);
    }

    [Fact]
    public void FramesBetweenJointsAllocateNothing()
    {
        using var world = new RoadWorld(Rows, Roads);
        world.Load();
        // Twenty roads first, so that what is made once and then reused exists before the
        // measuring starts.
        world.Pass(20);
        world.Push(80, 0.02f);
        Garbage.Ends(() => world.Game.Step(500));
    }

    [Fact]
    public void TheRoadSetsThePace()
    {
        using var world = new RoadWorld(["A:1_1:120", "A:2_1:0", "A:3_1:200", "A:1_1:90"], [1, 2, 3]);
        world.Load();
        var runner = PlayerControl.self!;
        var speeds = new List<float>();
        for (var i = 0; i < 4; i++)
        {
            world.Pass(1);
            speeds.Add(runner.curSpeed);
        }
        // The second road has speed 0, which means that the runner keeps the 120 he has.
        Assert.Equal([120, 120, 200, 90], speeds);
        runner.curSpeed = runner.speedMax;
        // The order has come round to its first row with 120, but a runner at full speed is not
        // slowed down.
        world.Pass(1);
        Assert.Equal(runner.speedMax, runner.curSpeed);
    }

    [Fact]
    public void AMissingRoadIsReplaced()
    {
        // Neither map 77 nor list 8 exists. The chain has to report the missing road and still let
        // the runner pass six roads.
        using var world = new RoadWorld(["A:1_1:80", "A:77_1:80", "R:8:80"], [1, 6]);
        world.Load();
        world.Pass(6);
        Assert.Contains(world.Game.Errors, error => error.Contains("Road_1_77 不存在！"));
        Assert.Contains(world.Game.Errors, error => error.Contains("another one of scene 1 takes its place"));
    }

    /// <summary>A special row before the roads 2, 3 and 4, met in three rounds.</summary>
    [Theory]
    [InlineData(0, "1", 1, 0, "3 3 3")]
    [InlineData(0, "0", 1, 0, "2 2 2")]
    // Each round has its own chance, and who knows the first tutorial starts with the second.
    [InlineData(0, "0,0,1,0", 1, 0, "2 3 2")]
    [InlineData(0, "0,1", 1, 0, "3 3 3")]
    [InlineData(1, "1", 2, 1, "4 4 4")]
    [InlineData(1, "0", 2, 1, "3 3 3")]
    [InlineData(1, null, 2, 1, "2 2 2")]
    // This runner is none of the antagonists.
    [InlineData(4, null, 1, 0, "3 3 3")]
    [InlineData(5, null, 1, 0, "2 2 2")]
    [InlineData(9, "1", 1, 1, "2 2 2")]
    // The tutorials for ropes and for water are still to come for him.
    [InlineData(2, null, 2, 1, "3 3 3")]
    [InlineData(3, null, 1, 2, "4 4 4")]
    public void SpecialRowsChooseWhatFollows(int kind, string? info, int one, int other, string expected)
    {
        using var world = new RoadWorld(["A:1_1:80"], [1]);
        // A row of this type gives no road but says how many rows to skip: obstacleID in one case,
        // decorationID in the other. With 2 and 1, a chance of "1" skips two rows and leads to map
        // 4, a chance of "0" skips one and leads to map 3. An unknown kind skips none.
        MapContent special = new() { type = MapType.特殊, mapID = kind, info = info, obstacleID = one, decorationID = other };
        var order = world.Chain.mapRandom;
        // The rows behind it are maps 2, 3 and 4, so the map that comes tells how many were
        // skipped.
        order.mapContentArrList[0].mapContents = [special, .. new[] { 2, 3, 4 }.Select(map => new MapContent { mapID = map })];
        // In the first run no lesson is armed yet.
        if (kind == 2) RoadLessons.PlayEndlessTimer = 0;
        world.Chain.Init();
        // With "0,0,1,0" the rounds use the second, third and fourth number: 2, 3, 2. With "0,1"
        // the last number goes on for all later rounds.
        Assert.Equal(expected, string.Join(' ', Enumerable.Range(0, 3).Select(_ => Next())));

        // Whoever knows the tutorials runs over their rows like everyone else.
        RoadLessons.PlayEndlessTimer = 3;
        if (kind is 2 or 3) Assert.Equal(2, Next());

        order.mapContentArrList[0].mapContents = [special];
        // With nothing behind the special row there is no road to give, and the Chooser must
        // return null.
        Assert.Null(world.Chain.Chooser.AddNextMapConfig(order));

        int Next()
        {
            var row = world.Chain.Chooser.AddNextMapConfig(order)!;
            // Back to the first row, so that each call meets the special row in a new round.
            order.SetMapContentToFirst(1);
            return row.mapID;
        }
    }

    [Fact]
    public void ARunThatIsLeftLeavesNothingBehind()
    {
        using var world = new RoadWorld(Rows, Roads);
        world.Chain.mapRandom.mapLib = [new() { maps = "3_1" }];
        world.Load();
        world.Chain.DestroyAll();
        world.Game.Run(2);
        // Counted after one full run, so that things made once and kept do not look like
        // leftovers.
        var (roads, things) = (AssetManager.self!.IdleMaps, Count());
        for (var i = 0; i < 20; i++)
        {
            world.Chain.Init();
            world.Chain.AddFirstMap();
            world.Game.Run(0.5f);
            world.Chain.DestroyAll();
            // One frame for what is destroyed to go before the next run or the count.
            world.Game.Step();
        }
        Assert.Equal((roads, things, 0), (AssetManager.self!.IdleMaps, Count(), world.Laid.Count()));
        Assert.Empty(world.Game.Errors);

        static int Count() => Scenes.FindAll<Component>(true).Count;
    }
}
