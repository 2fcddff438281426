using Scamper.Game;

namespace Scamper.Studio.Maps;

/// <summary>Where roads are laid before they are stored: a game without a window, with the materials of all roads in it.</summary>
static class RoadYard
{
    static readonly Lock Gate = new();
    static bool isOpen;

    /// <summary>Lets one at a time use the yard.</summary>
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
