using Scamper.Studio.Sounds;

namespace Scamper.Studio;

/// <summary>Checks that each sound can be heard, does not clip, and does not drown the others.</summary>
public static class SoundCheck
{
    /// <summary>Momentary loudness, in LUFS.</summary>
    const float Silent = -60, Loudest = -11;

    /// <summary>A wave may touch full scale with its crest. As many frames in a row there mean that the crest was cut off.</summary>
    const int ClippedFrames = 3;

    const float FullScale = short.MaxValue / 32768f;

    public static void Run()
    {
        foreach (var sound in Content.LoadAll<Sound>(""))
            foreach (var fault in FaultsOf(sound)) EngineLog.Error($"sounds/{sound.Name} {fault}");
    }

    static IEnumerable<string> FaultsOf(Sound sound)
    {
        var meter = new LoudnessMeter(sound.Rate);
        int atFullScale = 0, longest = 0;
        for (var i = 0; i < sound.Frames; i++)
        {
            var frame = sound.At(i, loop: false);
            meter.Add(frame);
            atFullScale = Math.Max(Math.Abs(frame.X), Math.Abs(frame.Y)) >= FullScale ? atFullScale + 1 : 0;
            longest = Math.Max(longest, atFullScale);
        }
        var loudness = meter.Momentary;
        if (loudness < Silent) yield return "is silent";
        if (longest >= ClippedFrames) yield return "clips";
        if (loudness > Loudest) yield return FormattableString.Invariant($"is too loud: it reaches {loudness:0.0} LUFS, and {Loudest} are allowed");
    }
}
