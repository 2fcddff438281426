using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>A hazard that stands still until the runner is near, and then moves straight ahead.</summary>
public class ItemControl : Hazard
{
    /// <summary>A hazard whose <see cref="distance"/> is greater than this stops once it has passed the runner.</summary>
    const int UsualDistance = 300;

    /// <summary>How near the runner must be.</summary>
    public int distance = UsualDistance;

    /// <summary>Units a second.</summary>
    public float speed = 20;

    bool active;

    public override (float Distance, float Speed) Drive => (distance, speed);

    protected bool IsRunnerNear => IsRunnerWithin(distance);

    /// <summary>The direction of travel.</summary>
    protected virtual Vector3 Heading => Owner.Forward;

    public override void Reset()
    {
        base.Reset();
        active = true;
    }

    protected override void Step()
    {
        if (MapManager.Instance?.PauseBuildLogic(Owner.Position) != true) UpdateItem();
    }

    /// <summary>Moves while the runner is near, until the hazard has passed him.</summary>
    public void UpdateItem()
    {
        if (!active || !Approach() || distance <= UsualDistance) return;
        active = Vector3.Dot(Owner.Position - PlayerControl.self!.Owner.Position, Heading) <= 0;
    }

    /// <summary>Moves by one frame if the game runs and the runner is near, and says whether it did.</summary>
    protected bool Approach() => Approach(Clock.Delta);

    protected bool Approach(float seconds)
    {
        if (!Runs || !IsRunnerNear) return false;
        Mover.Position += Heading * (speed * seconds);
        return true;
    }
}
