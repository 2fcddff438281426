namespace Scamper.Engine;

/// <summary>An operation that a component has called by name later, once or again and again. It runs on game time, also
/// while the object is switched off, until it is cancelled or the component is destroyed.</summary>
internal sealed class DelayedCall(Component owner, string name, double due, float interval)
{
    static readonly List<DelayedCall> All = [];

    double due = due;
    bool ended;

    public static void Add(Component owner, string name, float delay, float interval)
    {
        if (!owner.Alive()) return;
        owner.HasCalls = true;
        All.Add(new(owner, name, Clock.ExactTime + delay, interval));
    }

    public static void RunAll()
    {
        var count = All.Count;
        for (var i = 0; i < count; i++)
        {
            var call = All[i];
            while (!call.ended && call.due <= Clock.ExactTime + 1e-6) call.Run();
        }
        All.RemoveAll(static call => call.ended);
    }

    /// <param name="name">Null ends all calls of the component.</param>
    public static void End(Component owner, string? name)
    {
        foreach (var call in All)
            if (call.IsOf(owner, name)) call.ended = true;
    }

    public static void EndAll(Component owner) => End(owner, null);

    bool IsOf(Component component, string? method) => owner == component && (method is null || name == method);

    void Run()
    {
        if (interval > 0) due += interval;
        else ended = true;
        if (!Messages.Call(owner, name)) EngineLog.Error($"{owner} has no operation \"{name}\" to call later");
    }

    [GameStart]
    internal static void Clear() => All.Clear();
}

public static class DelayedCallExtensions
{
    /// <summary>Calls an operation of this component by name after some game time.</summary>
    public static void CallLater(this Component owner, string name, float delay) => DelayedCall.Add(owner, name, delay, 0);

    /// <summary>Calls an operation of this component by name after some game time and then at every interval.</summary>
    public static void CallEvery(this Component owner, string name, float delay, float interval) => DelayedCall.Add(owner, name, delay, interval);

    public static void CancelCalls(this Component owner, string name) => DelayedCall.End(owner, name);

    public static void CancelCalls(this Component owner) => DelayedCall.EndAll(owner);
}
