namespace Scamper.Phone;

/// <summary>A page of the phone. It takes pointer and keys from the game, and Escape closes it. No game time passes under it, so all that
/// moves on it runs in real time.</summary>
public abstract class PhonePage : Component
{
    /// <summary>Lies over the whole page and swallows presses at first, since a page can open under a hammering finger.</summary>
    public SceneObject guard = null!;

    public float guardSeconds = 0.5f;

    /// <summary>When Enter was pressed last, or else the page opened.</summary>
    double enteredAt;

    double openedAt;

    /// <summary>Raised once, with the page's result.</summary>
    internal event Action<bool>? Closed;

    /// <summary>Whether the page heeds presses and keys yet.</summary>
    public bool IsReady => !guard.Active;

    /// <summary>The seconds of real time since the page opened.</summary>
    protected double Age => Clock.Real - openedAt;

    /// <summary>What Escape and the closing button do.</summary>
    public virtual void Dismiss() => Close(false);

    /// <summary>Reads the page's own keys.</summary>
    /// <param name="isConfirmed">Whether Enter has been pressed, by a thumb that has rested for as long as the guard lies.</param>
    protected virtual void ReadKeys(bool isConfirmed) { }

    protected void Close(bool result)
    {
        if (!Owner.Active) return;
        Owner.Active = false;
        Owner.Destroy();
        Closed?.Invoke(result);
    }

    protected override void OnCreated()
    {
        Owner.Survives = true;
        InputCapture.Holder = Owner;
        openedAt = Clock.Real;
        enteredAt = Clock.Real;
        foreach (var tween in Owner.GetAllBelow<TweenComponent>(inactiveToo: true)) tween.InRealTime = true;
        foreach (var player in Owner.GetAllBelow<ClipPlayer>(inactiveToo: true)) player.InRealTime = true;
    }

    protected override void OnEnabled() => Clock.Hold(this);

    protected override void OnDisabled() => Clock.Release(this);

    protected override void OnUpdate()
    {
        guard.Active = Age < guardSeconds;
        var isConfirmed = InputCapture.KeyDown(Key.Enter) && Clock.Real - enteredAt >= guardSeconds;
        if (InputCapture.KeyDown(Key.Enter)) enteredAt = Clock.Real;
        if (!IsReady) return;
        if (InputCapture.KeyDown(Key.Escape)) Dismiss();
        else ReadKeys(isConfirmed);
    }
}
