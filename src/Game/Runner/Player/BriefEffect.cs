namespace Scamper.Game.Runner;

/// <summary>An effect that destroys itself when its last particle has died.</summary>
public sealed class BriefEffect : Component
{
    Particles[] particles = [];

    protected override void OnStarted() => particles = [.. Owner.GetAllBelow<Particles>()];

    protected override void OnUpdate()
    {
        if (!Array.Exists(particles, static one => one.IsPlaying)) Owner.Destroy();
    }
}
