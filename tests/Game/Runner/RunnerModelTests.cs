/*
 * Checks which animation clip the runner's model plays, how fast, and when it goes back to
 * running. Gestures, pace, floor or game state are changed through the fixture, frames are
 * stepped, and the name of the current clip is read from the model's player. Most tests rest on
 * the lengths of clips, so changing a clip's length can break them.
 */
using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Tests;

public sealed class RunnerModelTests : IDisposable
{
    readonly RunningGame game = new();

    ModelControl Model => game.Runner.modeCtrl!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void MixesSomethingFunnyIntoTheRun()
    {
        var played = new List<string?>();
        // Five minutes hold 150 draws, so about 30 hits are expected; the range is wide because
        // they are random.
        for (var i = 0; i < 60 * 60 * 5; i++)
        {
            game.Step();
            if (played.Count == 0 || played[^1] != game.Clip) played.Add(game.Clip);
        }
        // A chance of one in five every two seconds.
        Assert.InRange(played.Count(clip => clip != "Run"), 15, 40);
        Assert.Equal(4, played.Distinct().Count());
        // Only changes of clip were noted, so Run in each even place means that no two of the
        // others follow each other directly.
        Assert.All(played.Where((_, i) => i % 2 == 0), clip => Assert.Equal("Run", clip));
    }

    /// <summary>The lengths of all other clips steer the game.</summary>
    [Theory]
    [InlineData(80, 0.85f)]
    [InlineData(110, 1)]
    [InlineData(160, 1.35f)]
    public void OnlyTheRunClipKeepsUpWithTheGround(float pace, float speed)
    {
        game.Runner.curSpeed = pace;
        game.Run(0.2f);
        var clips = game.Runner.role!.Get<ClipPlayer>()!;
        Assert.Equal((speed, 1), (clips["Run"].Speed, clips["Slide"].Speed));
    }

    [Fact]
    public void HoldsTheMiddleOfASlideWhileTheGamePauses()
    {
        game.Do(Gesture.down);
        game.Run(0.4f);
        var body = game.Runner.role!.FindBelow("Hips")!;
        var pose = body.LocalRotation;
        Master.gameState = GameState.Pause;
        // The pause is far longer than the slide but must not use any of it up: about 0.7 seconds
        // of play still show Slide, 0.9 show Run.
        game.Run(5);
        Assert.Equal("Slide", game.Clip);
        Assert.Equal(pose, body.LocalRotation);
        Master.gameState = GameState.Running;
        game.Run(0.3f);
        Assert.Equal("Slide", game.Clip);
        game.Run(0.2f);
        Assert.Equal("Run", game.Clip);
    }

    [Fact]
    public void PlaysTheFallingClipWhenAJumpOutlastsItsOwn()
    {
        game.Do(Gesture.up);
        // The lowered floor delays the landing beyond the 0.9 seconds of an ordinary jump.
        game.Floor.Position -= new Vector3(0, 100, 0);
        game.Run(1);
        Assert.Equal("JumpInSky", game.Clip);
        game.Run(1);
        Assert.Equal("Run", game.Clip);
    }

    [Theory]
    [InlineData(DeadMode.Hithead, "DieHithead")]
    [InlineData(DeadMode.WorldCup, "DieHithead")]
    [InlineData(DeadMode.River, "FallInRiver")]
    [InlineData(DeadMode.Mud, "Run")]
    public void PlaysTheDeathClipOfEachCause(DeadMode cause, string clip)
    {
        // Called on the model itself, so no death of the runner is involved; Mud leaves the
        // running clip as it is.
        Model.playDie(cause);
        Assert.Equal(clip, game.Clip);
    }

    [Fact]
    public void AStepToTheSideIsSeenToItsEndHoweverManyWentBefore()
    {
        game.Do(Gesture.right);
        game.Run(0.2f);
        // Comes before the first step's 15 frames are over, so the second clip must start afresh
        // and still end on time.
        game.Do(Gesture.left);
        game.Run(0.2f);
        Assert.Equal("JumpLeft", game.Clip);
        game.Run(0.15f);
        Assert.Equal("Run", game.Clip);
    }
}
