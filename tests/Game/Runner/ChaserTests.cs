/*
 * Checks the hunter who chases the runner: when he appears, how he copies the runner's moves and
 * what he does when the runner dies. Most tests let the game run for 2 seconds, hurt the runner to
 * call the hunter and give him 1.5 seconds to catch up. They then compare places, clips and the
 * screens that were asked for. The last test builds its own world and hunter, because it needs
 * bends and hills.
 */
using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Tests;

public sealed class ChaserTests : IDisposable
{
    readonly RunningGame game = new(screens: true);
    readonly HunterControl chaser;

    public ChaserTests()
    {
        // The copy has to come first, as it sets the HunterControl.self that is read next.
        Content.Load<Template>("Player/Hunter")!.Copy();
        chaser = HunterControl.self!;
        game.Start();
    }

    PlayerControl Runner => game.Runner;
    /// <summary>
    /// Measured along Z alone, which holds while the road runs straight; a chaser behind the runner
    /// gives a positive number.
    /// </summary>
    float Behind => game.Place.Z - chaser.Owner.Position.Z;
    string? Clip => chaser.Owner.GetBelow<ClipPlayer>()!.Current;

    public void Dispose() => game.Dispose();

    /// <summary>He comes up, keeps up for five seconds, falls back and is gone.</summary>
    [Theory]
    [InlineData(1 / 60f)]
    [InlineData(1 / 15f)]
    public void FollowsAStumblingRunnerForAWhile(float frame)
    {
        Assert.False(chaser.Owner.Active);
        game.Run(2, frame);
        Runner.life = 3;
        Runner.Wounds.DoHurt();
        Assert.Equal(80, Behind, 3f);
        game.Run(1, frame);
        Assert.Equal(chaser.minDistance, Behind, 0.1f);
        game.Run(4, frame);
        Assert.Equal(chaser.minDistance, Behind, 0.1f);
        game.Run(1.5f, frame);
        // 6.5 seconds after the hurt he has dropped back but is still there, so the second hurt
        // must bring him up again instead of starting anew.
        Assert.InRange(Behind, 20, 100);
        Runner.Wounds.DoHurt();
        game.Run(1, frame);
        Assert.Equal(chaser.minDistance, Behind, 0.1f);
        game.Run(8, frame);
        Assert.False(chaser.Owner.Active);
    }

    /// <summary>Each move is repeated where the runner made it.</summary>
    [Fact]
    public void RepeatsWhatTheRunnerDoesAtTheSamePlace()
    {
        game.Run(2);
        Runner.Wounds.DoHurt();
        game.Run(1.5f);
        (Gesture, string)[] moves = [(Gesture.right, "JumpRight"), (Gesture.up, "Jump"), (Gesture.down, "Slide"), (Gesture.left, "JumpLeft")];
        foreach (var (gesture, clip) in moves)
        {
            game.Do(gesture);
            var place = game.Place.Z;
            // The chaser reaches the place later than the runner, so the loop waits for his clip,
            // at most 60 frames. A missing clip counts as not started, and the failure names the
            // move.
            for (var frames = 0; Clip?.StartsWith(clip, StringComparison.Ordinal) != true; frames++)
            {
                Assert.True(frames < 60, $"he never does a {clip}");
                game.Step();
            }
            Assert.Equal(place, chaser.Owner.Position.Z, 4f);
            game.Run(0.6f);
        }
        // One move to the right and one to the left cancel out, so he must end in the middle
        // again.
        Assert.Equal(0, chaser.Owner.Position.X, 0.1f);
    }

    /// <summary>He runs between the camera and the runner, but beside the line of sight, also while both jump.</summary>
    [Fact]
    public void NeverHidesTheRunner()
    {
        var eye = Content.Load<Template>("Player/Camera")!.Copy().GetBelow<Camera>()!;
        game.Run(2);
        Runner.Wounds.DoHurt();
        game.Run(1.5f);
        game.Do(Gesture.up);
        var head = chaser.Owner.GetBelow<ModelView>()!.Part("Head")!;
        for (var frame = 0; frame < 90; frame++)
        {
            game.Step();
            // Viewport X goes from 0 at the left edge to 1 at the right. The lower limit keeps his
            // head clear to the left of the runner, the upper one keeps it from straying too far:
            // with the runner at 0.5 it stays between 0.08 and 0.33.
            Assert.InRange(eye.ToViewport(game.Place).X - eye.ToViewport(head.Position).X, 0.17f, 0.42f);
        }
    }

    /// <summary>The runner dies while both are in the air.</summary>
    [Theory]
    [InlineData(0.25f)]
    [InlineData(0.6f)]
    public void ComesDownBeforeHeLaughs(float secondsIntoTheJump)
    {
        game.Run(2);
        Runner.Wounds.DoHurt();
        game.Run(1.5f);
        // Taken before the jump, as both must be back at this height when he laughs.
        var ground = game.Place.Y;
        game.Do(Gesture.up);
        game.Run(secondsIntoTheJump);
        Runner.SetDead(DeadMode.Hithead);
        game.Run(1.5f);
        Assert.Equal("游戏失败嘲讽动作", Clip);
        Assert.Equal(ground, chaser.Owner.Position.Y, 0.3f);
        Assert.Equal(ground, game.Place.Y, 0.3f);
    }

