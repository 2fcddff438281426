namespace Scamper.Phone;

/// <summary>A page of the phone. It takes pointer and keys from the game, and Escape closes it. No game time passes under it, so all that
/// moves on it runs in real time.</summary>
public abstract class PhonePage : Component
{
    /// <summary>Lies over the whole page and swallows presses at first, since a page can open under a hammering finger.</summary>
    public SceneObject guard = null!;

    public float guardSeconds = 0.5f;

    double openedAt;

    /// <summary>Raised once, with the page's result.</summary>
    internal event Action<bool>? Closed;

    /// <summary>Whether the page heeds presses and keys yet.</summary>
    public bool IsReady => !guard.Active;

    /// <summary>The seconds of real time since the page opened.</summary>
    protected double Age => Clock.Real - openedAt;

    /// <summary>What Escape and the closing button do.</summary>
    public virtual void Dismiss() => Close(false);

    protected virtual void ReadKeys() { }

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
    }

    protected override void OnEnabled() => Clock.Hold(this);

    protected override void OnDisabled() => Clock.Release(this);

    protected override void OnUpdate()
    {
        guard.Active = Age < guardSeconds;
        if (!IsReady) return;
        if (InputCapture.KeyDown(Key.Escape)) Dismiss();
        else ReadKeys();
    }
}
