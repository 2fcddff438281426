using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>Lets the particles on its object fly while the runner slides.</summary>
public sealed class SlideDust : Component
{
    Particles dust = null!;

    protected override void OnCreated() => dust = Owner.Get<Particles>()!;

    protected override void OnUpdate() => dust.Emitting = Master.gameState == GameState.Running && PlayerControl.self is { Steps.isSlide: true };
}
