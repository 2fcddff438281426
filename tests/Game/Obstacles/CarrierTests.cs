/*
 * Lays real obstacle templates on a test road and checks those that move along paths, carry others
 * or drop things. A test describes obstacles through road.Add, changes the returned info, and only
 * then calls road.Lay, so that the changes are in force when they are shown. After that it runs
 * the game for a set time and compares positions. PutbackObstacles hands everything back to the
 * pool, which several tests use to see who still holds an item.
 */
using Scamper.Game.Bridge;
using Scamper.Game.LevelData;
using Scamper.Game.Obstacles;
using Scamper.Game.Spawning;

namespace Scamper.Tests;

/// <summary>Containers, and the spline and polyline movers, from their real templates.</summary>
public sealed class CarrierTests : IDisposable
{
    readonly ObstacleRoad road = new();

    public CarrierTests()
    {
        var real = Content.Load<Template>("Spawning/SpawnManager")!.Prototype.Get<SpawnManager>()!;
        string[] needed = ["笑雪人", "滑冰熊", "雪鸮", "喜鹊", "火药桶", "石熊"];
        (road.Pool.prefabNames, road.Pool.pickups) = (real.prefabNames, real.pickups);
        // Templates not needed stay null instead of being left out, so that prefabs keeps the same
        // order and length as prefabNames.
        road.Pool.prefabs = [.. real.prefabNames.Select(name => needed.Contains(name) ? Content.Load<Template>("障碍物/" + name) : null)];
    }

    public void Dispose() => road.Dispose();

    /// <summary>
    /// Demands exactly one shown obstacle of that name; none or two would throw.
    /// </summary>
    ObstacleComponent Shown(string name) => road.Shown.Single(obstacle => obstacle.obstacleID == road.Pool.GetObstacleID(name));

    [Fact]
    public void ASplinePassThatDoesNotLoopEndsOnItsLastNode()
    {
        var info = road.Add("滑冰熊", 800, side: 30);
        (info.isLoop, info.AutoClose, info.moveSpeed, info.splineNodePos) = (false, false, 10, [default, new(0, 0, 10), new(20, 0, 10)]);
        road.Lay();
        var bear = Shown("滑冰熊");

        road.Game.Run(0.5f);
        // Half a second brings him to about the second node, at Z 10, with the turn to the side
        // still ahead; one second more and he rests on the last node.
        Assert.Equal(10, bear.ObstacleTrans.LocalPosition.Z, 0.6f);
        Assert.False(bear.isOnTargetPos);

        road.Game.Run(1);
        Assert.Equal(20, bear.ObstacleTrans.LocalPosition.X, 0.01f);
        Assert.True(bear.isOnTargetPos);
    }

    [Fact]
    public void ASplineOfOneNodeIsNamedOnceAndStandsStill()
    {
        // Two bears with the same fault, yet one error is expected. They stay at zero and do not
        // move to their single node at X 5.
        foreach (var ahead in (float[])[600, 700]) road.Add("滑冰熊", ahead).splineNodePos = [new(5, 0, 0)];
        road.Lay();
        road.Game.Run(1);

        Assert.Contains("Invalid number of points", Assert.Single(road.Game.Errors));
        Assert.All(road.Shown, bear => Assert.Equal(Vector3.Zero, bear.ObstacleTrans.LocalPosition));
    }

    [Theory]
    [InlineData(1, 500)]
    [InlineData(2, 460)]
    public void AThrowerDropsItsItemOntoTheRoadAtItsEntry(int entry, float landsAt)
    {
        var info = road.Add("雪鸮", 500, side: 15);
        (info.localPosition.Y, info.catchAnimID) = (62, entry);
        // Takes the 500 ahead off again to get the Z from which the road counts. With entry 1 the
        // item lands level with the owl, with entry 2 it lands 40 before it, and in both cases it
        // keeps the owl's X of 15.
        var start = info.localPosition.Z - 500;
        road.Lay();

        road.Game.Run(2.2f);

        var snowman = Shown("笑雪人").Owner;
        Assert.True(Vector3.Distance(new(15, 0, start + landsAt), snowman.Position) < 0.1f, $"it lies at {snowman.Position}");
        road.Group.PutbackObstacles();
        // Owl and snowman are both idle: the thrower gives back what it has dropped as well.
        Assert.Equal((2, false), (road.Pool.IdleCount, snowman.Active));
    }

