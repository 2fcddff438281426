using Scamper.Game.Bridge;

namespace Scamper.Game.Obstacles;

/// <summary>A barrel that slides along its road towards the runner, by a unit a frame.</summary>
public sealed class BossMuTongController : Component
{
    protected override void OnUpdate()
    {
        if (Master.gameState == GameState.Running) Owner.Position -= Owner.Forward * (Hazard.FramesPerSecond * Clock.Delta);
    }
}
