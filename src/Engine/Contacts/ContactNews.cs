namespace Scamper.Engine;

internal static class ContactNews
{
    static readonly Stack<List<Component>> Spare = new();

    /// <summary>Tells every component of an object, disabled ones too, so that they can switch themselves on. Once a callback
    /// has switched off the object, the rest is not told.</summary>
    public static void Tell<T>(this SceneObject target, T news, Action<Component, T> callback)
    {
        // Callbacks may add and remove components.
        var listeners = Spare.TryPop(out var spare) ? spare : [];
        listeners.AddRange(target.Parts);
        foreach (var listener in listeners)
        {
            if (!target.ActiveInTree || !listener.Alive()) continue;
            try
            {
                callback(listener, news);
            }
            catch (Exception failure)
            {
                EngineLog.Failure(listener, failure);
            }
        }
        listeners.Clear();
        Spare.Push(listeners);
    }
}
