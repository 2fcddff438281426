/*
 * Runs a simulated runner into hazards on a short road and checks what they do to him, how they
 * move and whether they come back. The tests share an order: a HazardRoad takes its hazards while
 * its root is still inactive, Lay wakes them, and the game is then stepped for a chosen time.
 * LayAgain puts the road away, brings the runner back to the start and lays it anew, but refills
 * no lives, so losses add up over both layings. Distances and times belong together, since he
 * covers about 80 units a second: 3 seconds end near 240.
 */
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;

namespace Scamper.Tests;

/// <summary>The hazards of template roads, from their real templates.</summary>
public sealed class HazardTests
{
    /// <summary>Every solid hazard, with the gesture that gets past it in its lane.</summary>
    public static TheoryData<string, Gesture> Solid => new()
    {
        { "Tiger", Gesture.none }, { "TigerRun", Gesture.none }, { "Car", Gesture.none }, { "Bus", Gesture.none }, { "Pickup", Gesture.none },
        { "BreakfastCart", Gesture.none }, { "Bulldozer", Gesture.none }, { "DiggingBulldozer", Gesture.none }, { "IceCreamVan", Gesture.none },
        { "Boulder", Gesture.none }, { "Rockfall", Gesture.none }, { "RollingLog", Gesture.up }, { "Barrel", Gesture.up }, { "ClampTrap", Gesture.up },
        { "Mole", Gesture.up }, { "MonkeyPair", Gesture.down }, { "LowSign", Gesture.down },
    };

    [Theory]
    [MemberData(nameof(Solid))]
    public void ASolidHazardTakesOneLifeHoldsNobodyAndStartsAnewWithItsRoad(string name, Gesture wayPast)
    {
        // The road stays asleep until Lay, so a hazard added here first wakes together with its
        // road.
        using var road = new HazardRoad();
        var hazard = road.Add(name, 530);
        road.Lay();
        // One paused step lets the hazard take its place without driving off, so that the position
        // noted below is its true start.
        Master.gameState = GameState.Pause;
        road.Game.Step();
        Master.gameState = GameState.Running;
        var body = hazard.GetBelow<Collider>(inactiveToo: true)!.Owner;
        var start = body.Position;

        // At about 80 units a second he ends near 600, beyond the hazard set at 530. The range
        // below fails if the hit has held him up, and the count of one fails if the same hazard
        // hits him twice.
        road.Game.Run(7.5f, 1 / 30f);

        Assert.Equal(1, road.LivesLost);
        Assert.InRange(road.Game.Place.Z, 580, 610);

        road.LayAgain();
        // No step lies between the laying and this check, so the hazard must be back at its start
        // as soon as the road is active, not a frame later.
        Assert.True(Vector3.Distance(start, body.Position) < 0.1f, $"it stands at {body.Position}, not at {start}");
        Assert.Empty(road.Game.Errors);
        if (wayPast == Gesture.none) return;

        // From 42 units away he has about half a second left, and the hazard may come towards him
        // besides. Making the gesture much earlier would let the jump or slide end before they
        // meet.
        road.RunUpTo(hazard, 42);
        road.Game.Do(wayPast);
        road.Game.Run(1.5f);
        // The one life is that of the first laying, so the second run has cost nothing.
        Assert.Equal(1, road.LivesLost);
    }

    [Theory]
    [InlineData("ClampTrap")]
    [InlineData("IceCreamVan")]
    [InlineData("Manhole")]
    public void AnInvincibleRunnerPassesAndTheNextOneDoesNot(string name)
    {
        using var road = new HazardRoad();
        road.Add(name, 120);
        road.Lay();
        // The 2.5 seconds cover the meeting, which comes after 1.5 seconds at the latest (120 /
        // 80), and have run out when the first run of 3 seconds ends. The second laying thus meets
        // him unprotected.
        road.Runner.SetInvincible(2.5f);

        road.Game.Run(3);
        Assert.Equal(0, road.LivesLost);
        Assert.InRange(road.Game.Place.Z, 235, 250);

        road.LayAgain();
        road.Game.Run(2);
        // Two seconds take him to about 160, beyond 120. Any loss will do here, whether one life
        // or more.
        Assert.NotEqual(0, road.LivesLost);
    }

