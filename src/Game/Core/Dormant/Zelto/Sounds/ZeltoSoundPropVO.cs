namespace Scamper.Game.Core.Dormant;

/// <summary>One sound of the list that <see cref="ZeltoSoundManager"/> plays from.</summary>
public sealed class ZeltoSoundPropVO : ZeltoXMLItemInfo
{
    /// <summary>The place in the list.</summary>
    public int id;

    public string path = "";

    /// <summary>A looping sound is never taken off its channel for another.</summary>
    public bool loop;

    /// <summary>The higher one wins when no channel is free.</summary>
    public int priority;

    /// <summary>Percent of the group's volume.</summary>
    public int volume;

    public float minDistance, maxDistance, duration;

    /// <summary>Whether the clip is read with the list, not when it is first played.</summary>
    public bool preload;

    Sound? audioClip;

    public Sound? GetAudioClip()
    {
        if (path.Length > 0) audioClip ??= Content.Find<Sound>(path);
        if (audioClip is null) ZeltoLog.Error("声音不存在:" + path);
        return audioClip;
    }
}

/// <summary>One group of channels.</summary>
public sealed class ZeltoSoundGroupVO : ZeltoXMLItemInfo
{
    /// <summary>The place in the list.</summary>
    public int id;

    /// <summary>How many sounds it can play at once.</summary>
    public int count;

    public string name = "";
}
