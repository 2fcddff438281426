namespace Scamper.Game.Obstacles;

/// <summary>A tiger that appears when the runner is near, and charges.</summary>
public sealed class TigerControl : ModelBorrower
{
    protected override void Step()
    {
        if (!Runs) return;
        Borrow(isShown: false);
        UpdateItem();
        Show(IsRunnerNear);
    }
}
