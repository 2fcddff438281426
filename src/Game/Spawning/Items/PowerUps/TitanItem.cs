using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>Makes the runner a giant at each contact. The road has to end that.</summary>
public sealed class TitanItem : RoadTrigger
{
    protected override void Meet(PlayerControl runner)
    {
        if (Master.gameMode == GameMode.Titan) return;
        runner.StartTitan();
        MusicManager.PlayOneShotUI("TreeGrow", false, 0);
    }
}
