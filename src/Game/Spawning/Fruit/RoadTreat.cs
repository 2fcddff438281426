using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>A single pickup among the coins.
/// It looks where the runner looks, comes to him while the magnet works, and goes back to the pool once he has it.</summary>
public abstract class RoadTreat : RoadTrigger
{
    /// <summary>Seconds between two looks at the runner.</summary>
    const float LookInterval = 1;

    float curTime;

    protected override void OnUpdate()
    {
        if (PlayerControl.self is not { } runner) return;
        curTime += Clock.Delta;
        if (curTime >= LookInterval) AdjustRotate(runner);
        if (MetaGame.Current?.IsMagnet() == true && Magnet.Reaches(Owner, runner.Owner)) Magnet.MoveToPlayer(Owner, runner);
    }

    protected void AdjustRotate(PlayerControl runner)
    {
        curTime = 0;
        Owner.Rotation = runner.Owner.Rotation;
    }

    protected override void Meet(PlayerControl runner)
    {
        if (!GiveTo(runner)) return;
        Owner.Active = false;
        SpawnManager.Instance?.PutbackSpawnObject(Owner);
    }

    /// <summary>Gives the treat to the runner; false if he cannot take it.</summary>
    protected abstract bool GiveTo(PlayerControl runner);
}
