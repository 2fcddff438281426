namespace Scamper.Engine;

/// <summary>An input event, as a host reports it.</summary>
internal readonly record struct InputReport(InputReport.Kind What, int Id, Vector2 Position = default)
{
    public enum Kind { Press, Move, Release, Wheel, KeyDown, KeyUp, Type }

    public bool IsOfPointer => What <= Kind.Wheel;
}

/// <summary>Turns what the hosts report into what the game sees during one frame.</summary>
internal static class InputQueue
{
    static readonly List<InputReport> Waiting = [];

    public static void Report(InputReport.Kind what, int id, Vector2 position = default) => Waiting.Add(new(what, id, position));

    public static void Step()
    {
        Pointer.BeginFrame();
        Keys.BeginFrame();
        // An event that must wait for the next frame holds up all later ones, so that the order is kept.
        var taken = 0;
        while (taken < Waiting.Count && Take(Waiting[taken])) taken++;
        Waiting.RemoveRange(0, taken);
        Keys.EndTaking();
    }

    static bool Take(in InputReport report) => report.IsOfPointer ? Pointer.Take(report) : Keys.Take(report);

    [GameStart]
    internal static void Reset() => Waiting.Clear();
}
