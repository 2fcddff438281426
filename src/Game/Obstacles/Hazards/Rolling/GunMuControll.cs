using Scamper.Game.MapFlow;

namespace Scamper.Game.Obstacles;

/// <summary>A log that rumbles along the road.</summary>
public sealed class GunMuControll : ItemControl
{
    public string animName = "Idle";

    /// <summary>The log's model.</summary>
    public SceneObject? gunmu;

    ClipPlayer? ani;
    SoundSource? m_audio;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        ani = gunmu?.Get<ClipPlayer>();
        m_audio ??= Owner.GetBelow<SoundSource>() ?? AssetManager.self?.stoneAudio?.Copy(Owner).Get<SoundSource>();
        if (MusicManager.self is { isMusic: true }) m_audio?.Play();
    }

    protected override void OnUpdate()
    {
        if (!gunmu.Alive() || Body is null) return;
        UpdateItem();
        Open(IsRunnerInvincible);
        PlayWhileRunning(ani, animName);
    }
}
