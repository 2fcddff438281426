using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

public enum SwimRoadType { 进入, 离开 }

/// <summary>A trigger at which the runner starts or stops swimming.</summary>
public sealed class SwimRoadChange : RoadTrigger
{
    public SwimRoadType type;

    protected override void Meet(PlayerControl runner)
    {
        if (type == SwimRoadType.进入) runner.StartSwimRoadMode();
        else runner.ExitSwimRoadMode();
    }
}
