namespace Scamper.Game.Core.Dormant;

public enum SoundChannelMode { Idle, Playing, Paused, FadingOut, FadingIn }

public delegate void SoundManagerCallback();

/// <summary>One source that plays one sound at a time.</summary>
public sealed class ZeltoSoundChannel
{
    readonly SoundSource audio;
    SoundChannelMode mode, modePrevPause;
    SoundManagerCallback? introFinishedCallback;
    float volume;

    public ZeltoSoundChannel(SoundSource audio)
    {
        this.audio = audio;
        audio.Enabled = false;
    }

    /// <summary>The group's volume.</summary>
    public float Volume
    {
        set
        {
            volume = value;
            if (mode is SoundChannelMode.Playing or SoundChannelMode.Paused) audio.Volume = PlayingSoundProp!.volume / 100f * value;
        }
    }

    /// <summary>A sound that has ended by itself still holds its channel until the channel is stopped or taken over.</summary>
    public bool Available => mode == SoundChannelMode.Idle;

    public bool CanBeReused => PlayingSoundProp is null || !PlayingSoundProp.loop && introFinishedCallback is null;

    public ZeltoSoundPropVO? PlayingSoundProp { get; private set; }

    /// <param name="introOffset">Seconds into the clip; beyond its end it begins at the start.</param>
    /// <param name="introFinishedCallback">While it is set, the channel is not taken over.</param>
    /// <param name="position">Where the sound is heard, unless it has something to start from.</param>
    /// <param name="followCamera">Whether it starts from the main camera.</param>
    public void Play(
        ZeltoSoundPropVO? intro,
        float introOffset,
        SoundManagerCallback? introFinishedCallback,
        Vector3 position,
        SceneObject? transformToFollow,
        bool followCamera)
    {
        if (!audio.Alive() || intro?.GetAudioClip() is not { } clip) return;
        if (followCamera && Camera.Main is { } camera) transformToFollow = camera.Owner;
        audio.Owner.Position = transformToFollow?.Position ?? position;
        this.introFinishedCallback = introFinishedCallback;
        PlayingSoundProp = intro;
        audio.Enabled = true;
        audio.Stop();
        audio.Clip = clip;
        audio.Loop = intro.loop;
        audio.Volume = volume * intro.volume / 100;
        audio.Pitch = 1;
        audio.DopplerLevel = 0;
        audio.MinDistance = intro.minDistance;
        audio.MaxDistance = intro.maxDistance;
        audio.Time = introOffset < clip.Length ? introOffset : 0;
        audio.Play();
        mode = SoundChannelMode.Playing;
    }

    public void Stop()
    {
        if (!audio.Alive()) return;
        audio.Stop();
        audio.Enabled = false;
        audio.Clip = null;
        mode = SoundChannelMode.Idle;
        introFinishedCallback = null;
        PlayingSoundProp = null;
    }

    public void Pause()
    {
        if (!audio.Alive() || mode is SoundChannelMode.Idle or SoundChannelMode.Paused) return;
        modePrevPause = mode;
        audio.Pause();
        mode = SoundChannelMode.Paused;
    }

    public void Resume()
    {
        if (mode != SoundChannelMode.Paused) return;
        mode = modePrevPause;
        audio.Play();
    }
}
