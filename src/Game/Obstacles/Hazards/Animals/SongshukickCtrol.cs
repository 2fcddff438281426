using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>A squirrel that sits on the road, or runs along it when it has a speed.</summary>
public sealed class SongshukickCtrol : KickableAnimal
{
    /// <summary>Whether it turns about its direction of travel, by a degree a frame.</summary>
    public bool isRoll;

    public SongshukickCtrol() => (speed, distance) = (0, 0);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        ani.TryPlay("Idle");
    }

    protected override void Step()
    {
        if (Borrow()) ani.TryPlay("Idle");
        if (!Runs || speed <= 0) return;
        if (Approach()) ani?.Play("Run");
        if (isRoll) Owner.LocalRotation *= Maths.Euler(0, 0, FramesPerSecond * Clock.Delta);
    }

    protected override void ReportKick(MobbleGameInf game)
    {
        game.PlayScoreAni();
        base.ReportKick(game);
    }
}
