/*
 * Checks playback by listening to the mixer's own output, and checks the readers of WAV and Ogg
 * files. Make computes stereo clips from a function of time, Render takes the next stretch of the
 * mix, and Heard steps the game before it renders 10 ms. Rendering moves the sounds on, so every
 * call to Render or Heard shifts the place that later checks see. The mixer is shared static
 * state, and the scripted steps build on one another in order.
 */
using System.Text;

namespace Scamper.Tests;

public sealed class SoundTests : IDisposable
{
    const int Rate = Mixer.Rate;

    /// <summary>
    /// Both files begin with a proper signature and then break off or go wrong, so the readers get
    /// past the first check before they fail.
    /// </summary>
    readonly TestGame game = new(("sounds/Cut.wav", "RIFF\0\0\0\0WAVEfmt "), ("sounds/Noise.ogg", "OggS and then nothing of the kind"));
    readonly SoundSource source = new SceneObject("source").Add<SoundSource>();

    // Steady signals tell how loud each part of a mix is; the slope tells the place in a clip, a hundredth for each 10 ms.
    readonly Sound half = Make(_ => 0.5f), tenth = Make(_ => 0.1f), slope = Make(time => time);

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Samples alternate between left and right. The whole-number division i / 2 gives both of a
    /// frame the same time, so the two channels are equal.
    /// </summary>
    static Sound Make(Func<float, float> wave, float seconds = 1, int rate = Rate) =>
        new(rate, [.. Enumerable.Range(0, (int)(seconds * rate) * 2).Select(i => WaveFile.ToShort(wave(i / 2 / (float)rate)))]);

    /// <summary>
    /// Moves the mix on by this many seconds and returns its left channel.
    /// </summary>
    static float[] Render(float seconds)
    {
        var frames = new Vector2[(int)(seconds * Rate)];
        Mixer.Render(frames);
        return [.. frames.Select(frame => frame.X)];
    }

    /// <summary>What the device hears 10 ms after the end of the frame.</summary>
    float Heard()
    {
        // The step passes no time; it lets the mixer take up what the test has just changed.
        game.Step(1, 0);
        return Render(0.01f)[^1];
    }

    [Fact]
    public void ASourceMixesItsMainClipWithAnyNumberOfOthers()
    {
        (string What, Action Do, float Heard, bool IsPlaying)[] steps =
        [
            ("play without a clip", source.Play, 0, false),
            ("the main clip", () => (source.Clip, source.Loop) = (half, true), 0, false),
            ("play", source.Play, 0.5f, true),
            ("two more at once", () => { source.PlayOnce(tenth); source.PlayOnce(tenth, 0.5f); }, 0.65f, true),
            ("a sound that is missing", () => source.PlayOnce(null), 0.65f, true),
            ("half volume, also for what runs", () => source.Volume = 0.5f, 0.325f, true),
            ("mute", () => source.Volume = 0, 0, true),
            ("loud again", () => source.Volume = 1, 0.65f, true),
            ("pause", source.Pause, 0, false),
            ("continue", source.Play, 0.65f, true),
            ("play again does not double", source.Play, 0.65f, true),
            ("another clip ends the first", () => source.Clip = tenth, 0.15f, false),
            ("and plays when asked", source.Play, 0.25f, true),
            ("stop ends all", source.Stop, 0, false),
            ("once, without the main clip", () => source.PlayOnce(half), 0.5f, false),
            ("paused", source.Pause, 0, false),
            ("the main clip, and what was paused", source.Play, 0.6f, true),
            ("off", () => source.Owner.Active = false, 0, false),
            ("nothing while off", () => { source.Play(); source.PlayOnce(half); }, 0, false),
            ("back on, still silent", () => source.Owner.Active = true, 0, false),
            ("off and on, beginning by itself", () => { source.PlayOnEnabled = true; source.Enabled = false; source.Enabled = true; }, 0.1f, true),
            ("destroyed", source.Owner.DestroyNow, 0, false),
        ];
        // Levels add up: 0.5 for the main clip, 0.1 and 0.05 for the two others make 0.65.
        // Replacing the main clip leaves 0.15 of the others, and playing the new one adds 0.1 for
        // 0.25. IsPlaying speaks of the main clip alone, so it is false while a sound played once
        // is heard.
        foreach (var step in steps)
        {
            step.Do();
            var heard = Heard();
            Assert.True(Math.Abs(heard - step.Heard) < 1e-3f && source.IsPlaying == step.IsPlaying, $"{step.What}: heard {heard}, playing {source.IsPlaying}");
        }
        Assert.Empty(game.Errors);
    }

