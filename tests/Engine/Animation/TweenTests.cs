/*
 * Checks tweens started from code and tweens described in a template: where the target is at given
 * times, and when the end is reported. Most tests move one box linearly by 10 in a second and read
 * its rounded x through After, so the expected numbers can be worked out by hand. The template
 * test loads the Flash object that the game field supplies as content.
 */
namespace Scamper.Tests;

public sealed class TweenTests : IDisposable
{
    readonly TestGame game = new(("templates/Flash.xml", """
        <Object name="Flash">
          <Listener/>
          <Object name="Light">
            <Image Alpha="0.25"/>
            <Tween Changes="Alpha" To="1" Delay="0.5" Duration="0.5" Loops="2" ThereAndBack="true" Ease="Linear" Done="Note"/>
          </Object>
          <Object name="Mark" position="5 0"><Tween Auto="false" From="10 20 0" To="20 20 0" Duration="1" Ease="Linear"/></Object>
        </Object>
        """));
    readonly SceneObject box = new("Box");

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Rounding hides the small errors that adding up frame times leaves, so places can be compared
    /// exactly.
    /// </summary>
    float X => MathF.Round(box.LocalPosition.X, 2);

    /// <summary>
    /// Without a start the tween sets out from where the box is.
    /// </summary>
    Tween Move(float to = 10, float? from = null) =>
        box.MoveTo(new(to, 0, 0), 1, from is { } x ? new Vector3(x, 0, 0) : null).Ease(Ease.Linear);