    [Fact]
    public void LaughsAtADeadRunnerBeforeTheScreensOpen()
    {
        game.Run(2);
        // One coin lies 10 ahead of the runner and one 60. Only the near one is hidden after the
        // death.
        var coins = new[] { 10, 60 }.Select(ahead => Content.Load<Template>("收集物/金币")!.CopyTo(game.Place + new Vector3(11, 7, ahead))).ToArray();
        Runner.SetDead(DeadMode.Hithead);
        game.Run(2.2f);
        Assert.Equal("游戏失败嘲讽动作", Clip);
        Assert.InRange(Behind, 20, 31);
        Assert.DoesNotContain(nameof(MobbleGameInf.ShowPreDieUI), Screens.Asked);
        // What would hide him from the camera is out of the way.
        Assert.Equal([false, true], coins.Select(coin => coin.Active));
        // With a chaser the screen comes between 2.2 and 4.8 seconds after the death; the next
        // test expects it within 2.2 when nobody comes.
        game.Run(2.6f);
        Assert.Contains(nameof(MobbleGameInf.ShowPreDieUI), Screens.Asked);
        Runner.SurrectionPlayer();
        Assert.False(chaser.Owner.Active);
    }

    /// <summary>Where he can't stand, or has nowhere to come from, nobody waits for him.</summary>
    [Theory]
    [InlineData("start", DeadMode.Hithead)]
    [InlineData("gap", DeadMode.Hithead)]
    [InlineData("", DeadMode.River)]
    public void NobodyWaitsForAChaserWhoCantCome(string where, DeadMode mode)
    {
        if (where != "start") game.Run(2);
        if (where == "gap")
        {
            // Without the floor the chaser has nowhere to stand; the box tagged "Dead" lies 40
            // below the runner.
            game.Floor.Active = false;
            RunningGame.AddBox("DeadFall", game.Place - Maths.Up * 40, new(60, 2, 300)).Tag = "Dead";
        }
        Runner.SetDead(mode);
        Assert.False(chaser.Owner.Active);
        game.Run(2.2f);
        Assert.Contains(nameof(MobbleGameInf.ShowPreDieUI), Screens.Asked);
    }

    /// <summary>He stops on firm ground while the runner is above the gap, and is left behind.</summary>
    [Fact]
    public void NeverFollowsOverAGap()
    {
        game.Run(2);
        Runner.Wounds.DoHurt();
        game.Run(1.5f);
        // This box replaces the floor behind the runner, so the chaser keeps ground under him
        // while the runner is above the gap.
        RunningGame.AddBox("Edge", game.Place - new Vector3(0, 50, 50), new(60, 100, 80));
        game.Floor.Active = false;
        game.Step(2);
        var place = chaser.Owner.Position.Z;
        // The floor returns after two frames, so the runner goes on. The chaser must not move
        // again: his Z is compared without tolerance, and 1.3 seconds later he is gone.
        game.Floor.Active = true;
        game.Run(0.9f);
        Assert.Equal(place, chaser.Owner.Position.Z);
        game.Run(0.4f);
        Assert.False(chaser.Owner.Active);
    }

    /// <summary>Round bends, over hills and from one road to the next he comes the runner's way.</summary>
    [Fact]
    public void FollowsWhereverTheRoadLeads()
    {
        using var world = new TrackWorld(["A:1_1:80"], new() { [1] = Pieces.Road(Pieces.Way(100), Pieces.Way(300, turn: 90), Pieces.Way(300, rise: 40)) });
        // Inactive while it is put together, so that hunterId is set before the hunter is switched
        // on.
        var hunter = new SceneObject("Hunter") { Active = false };
        hunter.Add<CharacterController>();
        hunter.Add<HunterControl>().hunterId = 1;
        hunter.Active = true;
        var way = new List<Vector3>();
        int seen = 0, frames = 0;
        world.RunUntil(() =>
        {
            way.Add(world.Place);
            // A hurt every 240 frames calls him back again and again, so he is there on all kinds
            // of road.
            if (++frames % 240 == 0) world.Runner.Wounds.DoHurt();
            if (!hunter.Active) return world.Chain.passMapCount == 4;
            seen++;
            Assert.True(way.Exists(IsClose), $"he is at {hunter.Position}, on {world.Chain.curMap!.Name}");
            return world.Chain.passMapCount == 4;
        }, patience: 100);
        // The check on his place runs only while he is active, so he must have been there for at
        // least half of the frames for it to mean anything.
        Assert.InRange(seen, frames / 2, frames);

        bool IsClose(Vector3 place)
        {
            var off = place - hunter.Position;
            // Sideways he must be within 1.5 of a place the runner passed. The looser 7 leaves
            // almost 7 in height, for instance while one of them jumps.
            return off.Length() < 7 && (off with { Y = 0 }).Length() < 1.5f;
        }
    }
}
