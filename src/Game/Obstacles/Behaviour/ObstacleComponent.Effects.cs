using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>The obstacle's sounds and particles.</summary>
public sealed partial class ObstacleComponent
{
    public ObstacleAudioType audioType;
    public SoundSource? audioSource;

    /// <summary>The obstacle's sound; for a moving one, the sound of its arrival.</summary>
    public Sound? audioClip;

    /// <summary>Loops while the obstacle moves.</summary>
    public Sound? moveClip;

    /// <summary>The clip, and the share of it, with which the sound begins.</summary>
    public string audioAnimClip = "";
    public float playAudioTime = 0.1f;

    /// <summary>How near the runner must be to hear it.</summary>
    public float playAudioDis = 30;

    public ParticleType particleType;

    /// <summary>Holds the particles. It is switched off until they are to be seen.</summary>
    public SceneObject? particle;
    public float activeParticleDis;

    bool enableAudio = true, isPlayAudio;

    void InitAudio()
    {
        if (audioType == ObstacleAudioType.无 || !obstacleTrans.Alive()) return;
        audioSource ??= Owner.GetOrAdd<SoundSource>();
        audioSource.Clip = audioClip;
        enableAudio = MusicManager.self?.isMusic ?? true;
    }

    void EnableAudio()
    {
        isPlayAudio = false;
        if (audioType == ObstacleAudioType.无限循环) StartSound(audioClip, loop: true);
    }

    void UpdateAudio()
    {
        if (isPlayAudio || !enableAudio) return;
        var isDue = audioType switch
        {
            ObstacleAudioType.距离触发 => CheckActive(playAudioDis),
            ObstacleAudioType.动画触发 => anim is { } clips && clips.IsPlaying(audioAnimClip) && clips[audioAnimClip].NormalisedTime > playAudioTime,
            _ => false,
        };
        if (!isDue) return;
        isPlayAudio = true;
        PlaySound();
    }

    void StartMoveSound()
    {
        if (audioType == ObstacleAudioType.移动循环加终点触发) StartSound(moveClip, loop: true);
    }

    void StartSound(Sound? clip, bool loop)
    {
        if (audioSource is null || clip is null) return;
        audioSource.Stop();
        (audioSource.Clip, audioSource.Loop) = (clip, loop);
        PlaySound();
    }

    public void PlaySound()
    {
        if (enableAudio && MusicManager.self is { isMusic: true }) audioSource?.Play();
    }

    void EnableParticle()
    {
        if (particle.Alive()) particle.Active = false;
    }

    void UpdateParticle()
    {
        if (particleType == ParticleType.距离触发 && particle is { Active: false } && CheckActive(activeParticleDis)) PlayEffect(particle);
    }

    /// <summary>Restarts all particles of an effect.</summary>
    public void PlayEffect(SceneObject? effect)
    {
        if (!effect.Alive()) return;
        effect.Active = true;
        foreach (var particles in effect.GetAllBelow<Particles>())
        {
            particles.Stop();
            particles.Clear();
            particles.Play();
        }
    }

    /// <summary>The obstacle has reached an end of its path.</summary>
    public void MoveToEndEvent()
    {
        if (particleType == ParticleType.移动到终点触发) PlayEffect(particle);
        if (audioType == ObstacleAudioType.移动循环加终点触发) StartSound(audioClip, loop: false);
        if (cameraShakeID > 0) CameraFollow.self?.ShowSmoothCameraShake(cameraShakeID);
    }
}
