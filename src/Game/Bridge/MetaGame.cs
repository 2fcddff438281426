namespace Scamper.Game.Bridge;

/// <summary>Gameplay's shorthand for the installed <see cref="MobbleGameInf"/>.</summary>
static class MetaGame
{
    /// <inheritdoc cref="MobbleGameManager.mInf"/>
    public static MobbleGameInf? Current => MobbleGameManager.getInstance().mInf;

    /// <summary>Whether the player has yet to finish the tutorial run. False without a meta-game.</summary>
    public static bool IsGuide => Current?.IsGuide() == true;
}
