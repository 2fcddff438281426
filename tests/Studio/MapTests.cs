/*
 * Writes small road maps as text, reads them with RoadMapReader and checks what becomes of them.
 * Some tests stop at the map itself: its mistakes, bends and heights. The others copy the track
 * materials, lay the map as a LaidRoad and write it out, either through RoadTemplate as a template
 * or through RoadSegment as bytes that are read back into a SegmentSequence. Expected places are
 * worked out from rows 16 long and lanes 15 apart.
 */
using Scamper.Game.LevelData;
using Scamper.Game.MapFlow;
using Scamper.Game.Spawning;
using Scamper.Game.Track;
using Scamper.Studio.Maps;

namespace Scamper.Tests;

public sealed class MapTests : IDisposable
{
    /// <summary>
    /// Ends inside the section "on the road", so a test can append a letter to that section
    /// directly; a new section needs an empty line first.
    /// </summary>
    const string Legend = "beside the road\nt  圆树\nC  农舍, faces the road\n=  桥栏, on the edge\n\non the road\n#  石熊\n-  跨栏\n";

    readonly string folder = Directory.CreateTempSubdirectory("scamper-").FullName;

    public void Dispose() => Directory.Delete(folder, true);

    /// <summary>
    /// The legend goes into the same folder as the road, where the reader looks for it. The name
    /// counts too: rivers and second roads are refused unless it says scene 4.
    /// </summary>
    RoadMap Read(string text, string legend = Legend, string name = "Road_1_5.txt")
    {
        File.WriteAllText(Path.Combine(folder, "legend.txt"), legend);
        var file = Path.Combine(folder, name);
        File.WriteAllText(file, text);
        return RoadMapReader.Read(file);
    }

    /// <summary>
    /// The default row has a tree on the left, no coins, and an obstacle in the left lane of its
    /// one plan.
    /// </summary>
    static string Rows(int count, string row = "t..|...|#..|...") => string.Concat(Enumerable.Repeat(row + "\n", count));

    [Theory]
    [InlineData("speed 90\n== sand, meadow\nt|...|...|\nt|...|..|\n", "(4): error : \"..\" should be three letters")]
    [InlineData("speed 90\n== sand, meadow\n|...|\n== left, up 3\n", "(4): error : \"left\" means nothing here")]
    [InlineData("speed 90\n== sand\n|...|\n", "(2): error : the first heading must name")]
    [InlineData("speed 90\n== sand, meadow\n?|...|\n", "(3): error : the legend has no '?' beside the road")]
    [InlineData("speed 90\n== sand, meadow\n|#..|\n", "(3): error : the first lanes are for coins")]
    [InlineData("speed 90\n== sand, meadow\n|...|#..|\n|...|\n", "(4): error : there are 1 fields of lanes here, and 2")]
    [InlineData("== sand, meadow\n|...|\n", "(1): error : a line \"speed 100\"")]
    [InlineData("speed 90\n== river, meadow\n|...|\n", "(2): error : only roads of scene 4")]
    [InlineData("speed 90\n== sand, meadow\n|...||...|\n", "(3): error : only roads of scene 4")]
    [InlineData("speed 90\n|...|\n", "(2): error : the first row needs a heading")]
    public void MistakesAreToldWithTheirLine(string text, string expected) =>
        Assert.Contains($"Road_1_5.txt{expected}", Assert.Throws<FormatException>(() => Read(text)).Message);

    [Fact]
    public void AllMistakesAreToldAtOnce()
    {
        var told = Assert.Throws<FormatException>(() => Read("speed 90\n== sand, meadow\n?|...|\n|..|\n")).Message;
        Assert.Equal(2, told.Trim().Split('\n').Length);
        Assert.Contains("legend.txt(2): error : a line here", Assert.Throws<FormatException>(() => Read("", "beside the road\nt\n")).Message);
        Assert.Contains("legend.txt(2): error : there is no template \"圆圆树\"",
            Assert.Throws<FormatException>(() => Read("", "beside the road\nt  圆圆树\n")).Message);
    }

