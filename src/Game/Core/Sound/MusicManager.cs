using Scamper.Game.Platform;

namespace Scamper.Game.Core;

/// <summary>The game's one sound service. Callers name a sound by its key; the table says which clip that is.
/// One switch of the player's silences everything.</summary>
public sealed partial class MusicManager : Component
{
    const string Switch = "IsMusicOn";

    public static MusicManager? instance;

    /// <summary>Plays the music.</summary>
    public SoundSource m_AudioSource = null!;

    /// <summary>Plays while the money tree is shaken; the template gives it its clip.</summary>
    public SoundSource MoneyTreeAudioSource = null!;

    // Plays every sound that is heard once.
    SoundSource m_UIAudioSource = null!;
    Dictionary<string, string[]?> m_dictText = [];

    public static MusicManager? self => instance;

    /// <summary>The player's sound switch. Components with a sound source of their own check it before they play.</summary>
    public bool isMusic
    {
        get => PlayerUtils.GetInt(Switch, 1) == 1;
        set => PlayerUtils.Save(Switch, value ? 1 : 0);
    }

    protected override void OnCreated()
    {
        instance = this;
        m_UIAudioSource = Owner.GetOrAdd<SoundSource>();
        m_dictText = SoundTable.Load();
    }

    /// <summary>Takes the switch from the payment SDK.</summary>
    public void Initialize() => isMusic = PaymentManager.instance.paymentSdk.isMusic();

    /// <summary>The clip in a slot of the key, or in the last one when there are fewer.</summary>
    public static Sound? getAudioClip(string key, int index)
    {
        if (instance is null) return null;
        if (instance.m_dictText.GetValueOrDefault(key) is { Length: > 0 } clips) return Content.Find<Sound>(clips[Math.Min(index, clips.Length - 1)]);
        EngineLog.Error($"MusicData key:{key} index:{index}");
        return null;
    }

    /// <summary>Plays a sound once on a source, over what it plays already unless that is to be cleared.</summary>
    public static void PlayOneShot(SoundSource sourse, string key, bool isClear, int index)
    {
        if (Prepare(sourse, key, isClear, index) is { } clip) sourse.PlayOnce(clip);
    }

    /// <summary>Starts the clip that the source already holds. The key only decides whether it may: it must have a clip in the table.</summary>
    public static void PlayLoopMusic(SoundSource sourse, string key, bool isClear, int index)
    {
        if (Prepare(sourse, key, isClear, index) is not null) sourse.Play();
    }

    public static void PlayOneShotUI(string key, bool isClear, int index)
    {
        if (instance is not null) PlayOneShot(instance.m_UIAudioSource, key, isClear, index);
    }

    public static void PlayLoopMusicUI(string key, bool isClear, int index)
    {
        if (instance is not null) PlayLoopMusic(instance.MoneyTreeAudioSource, key, isClear, index);
    }

    public static void StopLoopMusicUIAudioSource() => instance?.MoneyTreeAudioSource.Stop();

    public static void StopOneShotUIAudioSource() => instance?.m_UIAudioSource.Stop();

    static Sound? Prepare(SoundSource sourse, string key, bool isClear, int index)
    {
        if (instance is not { isMusic: true }) return null;
        if (isClear) sourse.Stop();
        return index < 0 || key.Length == 0 ? null : getAudioClip(key, index);
    }

    /// <summary>Flips the player's switch. Music goes on unheard while it is off.</summary>
    public void Toogle()
    {
        isMusic = !isMusic;
        if (isMusic)
        {
            TurnVolumeOn();
            if (!m_AudioSource.IsPlaying) PlayHouseMusic();
        }
        else
        {
            silentUntil.Clear();
            TurnVolumeOff();
        }
    }

    public void TurnVolumeOn()
    {
        if (isMusic) m_AudioSource.Volume = m_UIAudioSource.Volume = 1;
    }

    public void TurnVolumeOff() => m_AudioSource.Volume = m_UIAudioSource.Volume = 0;

    /// <summary>Logs each clip that no key names.</summary>
    public static void test_findNotUse()
    {
        var used = SoundTable.Load().Values.SelectMany(clips => clips ?? []).ToHashSet();
        foreach (var path in Content.Paths<Sound>(SoundTable.Folder))
            if (!used.Contains(path)) EngineLog.Error("无用文件: " + Path.GetFileName(path));
    }
}
