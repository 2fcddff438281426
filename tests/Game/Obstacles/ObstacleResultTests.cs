/*
 * Steps a game without a window along a straight road and checks what a touched obstacle does to
 * itself, to the runner and to its neighbours. A test describes obstacles with road.Add, shows
 * them with road.Lay, and then steps frame by frame until something holds. Changes to a prototype
 * in road.Pool.prefabs come before the Add, because Add takes its description from that template;
 * index 0 is 石熊, 1 is 跨栏 and 3 is 南瓜车. xUnit builds a new instance for each test, so such changes
 * and the runner's lives start from a fresh road.
 */
using Scamper.Game.Bridge;
using Scamper.Game.Obstacles;
using Scamper.Game.Runner;

namespace Scamper.Tests;

/// <summary>What comes of touching obstacles that do more than hurt.</summary>
public sealed class ObstacleResultTests : IDisposable
{
    readonly ObstacleRoad road = new(screens: true);

    public void Dispose() => road.Dispose();

    PlayerControl Runner => road.Runner;

    /// <summary>Runs until something holds, and returns how long that took.</summary>
    float RunUntil(Func<bool> holds, float most = 10)
    {
        // Time is counted in game seconds, one frame at a time. A condition that already holds
        // returns 0 without a step, and one that never comes ends in an exception instead of an
        // endless loop.
        for (var time = 0f; time < most; time += HeadlessHost.FrameTime)
        {
            if (holds()) return time;
            road.Game.Step();
        }
        throw new TimeoutException();
    }

    [Fact]
    public void ACrateFliesAheadOfWhoeverKicksItAndIsWholeOnTheNextRoad()
    {
        road.Add("苹果箱", 100);
        road.Lay();
        var crate = road.Shown.Single();
        RunUntil(() => crate.ObstacleTrans.Position.Y > 1);
        // Follows the crate until it is switched off. The first 0.1 seconds are exempt from the
        // distance check, because the crate starts its flight right at the runner.
        for (var time = 0f; crate.Owner.Active; time += HeadlessHost.FrameTime)
        {
            Assert.True(crate.ObstacleTrans.Position.Z > road.Game.Place.Z + 5 || time < 0.1f);
            road.Game.Step();
        }
        Assert.Equal(100, Runner.life);
        // Handing the crate back and describing a new one makes the pool give out the same
        // instance, so the zero offset and the upright body below prove that its flight was
        // undone.
        road.Group.PutbackObstacles();
        road.Group.obstacleInfoList.Clear();
        road.Add("苹果箱", 200);
        road.Lay();
        Assert.Same(crate, road.Shown.Single());
        Assert.Equal(Vector3.Zero, crate.ObstacleTrans.LocalPosition);
        Assert.Equal(1, crate.Owner.GetBelow<ModelView>()!.Part("Body")!.Up.Y, 0.001f);
    }

    /// <summary>Wherever it throws him, he comes down there, in the lane that he comes down in.</summary>
    [Theory]
    [InlineData(0, 250, 0, 60)]
    [InlineData(-15, 200, 0, 15)]
    [InlineData(-30, 300, 20, 60)]
    public void ABounceLandsWhereItAims(float side, float ahead, float height, float frames)
    {
        // The pad lies in the right lane, at 15, and the gesture brings the runner there. The
        // target is relative to the pad: a side of -30 leads to 15 - 30 = -15, the left lane.
        var pad = road.Add("弹簧蘑菇", 100, 15);
        pad.bounceTarget = new(side, height, ahead);
        Runner.SetGestureId(Gesture.right);
        // The roof's top lies at the target height: for 20 its centre is at 15 and it is 10 thick.
        // It begins 10 before the landing point, so that he has ground under him when he comes
        // down a little early.
        if (height > 0) RunningGame.AddBox("Roof", new(15 + side, height - 5, road.Game.Place.Z + 100 + ahead + 60), new(40, 10, 140));
        road.Lay();
        var start = road.Game.Place.Z + 100;
        RunUntil(() => Master.gameMode == GameMode.HighJump);
        var highest = 0f;
        var last = road.Game.Place;
        for (; Master.gameMode == GameMode.HighJump; road.Game.Step(1, 1 / frames))
        {
            highest = MathF.Max(highest, road.Game.Place.Y);
            // Only the frame in which he sinks through the target height counts: the last place
            // was above it and this one is below. On the way up the comparison is the other way
            // round, so nothing is checked.
            if (road.Game.Place.Y < height + 0.5f && last.Y > height + 0.5f) Assert.Equal(pad.localPosition.Z + ahead, road.Game.Place.Z, 12f);
            last = road.Game.Place;
        }
        Assert.InRange(highest, 30, 80);
        // He flies on for what is left of the last frame.
        Assert.Equal(15 + side, road.Game.Place.X, 1f);
        // Lanes are 15 apart and count from -1 to 1, so sides of 0, -15 and -30 give 1, 0 and -1.
        Assert.Equal((15 + side) / 15, Runner.Lanes.curPath);
        // Half a second more shows that nothing pulls him back to the lane he jumped from, and
        // that the bounce gave up its lock on lane changes.
        road.Game.Run(0.5f);
        Assert.Equal(15 + side, road.Game.Place.X, 0.1f);
        Assert.False(Runner.Lanes.IsLockShift());
    }

