namespace Scamper.Game.Bridge;

/// <summary>What gameplay and screens both read and write: how the runner moves, and whether he does.</summary>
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
