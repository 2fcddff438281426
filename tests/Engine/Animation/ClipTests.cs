/*
 * Checks how a ClipPlayer moves through its clips: wrapping, speed, fading, queueing, events,
 * ends, and the pose that is left behind. The constructor builds one body with a single part,
 * "arm", whose x shows how far a clip has come, and a Hearer that receives the clips' events. The
 * tests give the player orders, let game time pass and then compare the current clip, its time and
 * the arm. xUnit makes a new instance for each case, so no story sees what another one left.
 */
using System.Globalization;

namespace Scamper.Tests;

/// <summary>What plays when, and which pose it leaves.</summary>
public sealed class ClipTests : IDisposable
{
    readonly TestGame game = new(("none", ""));
    readonly SceneObject body = new("body") { LocalPosition = new(5, 0, 0) };
    readonly ClipPlayer player;
    readonly Hearer hearer;

    public ClipTests()
    {
        // The part "arm" goes from 0 to 1 within a second, whatever the clip.
        List<Clip> clips = [];
        // Each clip bears the name of its wrap mode, which is how the stories refer to it. All
        // last 1 second and call Hear at 0.25.
        foreach (var wrap in new[] { WrapMode.Once, WrapMode.Loop, WrapMode.PingPong, WrapMode.ClampForever })
        {
            var clip = new Clip(wrap.ToString(), 1, wrap) { Events = { new(0.25f, "Hear") } };
            clip.Tracks.Add(new("arm") { Moves = [Vector3.Zero, Vector3.UnitX] });
            clips.Add(clip);
        }
        hearer = body.Add<Hearer>();
        player = body.Add<ClipPlayer>();
        body.Add<ModelView>().Show(new([new("arm")], clips));
    }

    public void Dispose() => game.Dispose();

    public sealed class Hearer : Component
    {
        public int heard;
        public Action? then;

        /// <summary>
        /// The clips' events find this method by the text "Hear", so the two must be renamed
        /// together. The count goes up before the listener runs, and the listener runs while the
        /// clip is being played.
        /// </summary>
        internal void Hear()
        {
            heard++;
            then?.Invoke();
        }

        internal IEnumerator<Wait> WaitFor(float seconds)
        {
            yield return Wait.Seconds(seconds);
        }
    }

