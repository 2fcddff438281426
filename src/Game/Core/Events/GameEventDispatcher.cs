namespace Scamper.Game.Core;

/// <summary>The event bus. Listeners may add, remove and dispatch from inside a call.</summary>
public static class GameEventDispatcher
{
    static readonly Dictionary<string, List<OnGameEvent>> events = [];

    // Removals during a dispatch are deferred here, so that no list shrinks while it is walked.
    static readonly HashSet<(string Tag, OnGameEvent Listener)> cacheRemove = [];
    static int depth;

    /// <summary>Listeners are called in the order in which they came, each once a tag however often it is added.</summary>
    public static void addListener(string tag, OnGameEvent listener)
    {
        cacheRemove.Remove((tag, listener));
        if (!events.TryGetValue(tag, out var listeners)) events[tag] = listeners = [];
        if (!listeners.Contains(listener)) listeners.Add(listener);
    }

    /// <summary>During a dispatch the listener is still called until the outermost one ends.</summary>
    public static void removeListener(string tag, OnGameEvent listener)
    {
        if (depth > 0) cacheRemove.Add((tag, listener));
        else if (events.TryGetValue(tag, out var listeners)) listeners.Remove(listener);
    }

    /// <summary>Calls all present listeners. An exception in one is logged and stops neither the others nor the caller.</summary>
    public static void dispatcherEvent(object? sender, GameEvent? evt)
    {
        if (evt is null || !events.TryGetValue(evt._TAG, out var listeners)) return;
        depth++;
        var count = listeners.Count;
        for (var i = 0; i < count; i++) Call(listeners[i], sender, evt);
        if (--depth > 0) return;
        foreach (var (tag, listener) in cacheRemove) removeListener(tag, listener);
        cacheRemove.Clear();
    }

    static void Call(OnGameEvent listener, object? sender, GameEvent evt)
    {
        try
        {
            listener(sender, evt);
        }
        catch (Exception failure)
        {
            EngineLog.Failure(listener.Target ?? listener.Method, failure);
        }
    }

    [GameStart]
    internal static void Clear()
    {
        events.Clear();
        cacheRemove.Clear();
        depth = 0;
    }
}
