using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>A clamp trap. It lets an invincible runner through.</summary>
public sealed class JiaziControl : Hazard
{
    protected override void OnEnabled() => Owner.Get<ClipPlayer>().TryPlay("Idle");

    protected override void Step() => Open(IsRunnerInvincible);
}
