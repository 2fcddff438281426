namespace Scamper.Game.Runner;

/// <summary>The ball decides where he goes.</summary>
sealed class Dribbling(PlayerControl runner) : Movement(runner)
{
    public override float SpeedMulti => 0;
}
