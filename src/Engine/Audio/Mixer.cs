namespace Scamper.Engine;

/// <summary>Mixes all that plays into one stream. The game's thread and the device's share it under one lock, which neither holds for long.</summary>
internal static class Mixer
{
    /// <summary>The sample rate, in hertz.</summary>
    public const int Rate = 48000;

    /// <summary>The limiter's release: half a second from half gain back to full gain.</summary>
    const float Recovery = 1f / Rate;

    public static readonly Lock Gate = new();

    static readonly List<Voice> Voices = [];
    static readonly Stack<Voice> Spare = new();
    static float headroom = 1;

    /// <summary>Whether all sound stands still, and goes on from there later.</summary>
    public static bool IsPaused { get; set; }

    public static Voice Add(SoundSource source, Sound sound, bool isMain = false, bool held = false, float volume = 1)
    {
        if (!Spare.TryPop(out var voice)) voice = new();
        voice.Begin(source, sound, isMain, held, volume);
        Voices.Add(voice);
        return voice;
    }

    public static Voice? MainOf(SoundSource source)
    {
        foreach (var voice in Voices)
            if (voice.IsMain && voice.Source == source) return voice;
        return null;
    }

    public static void Hold(SoundSource source, bool held)
    {
        foreach (var voice in Voices)
            if (voice.Source == source) voice.Held = held;
    }

    public static void End(SoundSource source)
    {
        foreach (var voice in Voices)
            if (voice.Source == source) voice.End();
    }

    /// <summary>Updates the voices once a frame. Without a device, the frame's real time advances them.</summary>
    public static void Step()
    {
        lock (Gate)
        {
            foreach (var voice in Voices)
            {
                if (!SoundDevice.IsOpen) voice.Skip(Clock.RealDelta * (double)Rate);
                voice.Follow(Clock.RealDelta);
            }
            DropEnded();
        }
    }

    public static void Render(Span<Vector2> output)
    {
        output.Clear();
        lock (Gate)
        {
            foreach (var voice in Voices) voice.Mix(output);
            DropEnded();
        }
        Limit(output);
    }

    /// <summary>A limiter: lowers the gain of a loud mix, since clipping would crackle.</summary>
    static void Limit(Span<Vector2> output)
    {
        foreach (ref var frame in output)
        {
            headroom = Math.Min(headroom + Recovery, 1);
            var peak = Math.Max(Math.Abs(frame.X), Math.Abs(frame.Y)) * headroom;
            if (peak > 1) headroom /= peak;
            frame *= headroom;
        }
    }

    static void DropEnded()
    {
        for (var i = Voices.Count - 1; i >= 0; i--)
        {
            if (!Voices[i].IsOver) continue;
            Voices[i].Forget();
            Spare.Push(Voices[i]);
            Voices.RemoveAt(i);
        }
    }

    [GameStart]
    internal static void Reset()
    {
        lock (Gate)
        {
            Voices.Clear();
            headroom = 1;
            IsPaused = false;
        }
    }
}
