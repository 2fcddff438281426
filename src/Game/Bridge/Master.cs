namespace Scamper.Game.Bridge;

/// <summary>The game mode and the game state, which gameplay and screens both read and write.</summary>
public static class Master
{
    public static GameMode gameMode, preGameMode;

    /// <summary>Nothing on the road moves unless this is <see cref="GameState.Running"/>.</summary>
    public static GameState gameState, preGameState;

    [GameStart]
    internal static void Reset()
    {
        (gameMode, preGameMode) = (GameMode.NormalRun, GameMode.None);
        gameState = preGameState = GameState.Pause;
    }
}