    /// <summary>Each case is a story of calls and of seconds that pass, and then the clip that plays, its time, and where the arm is.</summary>
    [Theory]
    [InlineData("play Once, 0.5", "Once 0.5 at 0.5")]
    [InlineData("play Once, 0.5, play Once, 0.25", "Once 0.75 at 0.75")]
    [InlineData("play Once, 1.5", "- at 1")]
    [InlineData("play Once, 1.5, play Once, 0.25", "Once 0.25 at 0.25")]
    [InlineData("play Loop, 2.5", "Loop 2.5 at 0.5")]
    [InlineData("play PingPong, 1.25", "PingPong 1.25 at 0.75")]
    [InlineData("play ClampForever, 2", "ClampForever 2 at 1")]
    [InlineData("wrap Once=Loop, play Once, 1.5", "Once 1.5 at 0.5")]
    [InlineData("speed Once=2, play Once, 0.25", "Once 0.5 at 0.5")]
    [InlineData("time Once=0.5, speed Once=0, play Once, 9", "Once 0.5 at 0.5")]
    [InlineData("time Once=0.5, play Once, sample, stop", "- at 0.5")]
    [InlineData("play Once, 0.5, stop, 1, play Once, 0.25", "Once 0.25 at 0.25")]
    [InlineData("play Once, 0.5, play Loop, 0.25, play Once, 0.125", "Once 0.125 at 0.125")]
    [InlineData("play Once, queue Loop, queue Loop, 1.5", "Loop 0.5 at 0.5")]
    [InlineData("play Once, queue Once, queue Once, 2.5", "- at 1")]
    [InlineData("play Loop, queue Once, 5", "Loop 5 at 0")]
    [InlineData("play Once, queue Loop, play ClampForever, 3", "ClampForever 3 at 1")]
    [InlineData("play Once, queue Loop, play Once, 1.5", "Loop 0.5 at 0.5")]
    [InlineData("queue Loop, 0.5", "Loop 0.5 at 0.5")]
    [InlineData("play Once, queue Loop, end Once, 0.5", "Loop 0.5 at 0.5")]
    [InlineData("play Once, 0.75, fade Loop, 0.25", "Loop 0.25 at 0.5")]
    [InlineData("play Once, 0.75, fade Loop, 0.75", "Loop 0.75 at 0.75")]
    [InlineData("play Once, 0.5, play Missing, queue Missing, 0.25", "Once 0.75 at 0.75")]
    public void PlayingFadingAndQueueingEndWhereTheyShould(string story, string end)
    {
        // Steps are carried out from left to right. In "speed Once=2, play Once, 0.25" a quarter
        // second at double speed brings the clip to 0.5.
        foreach (var step in story.Split(", "))
        {
            // A step splits into one, two or three pieces: "0.5" is a verb alone, "play Once" has
            // a clip, and "time Once=0.5" has a value too. Loop is the one wrap mode that is
            // understood as a value; other values must be numbers.
            var (verb, clip, value) = step.Split(' ', '=') switch
            {
                [var v] => (v, "", 0),
                [var v, var c] => (v, c, 0),
                var all => (all[0], all[1], all[2] is "Loop" ? (float)WrapMode.Loop : float.Parse(all[2], CultureInfo.InvariantCulture)),
            };
            switch (verb)
            {
                // Playing the clip that already plays lets it go on: 0.5 and then 0.25 seconds
                // give 0.75. Playing another one starts that from 0 and drops what was queued.
                case "play": player.Play(clip); break;
                // The fade takes half a second and mixes with the pose in which it began. With
                // Once left at 0.75 and Loop at 0.25 after half of the fade, the arm is at (0.75 +
                // 0.25) / 2 = 0.5.
                case "fade": player.CrossFade(clip, 0.5f); break;
                // A queued clip waits for the end of the current one, so behind Loop it never
                // starts. A clip that already waits is not queued again: with Once played and
                // queued twice, nothing plays at 2.5 seconds, where a third pass would still run.
                case "queue": player.PlayQueued(clip); break;
                case "stop": player.Stop(); break;
                // Stopping a clip by name lets the queue go on, so a waiting Loop starts at once.
                case "end": player.Stop(clip); break;
                // Sampling sets the pose without any time passing, so the arm is at 0.5 even
                // though no frame has run.
                case "sample": player.Sample(); break;
                case "time": player[clip].Time = value; break;
                case "speed": player[clip].Speed = value; break;
                case "wrap": player[clip].Wrap = (WrapMode)value; break;
                // Whatever is no verb is a number of seconds. Steps of 1/32 are exact in binary,
                // so times such as 0.75 add up without rounding and can be compared as text.
                default: game.Run(float.Parse(verb, CultureInfo.InvariantCulture), 1 / 32f); break;
            }
        }
        var playing = player.Current is { } name ? $"{name} {player[name].Time}" : "-";
        Assert.Equal(end, string.Create(CultureInfo.InvariantCulture, $"{playing} at {body.FindBelow("arm")!.LocalPosition.X}"));
    }

    [Fact]
    public void EventsComeOnceInEachPassAndMayChangeWhatPlays()
    {
        player.Play("Once");
        game.Run(2);
        Assert.Equal(1, hearer.heard);
        // Three seconds of Loop pass 0.25 three times, which makes 4 calls with the one from Once.
        player.Play("Loop");
        game.Run(3);
        Assert.Equal(4, hearer.heard);
        hearer.then = () => player.Play("ClampForever");
        game.Run(0.5f);
        Assert.Equal("ClampForever", player.Current);

        // The event lies at the very end of the clip, and its listener sets the time back to 0.
        // The clip must then go on instead of ending, so 3.5 seconds bring three calls.
        body.Get<ModelView>()!.Show(new([new("arm")], [new("Again", 1) { Events = { new(1, "Hear") } }]));
        (hearer.heard, hearer.then) = (0, () => player["Again"].Time = 0);
        player.Play("Again");
        game.Run(3.5f);
        Assert.Equal((3, "Again"), (hearer.heard, player.Current));
    }

