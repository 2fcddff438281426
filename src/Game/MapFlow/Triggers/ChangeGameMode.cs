/*
 * Puts the runner into the trigger's preset mode, then clears his model's local rotation, so it
 * faces as its parent does.
 */
using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>A trigger that sets the game mode.</summary>
public sealed class ChangeGameMode : RoadTrigger
{
    public GameMode mode;

    protected override void Meet(PlayerControl runner)
    {
        EngineLog.Info("ChangeGameMode:" + mode);
        runner.SetMode(mode);
        if (runner.role.Alive()) runner.role.LocalRotation = Quaternion.Identity;
    }
}
