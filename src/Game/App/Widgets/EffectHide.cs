namespace Scamper.Game.App;

/// <summary>Switches its object off some seconds after each time that it is switched on.</summary>
public sealed class EffectHide : Component
{
    public float m_HideTime = 1.5f;

    float elapsed;

    protected override void OnEnabled() => elapsed = 0;

    protected override void OnUpdate()
    {
        if ((elapsed += Clock.Delta) >= m_HideTime) Owner.Active = false;
    }
}
