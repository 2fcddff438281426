namespace Scamper.Engine;

/// <summary>Turns the sun with its object, so that a camera that looks back still sees lit faces.</summary>
[Order(1000)]
public sealed class SunBehindCamera : Component
{
    Atmosphere? turned;

    protected internal override void OnLateUpdate()
    {
        if (turned != Atmosphere.Current) OnDisabled();
        turned = Atmosphere.Current;
        turned.Heading = MathF.Atan2(Owner.Forward.X, Owner.Forward.Z) / Maths.Radians;
    }

    protected internal override void OnDisabled() => turned?.Heading = 0;
}
