using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>Lays the rainbow road before a runner who comes on foot. It stands in the middle lane of a straight stretch, to which he returns.</summary>
public sealed class RainbowGate : RoadTriggerOnce
{
    protected override bool Ignores(PlayerControl runner) => Master.gameMode != GameMode.NormalRun;

    protected override void MeetOnce(PlayerControl runner)
    {
        runner.Detours.beforeCaiHongPos = Owner.Position;
        runner.Detours.beforeCaiHongRot = Owner.Angles;
        MapManager.Instance?.Bonus.addCaiHongTrans();
        MusicManager.self?.PlayFly();
    }
}
