using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>A strip on the road that starts a dash at each contact.</summary>
public sealed class AccItem : RoadTrigger
{
    /// <summary>The multiple of the runner's own speed, and the seconds for which he keeps it.</summary>
    public float accSpeed = 3, accTime = 2;

    protected override void Meet(PlayerControl runner)
    {
        runner.StartAcc(accSpeed, accTime);
        MusicManager.self?.PlaySprintMusic();
    }
}
