using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>Running shoes. They wait on their road until the runner takes them, however often the road comes back.</summary>
public sealed class ShoesItemTrigger : RoadTreat
{
    protected override void OnEnabled()
    {
        if (PlayerControl.self is { } runner) AdjustRotate(runner);
    }

    protected override bool GiveTo(PlayerControl runner)
    {
        runner.SetShoesShowToHide();
        MusicManager.self?.playGotJewel();
        return true;
    }
}