    [Theory]
    [InlineData(0, Gesture.none, true)]
    [InlineData(0, Gesture.up, false)]
    [InlineData(3, Gesture.none, false)]
    public void ARiverDrownsWhoeverFallsIn(float invincibleTime, Gesture gesture, bool drowns)
    {
        // The river fills the gap from 100 to 148 between two long pieces of floor. Half is half
        // the length of a piece, so a centre at Start - Half or End + Half puts its edge right at
        // the bank.
        const float Start = 100, End = 148, Half = 21_000;
        using var road = new HazardRoad();
        road.Game.Floor.Position = new(0, -50, Start - Half);
        // The box is 100 high around -50, so its top lies at height 0, where the runner runs. It
        // needs the ground layer to count as floor for him.
        RunningGame.AddBox("Floor", new(0, -50, End + Half), new(60, 100, 2 * Half)).Layer = Layers.Find("Ground");
        road.Add("River", Start);
        road.Lay();
        road.Runner.SetInvincible(invincibleTime);
        while (road.Game.Place.Z < Start - 10) road.Game.Step();
        // The gesture comes 10 units before the bank, and the 1.2 seconds after it cover about 96
        // units. Whoever gets across is near 186 by then, well past the far bank at 148.
        road.Game.Do(gesture);
        road.Game.Run(1.2f);

        Assert.Equal(drowns, Master.gameState == GameState.Die);
        Assert.Equal(drowns, road.Game.Clip == "FallInRiver");
        // A drowned runner rests 7 to 9 below the road; the others are back at its height.
        Assert.InRange(road.Game.Place.Y, drowns ? -9 : -0.5f, drowns ? -7 : 0.5f);
    }

    [Theory]
    [InlineData("WalkingMonkey", 1)]
    [InlineData("Squirrel", 2)]
    public void AKickedAnimalFliesOffPaysAndReturnsWithItsRoad(string name, int scoreAnimations)
    {
        using var road = new HazardRoad();
        var animal = road.Add(name, 100).Get<KickableAnimal>()!;
        road.Lay();

        // He is at about 104 now, just past the animal at 100. The animal itself is switched off,
        // and a separate flying object is what is seen of it.
        road.Game.Run(1.3f);
        Assert.Single(Scenes.FindAll<KickFlyaway>());
        Assert.False(animal.Owner.Active);
        Assert.InRange(road.Runner.Score, 100, 120);
        Assert.Equal((1, scoreAnimations), (Screens.Asked.Count(call => call == "KickAnimal"), Screens.Asked.Count(call => call == "PlayScoreAni")));

        // The flying object removes itself within 1.1 seconds, so nothing of it is left when the
        // road is laid again.
        road.Game.Run(1.1f);
        Assert.Empty(Scenes.FindAll<KickFlyaway>());
        road.LayAgain();
        road.Game.Step();
        Assert.True(animal is { Owner.Active: true, child.ActiveInTree: true });
        // No idle object is left in the pool either, so what the road has borrowed is in use again
        // after the relaying.
        Assert.Equal((0, 0), (road.LivesLost, road.Pool.IdleCount));
    }

    [Fact]
    public void ARiderSendsAHarmlessCopyOfASolidHazardFlying()
    {
        using var road = new HazardRoad();
        var truck = road.Add("Pickup", 150);
        road.Lay();
        // Riding has to begin before the truck is reached. The loop below ends only when the hit
        // switches the truck off.
        road.Runner.StartTigerDrive(true);

        while (truck.Active) road.Game.Step();

        var copy = Assert.Single(Scenes.FindAll<KickFlyaway>()).Owner;
        // Inactive colliders are searched too: the copy must have none at all, or it could hit the
        // runner as it flies.
        Assert.Null(copy.GetBelow<Collider>(inactiveToo: true));
        road.Game.Run(1.2f);
        // The copy is gone after 1.2 seconds, while the truck was only switched off and can return
        // with its road.
        Assert.Equal((0, false), (road.LivesLost, copy.Alive()));
        road.LayAgain();
        Assert.True(truck.Active);
    }

