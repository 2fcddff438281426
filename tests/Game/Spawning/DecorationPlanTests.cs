/*
 * Checks how a segment road shows the decoration plan that Obstacles has chosen for it, and how
 * authors turn such a plan into objects and back into data. The constructor gives the pool three
 * prototypes, and Lay puts two plans on the road, the first of them full and the second empty.
 * Standing then reads what is visible in the first plan. With dynamic loading the decorations come
 * and go with the runner's distance; with static loading they stand together until the plan is
 * disabled.
 */
using Scamper.Game.Bridge;
using Scamper.Game.LevelData;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;
using Scamper.Game.Track;

namespace Scamper.Tests;

/// <summary>The decoration plans of segment roads.</summary>
public sealed class DecorationPlanTests : IDisposable
{
    readonly RunningGame game = new();
    readonly SpawnManager pool = new SceneObject("SpawnManager").Add<SpawnManager>();
    readonly SceneObject road = new("Road_4_1");

    public DecorationPlanTests()
    {
        _ = new SceneObject("Managers").Add<MapManager>();
        CameraFollow.self!.cam!.Far = 900;
        // Tower differs from Tree by its tag, and that is what the tests rely on when it outlasts
        // a tree at the same place. Bridge carries its BuildPathSelect on a child, so the path id
        // has to be found below the model.
        foreach (var (name, tag) in new[] { ("Tree", ""), ("Tower", "Finish"), ("Bridge", "") })
        {
            var model = new SceneObject(name) { Tag = tag, LocalPosition = new(0, -5000, 0) };
            if (name == "Bridge") new SceneObject("Deck") { Parent = model }.Add<BuildPathSelect>();
            if (name == "Tree") model.Add<BuildComponent>();
            pool.builds.Add(new() { Prototype = model });
        }
        road.Position = game.Place;
    }

    public void Dispose() => game.Dispose();

    static BuildInfoData Tree(float ahead, string name = "Tree") => new()
    {
        buildName = name,
        localPosition = new(40, 0, ahead),
        localScale = Vector3.One,
        buildCompInfo = new() { moveType = 1, speed = 30, animClip = new() { name = "Wave" } },
    };

    /// <summary>
    /// The distances cover the cases: 30 is soon passed, 990 is shown at once, and 1050 comes only
    /// after some running. No prototype is called Gone, so that entry can't be built.
    /// </summary>
    static BuildGroupData Plan() => new()
    {
        buildList = [Tree(30), Tree(30, "Tower"), Tree(990), Tree(1050), Tree(50, "Gone")],
        buildPathSelect = [new() { buildName = "Bridge", localPosition = new(0, 0, 1190), localScale = Vector3.One, pathId = 3 }],
        boxCollider = [new() { name = "Wall", localScale = Vector3.One, colliderSize = new(2, 3, 4) }],
        deadZone = [new() { name = "Pit", localScale = Vector3.One, colliderSize = new(5, 5, 5), resurrectPosition = new(0, 1, 2) }],
        roadChange = [new() { swipeDir = (int)Gesture.left, localScale = Vector3.One, colliderSize = Vector3.One }],
        roadSpline =
        [
            new()
            {
                localPosition = new(500, 0, 0),
                localScale = Vector3.One,
                splineNodesPos = [default, Maths.Forward],
                splineNodesRot = [Quaternion.Identity, Quaternion.Identity],
                speed = 3,
            },
        ],
    };

    Obstacles Lay(BuildLoadType loading)
    {
        var chooser = road.GetOrAdd<Obstacles>();
        // Plans are added only up to two, so a second call on the same road chooses among the
        // existing ones and doesn't build them anew.
        while (chooser.build.Count < 2)
        {
            var plan = new SceneObject($"装饰方案{chooser.build.Count + 1}") { Parent = road, LocalPosition = Vector3.Zero };
            plan.Add<BuildGroupNew>().CreateBuildGroup(chooser.build.Count == 0 ? Plan() : new());
            plan.Active = false;
            chooser.build.Add(plan);
        }
        chooser.SetObstacleID(0, 1, loading);
        game.Step(2);
        return chooser;
    }

    /// <summary>
    /// Gives name and local Z in the order of the children. Children with a collider are left out,
    /// so that only decorations are compared.
    /// </summary>
    string Standing => string.Join(
        ' ',
        from child in road.Children[0].Children
        where child.Active && child.Get<Collider>() is null
        select $"{child.Name}{child.LocalPosition.Z}");

    [Fact]
    public void DecorationsComeWithinSightAndGoBehindTheRunner()
    {
        var chooser = Lay(BuildLoadType.允许动态加载);
        Assert.Equal("Bridge1190 Tree30 Tower30 Tree990", Standing);
        Assert.Equal(3, Scenes.FindComponent<BuildPathSelect>()!.pathId);
        game.Run(1.2f);
        // The tower can be seen as long as the road can.
        Assert.Equal("Bridge1190 Tower30 Tree990 Tree1050", Standing);
        chooser.OnDisableObstacle();
        // Five idle objects are the bridge, the tower and three trees: the tree at 1050 did not
        // take over the object of the one at 30.
        Assert.Equal(("", 5), (Standing, pool.IdleCount));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void AStillPlanStandsAsAWhole()
    {
        var chooser = Lay(BuildLoadType.仅允许静态加载);
        const string All = "Bridge1190 Tree30 Tower30 Tree990 Tree1050";
        Assert.Equal(All, Standing);
        // The missing prototype is reported, and the other entries are still built.
        Assert.Contains(game.Errors, error => error.Contains("建筑对象\"Gone\"不存在!"));
        game.Run(2);
        Assert.Equal(All, Standing);
        chooser.OnDisableObstacle();
        road.Active = true;
        Lay(BuildLoadType.仅允许静态加载);
        // Nothing is idle after the second laying, so the objects put back by the first are all in
        // use again.
        Assert.Equal((All, 0), (Standing, pool.IdleCount));
    }

    [Fact]
    public void AuthorsGetBackWhatIsStored()
    {
        var group = new SceneObject("1-Plan").Add<BuildGroupNew>();
        var data = Plan();
        var proxy = DataSerializableProxyBehavior.CreateDataSerializableProxy(road, new BuildGroupData(), new BuildGroupFactory(), "Plan");
        group.CreateBuildGroup(data);
        group.DeserializeBulids();
        // CheckBuilds is true while the decorations stand as objects and false once
        // SerializeBuilds has turned them back into data.
        Assert.True(group.CheckBuilds());
        // With the list emptied, the stored entries can only come from the objects that stand in
        // the scene.
        group.buildList.Clear();
        group.SerializeBuilds();
        group.TransBuildGroupData(proxy);
        Assert.False(group.CheckBuilds());
        var stored = (BuildGroupData)proxy.GetDataSerializable()!;
        // Gone is lost on the way, because no object ever stood for it: five entries become four.
        Assert.Equal(["Tree", "Tower", "Tree", "Tree"], stored.buildList!.Select(info => info.buildName));
        Assert.Equal(
            (1, 30, "Wave"),
            (stored.buildList![0].buildCompInfo!.moveType, stored.buildList[0].buildCompInfo!.speed, stored.buildList[0].buildCompInfo!.animClip!.name));
        Assert.Equal(("Wall", "Pit", new Vector3(0, 1, 2)), (stored.boxCollider![0].name, stored.deadZone![0].name, stored.deadZone[0].resurrectPosition));
        Assert.Equal((1, 3f, 3), (stored.roadChange!.Length, stored.roadSpline![0].speed, stored.buildPathSelect![0].pathId));
    }
}
