/*
 * Checks power-ups, coin boxes and the tools that space coins, mostly within a ForestRun that
 * starts a level and is disposed after each test. A power-up decides anew whether it is offered
 * each time its road is activated, and taking it calls the screens. Objects lent by the pool have
 * to come back complete and usable. The last two tests need no level started: they place coins
 * along a curve and along a straight road and read the positions.
 */
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Spawning;
using Scamper.Game.Spawning.Dormant;

namespace Scamper.Tests;

public sealed class PowerUpTests : IDisposable
{
    readonly ForestRun run = new();

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData("Magnet", nameof(MobbleGameInf.StartMagnet))]
    [InlineData("DoubleCoin", nameof(MobbleGameInf.StartDoubleCoin))]
    [InlineData("Flyer", nameof(MobbleGameInf.StartFlyer))]
    public void APowerUpKeepsItsOddsHoweverOftenItIsTaken(string name, string call)
    {
        run.Start("1_0");
        Master.gameState = GameState.Pause;
        var road = new SceneObject("Road") { Position = run.Place };
        var item = Content.Load<Template>("OnRoad/" + name)!.Copy(road).Get<RoadItem>()!;
        var (offered, things) = (0, 0);
        for (var laying = 0; laying < 400; laying++)
        {
            Screens.Asked.Clear();
            // Going off and on counts as a new laying and lets the item decide again whether it is
            // offered.
            road.Active = false;
            road.Active = true;
            // Read before the steps, because taking the item makes IsOffered false.
            var isOffered = item.IsOffered;
            run.Host.Step(2);
            Assert.Equal((isOffered ? 1 : 0, false), (Screens.Asked.Count(asked => asked == call), item.IsOffered));
            // Ends any flight, so that the next laying finds a runner who can take a flyer again.
            run.Runner.EndFly();
            run.Run(0.1f);
            // The first 200 layings are left for the scene to settle. The 199 after them are
            // counted, and over these the number of components may grow by at most 20.
            if (laying == 200) things = Scenes.FindAll<Component>(true).Count;
            else if (laying > 200 && isOffered) offered++;
        }
        // Of 199 layings, 25 to 56 are about 13 to 28 percent.
        Assert.InRange(offered, 25, 56);
        Assert.InRange(Scenes.FindAll<Component>(true).Count - things, -100, 20);
    }

    [Fact]
    public void ALentPowerUpGoesBackToThePoolAndIsWholeAgain()
    {
        run.Start("1_0");
        var pool = SpawnManager.Instance!;
        // Spawn ids count from 1, so the id is the index in the list plus one.
        var ring = pool.GetSpawnObject(SpawnType.道具, pool.props.FindIndex(prop => prop!.ObjectName == "FlyRing") + 1)!;
        ring.Position = run.Place + new Vector3(0, 0, 20);
        run.Run(0.5f);
        Assert.Equal((GameMode.Fly, false), (Master.gameMode, pool.HasLent(ring)));
        Assert.Same(ring, pool.GetSpawnObjectByPrefab(Content.Load<Template>("OnRoad/FlyRing")));
        (ring.Position, ring.Active) = (run.Place, true);
        run.Host.Step(2);
        // A flyer leaves a ring alone.
        Assert.True(ring.Get<FlyItem>()!.IsOffered);
    }

    [Fact]
    public void ACoinBoxOpensOnceForEachLayingWhereItsRoadStands()
    {
        for (var laying = 0; laying < 2; laying++)
        {
            run.Start("10_0");
            var box = run.Chain.nextMap!.GetBelow<CoinBox>()!;
            // A box without anything to hide gets a fence beside it, so that hiding and showing
            // again can be checked.
            if (box.hideObjstacles.Count == 0) box.hideObjstacles.Add(new("Fence") { Parent = box.Owner.Parent });
            Assert.True(box.hideObjstacles[0].Active && box.box!.Active);
            run.Until(() => box.IsOpen);
            var coins = run.Runner.PlayCoin;
            Assert.False(box.hideObjstacles[0].Active || box.box.Active);
            run.Run(3);
            Assert.Equal(20, run.Runner.PlayCoin - coins);
            // Puts the runner 20 before the opened box, so that he runs through it a second time
            // and must gain nothing.
            run.Runner.Owner.Get<CharacterController>()!.Teleport(box.Owner.Position - new Vector3(0, -0.1f, 20));
            run.Run(3);
            Assert.Equal(20, run.Runner.PlayCoin - coins);
        }
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void ACoinCreatorSpacesCoinsInTimeAndTheGroupStoresThem()
    {
        var group = new SceneObject("coins").Add<PickupSpawnGroup>();
        var stored = group.Serialize();
        (stored.spawnID, stored.position, stored.splinePointsPos) = (1, new Vector3[10], [new(0, 0, 0), new(0, 0, 10), new(0, 0, 20)]);
        group.Deserialize(stored, isPlaying: false);
        group.Owner.Get<SpawnCreater>()!.FixGoldNum();
        group.SerializeEditor();
        // Ten places become five, evenly spaced in time and not in distance: the gaps are 4.375
        // and 5.625, then the same mirrored. The second place is that of a Catmull-Rom curve with
        // doubled ends, halfway through its first span: (9 * 0 + 9 * 10 - 0 - 20) / 16 = 4.375.
        Assert.Equal([0, 4.375f, 10, 15.625f, 20], group.position.Select(place => MathF.Round(place.Z, 3)));
        Assert.Empty(group.Owner.Children);
    }

    [Fact]
    public void AStraightRowOfCoinsIsShiftedAlongItsRoad()
    {
        var road = new SceneObject("Road");
        _ = new SceneObject("Start") { Parent = road };
        _ = new SceneObject("End") { Parent = road, Position = new(0, 0, 100) };
        road.Add<MapNode>();
        var row = road.Add<CreateCoins>();
        row.CreateCoinsCoroutine();
        // A road of 100 gets ten coins, from 2.6 to 92.6. The first two children are the markers
        // Start and End, which DestroyCoins must leave in place.
        Assert.Equal(Enumerable.Range(0, 10).Select(i => $"{i + 1} 2 {i * 10 + 2.6f:0.0}"),
            road.Children.Skip(2).Select(coin => $"{coin.Name} {coin.Position.Y} {coin.Position.Z:0.0}"));
        row.DestroyCoins();
        Assert.Equal(2, road.Children.Count);
    }
}
