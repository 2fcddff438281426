using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>The obstacle's particles, and the settings of its <see cref="ObstacleSounds"/> and its <see cref="ObstacleFade"/>.</summary>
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

    public TriggerEffectType triggerEffectType;
    public TriggerEffectRangeType triggerEffectRangeType;

    /// <summary>The radius within which other obstacles show their effect too.</summary>
    public float triggerEffectRange;

    /// <summary>The part that becomes transparent, its alpha, and the seconds that this lasts.</summary>
    public SceneObject? triggerEffect;
    public float triggerEffectAlpha = 1, triggerEffectTime = 3;

    ObstacleSounds Sounds => field ??= new(this);

    ObstacleFade Fade => field ??= new(this);

    public void PlaySound() => Sounds.Play();

    public void ShowTriggerEffect() => Fade.Start();

    public void SetTriggerEffectAlpha(float alpha) => Fade.SetAlpha(alpha);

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
        Sounds.OnArrived();
        if (cameraShakeID > 0) CameraFollow.self?.ShowSmoothCameraShake(cameraShakeID);
    }
}
