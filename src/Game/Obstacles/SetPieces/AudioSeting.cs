using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>Plays an ambient sound from the moment that its road is laid until the runner has left it behind.</summary>
public sealed class AudioSeting : Component
{
    /// <summary>The forward distance from the runner at which the sound stops; negative is behind him.</summary>
    public float disappearDistance = -100;

    /// <summary>The object's own sound source if none is named.</summary>
    public SoundSource? audioSource;

    bool isAudioPlaying;

    protected override void OnEnabled()
    {
        audioSource ??= Owner.Get<SoundSource>();
        if (audioSource is null) return;
        audioSource.PlayOnEnabled = false;
        audioSource.Stop();
        isAudioPlaying = MusicManager.self is { isMusic: true };
        if (isAudioPlaying) audioSource.Play();
    }

    protected override void OnDisabled() => audioSource?.Stop();

    protected override void OnLateUpdate()
    {
        if (!isAudioPlaying || Master.gameState != GameState.Running || PlayerControl.self is not { } runner) return;
        if (runner.Owner.DistanceAhead(Owner.Position) > disappearDistance) return;
        isAudioPlaying = false;
        audioSource!.Stop();
    }
}
