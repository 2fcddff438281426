namespace Scamper.Game.Runner;

/// <summary>Standing at the ball for a shot, whose logic plays his clips.</summary>
sealed class Dribbling(PlayerControl runner) : Movement(runner)
{
    public override float SpeedMulti => 0;
}
