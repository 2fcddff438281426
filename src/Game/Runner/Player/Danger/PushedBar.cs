using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>A bar that a giant sends flying. It stands in its place again when its road is used next.</summary>
public sealed class PushedBar : Component
{
    /// <summary>The force of the push for each unit of the giant's speed.</summary>
    public float strength = 30;

    /// <summary>The upward share of the push.</summary>
    public float lift = 0.4f;

    /// <summary>Degrees a second by which it tumbles.</summary>
    public Vector3 spin = new(260, 70, 40);

    /// <summary>A bar that has fallen so far below its place is out of sight, and falls no further.</summary>
    const float Depth = 1000;

    ThrownBody? flying;
    Vector3 place;
    Quaternion turn;

    public void Push(Vector3 giantVelocity)
    {
        if (flying is not null) return;
        (place, turn) = (Owner.LocalPosition, Owner.LocalRotation);
        flying = Owner.GetOrAdd<ThrownBody>();
        flying.IsKinematic = false;
        var force = giantVelocity * strength;
        flying.Push(force + Maths.Up * (force.Length() * lift));
        MusicManager.self?.PlayKickball();
    }

    protected override void OnUpdate()
    {
        if (flying is null) return;
        flying.IsKinematic = Master.gameState == GameState.Pause || Owner.LocalPosition.Y < place.Y - Depth;
        if (!flying.IsKinematic) Owner.LocalRotation *= Maths.Euler(spin * Clock.Delta);
    }

    protected override void OnDisabled()
    {
        if (flying is null) return;
        flying.IsKinematic = true;
        flying.Velocity = Vector3.Zero;
        Owner.LocalPosition = place;
        Owner.LocalRotation = turn;
        flying = null;
    }
}
