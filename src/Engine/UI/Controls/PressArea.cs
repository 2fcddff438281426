namespace Scamper.Engine;

/// <summary>Tells when a finger touches its widget and when that finger lets go, wherever it is then.</summary>
public sealed class PressArea : Touchable
{
    /// <summary>The operations called when the finger touches down and when it lets go.</summary>
    public Handler? Press, Release;

    /// <summary>Both are given the pointer's position.</summary>
    public event Action<Vector2>? Pressed, Released;

    internal override void OnPressed(Touch touch)
    {
        Press?.Call(Owner);
        Tell(Pressed, touch.Position);
    }

    internal override void OnReleased(Touch touch)
    {
        Release?.Call(Owner);
        Tell(Released, touch.Position);
    }
}
