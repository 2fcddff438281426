/*
 * Lets a runner die, fall and be hurt on roads from segments, and checks where he and the chaser
 * are afterwards. The tests share a pattern: run until a distance on the road is reached, remember
 * the place, force the event, let some frames pass and compare. A revive is SetDead, a pause,
 * SurrectionPlayer, and then the game state set back to Running by the test itself. Distances
 * count from the start of the road.
 */
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Game.Track;

namespace Scamper.Tests;

/// <summary>Falls, revives and the chaser on roads from segments.</summary>
public sealed class TrackDangerTests
{
    /// <summary>
    /// The bend lies between 300 and 900 of 1100 units, so places such as 400 or 800 are inside it.
    /// </summary>
    static SegmentSequence Bend(bool useSpline) => Pieces.Road(Pieces.Way(300), Pieces.Way(600, turn: 80, useSpline: useSpline), Pieces.Way(200));

    [Fact]
    public void AReviveIsWhereTheRunnerDiedButNeverOverAGap()
    {
        // A chunk without a mesh generator leaves a hole: the ground ends at 300 + 200 = 500 and
        // goes on at 580.
        var gap = Pieces.Way(80);
        gap.trackMeshGenerator = null;
        using var world = new TrackWorld(["A:1_1:80"], new() { [1] = Pieces.Road(Pieces.Way(300), Pieces.Way(200, turn: 30), gap, Pieces.Way(600)) });
        var runner = world.Runner;
        world.RunUntil(() => runner.Course.groundTrackInfo.ground is not null && runner.Course.groundTrackInfo.GetDistanceFromStart() > 350);
        runner.SetGestureId(Gesture.right);
        world.Game.Run(0.5f);
        var place = runner.Course.groundTrackInfo;
        Revive(DeadMode.Hithead);
        Assert.Equal(0, runner.Course.groundTrackInfo - place, 3f);
        // He stepped to the right before he died, but comes back in the middle lane, 5 units above
        // the ground.
        Assert.Equal((0, 5), (runner.Lanes.curPath, (int)MathF.Round(world.Place.Y)));

        world.RunUntil(() => world.Place.Y < -50);
        Revive(DeadMode.Falloff);
        // After a fall he returns 60 units before the edge, not to where he fell.
        Assert.Equal(500 - 60, runner.Course.groundTrackInfo.GetDistanceFromStart(), 10f);
        world.RunUntil(() => runner.Course.groundTrackInfo.GetDistanceFromStart() > 498);
        Assert.Equal(0, world.Place.Y, 0.2f);
        // A leap that is long enough.
        runner.StartHighJump(130, 200);
        // From 498 the leap must carry him over at least 82 units, to the far edge at 580.
        world.RunUntil(() => runner.Course.groundTrackInfo.GetDistanceFromStart() > 800);
        Assert.Equal(0, world.Place.Y, 0.2f);

        void Revive(DeadMode mode)
        {
            runner.StopPlayerBlink();
            runner.SetDead(mode);
            world.Game.Run(1);
            runner.SurrectionPlayer();
            Master.gameState = GameState.Running;
            world.Game.Step();
        }
    }

    [Theory]
    [InlineData(Gesture.left)]
    [InlineData(Gesture.right)]
    public void ASidestepInTheFrameOfAReviveStaysOnTheTrack(Gesture side)
    {
        using var world = new TrackWorld(["A:1_1:80"], new() { [1] = Bend(useSpline: false) });
        var runner = world.Runner;
        world.RunUntil(() => runner.Course.groundTrackInfo.ground is not null && runner.Course.groundTrackInfo.GetDistanceFromStart() > 800);
        var place = world.Place;
        runner.SetDead(DeadMode.Hithead);
        world.Game.Run(1);
        runner.SurrectionPlayer();
        Master.gameState = GameState.Running;
        // The gesture comes before any frame has passed since the revive. Half a second at 80
        // units a second is 40 ahead, and a lane is 15 aside: about 43 units, well below 60.
        runner.SetGestureId(side);
        world.Game.Run(0.5f);
        Assert.InRange(Vector3.Distance(place, world.Place), 0, 60);
        Assert.Equal((side == Gesture.left ? -1 : 1, 0), (runner.Lanes.curPath, MathF.Round(world.Place.Y)));
    }

    /// <summary>He comes from behind, on the last road if need be, keeps to the track and repeats what the runner does.</summary>
    [Theory]
    [InlineData(false, 40)]
    [InlineData(false, 400)]
    [InlineData(true, 400)]
    public void TheChaserFollowsTheTrack(bool useSpline, float from)
    {
        using var world = new TrackWorld(["A:1_1:80"], new() { [1] = Bend(useSpline) },
            ("templates/Player/GameModel/Player_9.xml", "<Object><ClipPlayer/></Object>"));
        var hunter = new SceneObject("Hunter") { Tag = "Hunter" };
        hunter.Add<CharacterController>();
        var chaser = hunter.Add<HunterControl>();
        // With roads already passed there is a last road for the chaser to stand on when the
        // runner has come only 40 units along his own.
        world.RunUntil(() => world.Chain.passMapCount == 2, patience: 60);
        world.RunUntil(() => world.Runner.Course.groundTrackInfo.GetDistanceFromStart() > from);
        // Enough lives that the hurt does not end the run.
        world.Runner.life = 9;
        world.Runner.Wounds.DoHurt();
        Assert.True(hunter.Active);
        Assert.Equal(chaser.maxDistance, Vector3.Distance(hunter.Position, world.Place), 8f);
        world.Game.Run(1.5f);
        world.Runner.SetGestureId(Gesture.left);
        world.Game.Run(2);
        TrackInfo place = world.Runner.Course.groundTrackInfo;
        // The search overwrites place with the chaser's own, so the checks below measure from him
        // and not from the runner.
        Assert.True(world.Chain.GetMoveDirection(hunter.Position, ref place));
        Assert.Equal(chaser.minDistance, world.Runner.Course.groundTrackInfo - place, 5f);
        // Left of the middle by one lane, like the runner since his gesture.
        Assert.Equal(-15, Vector3.Dot(place.Right, hunter.Position - place.start), 1f);
        Assert.Equal(0, hunter.Position.Y, 0.3f);
    }
}
