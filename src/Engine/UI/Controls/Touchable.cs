namespace Scamper.Engine;

/// <summary>A component that answers touches on its widget and on anything below it.</summary>
public abstract class Touchable : Component
{
    // How far a pressed button shrinks, and in how many seconds.
    const float Depth = 0.06f, Quickness = 0.07f;

    double changedAt = double.NegativeInfinity;
    bool held;

    /// <summary>Whether a tap on the middle of its widget would reach it now.</summary>
    public bool IsReachable =>
        Running && Canvas.PointerOn(Owner) is var pointer && pointer == Vector2.Clamp(pointer, Vector2.Zero, Canvas.ScreenSize)
        && HitTest.FrontAt(pointer)?.GetAbove<Touchable>()?.Owner == Owner;

    /// <summary>Everything that a tap on its middle would reach now, for automatic players.</summary>
    public static List<Touchable> AllReachable() =>
        [.. Canvas.All.ToArray().Where(canvas => !canvas.IsInner).SelectMany(canvas => canvas.Owner.GetAllBelow<Touchable>()).Where(each => each.IsReachable)];

    /// <summary>Does what a tap on it does.</summary>
    public void Tap() => OnTapped(default);

    /// <summary>Whether it gives way under the finger and, when disabled, turns grey but stays in the way.</summary>
    internal virtual bool IsForTaps => false;

    internal virtual bool Grey => IsForTaps && !Enabled;

    /// <summary>Whether touches end here rather than at what is above it in the tree.</summary>
    internal bool Catches => Running || Grey;

    /// <summary>The scale of the press feedback.</summary>
    internal float Squeeze
    {
        get
        {
            var share = Math.Min(1, (float)(Clock.Real - changedAt) / Quickness);
            return 1 - Depth * (held ? share : 1 - share);
        }
    }

    /// <summary>Whether a drag in this direction belongs to this component, and no longer to the button under the finger.</summary>
    internal virtual bool TakesDrag(Vector2 way) => false;

    /// <summary>A finger has touched down here.</summary>
    internal virtual void OnPressed(Touch touch) { }

    /// <summary>The finger whose drag was taken has moved.</summary>
    internal virtual void OnDragged(Touch touch) { }

    /// <summary>The finger that was pressed here, or whose drag was taken, has left the screen.</summary>
    internal virtual void OnReleased(Touch touch) { }

    /// <summary>The finger was pressed and released here and no widget claimed it as a drag.</summary>
    internal virtual void OnTapped(Touch touch) { }

    /// <summary>Updates the children from the values, before each drawing and each hit test.</summary>
    internal virtual void Arrange() { }

    protected internal override void OnEnabled() => Arrange();

    internal void Hold(bool on)
    {
        if (held == on || !IsForTaps) return;
        (held, changedAt) = (on, Clock.Real);
    }

    /// <summary>Calls every listener, also when an earlier one has thrown.</summary>
    private protected void Tell(Action? listeners)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners)) Call(_ => listener());
    }

    private protected void Tell<T>(Action<T>? listeners, T news)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners)) TellOne(listener, news);
    }

    /// <summary>A method of its own, so that no closure is allocated where nobody listens.</summary>
    void TellOne<T>(Action<T> listener, T news) => Call(_ => listener(news));
}
