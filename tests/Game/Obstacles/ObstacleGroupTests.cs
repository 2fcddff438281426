/*
 * Checks how a road's group takes obstacles from the pool, shows them, wakes them and gives them
 * back. A test describes obstacles with Add, may change the records it gets, and then calls Lay;
 * later changes to the records count from the next laying, after PutbackObstacles. Shown tells
 * what stands on the roads, and the pool's idle count tells whether things have really been
 * returned. Obstacles that a road brings along itself, through ObstacleGroupTutorial, must never
 * end up in the pool.
 */
using Scamper.Game.LevelData;
using Scamper.Game.Obstacles;
using Scamper.Game.Runner;

namespace Scamper.Tests;

/// <summary>How the obstacles of a road come from the pool and go back.</summary>
public sealed class ObstacleGroupTests : IDisposable
{
    readonly ObstacleRoad road = new();

    public void Dispose() => road.Dispose();

    [Fact]
    public void ObstaclesStandFromWhereTheyCanBeSeenUntilTheyHaveBeenPassed()
    {
        road.Add("石熊", 1700, 15);
        road.Add("石熊", 1900, 15);
        // This one is nearer than the others, yet it must stay hidden until 200 units away, by its
        // own distance.
        road.Add("石熊", 1000, 15).useOwnShowDistance = true;
        road.Group.obstacleInfoList[2].showDistance = 200;
        road.Lay();
        // Only the bear at 1700 is within the usual distance. After 1.5 seconds, about 120 units
        // on, the one at 1900 has come near enough too, while the one at 1000 is still 880 away.
        Assert.Single(road.Shown);
        road.Game.Run(1.5f);
        Assert.Equal(2, road.Shown.Count);
        for (var lastSeen = float.MaxValue; road.Shown.Count > 0; road.Game.Step())
        {
            // Nothing goes that is not far behind him.
            var nearest = road.Shown.Min(obstacle => obstacle.Owner.Position.Z) - road.Game.Place.Z;
            // The nearest distance shrinks as he runs. A sudden growth means that the nearest one
            // has been taken away, which is allowed only when it was more than 290 behind him:
            // from -295 to 400 is right, from 50 to 400 is not.
            if (nearest > lastSeen + 5) Assert.True(lastSeen < -290, $"one has gone {lastSeen:0} ahead of the runner");
            lastSeen = nearest;
        }
        Assert.Equal(3, road.Pool.IdleCount);
    }

    /// <summary>An obstacle that gives itself back may stand on another road when its first road lets go.</summary>
    [Fact]
    public void ARoadTakesNothingAwayThatStandsOnAnotherByNow()
    {
        var other = new SceneObject("障碍方案2").Add<ObstacleGroup>();
        road.Add("石熊", 500, 15);
        road.Lay();
        var bear = road.Shown.Single();
        // The bear goes back to the pool by itself, so its first road has not let go of it yet.
        // The two steps give the return time to happen.
        bear.RecycleObstacleAtTime(0);
        road.Game.Step(2);
        road.Add(other, "石熊", 700, 15);
        other.ShowObstacles();
        road.Game.Step();
        // The pool must lend out this very bear again, or the test would prove nothing.
        Assert.Same(bear, road.Shown.Single());
        // The first road lets go only now, when the bear already stands on the other one. It has
        // to notice that and leave it there.
        road.Group.PutbackObstacles();
        road.Game.Step(2);
        Assert.True(bear.Owner.ActiveInTree);
        Assert.Equal(road.Game.Place.Z + 700, bear.Owner.Position.Z, 20f);
    }

    [Fact]
    public void ADamagedObstacleNeitherStopsTheOthersNorGetsLost()
    {
        var cart = road.Add("南瓜车", 300, -15);
        (cart.activeType, cart.keyframeAttribute) = (ActiveType.关键帧激活, new() { keyframeAnimType = KeyframeAnimType.行走循环加关键帧动画, keyframeAnimName = "Roll" });
        road.Add("石熊", 400, 15);
        // A record with an unknown number goes to the front, so that the ones behind it show
        // whether the laying went on. The cart before that has a keyframe animation without the
        // data it needs.
        road.Group.obstacleInfoList.Insert(0, new() { obstacleID = 99, localPosition = new(0, 0, 200) });
        road.Lay();
        Assert.Equal(2, road.Shown.Count);
        Assert.Contains(road.Game.Errors, error => error.Contains("stands still", StringComparison.Ordinal));
        road.Game.Run(1);
        // The damaged cart is still shown, but stays where it was described.
        Assert.Equal(cart.localPosition.Z, road.Shown.Single(obstacle => obstacle.obstacleID == 4).ObstacleTrans.Position.Z, 0.01f);
        road.Group.PutbackObstacles();
        Assert.Empty(road.Shown);
        // The two that could be shown go back to the pool, the damaged cart among them.
        Assert.Equal(2, road.Pool.IdleCount);
    }

