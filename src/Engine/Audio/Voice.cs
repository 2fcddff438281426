namespace Scamper.Engine;

/// <summary>One playing instance of a clip. All members run under the mixer's lock.</summary>
internal sealed class Voice
{
    /// <summary>The gain step per sample: a ramp of 5 ms, which avoids clicks.</summary>
    const float Fade = 1 / (0.005f * Mixer.Rate);

    const float SpeedOfSound = 2700;

    /// <summary>A longer move within one frame is a teleport, and causes no Doppler shift.</summary>
    const float LongestStep = 40;

    bool loops, ending;
    float volume, level, goal, distance;
    double place, step;

    public SoundSource Source { get; private set; } = null!;
    public Sound Sound { get; private set; } = null!;

    /// <summary>Whether this is its source's main clip.</summary>
    public bool IsMain { get; private set; }

    public bool Held { get; set; }
    public bool IsOver { get; private set; }

    bool IsStill => Held || Source.Frozen || Mixer.IsPaused;

    public float Time
    {
        get => (float)(place / Sound.Rate);
        set
        {
            place = value > 0 && value < Sound.Length ? value * (double)Sound.Rate : 0;
            level = 0;
        }
    }

    public void Begin(SoundSource source, Sound sound, bool isMain, bool held, float volume)
    {
        Source = source;
        Sound = sound;
        IsMain = isMain;
        Held = held;
        this.volume = volume;
        ending = false;
        IsOver = false;
        place = 0;
        distance = float.NaN;
        Follow(0);
        // A clip has its own attack; only what starts in its middle is faded in.
        level = held ? 0 : goal;
    }

    public void End()
    {
        ending = true;
        IsMain = false;
    }

    /// <summary>Drops the references of a pooled voice, so that they can be collected.</summary>
    public void Forget() => (Source, Sound) = (null!, null!);

    /// <summary>Takes over what has changed about the source since the last frame.</summary>
    public void Follow(float seconds)
    {
        if (IsMain && Source.Clip != Sound) End();
        if (ending) return;
        loops = IsMain && Source.Loop;
        goal = volume * Source.Volume;
        var pitch = Math.Max(Source.Pitch, 0);
        if (Source.MaxDistance > 0 && SoundListener.Current is { } listener)
        {
            var before = distance;
            distance = Vector3.Distance(listener.Owner.Position, Source.Owner.Position);
            var away = Math.Clamp((distance - Source.MinDistance) / Math.Max(Source.MaxDistance - Source.MinDistance, 1e-3f), 0, 1);
            goal *= (1 - away) * (1 - away);
            if (seconds > 0 && Math.Abs(distance - before) < LongestStep)
                pitch *= Math.Clamp(1 - Source.DopplerLevel * (distance - before) / seconds / SpeedOfSound, 0.5f, 2);
        }
        step = pitch * Sound.Rate / Mixer.Rate;
        // A NaN position must not spread into the whole mix.
        if (!float.IsFinite(goal) || !double.IsFinite(step)) (goal, step) = (0, 0);
    }

    public void Mix(Span<Vector2> output)
    {
        var target = IsStill || ending ? 0 : goal;
        for (var i = 0; i < output.Length && !IsOver; i++)
        {
            if (level == 0 && target == 0)
            {
                Skip(output.Length - i);
                return;
            }
            level = Maths.MoveTowards(level, target, Fade);
            output[i] += Sound.At(place, loops) * level;
            Move(step);
        }
    }

    /// <summary>Advances the voice without mixing it.</summary>
    public void Skip(double frames)
    {
        if (ending) IsOver = true;
        else if (!IsStill) Move(step * frames);
    }

    void Move(double frames)
    {
        place += frames;
        if (place < Sound.Frames) return;
        if (loops) place %= Sound.Frames;
        else IsOver = true;
    }
}
