namespace Scamper.Game.Runner;

/// <summary>Dribbling in a football match, where the shot logic moves the runner.</summary>
sealed class Dribbling(PlayerControl runner) : Movement(runner)
{
    public override float SpeedMulti => 0;
}