    [Fact]
    public void BendsAndSlopesLeadWhereTheirWordsSay()
    {
        var map = Read($"speed 90\n== sand, meadow\n{Rows(4)}== right 90\n{Rows(10)}== up 20, left 30\n{Rows(8)}");
        // The bend takes 10 rows, which is 160, for a quarter turn. Length is radius times angle,
        // so the radius is about 101.9, and the bend ends that far to the side and that far ahead.
        var radius = 160 / (MathF.PI / 2);

        var bend = map.PoseAt(64 + 160);
        Assert.Equal(90, bend.Yaw, 3);
        Assert.True(Vector3.Distance(new(radius, 0, 64 + radius), bend.Position) < 0.01f);
        // The slope is 8 rows or 128 long, so 64 into it the road has climbed half of the 20.
        Assert.Equal(10, map.PoseAt(64 + 160 + 64).Position.Y, 3);
        Assert.Equal((60, 20), (map.PoseAt(map.Length).Yaw, map.PoseAt(map.Length).Position.Y));
        // The right and the left bend touch and count as one stretch, from 64 to 64 + 160 + 128 =
        // 352.
        Assert.Equal([(64f, 352f)], map.Bends());
    }

    [Fact]
    public void ARoadIsLaidWhereItsMapSays()
    {
        using var game = new TestGame();
        Content.Load<Template>("Track/Materials")!.Copy();
        var map = Read(
            $"speed 90\n== sand, meadow\n{Rows(8)}== left 60, up 30\n{Rows(20)}== planks, bridge\n{Rows(8, "=|...|..-|=")}== sand, hills\n{Rows(8)}");
        using var road = new LaidRoad(map);

        // Steps of 7 do not divide the 16 of a row, so the samples fall on different spots within
        // the rows.
        for (var along = 1f; along < map.Length; along += 7)
        {
            var pose = map.PoseAt(along);
            foreach (var aside in (float[])[-20, 0, 20])
            {
                // Only the yaw turns the offset, so the road is expected to be level from side to
                // side even on the slope.
                var place = pose.Position + Maths.Euler(0, pose.Yaw, 0).Turn(new(aside, 0, 0));
                Assert.True(MathF.Abs(road.HeightAt(place) - place.Y) < 0.6f, $"{road.HeightAt(place) - place.Y} off at {along}, {aside}");
            }
        }
        // The meshes go by material: the sand before the bridge and the sand after it share their
        // keys, though one lies in meadow and the other in hills.
        Assert.Equal(["planks", "planks land", "sand", "sand land"], road.Meshes.Keys);

        var template = RoadTemplate.Write(map, road);
        var hurdle = template.Descendants("obstacleInfoList").First(obstacle => (string)obstacle.Attribute("obstacleID")! == "2");
        // The hurdles start after 8 + 20 rows, so the middle of the first is at 28.5 rows, and its
        // lane lies 15 to the right.
        var place2 = map.PoseAt(28.5f * MapRow.Length);
        var expected = place2.Position + Maths.Euler(0, place2.Yaw, 0).Turn(new(15, 0, 0));
        var numbers = ((string)hurdle.Attribute("localPosition")!).Split(' ').Select(float.Parse).ToArray();
        Assert.True(Vector3.Distance(expected, new(numbers[0], numbers[1], numbers[2])) < 0.6f);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void LandsAndPlacesDressWhatStandsOnTheRoad()
    {
        using var game = new TestGame();
        Content.Load<Template>("Track/Materials")!.Copy();
        var legend = $"{Legend}x  苹果箱 皮球\n\non the road, village\n#  钢琴\n\non the road, bridge\n#  木桶\n";
        var rows = Rows(4, "|...|...|") + Rows(1, "|...|#x.|") + Rows(3, "|...|...|");
        // Four stretches hold one "#" and one "x" each. The last one is meadow again but still
        // expects the piano of the village, so a place lasts until another is named, while on the
        // bridge the entry for the bridge wins.
        var map = Read($"speed 90\n== sand, meadow\n{rows}== village\n{rows}== planks, bridge\n{rows}== sand, meadow\n{rows}", legend);
        using var road = new LaidRoad(map);

        var numbers = RoadTemplate.Write(map, road).Descendants("obstacleInfoList").Select(obstacle => (int)obstacle.Attribute("obstacleID")!).ToList();

        // Obstacle numbers count from 1, hence the - 1. In the names, even places belong to "#"
        // and odd ones to "x", whose two templates take turns.
        string[] names = [.. numbers.Select(number => Content.Load<Template>("Spawning/SpawnManager")!.Prototype.Get<SpawnManager>()!.prefabNames[number - 1])];
        Assert.Equal(["石熊", "钢琴", "木桶", "钢琴"], names.Where((_, i) => i % 2 == 0));
        Assert.Equal(["苹果箱", "皮球", "苹果箱", "皮球"], names.Where((_, i) => i % 2 == 1));
    }

    [Fact]
    public void CoinsInTheAirFollowTheThrowOfAMushroom()
    {
        using var game = new TestGame();
        Content.Load<Template>("Track/Materials")!.Copy();
        var map = Read($"speed 90\n== sand, meadow\n{Rows(4, "|...|...|...|")}{Rows(1, "|...|...|.*.|")}{Rows(15, "|.A.|...|...|")}{Rows(4, "|...|...|...|")}",
            $"{Legend}*  弹簧蘑菇\n");
        using var road = new LaidRoad(map);

        var coins = RoadTemplate.Write(map, road).Descendants().Where(place => ((string?)place.Attribute("name"))?.StartsWith("pivot", StringComparison.Ordinal) == true);
        var heights = coins.Select(coin => float.Parse(((string)coin.Attribute("position")!).Split(' ')[1])).ToList();

        // He is thrown 46 high and comes down 250 ahead, and coins hang before his chest.
        Assert.InRange(heights.Max(), 50, 53);
        // The top of the throw is 125 ahead, nearly 8 rows, and a row holds two coins, so the
        // highest is about the fifteenth.
        Assert.InRange(heights.IndexOf(heights.Max()), 13, 16);
        Assert.All([heights[0], heights[^1]], height => Assert.InRange(height, 6, 18));
    }

    [Fact]
    public void ASegmentHoldsWhatItsMapSays()
    {
        using var game = new TestGame();
        Content.Load<Template>("Track/Materials")!.Copy();
        // The fields are left side, coins, plan 1, plan 2 and right side. Each heading starts a
        // chunk of its own.
        var map = Read($"speed 90\n== snow, hills\n{Rows(8, "t|.o.|#..|..-|t")}== river, right 40\n{Rows(16, "|...|...|...|")}", name: "Road_4_5.txt");
        using var road = new LaidRoad(map);

        var segment = (SegmentSequence)DataSerializer.Deserialize(RoadSegment.Write(map, road), SegmentFactory.Instance)!;

        Assert.Equal([TrackMaterialType.Snow, TrackMaterialType.River], segment.chunks![0].Select(chunk => chunk.trackType));
        Assert.Equal([1, 2], segment.obstacles!.Select(plan => plan.obstacleInfoList![0].obstacleID));
        // The left lane is at -15, and 8 is the middle of the first row.
        Assert.Equal(new(-15, 0, 8), segment.obstacles![0].obstacleInfoList![0].localPosition);
        // Eight rows with two coins each make 16, and both plans carry the same coins.
        Assert.Equal([16, 16], segment.obstacles.Select(plan => plan.pickupGroups!.Single().position!.Length));
        Assert.Equal("Road_4_5 land", segment.builds!.Single().buildList!.Single().buildName);
        // Trees stand on both sides of 8 rows, which makes 16 places, parted by two spaces within
        // one attribute.
        Assert.Equal(16, RoadSegment.WriteLand(map, road).Descendants("Models").First().Attribute("At")!.Value.Split("  ").Length);
    }

    /// <summary>A segment leads a flyer along its path, and he keeps his height above that.</summary>
    [Fact]
    public void CoinsOfAFlightClimbWithTheirSegment()
    {
        using var game = new TestGame();
        Content.Load<Template>("Track/Materials")!.Copy();

        // The two maps differ in the slope alone, so the last coin must be higher by just what the
        // road has climbed.
        Assert.Equal(30, LastCoin("up 30").Y - LastCoin("").Y, 0.5f);

        Vector3 LastCoin(string slope)
        {
            // The ring has to come before the coins in the air, as it starts the flight they
            // follow. The bare heading ends the slope, so those coins hang over level road.
            var map = Read($"speed 140\n== snow, hills\n{Rows(4, "|.R.|...|")}== {slope}\n{Rows(16, "|...|...|")}==\n{Rows(8, "|.A.|...|")}",
                Legend + "\namong the coins\nR  FlyRing\n", "Road_4_5.txt");
            using var road = new LaidRoad(map);
            var segment = (SegmentSequence)DataSerializer.Deserialize(RoadSegment.Write(map, road), SegmentFactory.Instance)!;
            return segment.obstacles!.Single().pickupGroups!.Single().position!.Last();
        }
    }

    /// <summary>It lies over the first road where one can leave that, and under it where one comes back.</summary>
    [Fact]
    public void ASecondRoadLeavesTheFirstAndComesBack()
    {
        using var game = new TestGame();
        Content.Load<Template>("Track/Materials")!.Copy();
        // The double bar parts the two roads. They run side by side from row 8 to row 47, with a
        // single road before and after.
        var map = Read($"speed 90\n== snow, meadow\n{Rows(8)}{Rows(40, "t..|...|#..||.o.|.-.|...")}{Rows(16)}", name: "Road_4_5.txt");
        var segment = (SegmentSequence)DataSerializer.Deserialize(Write(), SegmentFactory.Instance)!;

        SceneObject root = new("Road_4_5"), model = new("model") { Parent = root };
        Assert.True(RoadModelConfig.CreateChunkFromSegmentGenerators(segment, root, model));
        (int, float, string)[] places =
        [
            (5, 15, "track1"), (9, 0, "track1"), (9, 15, "track2"), (25, 0, "track1"), (25, 60, "track2"), (46, 15, "track1"), (46, 0, "track1"),
        ];
        foreach (var (along, aside, track) in places)
        {
            // The road is straight, so the offset needs no turning. The ray starts 10 above and
            // meets the upper of two surfaces first, which tells at rows 9 and 46 which road lies
            // on top.
            var place = map.PoseAt(along * MapRow.Length).Position + new Vector3(aside, 10, 0);
            Assert.True(Physics.Ray(place, -Maths.Up, 20, out var hit, Layers.Mask("Ground")));
            Assert.True(hit.Object.ToString().Contains(track), $"{hit.Object} {along} {aside}");
        }
        // The first road has its obstacle in the left lane, at -15, and the second in its middle
        // lane, at 60 where the roads are furthest apart. Other values come from where they part
        // and meet, and are left out.
        Assert.Equal(
            [-15, 60],
            segment.obstacles![0].obstacleInfoList!.Select(obstacle => MathF.Round(obstacle.localPosition.X)).Order().Where(x => x is -15 or 60).Distinct());

        // The laid road is disposed of before the model is built, so the rays test what the bytes
        // alone bring back.
        byte[] Write()
        {
            using var road = new LaidRoad(map);
            return RoadSegment.Write(map, road);
        }
    }
}
