namespace Scamper.Game.Bridge;

/// <summary>The game mode and the game state, which gameplay and screens both read and write.</summary>
public static class Master
{
    public static GameMode gameMode, preGameMode;

    /// <summary>Nothing on the road moves unless this is <see cref="GameState.Running"/>. The game changes it through <see cref="RunState"/>.</summary>
    public static GameState gameState { get; set; }

    /// <summary>The state before the last pause.</summary>
    public static GameState preGameState { get; internal set; }

    [GameStart]
    internal static void Reset()
    {
        (gameMode, preGameMode) = (GameMode.NormalRun, GameMode.None);
        gameState = GameState.Pause;
        preGameState = GameState.Pause;
    }
}
