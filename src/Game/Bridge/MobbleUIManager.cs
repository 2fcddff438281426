namespace Scamper.Game.Bridge;

/// <summary>Holds gameplay's implementation of the bridge.</summary>
public sealed class MobbleUIManager
{
    static MobbleUIManager? instance;

    /// <summary>Installed by each new runner.</summary>
    public MobbleUIInf? mInf { get; private set; }

    public static MobbleUIManager getInstance() => instance ??= new();

    public void initialize(MobbleUIInf inf) => mInf = inf;

    [GameStart]
    internal static void Forget() => instance = null;
}
