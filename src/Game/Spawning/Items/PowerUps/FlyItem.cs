using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>A ring that starts a short flight, unless the runner flies already.</summary>
public sealed class FlyItem : RoadItem
{
    public float flySpeed = 40, flyGravity = 40, flyTime = 5;

    /// <summary>The mount: 1 is the kite, 2 and 3 the machine.</summary>
    public int type = 1;

    protected override bool Ignores(PlayerControl runner) => Master.gameMode == GameMode.Fly;

    protected override void GiveTo(PlayerControl runner)
    {
        runner.StartFly(flySpeed, flyGravity, flyTime, type);
        MusicManager.self?.PlayFly();
    }
}
