namespace Scamper.Game.Runner;

/// <summary>An effect that nobody has to clear away: it goes when its last particle has.</summary>
public sealed class BriefEffect : Component
{
    Particles[] particles = [];

    protected override void OnStarted() => particles = [.. Owner.GetAllBelow<Particles>()];

    protected override void OnUpdate()
    {
        if (!Array.Exists(particles, static one => one.IsPlaying)) Owner.Destroy();
    }
}