    [Fact]
    public void AThrowerLeavesAnItemAloneThatHasBeenLentToAnother()
    {
        road.Add("雪鸮", 500).localPosition.Y = 62;
        road.Lay();
        road.Game.Run(2.2f);
        // The item goes back to the pool early and is drawn again by its id, so it now belongs to
        // someone else when the owl's road is cleared.
        road.Pool.PutbackSpawnObject(Shown("笑雪人").Owner);
        var other = road.Pool.GetSpawnObject(road.Pool.GetObstacleID("笑雪人"))!;
        other.Active = true;

        road.Group.PutbackObstacles();

        Assert.True(other.Active);
    }

    [Fact]
    public void ACatcherStealsTheCoinsOnItsWayAndHurtsNobody()
    {
        var coins = new SceneObject { Parent = road.Group.Owner }.Add<PickupSpawnGroup>();
        // Five coins from Z 320 to 352, which the magpie, coming from 400, reaches before the
        // runner does.
        coins.position = [.. Enumerable.Range(0, 5).Select(i => new Vector3(0, 4, 320 + i * 8))];
        road.Group.pickupGroups.Add(coins);
        road.Add("喜鹊", 400).localPosition.Y = 9;
        road.Lay();

        road.Game.Run(5.5f);

        Assert.Equal((0, 100), (road.Runner.PlayCoin, road.Runner.life));
    }

    /// <summary>Stores two obstacles and a coin in a container, and builds the group anew from that.</summary>
    ObstacleContainer LayContainer(ObstacleContainerFieldInfo container)
    {
        (container.containerId, container.localPosition) = (7, new(0, 0, 200));
        // The empty first entry has to be survived and must not move the others up, which is why
        // the container is read back at index 1. Riders and coins name their container by the
        // number 7, and their places count from it: the second rider stands at 200 + 60 = 260.
        var data = new ObstacleGroupData
        {
            obstacleContainerList = [null!, container.Serialize()],
            obstacleInfoList = [Rider("火药桶", 0), Rider("石熊", 60)],
            pickupGroups = [new() { containerId = 7, localScale = Vector3.One, position = [new(0, 4, 90)] }],
        };
        road.Group.CreateObstacleGroup(data, isPlaying: true);
        road.Lay();
        return road.Group.obstacleContainers[1]!;

        ObstacleComponentFieldInfoData Rider(string name, float ahead)
        {
            // Add is used for a filled-in info of the right obstacle; its place on the road is
            // then replaced by one in the container.
            var info = road.Add(name, 0);
            (info.containerId, info.localPosition) = (7, new(0, 0, ahead));
            return info.Serialize();
        }
    }

    [Theory]
    [InlineData(ObstacleContainerType.两点移动, ActiveType.距离激活)]
    [InlineData(ObstacleContainerType.两点移动, ActiveType.触发器激活)]
    [InlineData(ObstacleContainerType.曲线移动, ActiveType.距离激活)]
    public void AContainerWaitsForTheRunnerCarriesAllAndReturnsWithItsRoad(ObstacleContainerType type, ActiveType wakes)
    {
        // Both ways of waking are set to the same stretch of road: the distance is reached at 200
        // - 150 = 50, and the thin trigger box stands at 200 - 148 = 52. One timetable therefore
        // fits all cases.
        var container = LayContainer(new()
        {
            type = type, activeType = wakes, activeDistance = 150, center = new(0, 10, -148), size = new(60, 20, 1),
            PointB = new(30, 0, 0), splineNodePos = [default, new(30, 0, 0)], AutoClose = false, moveSpeed = type == ObstacleContainerType.两点移动 ? 60 : 20,
        });
        var keg = Shown("火药桶").Owner;

        road.Game.Run(0.4f);
        Assert.Equal(0, keg.Position.X);
        road.Game.Run(1);
        Assert.Equal(30, keg.Position.X, 0.01f);
        // The coins hang under the same parent as the keg, so they are carried along too.
        Assert.Same(keg.Parent, road.Group.pickupGroups[0].Owner.Parent);

        road.Group.PutbackObstacles();
        road.Group.ShowObstacles();
        // Shown again, the container must be back at its first place, not 30 to the side where the
        // last pass ended.
        Assert.Equal(new Vector3(0, 0, 200), road.Group.GetObstacleContainerTrans(7, isPlaying: true)!.Position);
        Assert.Equal((7, type), (container.Serialized().containerId, container.Serialized().type));
    }

    [Fact]
    public void AReviveClearsAWholeContainer()
    {
        // No movement is needed here: the runner dies on what the container holds, and the revive
        // must then remove both obstacles and coins.
        LayContainer(new() { activeType = ActiveType.关键帧激活 });
        road.Game.Run(3);
        Assert.Equal(GameState.Die, Master.gameState);

        road.Runner.SurrectionPlayer();

        Assert.Empty(road.Shown);
        Assert.Empty(Scenes.FindAll<PickupSpawn>());
    }
}
