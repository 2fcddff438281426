using Scamper.Game.MapFlow;
using Scamper.Game.Spawning;

namespace Scamper.Tests;

/// <summary>The pool of all that stands on the road, and how it is filled.</summary>
public sealed class SpawnTests : IDisposable
{
    readonly TestGame game = new(
        ("templates/障碍物/箱.xml", """<Object name="箱"/>"""),
        ("templates/障碍物/车.xml", """<Object name="车"/>"""),
        ("templates/装饰物/树.xml", """<Object name="树"/>"""),
        ("templates/装饰物/草.xml", """<Object name="草"/>"""),
        ("templates/收集物/金币.xml", """<Object name="金币"/>"""),
        ("tables/PreloadingData/Order.xml", List("树:3 草:0 云:2", "2:2 9:1")),
        ("tables/PreloadingData/Order_1.xml", List("树:4", "2:1")),
        ("tables/PreloadingData/Order_2.xml", List("树:6 草:2", "1:1 2:1")),
        ("tables/PreloadingData/Order_3.xml", "<PreloadingData"));

    readonly SpawnManager pool;

    public SpawnTests()
    {
        var chain = new SceneObject("Managers").Add<MapManager>();
        chain.mapRandom = new SceneObject("Order").Add<MapRandom>();
        pool = new SceneObject("SpawnManager").Add<SpawnManager>();
        pool.prefabNames = ["箱", "车", "没有"];
        pool.pickups = [Content.Load<Template>("收集物/金币")];
    }

    public void Dispose() => game.Dispose();

    static string List(string builds, string obstacles) => $"""
        <PreloadingData xmlns:xsi="http://www.w3.org/2001/XMLSchema-instance">
          <buildDataList>{Entries(builds, "PreloadingBuildData", "buildName")}</buildDataList>
          <obstacleDataList>{Entries(obstacles, "PreloadingObstacleData", "obstacleID")}</obstacleDataList>
        </PreloadingData>
        """;

    static string Entries(string entries, string element, string field) => string.Concat(entries.Split(' ').Select(entry => entry.Split(':'))
        .Select(entry => $"<{element}><{field}>{entry[0]}</{field}><count>{entry[1]}</count></{element}>"));

    int Idle(string name) => pool.Owner.Children.Count(child => child.Name == name);

    void Load()
    {
        var done = false;
        pool.Init(() => done = true);
        for (var frames = 0; !done; frames++)
        {
            Assert.InRange(frames, 0, 20);
            game.Step();
        }
    }

    [Fact]
    public void WhatIsGivenBackIsLentAgainInItsTurn()
    {
        Load();
        var tree = pool.GetBuildPrefab("树");
        List<SceneObject> trees = [.. Enumerable.Range(0, 4).Select(_ => pool.GetSpawnObjectByPrefab(tree)!)];
        Assert.Equal("树 树 树 树(Clone)", string.Join(' ', trees.Select(tree => tree.Name)));
        Assert.Equal((true, new Vector3(0, 1000, 0)), (trees[3].Active, trees[3].Position));
        pool.PutbackSpawnObject(trees[3]);
        pool.PutbackSpawnObject(trees[1]);
        pool.PutbackSpawnObject(trees[3]);
        pool.PutbackSpawnObject(null);
        Assert.Same(trees[3], pool.GetSpawnObjectByPrefab(tree));
        Assert.Equal((false, null, "树"), (trees[3].Active, trees[3].Parent, trees[3].Name));
        Assert.Same(trees[1], pool.GetSpawnObjectByPrefab(tree));
        Assert.Equal(0, Idle("树"));

        // Who destroys what waits must not be able to block the others.
        pool.PutbackSpawnObject(trees[0]);
        pool.PutbackSpawnObject(trees[2]);
        trees[0].DestroyNow();
        Assert.Same(trees[2], pool.GetSpawnObjectByPrefab(tree));

        pool.Owner.DestroyNow();
        pool.PutbackSpawnObject(trees[1]);
        game.Step();
        Assert.False(trees[1].Alive());
    }

    [Fact]
    public void AListSaysWhatCanBeLent()
    {
        Load();
        Assert.Equal((50, 3, 0, 2), (Idle("金币"), Idle("树"), Idle("草"), Idle("车")));
        Assert.NotNull(pool.GetBuildPrefab("草"));
        Assert.Equal((true, true), (pool.GetSpawnObject(1) is null, pool.GetSpawnObject(2) is not null));
        Assert.NotNull(pool.GetSpawnObject(SpawnType.收集物, 1));
        foreach (var (type, number) in ((SpawnType, int)[])[(SpawnType.收集物, 0), (SpawnType.收集物, 2), (SpawnType.道具, 5)])
            Assert.Null(pool.GetSpawnObject(type, number));
        Assert.Equal((2, 0), (pool.GetObstacleID("车"), pool.GetObstacleID("树")));
        foreach (var message in (string[])["装饰物[云]不在对象池中", "障碍物[9]不在对象池中"]) Assert.Contains(game.Errors, error => error.Contains(message));
    }

    [Fact]
    public void WithoutAListTemplatesAreFoundByName()
    {
        MapManager.Instance!.mapRandom.Owner.Name = "Other";
        (pool.isStringMode, pool.buildNames) = (true, ["树", ""]);
        Load();
        Assert.Equal((50, true, true), (pool.IdleCount, pool.GetSpawnObject(1) is not null, pool.GetBuildPrefab("树") is not null));

        MapManager.Instance.mapRandom.Owner.Name = "Order_3";
        Load();
        Assert.Contains(game.Errors, error => error.Contains("Order_3 is damaged"));
    }

    [Fact]
    public void SmallDevicesKeepWhatTheFirstSceneNeeds()
    {
        QualityManager.isLow = true;
        Load();
        Assert.Equal((4, 1, 50), (Idle("树"), Idle("车"), Idle("金币")));
        pool.LoadPreloadingData(2);
        game.Run(0.2f);
        // The first scene's list asks for fewer: only what is missing is made. Coins are the first scene's no more.
        Assert.Equal((6, 2, 1, 1, 0), (Idle("树"), Idle("草"), Idle("车"), Idle("箱"), Idle("金币")));
        pool.LoadPreloadingData(1);
        game.Run(0.2f);
        Assert.Equal((6, 0, 1, 0), (Idle("树"), Idle("草"), Idle("车"), Idle("箱")));
        Assert.NotNull(pool.GetSpawnObject(2));
    }
}
