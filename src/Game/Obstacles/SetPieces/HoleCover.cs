using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>Bridges a hole with a scrolling, pulsing cover while the runner is invincible, since nothing else protects him from a fall.</summary>
public sealed class HoleCover : Component
{
    /// <summary>Picture heights a second.</summary>
    const float Scroll = 0.4f;

    static readonly Colour Grey = new(0.5f, 0.5f, 0.5f);

    /// <summary>Pulses a second.</summary>
    public float speed = 1;

    /// <summary>The alpha at the top of a pulse.</summary>
    public float percent = 0.3f;

    Collider? floor;
    MeshView? view;
    float timeElapsed, offY;

    protected override void OnStarted()
    {
        floor = Owner.Get<Collider>();
        view = Owner.GetBelow<MeshView>(inactiveToo: true);
        view?.OwnMaterial.Tint = Grey;
    }

    protected override void OnUpdate()
    {
        var isOn = PlayerControl.self is { invincible: true };
        floor?.Enabled = isOn;
        view?.Enabled = isOn;
        if (view is null || !isOn) return;
        offY = (offY + Scroll * Clock.Delta) % 1;
        timeElapsed = (timeElapsed + speed * Clock.Delta) % 1;
        view.OwnMaterial.Offset = new(0, offY);
        view.OwnMaterial.Alpha = MathF.Sin(MathF.PI * timeElapsed) * percent;
    }
}
