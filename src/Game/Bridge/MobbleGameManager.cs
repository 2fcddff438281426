namespace Scamper.Game.Bridge;

/// <summary>Holds the meta-game's implementation of the bridge.</summary>
public sealed class MobbleGameManager
{
    static MobbleGameManager? instance;

    /// <summary>Null while the game scene runs alone, so every caller has a fallback.</summary>
    public MobbleGameInf? mInf { get; private set; }

    /// <summary>Shorthand for the installed <see cref="mInf"/>.</summary>
    public static MobbleGameInf? Meta => getInstance().mInf;

    /// <summary>Whether the player has yet to finish the tutorial run. False without a meta-game.</summary>
    public static bool IsGuide => Meta?.IsGuide() == true;

    public static MobbleGameManager getInstance() => instance ??= new();

    public void initialize(MobbleGameInf inf) => mInf = inf;

    [GameStart]
    internal static void Forget() => instance = null;
}