    /// <summary>What a road brings along itself is neither lost nor lent to others, however it went.</summary>
    [Fact]
    public void ObstaclesOfTheRoadItselfAreThereAgainWhenItIsUsedNext()
    {
        var lesson = new SceneObject("Lesson") { Active = false };
        foreach (var ahead in (ReadOnlySpan<float>)[100, 105])
            Content.Load<Template>("障碍物/石熊")!.Copy(lesson).LocalPosition = new(0, 0, road.Game.Place.Z + ahead);
        // A bear that is inactive from the beginning must not be shown, so two are expected, not
        // three.
        Content.Load<Template>("障碍物/石熊")!.Copy(lesson).Active = false;
        lesson.Add<ObstacleGroupTutorial>();
        lesson.Active = true;
        road.Game.Step(3);
        var bears = road.Shown;
        Assert.Equal(2, bears.Count);
        road.Game.Run(1.3f);
        // 1.3 seconds take him into the two bears, which stand only 5 apart, but that costs one
        // life, not two.
        Assert.Equal(99, road.Runner.life);
        bears[1].RecurrentClearObstacleEvent(10);
        // Clearing takes both away, yet the pool stays empty, since they belong to their road and
        // must not be lent out.
        Assert.Equal((0, 0), (road.Shown.Count, road.Pool.IdleCount));
        lesson.Active = false;
        lesson.Active = true;
        Assert.Equal(bears, road.Shown);
    }

    /// <summary>The runner's entry wakes the cart, wherever the volume comes from, and once it counts on distance again, it does not.</summary>
    [Fact]
    public void AVolumeWithOnlyABoxWakesItsObstacle()
    {
        var cart = Content.Load<Template>("障碍物/南瓜车")!.Copy();
        cart.LocalPosition = new(-15, 0, road.Game.Place.Z + 400);
        var mover = cart.Get<ObstacleComponent>()!.moveObstacleAttribute;
        mover.triggerTarget = cart.AddChild("Volume");
        // The volume lies at -15 + 15 = 0 across and 400 - 300 = 100 ahead, in the runner's way,
        // while the cart itself stands beside it.
        mover.triggerTarget.SetLocalPose(new(15, 0, -300), Quaternion.Identity);
        var box = mover.triggerTarget.Add<BoxCollider>();
        (box.IsTrigger, box.Centre, box.Size) = (true, new(0, 10, 0), new(60, 20, 2));
        mover.activeType = ActiveType.触发器激活;
        var lesson = new SceneObject("Lesson") { Active = false };
        cart.Parent = lesson;
        lesson.Add<ObstacleGroupTutorial>();
        // The same cart is now laid twice, once by the lesson that owns it and once from the pool
        // by its record, so both ways of bringing a volume are tested.
        var info = cart.Get<ObstacleComponent>()!.Serialized();
        road.Group.obstacleInfoList.Add(info);
        road.Lay();
        lesson.Active = true;
        Assert.Equal(2, road.Shown.Count);

        // After one second he is at about 80, before the volume at 100. Half a second later he has
        // gone through it and both carts have set off.
        road.Game.Run(1);
        Assert.All(road.Shown, waiting => Assert.Equal(0, waiting.ObstacleTrans.LocalPosition.Z));
        road.Game.Run(0.5f);
        Assert.All(road.Shown, woken => Assert.InRange(woken.ObstacleTrans.LocalPosition.Z, -30, -1));

        lesson.Active = false;
        (info.activeType, info.activeDistance) = (ActiveType.距离激活, 10);
        // The cart now stands near 600 and wakes only within 10 units. He gets no further than
        // about 280, so it must not move.
        info.localPosition.Z += 200;
        road.Group.PutbackObstacles();
        road.Lay();
        road.Game.Run(2);
        Assert.Equal(0, road.Shown.Single().ObstacleTrans.LocalPosition.Z);
    }

