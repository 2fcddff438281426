namespace Scamper.Game.Core;

/// <summary>A component of which a scene holds one. The first one created is the one that <see cref="Instance"/> gives;
/// a second one is reported and left alone.</summary>
public abstract class MonoBehaviorSingleton<T> : Component where T : MonoBehaviorSingleton<T>
{
    static T? instance;

    bool initialized;

    /// <summary>The component; one that has not announced itself yet is looked for in the scene.</summary>
    public static T? Instance
    {
        get
        {
            if (!instance.Alive()) instance = Scenes.FindComponent<T>();
            if (instance is not null) instance.InitializeOnce();
            else if (!SingletonsSeen.Contains<T>()) EngineLog.Error($"Missing Singleton '{typeof(T).Name}'");
            return instance;
        }
    }

    public static bool Destroyed => !instance.Alive();

    public static bool IsInitialized() => instance.Alive();

    public static bool IsAvailable() => IsInitialized() || Scenes.FindComponent<T>() is not null;

    public static void Dispose()
    {
        if (instance.Alive()) instance.Owner.Destroy();
        instance = null;
    }

    protected virtual void Initialize() { }

    /// <summary>The counterpart of <see cref="Initialize"/>.</summary>
    protected virtual void Release() { }

    protected override void OnCreated()
    {
        if (!instance.Alive()) instance = (T)this;
        if (instance == this) InitializeOnce();
        else EngineLog.Error($"Two instances of the same singleton '{this}'");
    }

    protected override void OnDestroyed()
    {
        if (initialized) Release();
    }

    void InitializeOnce()
    {
        if (initialized) return;
        initialized = true;
        SingletonsSeen.Add<T>();
        Initialize();
    }
}

/// <summary>The singleton classes that have had an instance in this game; only a class that never had one is reported as missing.</summary>
static class SingletonsSeen
{
    static readonly HashSet<Type> Types = [];

    public static void Add<T>() => Types.Add(typeof(T));

    public static bool Contains<T>() => Types.Contains(typeof(T));

    [GameStart]
    internal static void Clear() => Types.Clear();
}
