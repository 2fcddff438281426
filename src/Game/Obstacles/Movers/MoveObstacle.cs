using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>Pushes its object along while the runner is near.</summary>
public sealed class MoveObstacle : Component
{
    const float Near = 100;

    /// <summary>Units a second.</summary>
    public float speed;

    protected override void OnUpdate()
    {
        if (Master.gameState != GameState.Running || PlayerControl.self is not { } runner) return;
        if (runner.Owner.IsWithin(Owner.Position, Near)) Owner.Position += Owner.Forward * speed * Clock.Delta;
    }
}
