namespace Scamper.Game.Core;

/// <summary>The music in the background.</summary>
public sealed partial class MusicManager
{
    public void PlayHouseMusic() => PlayMusic("houseBGM", true);

    public void PlayWorldCupBackMusic() => PlayMusic("WorldCupBackMusic", true);

    public void PlayBackgroundMusic() => PlayMusic("background", false);

    void PlayMusic(string key, bool stopFirst)
    {
        if (!isMusic) return;
        if (stopFirst) m_AudioSource.Stop();
        m_AudioSource.Clip = getAudioClip(key, 0);
        m_AudioSource.Loop = true;
        m_AudioSource.Play();
    }

    /// <summary>Plays the clip of a key on a source that is silent, or by force on any.</summary>
    public static void PlayBackgroundMusic(SoundSource sourse, string key, bool isLoop, bool isForse)
    {
        if (instance is not { isMusic: true } || key.Length == 0 || (sourse.IsPlaying && !isForse) || getAudioClip(key, 0) is not { } clip) return;
        sourse.Stop();
        sourse.Clip = clip;
        sourse.Loop = isLoop;
        sourse.Play();
    }

    public void StopHouseMusic() => m_AudioSource.Stop();

    public void PauseBackMusic()
    {
        if (isMusic) m_AudioSource.Pause();
    }

    /// <summary>Goes on where the music was paused.</summary>
    public void ContinueBackMusic()
    {
        if (isMusic && !m_AudioSource.IsPlaying) m_AudioSource.Play();
    }

    /// <summary>Plays one clip in the place of the music.</summary>
    public void PlayShoesBuy(Sound clip)
    {
        m_AudioSource.Stop();
        m_AudioSource.PlayOnce(clip);
    }
}
