namespace Scamper.Game.Bridge;

/// <summary>Holds gameplay's implementation of the bridge.</summary>
public sealed class MobbleUIManager
{
    static MobbleUIManager? instance;

    /// <summary>Installed by each new runner.</summary>
    public MobbleUIInf? mInf { get; private set; }

    /// <summary>Gameplay's side of the bridge, for callers that only run while there is a runner.</summary>
    public static MobbleUIInf Run => getInstance().mInf!;

    public static MobbleUIManager getInstance() => instance ??= new();

    public void initialize(MobbleUIInf inf) => mInf = inf;

    [GameStart]
    internal static void Forget() => instance = null;
}
