namespace Scamper.Game.Ads;

/// <summary>Runs the module's timers and queued actions, at most one action in a frame. It is not the engine's class of this name.</summary>
public sealed class Handler : Component
{
    static Handler? _instance;

    readonly Queue<Action> executeOnMainThreadQueue = new();

    /// <summary>The earliest first.</summary>
    readonly List<AdTimer> timers = [];

    public static Handler Instance => _instance ??= new SceneObject("Handler__RIDOZAVI") { Survives = true }.Add<Handler>();

    /// <summary>The timers and actions that have yet to run.</summary>
    public int Pending => timers.Count + executeOnMainThreadQueue.Count;

    /// <summary>Makes sure that the dispatcher exists.</summary>
    public static void Check() => _ = Instance;

    public void ExecuteOnMainThread(Action action) => executeOnMainThreadQueue.Enqueue(action);

    internal void Add(AdTimer timer)
    {
        timers.RemoveAll(static other => other.Stopped);
        timers.Insert(timers.Count(other => other.Due <= timer.Due), timer);
    }

    protected override void OnUpdate()
    {
        while (timers is [var next, ..] && next.Due <= Clock.Real)
        {
            timers.RemoveAt(0);
            if (!next.Stopped) ExecuteOnMainThread(next.Fire);
        }
        if (executeOnMainThreadQueue.TryDequeue(out var action)) action();
    }

    protected override void OnBackground(bool away) => DataHelper.save(false);
}

public static class GHandler
{
    public static AdTimer WaitForMillSeconds(long delay, Action action)
    {
        var timer = new AdTimer(Clock.Real + delay / 1000.0, action);
        Handler.Instance.Add(timer);
        return timer;
    }

    /// <summary>Runs an action at this interval for the rest of the game.</summary>
    public static void Repeat(long interval, Action action) => WaitForMillSeconds(interval, () =>
    {
        Repeat(interval, action);
        action();
    });
}