    /// <summary>
    /// Each Heard adds 10 ms, so 0.01 and the 0.19 rendered lead to 0.21. Time rendered while
    /// paused, frozen or minimised must not count. A start beyond the end of the one-second clip
    /// begins at 0, and a new clip does not take over the old one's place.
    /// </summary>
    [Fact]
    public void PauseKeepsThePlaceAndStopDoesNot()
    {
        source.Clip = slope;
        (string What, Action Do, float Place)[] steps =
        [
            ("play", source.Play, 0.01f),
            ("further", () => Render(0.19f), 0.21f),
            ("paused for long, then played", () => { source.Pause(); Render(0.5f); source.Play(); }, 0.225f),
            ("frozen for long, and meanwhile paused and played", () => { source.Frozen = true; source.Pause(); source.Play(); Render(0.5f); source.Frozen = false; }, 0.24f),
            ("the window minimised for long", () => { Mixer.IsPaused = true; Assert.Equal(0, Render(0.5f)[^1]); Mixer.IsPaused = false; }, 0.255f),
            ("stopped, then played", () => { source.Stop(); source.Play(); }, 0.01f),
            ("begun at a time", () => { source.Stop(); source.Time = 0.5f; source.Play(); }, 0.51f),
            ("begun beyond its end", () => { source.Stop(); source.Time = 1.5f; source.Play(); }, 0.01f),
            ("another clip after a pause", () => { Render(0.3f); source.Pause(); source.Clip = Make(time => time / 2); source.Play(); }, 0.005f),
            ("twice as fast", () => { source.Pitch = 2; source.Play(); }, 0.01f),
        ];
        foreach (var step in steps)
        {
            step.Do();
            // What was stopped fades for 5 ms more.
            Assert.True(Math.Abs(Heard() - step.Place) < 0.006f, step.What);
        }
    }

    [Fact]
    public void NothingClicksOrIsCutOff()
    {
        // At another rate than the mixer's, so that the seam falls between two frames.
        source.Clip = Make(time => 0.5f * MathF.Sin(time * 440 * MathF.Tau), 0.25f, 32000);
        source.Loop = true;
        source.Play();
        // Long enough to cross the seam four times.
        var tone = Render(1.1f);
        source.Pause();
        // Joined to the tone, so that a click at the moment of pausing would show too.
        tone = [.. tone, .. Render(0.1f)];
        // The steepest slope of a sine is its height times its angular frequency, here per frame
        // of the mix. A greater step between neighbours would be a click; the lower bound proves
        // that there is a tone.
        var steepest = 0.5f * 440 * MathF.Tau / Rate;
        Assert.InRange(tone.Zip(tone.Skip(1), (a, b) => Math.Abs(b - a)).Max(), steepest * 0.9f, steepest * 1.1f);
        // The last fifth of a second is half tone and half pause; its peak shows that the sound
        // kept its full level until then.
        Assert.Equal(0.5f, tone[^(Rate / 5)..].Max(), 2);

        // Thirty times 0.5 would be 15, but the mix has to stay at or below 1 without becoming
        // much quieter.
        for (var i = 0; i < 30; i++) source.PlayOnce(half);
        Assert.InRange(Render(0.1f).Max(), 0.95f, 1);
    }

    [Fact]
    public void DistanceFromTheListenerMakesQuieter()
    {
        (source.Clip, source.Loop, source.MinDistance, source.MaxDistance) = (half, true, 20, 100);
        source.Play();
        // Without a listener in the scene distance does not matter.
        Assert.Equal(0.5f, Heard(), 3);
        var ears = new SceneObject("camera").Add<SoundListener>().Owner;
        // Full level up to 20, silence from 100 on. At 60, halfway between, a quarter is left: (1
        // - 40 / 80) squared is 0.25, and 0.25 of 0.5 is 0.125.
        foreach (var (away, heard) in ((float, float)[])[(10, 0.5f), (60, 0.125f), (100, 0), (4000, 0), (20, 0.5f)])
        {
            ears.Position = new(0, 0, away);
            Assert.Equal(heard, Heard(), 3);
        }
    }

    [Fact]
    public void ASourceAtANaNPositionSilencesOnlyItself()
    {
        var lost = new SceneObject("lost").Add<SoundSource>();
        new SceneObject("camera").Add<SoundListener>();
        (lost.Clip, lost.Loop, lost.MaxDistance, lost.Owner.Position) = (half, true, 100, new(float.NaN));
        (source.Clip, source.Loop) = (half, true);
        lost.Play();
        source.Play();
        // One NaN added to the mix would spoil the sum, so the lost source has to be left out and
        // the other heard alone.
        Assert.Equal(0.5f, Heard(), 3);
        lost.Owner.Position = default;
        // Back at a real place it is heard again, 0.5 and 0.5.
        Assert.Equal(1, Heard(), 2);
    }

    [Fact]
    public void StartingAndEndingSoundsAllocatesNothing()
    {
        // Made outside the measured action, as the buffer itself is an allocation.
        var frames = new Vector2[Rate / 60];
        Garbage.Ends(() =>
        {
            for (var frame = 0; frame < 200; frame++)
            {
                // A one-second clip every fifth of 200 frames: about twelve sound together, and
                // the early ones end within the 3.3 seconds, so both starting and ending are
                // covered.
                if (frame % 5 == 0) source.PlayOnce(half);
                Mixer.Step();
                Mixer.Render(frames);
            }
        });
    }

