using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>The spark that shows when the runner has picked something up. When it has burnt out he gets it back, for the next time.</summary>
public sealed class CoinEffect : Component
{
    public List<Particles> ps = [];

    /// <summary>Whether it stays switched on in the end.</summary>
    public bool isActive;

    /// <summary>Whether it is used only once.</summary>
    public bool isDestory;

    float totalTime, timeLeft;
    bool isShown;

    // Before the first time it is enabled, or the first spark would end at once.
    protected override void OnCreated() => totalTime = ps.Count > 0 ? ps.Max(system => system.Duration) : 0;

    protected override void OnEnabled() => (isShown, timeLeft) = (true, totalTime);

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
        else PlayerControl.self?.ReleaseAwardSpard(Owner);
    }
}