    [Theory]
    [InlineData("Car")]
    [InlineData("Bosses/Barrel")]
    public void WhatDrivesKeepsToARoadThatHasTurned(string name)
    {
        using var road = new HazardRoad(turn: 70);
        var driver = road.Add(name, 200, side: 15);
        road.Lay();

        // Positions are read in the road's own space. Driving along the world's axis instead would
        // change the local X, as the road is turned by 70 degrees. From 200, a Z of 138 to 147
        // means 53 to 62 units driven in the second.
        road.Game.Run(1);

        Assert.Equal(15, driver.LocalPosition.X, 0.1f);
        Assert.InRange(driver.LocalPosition.Z, 138, 147);
    }

    /// <summary>The check of the roads keeps the way of a hazard free, as far as the hazard tells of it.</summary>
    [Fact]
    public void WhatComesTowardsTheRunnerSaysHowFast()
    {
        const float Tolerance = 6;
        foreach (var name in Solid.Select(row => (string)row[0]).Append("Crow").Append("RunningMonkey"))
        {
            using var road = new HazardRoad();
            var hazard = road.Add(name, 200, side: 30);
            road.Lay();
            // The short run first lets the hazard get going, so that its start does not spoil the
            // measurement.
            road.Game.Run(0.2f);
            var body = hazard.GetBelow<Collider>(inactiveToo: true)!.Owner;
            var start = body.Position.Z;
            road.Game.Run(0.5f);
            // The way covered in half a second, doubled, is the speed per second. It is positive
            // when the hazard comes towards the runner: from 190 to 160 gives 60.
            var speed = 2 * (start - body.Position.Z);
            Assert.True(MathF.Abs(hazard.GetBelow<Hazard>()!.Drive.Speed - speed) < Tolerance, $"{name} comes at {speed}");
        }
    }

    [Fact]
    public void ABannerOnAPathKillsTheUprightUnlessAHelmetBreaksItUntilTheNextLaying()
    {
        using var road = new HazardRoad();
        var banner = road.Add("BendBanner", 60);
        road.Lay();
        Screens.Answers[nameof(MobbleGameInf.IsHelmet)] = true;
        var path = new SceneObject("Path").Add<SplineController>();
        path.SplineRoot = path.Owner;
        path.Duration = 5;
        // The nodes pivot01 to pivot03 lie at 0, 200 and 400. With a duration of 5 seconds that is
        // about 80 units a second, so one second leads past the banner at 60.
        for (var node = 1; node <= 3; node++) path.Owner.AddChild($"pivot{node:D2}").LocalPosition = new(0, 0, 200 * (node - 1));
        road.Runner.Course.SetSplineController(true, path);

        road.Game.Run(1);
        Assert.Equal((0, false), (road.LivesLost, banner.Active));

        // Laying the road again brings the banner back and moves the runner to the start, so the
        // path has to be set anew before he runs.
        road.LayAgain();
        road.Runner.Course.SetSplineController(true, path);
        road.Game.Run(1);
        Assert.Equal(GameState.Die, Master.gameState);
    }

    [Fact]
    public void TheCloudIsSolidFromAJumpUntilTheRunnerHasLeftIt()
    {
        using var road = new HazardRoad();
        var cloud = road.Add("CloudFloor", 80).Get<Collider>()!;
        road.Lay();
        road.Game.Step();
        Assert.True(cloud.IsTrigger);

        road.Game.Do(Gesture.up);
        // He is at about 84 and has landed, so it is the cloud from 80 on that carries him.
        // Another 0.4 seconds bring him some 32 units further, off the cloud, which is a trigger
        // again.
        road.Game.Run(1.05f);
        Assert.Equal((false, false), (road.Runner.Steps.isJump, cloud.IsTrigger));

        road.Game.Run(0.4f);
        Assert.True(cloud.IsTrigger);
    }

