using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>Tells the runner that he has tripped over something.</summary>
public sealed class TripObstacle : Component
{
    protected override void OnEntered(Collider other)
    {
        if (other.Owner.Tag == "Player") PlayerControl.self?.TripByObstacle();
    }
}
