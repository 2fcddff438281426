/*
 * Follows roads and coins from loading into the AssetManager's keeping and out again. Most tests
 * build a RoadWorld from level order rows and road numbers, call Load, and then work on
 * AssetManager.self, the instance that the loaders and the chain of roads share. The bar's test
 * steps the loading screen itself, and the guide's test starts the chain by hand, because what
 * happens on the way is what they check. Idle counts are compared with a value taken earlier in
 * the same test.
 */
using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.MapFlow.Dormant;
using Scamper.Game.Spawning;

namespace Scamper.Tests;

/// <summary>From the loading screen to a scene that is ready, and what the asset keeper lends.</summary>
public sealed class LoadingTests
{
    /// <summary>
    /// Seven rows for seven roads: the sevenths in the bar's expected values come from this number.
    /// </summary>
    static readonly string[] SevenRoads = ["A:1_1:80", "A:2_1:80", "A:3_1:80", "A:4_1:80", "A:5_1:80", "A:6_1:80", "A:7_1:80"];
    static readonly int[] Roads = [1, 2, 3, 4, 5, 6, 7];

    [Fact]
    public void TheBarMovesUntilTheMenusTakeOver()
    {
        using var world = new RoadWorld(SevenRoads, Roads);
        // Stays inactive until its labels, bar and backdrop are set, so that it does not start
        // without them.
        var screen = new SceneObject("Loading") { Active = false }.Add<LoadingUI>();
        screen.VersionCode = screen.VersionCode2018 = screen.VersionCodejisu = new();
        (screen.m_Slider, screen.imgBG) = (new SceneObject("Bar").Add<Slider>(), new SceneObject("Backdrop").Add<Image>());
        screen.Owner.Active = true;
        MobbleGameManager.getInstance().initialize(Screens.Make());
        var road = Content.Load<Template>("scene1/Road_1_1")!;
        AssetManager.self!.TranslateMapList = [road, road, road];
        var seen = new List<float>();
        // Only changes of the bar are noted. The limit of 60 frames makes a loader that hangs fail
        // instead of looping for ever.
        for (var frame = 0; !Screens.Asked.Contains("LoadSceneAsset"); frame++)
        {
            Assert.InRange(frame, 0, 60);
            world.Game.Step();
            if (screen.m_Slider.Value != seen.LastOrDefault()) seen.Add(screen.m_Slider.Value);
        }
        // Roughly 0.493 and 0.686 for three and six of the seven roads, then 0.95, 0.967 and
        // 0.983. The last two rise by a third of 0.05, as TranslateMapList has three roads. The
        // loop ends before a full bar is seen.
        Assert.Equal([0.3f + 0.45f * 3 / 7, 0.3f + 0.45f * 6 / 7, 0.95f, 0.95f + 0.05f / 3, 0.95f + 0.1f / 3], seen);
        // It is the menus that start a run.
        Assert.Equal((null, GameState.Pause), (world.Chain.curMap, Master.gameState));
        Assert.Equal(200, Coins().Children.Count);
    }

    [Fact]
    public void WithoutAPoolLoadingGoesOn()
    {
        using var world = new RoadWorld(SevenRoads, [1, 2, 3]);
        // Destroyed at once, so that Load already finds no SpawnManager. It has to report that and
        // still lay a next road.
        SpawnManager.Instance!.Owner.DestroyNow();
        world.Load();
        Assert.NotNull(world.Chain.nextMap);
        Assert.Contains(world.Game.Errors, error => error.Contains("no SpawnManager"));
    }

    [Fact]
    public void RoadsWaitUnderTheirNames()
    {
        using var world = new RoadWorld(SevenRoads, Roads);
        world.Load();
        var assets = AssetManager.self!;
        var road = Content.Load<Template>("scene1/Road_1_7")!.Copy();
        Assert.Equal("Road_1_7(Clone)", road.Name);
        // Held back while the other copy goes in and out, then used below for the double return.
        var first = assets.getObject("Road_1_7")!;
        assets.addObject(road);
        Assert.Equal(("Road_1_7", false, AssetManager.self!.Owner), (road.Name, road.Active, road.Parent));
        Assert.Same(road, assets.getObject("Road_1_7"));
        Assert.Equal((true, null), (road.Active, road.Parent));

        assets.addObject(first);
        // The same object a second time. It is reported and gone after the next step, yet the name
        // can still be asked for.
        assets.addObject(first);
        world.Game.Step();
        Assert.False(first.Alive());
        Assert.Contains(world.Game.Errors, error => error.Contains("already exist"));
        Assert.NotNull(assets.getObject("Road_1_7"));
        Assert.Null(assets.getObject("Road_9_1"));
        // Passes if nothing is thrown.
        assets.addObject(null);
    }

    [Fact]
    public void ACoinIsLentToOneOnly()
    {
        using var world = new RoadWorld(["A:1_1:80"], [1]);
        world.Load();
        var assets = AssetManager.self!;
        List<SceneObject> coins = [.. Enumerable.Range(0, 200).Select(_ => assets.GetCoin()!)];
        Assert.All(coins, coin => Assert.True(coin.Active));
        // The first coin comes back twice and is then destroyed. Neither entry may be lent again,
        // so the next two are the second and third, in the order of their return.
        foreach (var coin in (SceneObject[])[coins[0], coins[0], coins[1], coins[2]]) assets.PutbackCoin(coin);
        coins[0].DestroyNow();
        Assert.Equal([coins[1], coins[2]], [assets.GetCoin(), assets.GetCoin()]);
        // Every coin taken above is now lent or destroyed, so none of them may turn up here.
        Assert.DoesNotContain(assets.GetCoin(), coins);
    }