    [Fact]
    public void TheCrowSwoopsAlikeAtAnyFrameRate()
    {
        // ToList runs the two games one after the other, and each is disposed before the next
        // begins. The crow's position is a value, so it outlives its road.
        var places = ((float[])[1 / 60f, 1 / 15f]).Select(frameTime =>
        {
            using var road = new HazardRoad();
            var crow = road.Add("Crow", 400, side: 15);
            road.Lay();
            road.Game.Run(1, frameTime);
            return crow.Position;
        }).ToList();

        // From 400 the crow has come 70 units in the second. The comparison below also covers its
        // height and its sideways way.
        Assert.Equal(330, places[0].Z, 1f);
        Assert.True(Vector3.Distance(places[0], places[1]) < 0.5f, $"{places[0]} at 60, {places[1]} at 15");
    }

    /// <summary>Otherwise it could reach the runner behind the pause menu, and hit him as the run goes on.</summary>
    [Fact]
    public void NothingThatCanHitTheRunnerMovesInAPause()
    {
        foreach (var name in Solid.Select(row => (string)row[0]).Concat(["Crow", "Bosses/Bullet", "Bosses/Barrel", "Bosses/Log", "Bosses/Bomb"]))
        {
            using var road = new HazardRoad();
            var hazard = road.Add(name, 300, side: 15);
            road.Lay();
            road.Game.Run(0.7f);
            Master.gameState = GameState.Pause;
            // One step in the pause comes before the place is noted, so that a last move from the
            // change of state does not count.
            road.Game.Step();
            var body = hazard.GetBelow<Collider>()!.Owner;
            var place = body.Position;
            road.Game.Run(0.5f);
            Assert.True(Vector3.Distance(place, body.Position) < 0.01f, $"{name} goes on");
        }
    }

    [Fact]
    public void TheKickRowLaysNineItemsOnTheRoadAndAFreshSetEachTime()
    {
        using var road = new HazardRoad();
        MapManager.Instance!.KickItems = Content.LoadAll<Template>("Hazards/KickItems");
        var row = road.Add("KickRow", 2000);
        road.Lay();

        // The second round must find nine items again, not eighteen, so the first set has to go
        // with its road. Nine items at steps of 140 reach from -149 to -149 - 8 * 140 = -1269.
        for (var laying = 0; laying < 2; laying++, road.LayAgain())
        {
            road.Game.Run(3, 0.1f);
            Assert.Equal((9, -149, -1269), (row.Children.Count, row.Children[0].LocalPosition.Z, row.Children[^1].LocalPosition.Z));
            Assert.All(row.Children, item => Assert.Equal(0, item.FindPath("Model")!.Position.Y, 0.01f));
        }
    }

    [Fact]
    public void AHelmetBreaksOnlyTheThingOfTheKickRowThatItMeets()
    {
        using var road = new HazardRoad();
        MapManager.Instance!.KickItems = Content.LoadAll<Template>("Hazards/KickItems");
        var row = road.Add("KickRow", 2000);
        road.Lay();
        road.Game.Run(3, 0.1f);
        Screens.Answers[nameof(MobbleGameInf.IsHelmet)] = true;
        // The last item is the nearest to the runner, at 2000 - 1269 = 731. He is only at about
        // 240 so far, so there is time to move it into his lane.
        var met = row.Children[^1];
        met.LocalPosition = met.LocalPosition with { X = 0 };

        // A negative distance means behind him: he runs until the item would lie 20 units back.
        road.RunUpTo(met, -20);

        Assert.Equal((false, 8, 0), (met.Alive(), row.Children.Count, road.LivesLost));
    }

    [Fact]
    public void AnUnknownModelIsNamedOnceAndItsTigerCannotBeTouched()
    {
        using var road = new HazardRoad();
        // The name is changed before the road is laid, since the tiger looks for its model only
        // when it wakes. Two tigers share the unknown name, yet only one error may come of it.
        foreach (var ahead in (float[])[60, 120]) road.Add("Tiger", ahead).Get<TigerControl1>()!.modelNameInSpawnManager = "Nobody";
        road.Lay();

        // Two seconds reach about 160, so he has run through both places, at 60 and at 120.
        road.Game.Run(2);

        Assert.Contains("Nobody", Assert.Single(road.Game.Errors));
        Assert.Equal(0, road.LivesLost);
    }
}
