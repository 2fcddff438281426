/*
 * Makes all its channels up front as children of one scene object and adds none later, so a new
 * sound must find an idle channel or displace another sound. The public Play overloads meet in the
 * private one, which asks GetFreeChannel for a channel and then starts the sound on it. Pausing
 * also closes the group to new sounds until ResumeAll.
 */
namespace Scamper.Game.Core.Dormant;

/// <summary>A fixed number of channels, given out by the priority of the sounds.</summary>
public sealed class ZeltoSoundGroup
{
    readonly ZeltoSoundChannel[] _channels;
    bool paused;

    public ZeltoSoundGroup(SceneObject go, int channelsCount)
    {
        _channels = new ZeltoSoundChannel[channelsCount];
        for (var i = 0; i < channelsCount; i++)
            _channels[i] = new(new SceneObject("Channel_" + i) { Parent = go }.Add<SoundSource>());
        // A new channel's volume field is 0, so without this its sounds would be silent until a
        // volume is set.
        Volume = 1;
    }

    public float Volume
    {
        set
        {
            foreach (var channel in _channels) channel.Volume = value;
        }
    }

    /// <summary>Plays where the main camera is.</summary>
    public ZeltoSoundChannel? Play(ZeltoSoundPropVO? sound) => Play(sound, Vector3.Zero, null, true);

    public ZeltoSoundChannel? Play(ZeltoSoundPropVO? sound, Vector3 position) => Play(sound, position, null, false);

    public ZeltoSoundChannel? Play(ZeltoSoundPropVO? sound, SceneObject transformToFollow) => Play(sound, Vector3.Zero, transformToFollow, false);

    ZeltoSoundChannel? Play(ZeltoSoundPropVO? sound, Vector3 position, SceneObject? transformToFollow, bool followCamera)
    {
        if (sound is null || paused || GetFreeChannel(sound) is not { } channel) return null;
        channel.Play(sound, 0, null, position, transformToFollow, followCamera);
        return channel;
    }

    /// <summary>An idle channel, or one whose sound matters less, or at least no more.</summary>
    public ZeltoSoundChannel? GetFreeChannel(ZeltoSoundPropVO sp)
    {
        if (Array.Find(_channels, channel => channel.Available) is { } idle) return idle;
        // The first match in channel order is taken, not the lowest priority. With priorities 3, 1
        // and 0 on reusable channels, a sound of 2 displaces the 1; a sound of 0 finds nothing
        // lower and displaces the 0.
        var taken = Array.Find(_channels, channel => channel.CanBeReused && channel.PlayingSoundProp?.priority < sp.priority)
            ?? Array.Find(_channels, channel => channel.CanBeReused && channel.PlayingSoundProp?.priority == sp.priority);
        taken?.Stop();
        return taken;
    }

    public void Stop(ZeltoSoundPropVO sound)
    {
        foreach (var channel in _channels)
            if (channel.PlayingSoundProp == sound) channel.Stop();
    }

    public void StopAll() => Array.ForEach(_channels, channel => channel.Stop());

    public void Clear() => StopAll();

    public void PauseAll()
    {
        paused = true;
        Array.ForEach(_channels, channel => channel.Pause());
    }

    public void ResumeAll()
    {
        paused = false;
        Array.ForEach(_channels, channel => channel.Resume());
    }

    /// <summary>
    /// Counts paused sounds too, and those that ended by themselves but still hold their channel.
    /// </summary>
    public bool IsPlaying() => Array.Exists(_channels, channel => !channel.Available);

    public bool IsPlayingSound(ZeltoSoundPropVO sound) => Array.Exists(_channels, channel => channel.PlayingSoundProp == sound);
}
