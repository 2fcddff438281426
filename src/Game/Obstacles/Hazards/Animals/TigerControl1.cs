using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>A tiger that is always in sight, and prowls along the road when the runner is near.</summary>
public sealed class TigerControl1 : ModelBorrower
{
    protected override void Step()
    {
        if (!Runs || PlayerControl.self?.ropeFlap.IsGamePause() == true) return;
        // Neighbours are not in step.
        if (Borrow() && ani.TryPlay("Idle")) ani!["Idle"].NormalisedTime = Dice.Percent() / 100f;
        Show(true);
        Approach();
    }
}