    [Fact]
    public void ADashIsFastAndLetsHimOnlyChooseHisLane()
    {
        Runner.StartAcc(3, 1);
        Runner.SetGestureId(Gesture.right);
        var start = road.Game.Place.Z;
        road.Game.Run(0.8f);
        // The dash lasts one second, and this comes at 0.8. At 0.95 he has made 240 * 0.95 = 228
        // and is still on the ground; by 1.15 the dash is over and the jump he asked for has
        // begun.
        Runner.SetGestureId(Gesture.up);
        road.Game.Run(0.15f);
        Assert.Equal(240 * 0.95f, road.Game.Place.Z - start, 6f);
        Assert.Equal((15, 0), (MathF.Round(road.Game.Place.X), MathF.Round(road.Game.Place.Y)));
        road.Game.Run(0.2f);
        Assert.Equal(GameMode.NormalRun, Master.gameMode);
        Assert.True(Runner.Steps.isJump);
    }

    [Fact]
    public void ABounceThatLeadsNowhereLetsHimRunOn()
    {
        var place = road.Game.Place;
        // The lane is locked by hand, as no pad is there to do it. The target hangs 20 above his
        // start with nothing to stand on, and giving up must release this lock too.
        Runner.Lanes.LockShiftPath(0);
        Runner.StartHighJump(place, place + Maths.Up * 20, 100, 100);
        road.Game.Run(1);
        Assert.Equal((GameMode.NormalRun, false), (Master.gameMode, Runner.Lanes.IsLockShift()));
        Assert.Single(road.Game.Errors);
        Assert.Equal(place.Z + 80, road.Game.Place.Z, 2f);
    }

    /// <summary>It kills whatever lives he has. When he goes on, the way is clear but for what is protected.</summary>
    [Fact]
    public void ADeadlyObstacleGoesWithItsNeighboursWhenHeIsRevived()
    {
        road.Pool.prefabs[0]!.Prototype.Get<ObstacleComponent>()!.triggerResult = TriggerResult.复活销毁加角色受伤;
        // Four bears around one touch: the one he hits, two neighbours 6 further on in the side
        // lanes, one of them protected, and one that is 50 away.
        road.Add("石熊", 100);
        road.Add("石熊", 106, 15);
        road.Add("石熊", 106, -15).skillProtected = true;
        road.Add("石熊", 150, -15);
        road.Lay();
        RunUntil(() => Master.gameState == GameState.Die);
        // Dying removes nothing yet; the road is cleared only by the revival that follows.
        Assert.Equal(4, road.Shown.Count);
        Runner.SurrectionPlayer();
        // Turns world positions back into the distances given to Add, by measuring from the first
        // bear, which was put at 100. The one at 100 and the unprotected one at 106 are gone.
        Assert.Equal(
            [106, 150],
            road.Shown.Select(bear => (int)MathF.Round(bear.Owner.Position.Z - road.Group.obstacleInfoList[0].localPosition.Z + 100)).Order());
    }

