using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>A log that the city boss lets roll along the road.</summary>
public sealed class Bomb2Control : OnDisableDestroy
{
    /// <summary>The model, with the clip "Idle".</summary>
    public SceneObject? gunmu;

    /// <summary>Units a second along the road; negative is towards the runner.</summary>
    public float speed = 20;

    ThrownBody? body;
    Collider? solid;
    ClipPlayer? ani;

    protected override void OnCreated()
    {
        body = Owner.Get<ThrownBody>();
        solid = Owner.Get<Collider>();
        ani = gunmu?.Get<ClipPlayer>();
    }

    protected override void OnUpdate()
    {
        if (Master.gameState == GameState.Running)
        {
            Owner.Position += Owner.Forward * (speed * Clock.Delta);
            ani?.Play("Idle");
        }
        else ani?.Stop();
        // A trigger would fall through the road.
        solid?.IsTrigger = PlayerControl.self is { invincible: true } && body is not { IsKinematic: false };
    }

    protected override void OnTouched(SolidTouch touch) => body?.IsKinematic = true;
}
