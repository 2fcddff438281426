/*
 * Checks the groups of coins and the power-ups that an ObstacleGroup puts on a segment road. Lay
 * creates the groups while the road is inactive, activates it and then shows them; Shown lists the
 * pickups that are visible. Objects come from the pool and must return to it exactly once, whether
 * they are collected, taken by a hazard or put back with the plan, so many tests compare PlayCoin,
 * Shown and the pool's IdleCount. The rest covers the times at which groups appear, the way
 * pickups fly in, and the storing of level data.
 */
using Scamper.Game.Bridge;
using Scamper.Game.LevelData;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;
using Scamper.Game.Spawning;
using Scamper.Game.Tools;
using Scamper.Game.Track;

namespace Scamper.Tests;

/// <summary>Groups of things to collect, and power-ups, as segment roads have them.</summary>
public sealed class PickupGroupTests : IDisposable
{
    readonly RunningGame game = new();
    readonly SpawnManager pool = new SceneObject("SpawnManager").Add<SpawnManager>();
    readonly SceneObject road = new("Plan") { Active = false };
    readonly ObstacleGroup plan;

    public PickupGroupTests()
    {
        _ = new SceneObject("Managers").Add<MapManager>();
        pool.pickups.Add(Content.Load<Template>("收集物/成组金币"));
        plan = road.Add<ObstacleGroup>();
        road.Position = game.Place;
    }

    public void Dispose() => game.Dispose();

    /// <summary>Coins from 100 ahead on, 10 apart.</summary>
    static PickupSpawnGroupData Group(int count) => new()
    {
        name = "Coins", localPosition = new(0, 5, 100), localScale = Vector3.One,
        position = [.. Enumerable.Range(0, count).Select(i => new Vector3(0, 0, i * 10))],
    };

    void Lay(params PickupSpawnGroupData[] groups)
    {
        // This order matters to the tests: the groups must exist before the road is enabled, and
        // ShowObstacles is called on an active road.
        plan.CreateObstacleGroup(new() { pickupGroups = groups }, true);
        road.Active = true;
        plan.ShowObstacles();
    }

    static List<PickupSpawn> Shown => Scenes.FindAll<PickupSpawn>();

