/*
 * Builds a small game of four made-up roads, lets the exporter work out how many copies of each
 * object a run needs at once, and reads the written XML list back as short text. Road makes the
 * data files, Start puts them into a game, Exporter sets up the road order and the distances, and
 * Read turns a list into "name:count" pairs. The expected counts follow from the obstacle
 * positions: two obstacles are out together when they lie no more than 300 + 100 units apart.
 */
using Scamper.Game.MapFlow;
using Scamper.Game.Spawning;
using Scamper.Game.Tools;

namespace Scamper.Tests;

/// <summary>The exporter of pool-size lists, over straight roads of 1,000 units whose objects show within 300 and hide beyond 100.</summary>
public sealed class PoolExportTests
{
    /// <summary>
    /// Gives the path and text of one road file. The obstacles carry the road's own number as their
    /// ID, so a count in a list tells which road it came from.
    /// </summary>
    static (string, string) Road(int id, string obstacles, string more = "") => ($"templates/scene1/Road_1_{id}.xml", $"""
        <Object name="Road_1_{id}">
          <MapNode><obstacleGroup>#Plan</obstacleGroup></MapNode>
          <Object name="Start"/><Object name="End" position="0 0 1000"/>
          <Object name="Plan"><ObstacleGroup>
            {string.Concat(obstacles.Split(' ').Select(z => $"""<obstacleInfoList obstacleID="{id}" localPosition="0 0 {z}"/>"""))}
          </ObstacleGroup></Object>
          {more}
        </Object>
        """);

    /// <summary>
    /// Peaks within one road: road 1 has gaps of 500, so 1; road 2 has 350, so 2; road 3 keeps all
    /// 5 within 300. Road 4 adds a building and a monkey to its one obstacle.
    /// </summary>
    static TestGame Start() => new(
        Road(1, "100 600"), Road(2, "100 450"), Road(3, "100 200 300 350 400"),
        Road(4, "500", """
            <BuildGroup><buildCfgs rootName="Start" isStatic="true"><infos buildName="lamp"/></buildCfgs></BuildGroup>
            <Object name="Monkey"><MonkeyWalkControl modelNameInSpawnManager="monkey"/></Object>
            """));

    static (PreloadingResources, MapRandom) Exporter(TestGame game, params string[] lists)
    {
        var chain = new SceneObject("Managers").Add<MapManager>();
        (chain.showObstacleDistance, chain.hideObstacleDistance) = (300, 100);
        var order = new SceneObject("Order").Add<MapRandom>();
        // Each string becomes one list of rows. Empty entries are dropped, so an empty string
        // gives a list without rows instead of a row that cannot be parsed.
        order.mapContentArrList = [.. lists.Select(rows =>
            new MapContentArr { mapContents = [.. rows.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(MapContent.Parse)] })];
        order.mapLib = [new() { maps = "1_1,3_1" }];
        var exporter = new SceneObject("Exporter").Add<PreloadingResources>();
        exporter.Folder = game.DataFolder;
        return (exporter, order);
    }

    /// <summary>
    /// Buildings come before obstacles, each in the order of the file, so the expected texts depend
    /// on that order too.
    /// </summary>
    static string Read(TestGame game, string name)
    {
        var list = new XMLReader<PreloadingData>(game.DataFolder, name + ".xml").ImportXMLDataInEditorMode()!;
        return string.Join(' ', list.buildDataList.Select(row => $"{row.buildName}:{row.count}")
            .Concat(list.obstacleDataList.Select(row => $"{row.obstacleID}:{row.count}")));
    }

    /// <summary>
    /// A single row is chained with itself: road 4 alone gives three lamps and three monkeys, one
    /// for each road of the chain, but one obstacle, since those lie 1,000 apart. An R row stands
    /// for every road of its library entry, here 1 and 3, so both are counted. A Boss between two
    /// roads leaves no chain of three, and the list is empty.
    /// </summary>
    [Theory]
    [InlineData("A:1_1:100", "1:1")]
    [InlineData("A:2_1:0", "2:2")]
    [InlineData("A:4_1:100", "lamp:3 monkey:3 4:1")]
    [InlineData("A:2_1:100 R:1:100 A:2_1:100", "2:2 1:1 3:5")]
    [InlineData("A:2_1:100 Boss:100 A:1_1:100", "")]
    [InlineData("", "")]
    public void AListHoldsThePeakOfEveryChainOfThreeRoads(string rows, string counts)
    {
        using var game = Start();
        var (exporter, order) = Exporter(game, rows);
        Assert.True(exporter.Calculate(order, "L"));
        Assert.Equal(counts, Read(game, "L"));
        // The file must begin with the UTF-8 byte order mark.
        Assert.Equal([0xEF, 0xBB, 0xBF], File.ReadAllBytes(Path.Combine(game.DataFolder, "L.xml"))[..3]);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void OnlyTheListsOfSingleScenesAreCapped()
    {
        using var game = Start();
        var (exporter, order) = Exporter(game, "A:3_1:100", "A:2_1:100");
        exporter.maxLoadCount = 3;
        Assert.True(exporter.CalculateSteps(order, "L") && exporter.Calculate(order, "L"));
        // L_1 and L_2 hold one list of rows each, and the 5 of road 3 is cut to 3 there. L covers
        // both lists and keeps the 5.
        Assert.Equal(("3:3", "2:2", "3:5 2:2"), (Read(game, "L_1"), Read(game, "L_2"), Read(game, "L")));
    }

    /// <summary>
    /// In "9_1" the road itself is missing; in "1_2" road 1 exists but has no second obstacle plan.
    /// </summary>
    [Theory]
    [InlineData("A:9_1:100", "Road_1_9不存在")]
    [InlineData("A:1_2:100", "Road_1_1不存在障碍方案2")]
    public void AFailureIsLoggedAndWritesNoList(string rows, string error)
    {
        using var game = Start();
        var (exporter, order) = Exporter(game, rows);
        Assert.False(exporter.Calculate(order, "L"));
        Assert.Equal([error], game.Errors);
        Assert.False(File.Exists(Path.Combine(game.DataFolder, "L.xml")));
    }
}
