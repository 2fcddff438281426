namespace Scamper.Game.Runner;

/// <summary>Standing at the ball before a shot. The shot's own logic plays the clips.</summary>
sealed class Dribbling(PlayerControl runner) : Movement(runner)
{
    public override float SpeedMulti => 0;
}
