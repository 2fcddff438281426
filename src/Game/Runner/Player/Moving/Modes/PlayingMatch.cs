namespace Scamper.Game.Runner;

/// <summary>A football match, whose own logic moves a living runner.</summary>
sealed class PlayingMatch(PlayerControl runner) : Movement(runner)
{
    public override bool IsRun => false;
}
