using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>Base of what a boss throws ahead: it flies forward while a force pushes it down, until it lands.</summary>
public abstract class ThrownThing : OnDisableDestroy
{
    /// <summary>Units a second before it has landed.</summary>
    public float flySpeed = 120;

    /// <summary>The downward force.</summary>
    public float force;

    ThrownBody? body;

    public bool HasLanded { get; private set; }

    /// <summary>The tag of the colliders that it does not land on.</summary>
    protected abstract string Ignored { get; }

    protected static bool CanMove => Master.gameState == GameState.Running;

    /// <summary>Whether a place is more than a margin, in view heights, above or below what the follow camera shows.</summary>
    internal static bool IsOutOfView(Vector3 place, float margin) =>
        CameraFollow.self?.cam is { } camera && MathF.Abs(camera.ToViewport(place).Y - 0.5f) > 0.5f + margin;

    protected override void OnCreated() => body = Owner.Get<ThrownBody>();

    protected override void OnFixedStep()
    {
        if (body is null) return;
        body.IsKinematic = HasLanded || !CanMove;
        if (!body.IsKinematic) body.Push(-Owner.Up * force);
    }

    protected override void OnUpdate()
    {
        if (!HasLanded && CanMove) Owner.Position += Owner.Forward * (flySpeed * Clock.Delta);
    }

    protected override void OnTouched(SolidTouch touch)
    {
        if (touch.Object.Tag != Ignored) Land();
    }

    internal virtual void Land()
    {
        HasLanded = true;
        body?.IsKinematic = true;
    }
}
