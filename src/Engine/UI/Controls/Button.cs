namespace Scamper.Engine;

/// <summary>Does something when it is tapped. Disabled, it is grey and lets no tap through to what is behind it.</summary>
public sealed class Button : Touchable
{
    /// <summary>The operation that a tap calls, such as "OnClose" or "Buy(3)".</summary>
    public Handler? Click;

    /// <summary>Draws it grey while it still answers taps, such as with the reason why it has nothing to do.</summary>
    public bool LooksDisabled;

    public event Action? Clicked;

    internal override bool Grey => LooksDisabled || base.Grey;

    internal override bool IsForTaps => true;

    internal override void OnTapped(Touch touch) => Press();

    /// <summary>Does what a tap does.</summary>
    public void Press()
    {
        Click?.Call(Owner);
        Tell(Clicked);
    }
}