    [Fact]
    public void AGroupIsCollectedOnceAndReturnsToThePool()
    {
        Lay(Group(20));
        game.Step(20);
        Assert.Equal(20, Shown.Count);
        var score = game.Runner.Score;
        game.Run(2.5f);
        // The run ends near the fourteenth coin, the one 230 ahead. Each has raised coins and
        // score by one, and each is already back in the pool.
        Assert.Equal((14, 14), (game.Runner.PlayCoin, (int)(game.Runner.Score - score)));
        Assert.Equal(14, pool.IdleCount);
        plan.PutbackObstacles();
        // The six that were left join the fourteen, which makes 20 with none returned twice.
        Assert.Equal((20, 0), (pool.IdleCount, Shown.Count));
        road.Position = game.Place;
        plan.ShowObstacles();
        game.Step(20);
        Assert.Equal((0, 20), (pool.IdleCount, Shown.Count));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void GroupsAppearWhenTheirTimeHasCome()
    {
        PickupSpawnGroupData near = Group(1), entered = Group(1), broken = Group(1), late = Group(5);
        (near.spawnGroupTriggerType, near.distance) = (1, 50);
        (entered.spawnGroupTriggerType, entered.colliderSize, entered.colliderCenter) = (2, new(40, 40, 2), new(0, 0, -70));
        // Neither time nor distance shows this group; it waits for a call of ShowPickup.
        broken.isTriggerCreate = true;
        (late.spawnGroupShowType, late.interval, late.localPosition) = (1, 0.2f, new(15, 5, 400));
        Lay(near, entered, broken, late);
        game.Step(2);
        List<int> seen = [.. plan.pickupGroups.Select(Count)];
        Assert.Equal([0, 0, 0, 1], seen);
        game.Run(0.42f);
        // After about 0.45 s the runner has come some 36: past the volume at 30, but still 64 from
        // the near group. The late group has laid coins at 0, 0.2 and 0.4 s.
        Assert.Equal([0, 1, 0, 3], plan.pickupGroups.Select(Count));
        plan.pickupGroups[3].HidePickup(0);
        game.Run(0.5f);
        // The late group has two, not four: hiding one of its three coins also ends the laying of
        // those due at 0.6 and 0.8 s.
        Assert.Equal([1, 1, 0, 2], plan.pickupGroups.Select(Count));
        plan.pickupGroups[2].ShowPickup();
        Assert.Equal(1, Count(plan.pickupGroups[2]));

        static int Count(PickupSpawnGroup group) => group.Owner.Children.Count;
    }

    [Fact]
    public void ABrokenObstacleLeavesItsGroupBehind()
    {
        var group = Group(5);
        group.isTriggerCreate = true;
        Lay(group);
        var jar = new SceneObject("Jar")
        {
            Active = false, Tag = "Obstacle", Layer = Layers.Find("Obstacle"), LocalPosition = game.Place + new Vector3(0, 5, 40),
        };
        // The jar is inactive while its collider and result are set up, and Init follows only
        // after it has been activated.
        jar.Add<BoxCollider>().IsTrigger = true;
        var obstacle = jar.Add<ObstacleComponent>();
        obstacle.triggerResult = TriggerResult.生成收集物组;
        obstacle.triggerData.pickupTrigger.Add(plan.pickupGroups[0].Owner);
        jar.Active = true;
        obstacle.Init();
        // At 80 a second this covers 32 of the 40 to the jar. The next 0.3 s lead past it, but not
        // as far as the coins at 100.
        game.Run(0.4f);
        Assert.Empty(Shown);
        game.Run(0.3f);
        Assert.Equal((false, 5), (jar.Active, Shown.Count));
    }

    [Theory]
    [InlineData(1, 0, 8, 0.5f, 0, 0)]
    [InlineData(2, 5, 10, 1, 7, 20)]
    [InlineData(2, 5, 10, 0, 7, 20)]
    public void PickupsThatFlyInLandOnTheirPlaces(int effect, float startSpeed, float height, float time, float shift, float forward)
    {
        var group = Group(1);
        (group.spawnGroupEffectType, group.startSpeed, group.height, group.time, group.shift, group.forward) =
            (effect, startSpeed, height, time, shift, forward);
        // Far ahead, so that the runner doesn't collect the coin while it flies.
        group.localPosition = new(0, 5, 1000);
        Lay(group);
        game.Step();
        var coin = Shown[0].Owner;
        // A flight time of 0 puts the pickup on its place at once. Otherwise it starts from shift,
        // height and forward, measured from that place.
        Assert.Equal(time > 0 ? new(shift, height, forward) : Vector3.Zero, coin.LocalPosition);
        game.Run(time / 2, 0.05f);
        if (time > 0) Assert.InRange(coin.LocalPosition.Y, height * 0.3f, height);
        game.Run(time / 2 + 0.1f, 0.07f);
        // Frames of 0.07 s don't end exactly with the flight, so the last one must set the place
        // itself and not overshoot.
        Assert.Equal(Vector3.Zero, coin.LocalPosition);
    }

    [Fact]
    public void HazardsTakeWhatTheMagnetDoesNotHold()
    {
        Lay(Group(2));
        game.Step(3);
        MobbleGameManager.getInstance().initialize(Screens.Make());
        Screens.Answers["IsMagnet"] = true;
        Assert.False(Shown[0].OnContackTroublemaker());
        Screens.Answers["IsMagnet"] = false;
        // Kept in a variable, because Shown[0] is the other coin once this one is gone.
        var taken = Shown[0];
        Assert.True(taken.OnContackTroublemaker());
        // A pickup already taken must refuse, or it would go back to the pool twice.
        Assert.False(taken.OnContackTroublemaker());
        Assert.Equal((1, 1), (Shown.Count, pool.IdleCount));
    }

    [Fact]
    public void ChanceDecidesWhichPowerUpsAreThere()
    {
        var magnet = new SceneObject("Magnet") { LocalPosition = new(0, -5000, 0) };
        magnet.Add<SphereCollider>();
        magnet.Add<PropSpawn>().spawnID = 1;
        pool.props.Add(new() { Prototype = magnet });
        // Only the second entry can appear: the first has a rate of 0, and the pool has no prop
        // with id 2. The radius of 6 replaces the one the prototype's collider has.
        plan.propSpawnInfos =
            [new() { spawnID = 1, showRate = 0 }, new() { spawnID = 1, colliderRadius = 6, localPosition = new(0, 5, 50) }, new() { spawnID = 2 }];
        road.Active = true;
        plan.ShowObstacles();
        var shown = Assert.Single(road.Children);
        Assert.Equal((new Vector3(0, 5, 50), 6), (shown.LocalPosition, shown.Get<SphereCollider>()!.Radius));
        shown.Get<PropSpawn>()!.GetProp();
        Assert.Equal(1, pool.IdleCount);
        plan.PutbackObstacles();
        plan.ShowObstacles();
        Assert.Single(road.Children);
    }

    /// <summary>Unless somebody has collected it meanwhile, and it lies on another road by now.</summary>
    [Fact]
    public void WhatWasAddedToAPlanGoesWithIt()
    {
        SceneObject Borrow()
        {
            var coin = pool.GetSpawnObject(SpawnType.收集物, 1)!;
            coin.Active = true;
            return coin;
        }
        road.Active = true;
        SceneObject collected = Borrow(), left = Borrow();
        plan.addPickupSpawnToList(collected, true);
        plan.addPickupSpawnToList(left, true);
        collected.Get<PickupSpawn>()!.DestroySelf();
        // The pool lends the collected coin again, so it now belongs to somebody else. The plan
        // must have let go of it, or PutbackObstacles would switch it off there.
        Assert.Same(collected, Borrow());
        plan.PutbackObstacles();
        Assert.Equal((true, false), (collected.Active, left.Active));
    }

    [Fact]
    public void LevelDataComesBackAsItWas()
    {
        var stored = Group(3);
        (stored.spawnGroupTriggerType, stored.colliderCenter, stored.colliderSize, stored.localRotation) = (2, Vector3.One, new(1, 2, 3), Quaternion.Identity);
        (stored.fruitRate, stored.isAutoAbsorb, stored.splinePointsPos, stored.containerId) = (0.5f, true, [Vector3.One], 4);
        Lay(stored);
        var again = plan.pickupGroups[0].Serialize();
        // Compares the serialized forms, so that a field lost in either direction shows as a
        // difference.
        Assert.Equal(DataSerializer.Serialize(stored, new PickupSpawnGroupFactory()), DataSerializer.Serialize(again, new PickupSpawnGroupFactory()));
    }

    [Fact]
    public void ARoadTemplateCanHoldItsSegment()
    {
        var holder = new SceneObject("Road").Add<SegmentGeneratorEditorBehavior>();
        Assert.Null(holder.segmentGenerator);
        holder.SetDataSerializable(SegmentSequence.GenerateStraightSegment(300, null));
        // The segment is written into encodedData before the object is copied, and the copy must
        // then offer one with the same single track.
        holder.encodedData = holder.SaveEncodedData();
        Assert.Equal(1, holder.Owner.Copy().Get<SegmentGeneratorEditorBehavior>()!.segmentGenerator!.GetTrackCount());
    }
}
