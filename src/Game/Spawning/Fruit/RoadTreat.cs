using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>A single pickup among the coins.
/// It takes the runner's heading, is drawn by the magnet, and returns to the pool when it is collected.</summary>
public abstract class RoadTreat : RoadTrigger
{
    /// <summary>Seconds between two turns to the runner's heading.</summary>
    const float LookInterval = 1;

    float curTime;

    protected override void OnUpdate()
    {
        if (PlayerControl.self is not { } runner) return;
        curTime += Clock.Delta;
        if (curTime >= LookInterval) AdjustRotate(runner);
        if (Magnet.IsOn && Magnet.Reaches(Owner, runner.Owner)) Magnet.MoveToPlayer(Owner, runner);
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