    /// <summary>The record holds a name and a place too, which are those of the recorder that an author has stored.</summary>
    [Fact]
    public void AnObstacleWithACameraRecordStandsWhereItIsDescribed()
    {
        var pad = road.Add("弹簧蘑菇", 300);
        (pad.cameraParamType, pad.cameraParameterRecorderData) = (CameraParamType.替换相机参数加自动恢复, new() { name = "镜头", distance = 90, height = 30 });
        road.Lay();
        var shown = road.Shown.Single().Owner;
        // Place and scale come from the obstacle's own record, not from the camera record beside
        // it.
        Assert.Equal((pad.localPosition, Vector3.One), (shown.LocalPosition, shown.LocalScale));

        // Four seconds lead over the pad at 300, which hands its distance of 90 to the camera.
        road.Game.Run(4);

        Assert.Equal(90, CameraFollow.self!.distance);
        road.Group.PutbackObstacles();
        road.Lay();
        // The pool gives out the same object again, so the camera record has not made it useless
        // for a second laying.
        Assert.Same(shown, road.Shown.Single().Owner);
    }

    [Fact]
    public void ChanceDecidesOnceEachTimeThatARoadIsLaid()
    {
        const int Bears = 200;
        for (var i = 0; i < Bears; i++) road.Add("石熊", 400 + i, 15);
        foreach (var info in road.Group.obstacleInfoList) (info.random, info.randomRate) = (true, 0.3f);
        road.Lay();
        var shown = road.Shown.Count;
        // 200 bears at a chance of 0.3 give 60 on average, with a spread of about 6.5. The bounds
        // lie more than four spreads away, so chance alone hardly ever fails the test.
        Assert.InRange(shown, 30, 95);
        road.Game.Run(1);
        // Had the dice been thrown again in each frame, the missing bears would have appeared by
        // now.
        Assert.Equal(shown, road.Shown.Count);
        foreach (var info in road.Group.obstacleInfoList) info.randomRate = 1;
        road.Group.PutbackObstacles();
        road.Lay();
        Assert.Equal(Bears, road.Shown.Count);
    }

    /// <summary>What a road stores of an obstacle: all of it comes back, and what was never stored does no harm.</summary>
    [Fact]
    public void ARoadStoresItsObstaclesAndBringsThemBack()
    {
        var pad = road.Add("弹簧蘑菇", 300, 15);
        (pad.mechanismCount, pad.bounceTarget, pad.resurrentType) = (5, new(0, 0, 333), ResurrectionType.自定义点复活);
        var cart = road.Add("南瓜车", 400);
        // The third record holds nothing but a number, and so stands for data in which the other
        // fields were never stored.
        var plan = new ObstacleGroupData { obstacleInfoList = [pad.Serialize(), cart.Serialize(), new() { obstacleID = 1 }] };
        var bytes = DataSerializer.Serialize(plan, new ObstacleGroupFactory());
        var stored = (ObstacleGroupData)DataSerializer.Deserialize(bytes, new ObstacleGroupFactory())!;
        // The stored list takes the place of the one built with Add. The pad and the cart keep
        // their order, so they are found at 0 and 1.
        road.Group.CreateObstacleGroup(stored, true);
        var (first, second) = (road.Group.obstacleInfoList[0], road.Group.obstacleInfoList[1]);
        Assert.Equal(
            (5, new Vector3(0, 0, 333), ResurrectionType.自定义点复活, "Bounce"),
            (first.mechanismCount, first.bounceTarget, first.resurrentType, first.activeAnimClip!.name));
        Assert.Equal((cart.moveSpeed, cart.PointB, cart.activeDistance, cart.isLoop), (second.moveSpeed, second.PointB, second.activeDistance, second.isLoop));

        road.Lay();
        var bear = road.Shown.Single(obstacle => obstacle.obstacleID == 1).Owner;
        // A rotation or scale that was never stored has to become the neutral one. Zeros would
        // leave the bear without size.
        Assert.Equal((Quaternion.Identity, Vector3.One), (bear.LocalRotation, bear.LocalScale));
        var body = road.Shown.Single(obstacle => obstacle.obstacleID == 6).ObstacleTrans;
        Assert.Equal([false, true, false, true, false], body.Children.Select(part => part.Active));
    }

    sealed class Misspelt
    {
        public int spawnID = 1, showrate = 2;
    }

    /// <summary>
    /// Copying into the stored form looks for a field of the same name there. One without a
    /// counterpart raises an error that names its class and field, rather than being dropped in
    /// silence.
    /// </summary>
    [Fact]
    public void AFieldThatTheStoredRecordLacksIsNamedAndNotLost() => Assert.Contains(
        "Misspelt.showrate", Assert.Throws<MissingFieldException>(() => StoredForm.From(new Misspelt(), new PropSpawnInfoData())).Message);
}
