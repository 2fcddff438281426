using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>Starts the mountain boss for a lead role, or sends him off.</summary>
public sealed class MountainBossGate : RoadTriggerOnce
{
    public bool sendsOff;

    protected override void MeetOnce(PlayerControl runner)
    {
        if (sendsOff) BossManager.self?.SendMountainBossOff();
        else if (!runner.IsRoleQorv()) BossManager.self?.StartMountainBoss();
    }
}
