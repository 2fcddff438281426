namespace Scamper.Engine;

/// <summary>A value that the player drags along a bar. Disabled, it only shows the value.</summary>
public sealed class Slider : Touchable
{
    public float Value, Max = 1;

    /// <summary>The bar, shown up to the value.</summary>
    public Image? Bar;

    /// <summary>What stands at the value.</summary>
    public SceneObject? Handle;

    /// <summary>The operation that a change by the player calls.</summary>
    public Handler? Change;

    /// <summary>Raised when the player changes the value.</summary>
    public event Action<float>? Changed;

    float Share => Max > 0 ? Math.Clamp(Value / Max, 0, 1) : 0;

    float Width => Owner.Get<Widget>()?.Extent.X ?? 0;

    internal override bool TakesDrag(Vector2 way) => true;

    internal override void OnPressed(Touch touch) => OnDragged(touch);

    internal override void OnDragged(Touch touch)
    {
        if (Width <= 0) return;
        var value = Math.Clamp(Owner.ToLocal(Canvas.FromPointer(touch.Position, Owner)).X / Width + 0.5f, 0, 1) * Max;
        if (value == Value) return;
        Value = value;
        Arrange();
        Change?.Call(Owner);
        Tell(Changed, value);
    }

    internal override void Arrange()
    {
        if (Bar.Alive()) Bar.Fill = Share;
        if (Handle.Alive()) Handle.LocalPosition = Handle.LocalPosition with { X = (Share - 0.5f) * Width };
    }
}
