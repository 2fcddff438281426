namespace Scamper.Game.Bridge;

/// <summary>The game mode and the game state, which gameplay and screens share.</summary>
public static class Master
{
    /// <summary>How the runner moves. <c>PlayerControl.SetMode</c> changes it.</summary>
    public static GameMode gameMode { get; internal set; }

    /// <summary>The mode before the last high jump or revive.</summary>
    public static GameMode preGameMode;

    /// <summary>Nothing on the road moves unless this is <see cref="GameState.Running"/>. The game changes it through <see cref="RunState"/>.</summary>
    public static GameState gameState { get; set; }

    /// <summary>The state before the last pause.</summary>
    public static GameState preGameState { get; internal set; }

    [GameStart]
    internal static void Reset()
    {
        gameMode = GameMode.NormalRun;
        preGameMode = GameMode.None;
        gameState = GameState.Pause;
        preGameState = GameState.Pause;
    }
}
