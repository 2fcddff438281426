namespace Scamper.Engine;

/// <summary>Plays sounds from the place of its object: a main clip, which can loop and pause, and beside it any number of sounds played once.
/// Changed fields are heard from the end of the frame on. The time scale acts on none of it, and switching the source off ends it all.</summary>
public sealed class SoundSource : Component
{
    /// <summary>The main clip. Another one ends what plays, and begins with the next <see cref="Play"/>.</summary>
    public Sound? Clip;

    public bool Loop;

    /// <summary>Whether all that plays here stands still, whatever is begun, paused or continued meanwhile.</summary>
    public bool Frozen;

    /// <summary>Whether the main clip begins by itself whenever the source is switched on.</summary>
    public bool PlayOnEnabled;

    public float Volume = 1;

    /// <summary>How fast everything plays: 2 is an octave higher and half as long.</summary>
    public float Pitch = 1;

    /// <summary>Within this distance the source has its full volume.</summary>
    public float MinDistance = 20;

    /// <summary>Beyond this distance the source is silent. 0 switches attenuation off.</summary>
    public float MaxDistance;

    /// <summary>The strength of the Doppler effect; 1 is physical.</summary>
    public float DopplerLevel;

    /// <summary>Whether the main clip plays; a paused one does not.</summary>
    public bool IsPlaying
    {
        get
        {
            lock (Mixer.Gate) return Main is { Held: false };
        }
    }

    /// <summary>Seconds into the main clip. Set while it does not play, it is where the next <see cref="Play"/> begins.</summary>
    public float Time
    {
        get
        {
            lock (Mixer.Gate) return Main?.Time ?? 0;
        }
        set
        {
            if (Clip is null || !CanPlay) return;
            lock (Mixer.Gate) (Main ?? Begin(Clip, held: true)).Time = value;
        }
    }

    /// <summary>Continues all that was paused. A main clip that was not begins at its start, also one that is playing.</summary>
    public void Play()
    {
        if (Clip is null || !CanPlay) return;
        lock (Mixer.Gate)
        {
            var isPaused = Main is { Held: true };
            Mixer.Hold(this, false);
            if (!isPaused) Begin(Clip);
        }
    }

    /// <summary>Plays a sound once, over whatever else the source plays.</summary>
    public void PlayOnce(Sound? sound, float volume = 1)
    {
        if (sound is null || !CanPlay) return;
        lock (Mixer.Gate) Mixer.Add(this, sound, volume: volume);
    }

    /// <summary>Silences the source until the next <see cref="Play"/>, which goes on from here.</summary>
    public void Pause()
    {
        lock (Mixer.Gate) Mixer.Hold(this, true);
    }

    /// <summary>Ends the main clip and everything that was played once.</summary>
    public void Stop()
    {
        lock (Mixer.Gate) Mixer.End(this);
    }

    protected internal override void OnEnabled()
    {
        if (PlayOnEnabled && !IsPlaying) Play();
    }

    protected internal override void OnDisabled() => Stop();

    // Others may ask for a sound before the source has had its own enabled callback.
    bool CanPlay => Enabled && Owner.ActiveInTree;

    Voice Begin(Sound clip, bool held = false)
    {
        Mixer.MainOf(this)?.End();
        return Mixer.Add(this, clip, isMain: true, held: held);
    }

    Voice? Main => Mixer.MainOf(this) is { } main && main.Sound == Clip ? main : null;
}