    [Fact]
    public void ATapSendsAnObstacleAway()
    {
        var obstacle = road.Pool.prefabs[3]!.Prototype.Get<ObstacleComponent>()!;
        (obstacle.type, obstacle.triggerResult) = (ObstacleType.静态障碍, TriggerResult.点击击飞);
        (obstacle.animType, obstacle.animClip) = (ObstacleAnimType.待机循环, new() { name = "Roll" });
        road.Add("南瓜车", 100, 15);
        road.Lay();
        var shown = road.Shown.Single();
        // A tap on the empty left lane must leave the cart alone, which shows that the later tap
        // works by its place.
        Tap(new(-15, 5, 40));
        Assert.Equal(0, shown.ObstacleTrans.LocalPosition.Y);
        road.Game.Run(0.9f);
        Tap(shown.Owner.Position - road.Game.Place + Maths.Up * 8);
        road.Game.Run(0.2f);
        Assert.NotEqual(0, shown.ObstacleTrans.LocalPosition.Y);
        RunUntil(() => !shown.Owner.Active, 2.1f);

        // Takes an offset from the runner, projects that point through the main camera and scales
        // it to the screen, so a tap hits what is seen there.
        void Tap(Vector3 ahead)
        {
            var place = Camera.Main!.ToViewport(road.Game.Place + ahead);
            road.Game.Player.Tap(new Vector2(place.X, place.Y) * Canvas.ScreenSize);
        }
    }

    [Fact]
    public void ACartStandsStillWhenTheRunnerIsDead()
    {
        road.Add("南瓜车", 300, 15);
        road.Lay();
        road.Game.Run(0.5f);
        var cart = road.Shown.Single();
        var wheels = cart.Owner.GetBelow<ClipPlayer>()!;
        Runner.SetDead(DeadMode.Hithead);
        // One step lets the death take effect before position and clip time are noted; from then
        // on both must stand still.
        road.Game.Step();
        var last = (cart.ObstacleTrans.Position, wheels["Roll"].Time);
        road.Game.Run(0.5f);
        Assert.Equal(last, (cart.ObstacleTrans.Position, wheels["Roll"].Time));
        Master.gameState = GameState.Running;
        road.Game.Step(2);
        Assert.True(wheels["Roll"].Time > last.Time && cart.ObstacleTrans.Position != last.Position);
    }

    [Fact]
    public void SomeObstaclesGoWhenTheyAreTouched()
    {
        var bear = road.Pool.prefabs[0]!.Prototype.Get<ObstacleComponent>()!;
        bear.triggerResult = TriggerResult.收集;
        road.Add("石熊", 30);
        road.Lay();
        // A collected bear leaves the road and waits in the pool, so one idle object is counted.
        RunUntil(() => road.Shown.Count == 0, 1);
        Assert.Equal(1, road.Pool.IdleCount);
        road.Group.PutbackObstacles();

        road.Pool.prefabs[1]!.Prototype.Get<ObstacleComponent>()!.triggerResult = TriggerResult.生成物体;
        road.Pool.prefabs[1]!.Prototype.Get<ObstacleComponent>()!.triggerData.newPrefab = Content.Load<Template>("障碍物/苹果箱");
        road.Group.obstacleInfoList.Clear();
        road.Add("跨栏", 30);
        road.Lay();
        // The crate in its place works as any other.
        RunUntil(() => road.Shown is [{ obstacleID: 5 } crate] && crate.ObstacleTrans.Position.Y > 5);
        RunUntil(() => road.Shown.Count == 0);
        Assert.Equal(100, Runner.life);
        road.Group.PutbackObstacles();
        // The bear, the hurdle and the crate that took the hurdle's place have all come back to
        // the pool.
        Assert.Equal(3, road.Pool.IdleCount);
    }

    /// <summary>Whoever rides rams everything out of his way, and gets points for it.</summary>
    [Fact]
    public void ARiderIsNotHurt()
    {
        road.Add("石熊", 60);
        road.Lay();
        Runner.SetMode(GameMode.DriveTiger);
        var bear = road.Shown.Single();
        RunUntil(bear.CheckHitFly);
        // Rounding down to hundreds accepts any score from 100 to 199, as running earns points
        // besides the ramming.
        Assert.Equal((100, 100f), (Runner.life, MathF.Floor(Runner.Score / 100) * 100));
        RunUntil(() => !bear.Owner.Active, 2.2f);
        Assert.True(bear.Owner.Position.Y > 50);
    }
}
