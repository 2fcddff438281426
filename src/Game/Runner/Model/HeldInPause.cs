using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>Holds the clips of a mount, or of a rope, for as long as those of the runner stand still.</summary>
[Order(FrameOrder.Clips)]
public sealed class HeldInPause : Component
{
    /// <summary>True in a pause, and while the rope waits for a press.</summary>
    internal static bool IsHeld =>
        Master.gameState == GameState.Pause && Master.gameMode != GameMode.FIFA || PlayerControl.self?.ropeFlap.IsFrozen == true;

    protected override void OnUpdate() => Owner.Get<ClipPlayer>()?.Enabled = !IsHeld;
}
