using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>The spark of a pickup. It returns itself to the runner's pool when it has ended.</summary>
public sealed class CoinEffect : Component
{
    public List<Particles> ps = [];

    /// <summary>Whether it stays switched on in the end.</summary>
    public bool isActive;

    /// <summary>Whether it is used only once.</summary>
    public bool isDestory;

    float totalTime, timeLeft;
    bool isShown;

    // The duration is read before the first enabling, or the first spark would end at once.
    protected override void OnCreated() => totalTime = ps.Count > 0 ? ps.Max(system => system.Duration) : 0;

    protected override void OnEnabled()
    {
        isShown = true;
        timeLeft = totalTime;
    }

    protected override void OnUpdate()
    {
        timeLeft -= Clock.Delta;
        if (isShown && timeLeft <= 0) End();
    }

    void End()
    {
        isShown = false;
        Owner.Active = isActive;
        if (isDestory) Owner.Destroy();
        else PlayerControl.self?.effects.ReleaseAwardSpard(Owner);
    }
}