    [Fact]
    public void RoadsCanBeChosenByTheirKind()
    {
        using var world = new RoadWorld(["A:1_1:80"], [1, 2], RoadWorld.Road(3, """<Object name="Start"/>"""));
        world.Load();
        var assets = AssetManager.self!;
        Assert.Null(assets.GetCurveMap(1));
        assets.MapList = [.. new[] { 1, 2, 3 }.Select(id => Content.Load<Template>($"scene1/Road_1_{id}")!)];
        assets.MapList[1].Prototype.Get<MapNode>()!.isCurve = true;
        assets.MapList[2].Prototype.Get<MapNode>()!.transitionType = 1;
        // Road 3 is a transition and does not count, which leaves 2 as the highest number for
        // scene 1. GetMap counts from zero: 2 is the third road in the list.
        Assert.Equal(
            (2, 0, "Road_1_2", "Road_1_3"),
            (assets.GetMaxSubID(1), assets.GetMaxSubID(2), assets.GetCurveMap(1)!.Name, assets.GetMap(1, 2).ObjectName));
        for (var i = 0; i < 20; i++) Assert.InRange(assets.GetNextMapId(1), 1, 2);

        var idle = assets.IdleMaps;
        assets.StartRoutine(assets.initObjects());
        world.Game.Step(4);
        // One idle copy for each of the three roads in MapList.
        Assert.Equal(idle + 3, assets.IdleMaps);
    }

    [Fact]
    public void TheFirstRunHasRoadsOfItsOwn()
    {
        using var world = new RoadWorld(["A:1_1:80"], [1, 2, 3]);
        MobbleGameManager.getInstance().initialize(Screens.Make());
        // Has to be set before Init and AddFirstMap, which choose the first roads.
        Screens.Answers["IsGuide"] = true;
        AssetManager.self!.GuideMapList = [Content.Load<Template>("scene1/Road_1_3")!, Content.Load<Template>("scene1/Road_1_2")!];
        world.Game.Run(0.5f);
        world.Chain.Init();
        world.Chain.AddFirstMap();
        var names = new List<string>();
        for (var i = 0; i < 3; i++)
        {
            // The first eight characters are the road's name without what a laid copy has behind
            // it. After both guide roads the level order takes over with road 1.
            names.Add(world.Chain.nextMap!.Name[..8]);
            world.Pass(1);
        }
        Assert.Equal(["Road_1_3", "Road_1_2", "Road_1_1"], names);
    }

    [Theory]
    [InlineData(nameof(SceneLoadManager.StartLoading))]
    [InlineData(nameof(LoadLevelAsset.LoadMap))]
    [InlineData(nameof(AssetManager.LoadMapBunldes))]
    public void EveryLoaderPoolsItsRoads(string loader)
    {
        using var world = new RoadWorld(["A:1_1:80"], [1, 2], ("templates/Map/road1/Road_1_9.xml", RoadWorld.Road(9).Item2));
        world.Load();
        var (assets, switcher, idle) = (AssetManager.self!, new SceneObject().Add<SceneLoadManager>(), AssetManager.self!.IdleMaps);
        var (list, road) = (new SceneObject().Add<LoadLevelAsset>(), Content.Load<Template>("scene1/Road_1_2")!);
        (switcher.sceneMapNum, list.mapList) = ([2], [road, road]);
        var isBundle = loader == nameof(AssetManager.LoadMapBunldes);
        // Each loader is asked for two roads: two copies of road 9, a list with the same road
        // twice, or a sceneMapNum of 2.
        if (isBundle) assets.StartRoutine(assets.LoadMapBunldes(new() { [1] = new() { [9] = new(9, 2) } }));
        else if (loader == nameof(LoadLevelAsset.LoadMap)) list.StartRoutine(list.LoadMap());
        else switcher.StartLoading(1);
        world.Game.Step(5);
        // The bundle loader alone leaves isShowTranslate off.
        Assert.Equal((idle + 2, !isBundle, false), (assets.IdleMaps, world.Chain.ThemeChange.isShowTranslate, switcher.startLoading));
    }

    [Fact]
    public void ALessonThatIsLeftHalfWayEndsWithItsRun()
    {
        using var world = new RoadWorld(["A:1_1:80"], [1]);
        world.Load();
        (GameUI.Is_Swim_Guide, world.Chain.Lessons.isRunRopeTutorial) = (true, true);
        // Is_Swim_Guide is static and would outlive the chain, so DestroyAll has to clear it along
        // with the rope lesson.
        world.Chain.DestroyAll();
        Assert.Equal((false, false), (GameUI.Is_Swim_Guide, world.Chain.Lessons.isRunRopeTutorial));
    }

    static SceneObject Coins() => AssetManager.self!.Owner.FindPath("Coins")!;
}
