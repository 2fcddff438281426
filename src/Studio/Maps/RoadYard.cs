using Scamper.Game;

namespace Scamper.Studio.Maps;

/// <summary>A headless game with the materials of all roads, in which roads are laid for baking.</summary>
static class RoadYard
{
    static readonly Lock Gate = new();
    static bool isOpen;

    /// <summary>Runs work in the yard, one thread at a time.</summary>
    public static T Use<T>(Func<T> work)
    {
        lock (Gate)
        {
            if (!isOpen) Open();
            return work();
        }
    }

    static void Open()
    {
        var setup = Launch.Empty(Path.Combine(AppContext.BaseDirectory, "yard"));
        _ = new HeadlessHost(setup with { Start = static () => Content.Load<Template>("Track/Materials")!.Copy() });
        isOpen = true;
    }
}