    [Fact]
    public void AListenerToAClipsEndMayPlayTheNext()
    {
        List<string> ended = [];
        player.Ended += clip =>
        {
            ended.Add(clip);
            // The first two ends start Once again and the third starts Loop, which reports no end,
            // so the list stays at three.
            player.Play(ended.Count < 3 ? "Once" : "Loop");
        };
        player.Play("Once");
        game.Run(4);
        Assert.Equal(["Once", "Once", "Once"], ended);
        Assert.Equal("Loop", player.Current);
    }

    [Fact]
    public void AClipEndsInTheFrameInWhichAWaitForItsLengthIsOver()
    {
        // Lengths from 1 to 199 sixtieths of a second are tried, since the rounding of summed
        // frame times differs with the length. The clip must play as long as the wait lasts and be
        // gone in the very step that ends it.
        for (var frames = 1; frames < 200; frames++)
        {
            body.Get<ModelView>()!.Show(new([new("arm")], [new("Some", frames / 60f)]));
            player.Play("Some");
            var wait = hearer.StartRoutine(hearer.WaitFor(player["Some"].Length));
            while (!wait.Ended)
            {
                Assert.Equal("Some", player.Current);
                game.Step();
            }
            Assert.Null(player.Current);
        }
    }

    [Fact]
    public void AMissingClipIsSilentHasNoLengthAndIsLoggedOnce()
    {
        List<string> lines = [];
        EngineLog.Written += (text, _, _) => lines.Add(text);
        Assert.False(player.Has("Swim"));
        // Neither asking for the clip, playing it again nor reading its length may add a second
        // line.
        for (var i = 0; i < 3; i++) player.Play("Swim");
        Assert.Equal(0, player["Swim"].Length);
        Assert.Single(lines);
    }

    [Fact]
    public void TheDefaultClipPlaysWheneverTheObjectIsSwitchedOnAndNothingElsePlays()
    {
        player.Default = "Once";
        for (var i = 0; i < 2; i++)
        {
            body.Active = false;
            body.Active = true;
            Assert.Equal("Once", player.Current);
            game.Run(2);
            Assert.Null(player.Current);
        }
        // A clip that was interrupted keeps its place: the second spent switched off does not
        // count, and the default does not replace it.
        player.Play("Loop");
        game.Run(0.5f);
        body.Active = false;
        game.Run(1);
        body.Active = true;
        Assert.Equal(0.5f, player["Loop"].Time, 3);
    }

    [Fact]
    public void ModelsOfOtherSizesShareClipsAndMoveFromWhereTheirPartsRest()
    {
        // Clips move what is below the player, even where he himself bears a part's name.
        var giant = new SceneObject("arm");
        giant.Add<ModelView>().Show(new([new("arm") { Position = new(0, 50, 0) }], []));
        var other = giant.Add<ClipPlayer>();
        // The clips come from the small body's model. Their moves are added to the place where the
        // giant's own part rests, so x = 1 at the end joins y = 50.
        other.Clips.Add(body.Get<ModelView>()!.Model!);
        other.Play("ClampForever");
        game.Run(2);
        Assert.Equal(new(1, 50, 0), giant.FindBelow("arm")!.Position);
    }

    [Fact]
    public void PlayingAllocatesNothing()
    {
        // Loop does not end by itself, so all twenty copies are still moving while the garbage is
        // watched.
        for (var i = 0; i < 20; i++) body.Copy().Get<ClipPlayer>()!.Play("Loop");
        Garbage.Ends(() => game.Run(1));
    }
}
