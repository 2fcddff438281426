/*
 * Checks the sounds of the game and the tools that make them. The first tests go through the sound
 * table and the methods of MusicManager, and rely on the game logging an error when something is
 * missing. The rest render scores and instruments, feed made-up tones to SoundCheck, and compare
 * notes and chords with known pitches.
 */
using System.Reflection;
using Scamper.Studio;
using Scamper.Studio.Sounds;

namespace Scamper.Tests;

public sealed class SoundContentTests
{
    [Fact]
    public void EveryKeyOfTheSoundTableIsHeard()
    {
        using var game = new TestGame();
        // A line reads key:clip|clip. A line without a colon or a key that comes twice throws
        // here, before a sound is loaded.
        var table = Content.Load<DataFile>("Audios/MusicData")!.Text.TrimEnd().Split('\n')
            .Select(line => line.Split(':')).ToDictionary(line => line[0], line => line[1].Split('|'));
        foreach (var clip in table.Values.SelectMany(clips => clips).Distinct())
        {
            var sound = Content.Load<Sound>($"Audios/{clip}");
            Assert.NotNull(sound);
            // Every fifth frame finds the peak well enough.
            var peak = Enumerable.Range(0, sound.Frames / 5).Max(i => Math.Abs(sound.At(i * 5, false).X));
            Assert.True(peak is > 0.1f and < 0.9f, $"{clip} reaches {peak}");
        }
        foreach (var (key, slots) in ((string, int)[])[("jump", 2), ("hurt", 2), ("deadZhuantou", 3), ("sounds", 7), ("selectRoleMusic", 15), ("shoes", 15)])
            Assert.Equal(slots, table[key].Length);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void WhateverIsPlayedHasItsKey()
    {
        using var game = new TestGame();
        // MusicManager.instance is used below, so the scene has to be loaded first.
        Scenes.Load("Boot");
        // Methods are found by reflection, so a new public one is tested without being listed.
        // IsSpecialName leaves out the accessors of properties.
        foreach (var play in typeof(MusicManager).GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly)
            .Where(play => !play.IsSpecialName))
        {
            // Methods with a single parameter of a class type are skipped, since the arguments
            // made below are only flags, enum values and numbers.
            if (play.GetParameters() is [{ ParameterType.IsClass: true }] || play.Name is nameof(MusicManager.Initialize) or nameof(MusicManager.Toogle))
                continue;
            // Both voices, and every way to die.
            for (var i = 0; i <= (int)DeadMode.WorldCup; i++)
                play.Invoke(MusicManager.instance, [.. play.GetParameters().Select(parameter =>
                    parameter.ParameterType == typeof(bool) ? i % 2 == 0
                    : parameter.ParameterType.IsEnum ? Enum.ToObject(parameter.ParameterType, i) : (object)i)]);
        }
        // Keys that are played by name and so are not reached through the methods above.
        const string Others = "MoneyTree TreeGrow Watering Fertilizing hitEgg openRedPackage throwRedPackage CoinFly "
            + "dianliang ropeLackTime ropeTouchHold driveTiger sealShout qorvTaunt weaponFly";
        foreach (var key in Others.Split(' '))
            MusicManager.PlayOneShotUI(key, false, 0);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void ALoopEndsWhereItBegins()
    {
        var ring = new Chime((1, 1, 2)) { Pitch = 440 };
        var samples = new Score { Loop = 1, Echo = 1 }.Beat(ring, "x", at: 0.9f).Render();
        // Left and right samples alternate, so one second has twice the rate. For the same reason
        // the neighbour on the same side is two samples on.
        Assert.Equal(Instrument.Rate * 2, samples.Length);
        // The tone that rings over the end goes on at the beginning, with its echo.
        var steepest = samples.Zip(samples.Skip(2), (a, b) => Math.Abs(b - a)).Max();
        // The step from the last frame back to the first may be no larger than the steepest step
        // within the loop, or the seam would click.
        Assert.InRange(Math.Abs(samples[0] - samples[^2]), 0, steepest);
        Assert.True(samples[..6400].Max() > 0.1f);
    }

    [Theory]
    [InlineData(0, 1, "is silent")]
    [InlineData(2, 0.01f, "clips")]
    // By the standard, a sine of 997 Hz at full scale on both sides has 0 LUFS.
    [InlineData(0.5f, 1, "is too loud: it reaches -6.0 LUFS, and -11 are allowed")]
    // Its crests touch full scale, but are not cut off.
    [InlineData(1, 0.01f, null)]
    [InlineData(0.25f, 1, null)]
    public void TheCheckNamesASoundThatIsSilentClipsOrDrownsTheOthers(float volume, float seconds, string? mistake)
    {
        using var game = new TestGame(("sounds/README.txt", ""));
        // Half of full scale is 20 log 0.5 = -6.0 dB, hence the -6.0 LUFS; a quarter gives -12.0
        // and stays under the -11 allowed.
        var tone = Enumerable.Range(0, (int)(Instrument.Rate * seconds)).Select(i => volume * MathF.Sin(i * 997 * MathF.Tau / Instrument.Rate));
        // Clamping cuts the crests of the tone with volume 2 flat, which is what clipping looks
        // like in a file. The silence after it lasts half a second, as each frame takes two
        // samples.
        float[] samples = [.. tone.SelectMany(sample => (float[])[sample, sample]).Select(sample => Math.Clamp(sample, -1, 1)), .. new float[Instrument.Rate]];
        File.WriteAllBytes(Path.Combine(Folders.Content, "sounds", "Tone.wav"), SoundAttribute.Write(samples));
        SoundCheck.Run();
        Assert.Equal(mistake is null ? [] : [$"sounds/Tone {mistake}"], game.Errors);
    }

    [Fact]
    public void AGlideThatTakesNoTimeIsASound()
    {
        // Samples that are all NaN, as from a division by the zero length, would fail too, because
        // NaN is not greater than 0.01.
        foreach (var instrument in (Instrument[])[new Chime((1, 1, 0.5f)), new Rush(0.1f)])
            Assert.True(instrument.Play(440, 880, 0).Max() > 0.01f);
    }

    /// <summary>
    /// The lowest tone need not be the root: Am7 starts at c4. F has only three notes, so its
    /// fourth tone is the first one an octave higher.
    /// </summary>
    [Theory]
    [InlineData("F", "c4 f4 a4 c5")]
    [InlineData("Am7", "c4 e4 g4 a4")]
    public void ACloseChordLiesWithinOneOctave(string chord, string notes) =>
        Assert.Equal(notes.Split(' ').Select(Notes.Hertz), Enumerable.Range(0, 4).Select(tone => Notes.HertzOfClose(chord, tone, 4)));

    /// <summary>
    /// A "b" after the letter lowers the note and "#" raises it by a semitone, a factor of the
    /// twelfth root of 2; c4 is nine semitones below a4.
    /// </summary>
    [Theory]
    [InlineData("a4", 440)]
    [InlineData("c4", 261.63f)]
    [InlineData("bb5", 932.33f)]
    [InlineData("f#3", 185)]
    public void NotesHaveTheirPitch(string note, float hertz) => Assert.Equal(hertz, Notes.Hertz(note), 0.01f);

    [Fact]
    public void ABarOfTheWrongLengthIsNamed()
    {
        var mistake = Assert.Throws<FormatException>(() => new Score().Play(Band.Marimba, "c4 d4 e4 f4 g4 a4 b4 c5 | c4 d4 | e4"));
        // Steps are counted through the whole text: eight in the first bar and two in the second,
        // which ends too early at the tenth.
        Assert.Contains("step 10", mistake.Message);
    }
}