    [Fact]
    public void WithoutADeviceSoundsEndWhenTheyShould()
    {
        // Sounds keep to real time, so they run on while the game's clock stands still.
        Clock.Scale = 0;
        source.Clip = half;
        source.Play();
        game.Run(0.5f);
        Assert.Equal(0.5f, source.Time, 2);
        game.Run(0.4f);
        Assert.True(source.IsPlaying);
        game.Run(0.2f);
        Assert.False(source.IsPlaying);
        source.Loop = true;
        source.Play();
        // The clip is one second long, so after two full rounds it is at 0.25.
        game.Run(2.25f);
        Assert.Equal(0.25f, source.Time, 2);
    }

    /// <summary>
    /// Kind 1 means whole numbers and kind 3 floating point, as the WAV format defines them.
    /// </summary>
    [Theory]
    [InlineData(1, 8, 1)]
    [InlineData(1, 16, 2)]
    [InlineData(1, 24, 2)]
    [InlineData(3, 32, 6)]
    public void WavesOfAllUsualKindsAreRead(short kind, short bits, short channels)
    {
        var file = Path.Combine(game.DataFolder, "a.wav");
        using (var writer = new BinaryWriter(File.Create(file)))
        {
            // The LIST chunk is 3 bytes long and padded to an even 4. A reader that forgets the
            // padding misses the fmt chunk behind it.
            writer.Write(Encoding.ASCII.GetBytes("RIFF\0\0\0\0WAVELIST\x3\0\0\0abc\0fmt \x10\0\0\0"));
            writer.Write(kind);
            writer.Write(channels);
            writer.Write(8000);
            writer.Write(0);
            writer.Write((short)0);
            writer.Write(bits);
            writer.Write(Encoding.ASCII.GetBytes("data"));
            // More than follows: the file was cut.
            writer.Write(1 << 30);
            // 800 frames at 8000 a second make the 0.1 seconds expected below.
            for (var i = 0; i < 800 * channels; i++)
            {
                // The same 0.5 in each format: 8-bit samples are unsigned around 128, so 192 is 64
                // / 128; the wider ones have 64 in their highest byte, which comes last.
                if (kind == 3) writer.Write(0.5f);
                else if (bits == 8) writer.Write((byte)192);
                else writer.Write([.. Enumerable.Repeat((byte)0, bits / 8 - 1), (byte)64]);
            }
        }
        var sound = WaveFile.Read(file);
        // Y is the right channel, so a mono file must fill that as well.
        Assert.Equal((0.1f, 0.5f), (sound.Length, MathF.Round(sound.At(100, false).Y, 3)));
    }

    [Fact]
    public void AStreamedWaveSoundsLikeOneThatIsKept()
    {
        var file = Path.Combine(game.DataFolder, "long.wav");
        // The products wrap around the range of short, so neighbours differ widely and a sample
        // read from the wrong place would show.
        short[] samples = [.. Enumerable.Range(0, 100_002).Select(i => (short)(i * 7919))];
        // The chunk after the data must not be heard as sound.
        File.WriteAllBytes(file,
        [
            .. "RIFF\0\0\0\0WAVEfmt "u8, 16, 0, 0, 0, 1, 0, 2, 0, .. BitConverter.GetBytes(Rate), 0, 0, 0, 0, 0, 0, 16, 0,
            .. "data"u8, .. BitConverter.GetBytes(samples.Length * 2), .. samples.SelectMany(BitConverter.GetBytes), .. "LIST\0\0\0\0"u8,
        ]);
        Sound streamed = WaveFile.Read(file), kept = new(Rate, samples);
        Assert.Equal((true, kept.Length), (streamed.IsStreamed, streamed.Length));
        // Steps of 0.7 land mostly between two frames, and both ways of treating the end are
        // compared.
        foreach (var loop in (bool[])[false, true])
            for (var place = 0.0; place < kept.Frames; place += 0.7) Assert.Equal(kept.At(place, loop), streamed.At(place, loop));
    }

    [Fact]
    public void OggFilesAreRead()
    {
        var sound = OggFile.Read(Path.Combine(Game.Launch.Home, "tests/Engine/tone.ogg"));
        Assert.Equal(0.2f, sound.Length, 2);
        // The middle half keeps clear of the beginning and the end of the tone.
        var middle = Enumerable.Range(sound.Frames / 4, sound.Frames / 2).Select(i => sound.At(i, false)).ToArray();
        Assert.Equal((0.5f, 0.5f), (MathF.Round(middle.Max(frame => frame.X), 1), MathF.Round(middle.Max(frame => frame.Y), 1)));
    }

    [Fact]
    public void ADamagedFileGivesNoneAndOneLine()
    {
        foreach (var name in (string[])["Cut", "Noise"])
        {
            Assert.Null(Content.Load<Sound>(name));
            // The second load gives null again but must not report the damage a second time.
            Assert.Null(Content.Load<Sound>(name));
            Assert.Single(game.Errors, text => text.Contains($"{name}.") && text.Contains("is damaged"));
        }
    }
}
