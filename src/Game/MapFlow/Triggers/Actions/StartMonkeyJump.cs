using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>Throws the runner from the middle lane up to a monkey's vine.</summary>
public sealed class StartMonkeyJump : RoadTrigger
{
    /// <summary>Seconds after a throw in which it does nothing.</summary>
    const float RestTime = 1;

    public float upSpeed = 40, gravity = 40;

    double armedAt;

    protected override void OnEnabled() => armedAt = 0;

    protected override void Meet(PlayerControl runner)
    {
        if (Clock.ExactTime < armedAt) return;
        armedAt = Clock.ExactTime + RestTime;
        runner.StartHighJump(upSpeed, gravity);
        runner.isStartMonkeyJump = true;
        runner.Lanes.LockShiftPath(0);
        // He keeps his place across the road, and glides to the middle lane on the way up.
        runner.Owner.Position = Owner.Position + Owner.Right * runner.Lanes.curOffX;
        MusicManager.self?.PlayMushroomMusic();
    }
}
