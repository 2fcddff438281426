namespace Scamper.Game.Obstacles;

/// <summary>A clamp trap. It lets an invincible runner through.</summary>
public sealed class JiaziControl : Hazard
{
    protected override void OnEnabled() => TryPlay(Owner.Get<ClipPlayer>(), "Idle");

    protected override void OnUpdate() => Open(IsRunnerInvincible);
}