    [Theory]
    [InlineData("plain", "0 5 10 10 10", 1)]
    [InlineData("delayed", "0 0 5 10 10", 1)]
    [InlineData("twice", "0 5 0 5 10", 1)]
    [InlineData("there and back", "0 5 10 5 0", 1)]
    [InlineData("from", "20 15 10 10 10", 1)]
    [InlineData("target gone", "0 5 5 5 5", 0)]
    [InlineData("target off", "0 5 10 10 10", 1)]
    [InlineData("time stands", "0 0 0 0 0", 0)]
    [InlineData("real time", "0 5 10 10 10", 1)]
    public void EachHalfSecondFindsTheTargetWhereItShouldBe(string kind, string places, int ends)
    {
        var ended = 0;
        var tween = Move(from: kind == "from" ? 20 : null).Then(() => ended++);
        _ = kind switch
        {
            "delayed" => tween.Delay(0.5f),
            "twice" => tween.Loop(2),
            "there and back" => tween.Loop(2, thereAndBack: true),
            "real time" => tween.InRealTime(),
            _ => tween,
        };
        // Both kinds stop the game's clock; only the tween in real time may still move and end.
        if (kind is "time stands" or "real time") Clock.Scale = 0;
        if (kind == "target off") box.Active = false;
        // The first step comes in the frame after the start.
        game.Step(1, 0);
        var found = new List<float> { X };
        // Places are read at the start and after each half second. For "twice" they are 0 5 0 5
        // 10: at one second the second pass has already begun, so the box is back at 0.
        for (var half = 1; half <= 4; half++)
        {
            game.Run(0.5f, 0.05f);
            found.Add(X);
            // The box goes after the first half second, so x stays at 5, and the tween must
            // neither report an end nor log an error.
            if (kind == "target gone" && half == 1) box.DestroyNow();
        }
        Assert.Equal((places, ends), (string.Join(' ', found), ended));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void ATweenPausesReversesAndRestarts()
    {
        var ends = 0;
        var tween = Move().Then(() => ends++);
        Assert.Equal((5, 5), (After(0.5f), Pause(tween)));
        tween.PlayBackwards();
        // From 5 it goes back to 3 and stops at 0. Arriving at the start is not reported as an
        // end.
        Assert.Equal((3, 0, 0, false), (After(0.2f), After(0.5f), ends, tween.Playing));
        tween.Play();
        Assert.Equal((10, 1), (After(1), ends));
        tween.Restart();
        Assert.Equal(2, After(0.2f));
        tween.RestartFromHere();
        // The new start is 2, and the way to 10 again takes a whole second, so half of it leads to
        // 6. Rewinding then returns to 2 and not to 0.
        Assert.Equal((6, 10, 2), (After(0.5f), After(0.5f), ends));
        tween.Rewind();
        Assert.Equal(2, X);

        float Pause(Tween running)
        {
            running.Pause();
            return After(0.5f);
        }
    }

    [Fact]
    public void TheNewestTweenWinsAndTheOlderStillReportsItsEnd()
    {
        var ended = "";
        var old = Move(10).Then(() => ended += "old ");
        game.Run(0.5f, 0.05f);
        Move(-5).Then(() => ended += "new ");
        box.ScaleTo(3, 0.5f);
        game.Run(0.8f, 0.05f);
        // The new tween leaves from 5 and covers 8 of its 10 in 0.8 seconds, which gives -3. The
        // range leaves room for a start one frame late, which is worth 0.5.
        Assert.InRange(X, -3.1f, -2.5f);
        Assert.Equal(("old ", new Vector3(3)), (ended, box.LocalScale));
        game.Run(0.5f, 0.05f);
        Assert.Equal(("old new ", -5), (ended, X));
        old.Restart();
        game.Step(1, 0);
        // The old tween starts over from its own first place, 0; from where the box is now, -5, it
        // would only have come to 2.5.
        Assert.Equal(5, After(0.5f));
    }

    [Fact]
    public void APathIsWalkedEvenlyThroughItsPoints()
    {
        box.MoveAlong([new(10, 0, 0), new(30, 0, 0)], 3);
        game.Step(1, 0);
        // The path is 30 long and takes 3 seconds, so the box covers 10 in each, however far apart
        // the points are.
        Assert.Equal((10, 20, 30), (After(1), After(1), After(1)));
        // Here the last number is a speed: at 50 a second, half of the 100 upwards is done after
        // one second.
        box.MoveAlongAt([new(30, 100, 0)], 50);
        game.Step(1, 0);
        After(1);
        Assert.Equal(50, box.LocalPosition.Y, 1);
    }

    /// <summary>
    /// The template names this class as an element and Note as what to call when its tween is done,
    /// so renaming either breaks the template.
    /// </summary>
    public sealed class Listener : Component
    {
        public int Heard;

        public void Note() => Heard++;
    }

    [Fact]
    public void TemplatesSetUpTweensThatRunWhenShownOrWhenAsked()
    {
        var flash = Content.Load<Template>("Flash")!.Copy();
        var light = flash.FindBelow("Light")!.Get<Image>()!;
        game.Step(1, 0);
        for (var round = 1; round <= 2; round++)
        {
            // After the delay the light is halfway between 0.25 and 1 at 0.625, reaches 1 and
            // comes back. The end is noted once for both loops together.
            Assert.Equal("0.25 0.625 1 0.625 0.25", string.Join(' ', new[] { 0.5f, 0.25f, 0.25f, 0.25f, 0.25f }.Select(AlphaAfter)));
            Assert.Equal(round, flash.Get<Listener>()!.Heard);
            (flash.Active, flash.Active) = (false, true);
            game.Step(1, 0);
        }

        var mark = flash.FindBelow("Mark")!;
        var tween = mark.Get<TweenComponent>()!;
        // With Auto off the mark stays at its own 5; the tween's start at 10 counts only once it
        // is played.
        Assert.Equal((5, 1, false), (mark.LocalPosition.X, tween.Duration, tween.Playing));
        tween.Play();
        game.Step(1, 0);
        Assert.Equal(15, XAfter(0.5f));
        tween.PlayBackwards();
        Assert.Equal(12, XAfter(0.3f));
        tween.Duration = 2;
        tween.Restart();
        game.Step(1, 0);
        // With the duration doubled, half a second is a quarter of the way from 10 to 20.
        Assert.Equal(12.5f, XAfter(0.5f));
        tween.Rewind();
        Assert.Equal(10, XAfter(0.5f));

        float AlphaAfter(float seconds)
        {
            game.Run(seconds, 0.05f);
            return MathF.Round(light.Alpha, 3);
        }

        float XAfter(float seconds)
        {
            game.Run(seconds, 0.05f);
            return MathF.Round(mark.LocalPosition.X, 2);
        }
    }

    /// <summary>Where the box is after some time.</summary>
    float After(float seconds)
    {
        // Frames last 0.05 seconds, so a move of 10 a second advances by 0.5 in each.
        game.Run(seconds, 0.05f);
        return X;
    }
}
