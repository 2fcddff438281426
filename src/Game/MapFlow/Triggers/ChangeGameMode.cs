using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>From here on the runner moves in another way.</summary>
public sealed class ChangeGameMode : RoadTrigger
{
    public GameMode mode;

    protected override void Meet(PlayerControl runner)
    {
        EngineLog.Info("ChangeGameMode:" + mode);
        Master.gameMode = mode;
        if (runner.role.Alive()) runner.role.LocalRotation = Quaternion.Identity;
    }
}
