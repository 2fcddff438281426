namespace Scamper.Game.Ads;

/// <summary>A one-shot timer on real time.</summary>
public sealed class AdTimer(double due, Action action)
{
    internal double Due => due;
    internal bool Stopped { get; private set; }

    /// <summary>Also drops an action that is already queued.</summary>
    public void Stop() => Stopped = true;

    internal void Fire()
    {
        if (!Stopped) action();
    }
}
