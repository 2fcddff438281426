using System.Runtime.InteropServices;

namespace Scamper.Engine;

/// <summary>The fingers on the screen, or the mouse in their place.</summary>
public static class Pointer
{
    static readonly List<Touch> Current = [], None = [];

    // Set by an input capture, until the last finger has left the screen.
    static bool withheld;

    /// <summary>All touches of this frame, the oldest first. One that ended in this frame is still among them.</summary>
    public static IReadOnlyList<Touch> Touches => withheld ? None : Current;

    /// <summary>The touches for widgets, which get them during an input capture too.</summary>
    internal static List<Touch> AllTouches => Current;

    /// <summary>Where the first finger is or was last, or where the mouse is.</summary>
    public static Vector2 Position { get; private set; }

    /// <summary>How far the mouse wheel turned in this frame, in notches; positive away from the player.</summary>
    public static float Wheel { get; private set; }

    /// <summary>Whether the first finger touched down in this frame.</summary>
    public static bool Down => Has(TouchPhase.Began);

    /// <summary>Whether the first finger came down on what the player can't have seen yet, or as a further click of a double click on a widget that
    /// has gone or changed since. He does not mean what he has hit.</summary>
    public static bool IsStray => PanelTouches.IsFirstStray;

    /// <summary>Whether the first finger left the screen in this frame.</summary>
    public static bool Up => Has(TouchPhase.Ended);

    /// <summary>Whether the first finger is on the screen.</summary>
    public static bool Held => Touches.Count > 0 && !Up;

    /// <summary>Whether further fingers count while one is on the screen.</summary>
    public static bool SeveralFingers { get; set; }

    /// <summary>Whether a finger is down on an object or on something below it.</summary>
    public static bool IsOn(SceneObject target) => PanelTouches.IsOn(target);

    /// <summary>Whether a finger that is down stands on an object's own widget now, wherever it came down.</summary>
    public static bool IsOver(SceneObject target) => Touches.Count > 0 && HitTest.FrontAt(Current[0].Position) == target;

    /// <summary>Whether any picture, text or button of the panels stands at a position.</summary>
    public static bool IsOverWidget(Vector2 position) => HitTest.At(position).Count > 0;

    /// <summary>Whether a button, or a part of one, stands at a position, also behind something else.</summary>
    public static bool IsOverButton(Vector2 position)
    {
        foreach (var hit in HitTest.At(position))
            if (hit.GetAbove<Button>() is not null) return true;
        return false;
    }

    static bool Has(TouchPhase phase) => Touches.Count > 0 && Current[0].Phase == phase;

    internal static void BeginFrame()
    {
        Wheel = 0;
        Current.RemoveAll(static touch => touch.Phase == TouchPhase.Ended);
        withheld = InputCapture.IsActive || withheld && Current.Count > 0;
        foreach (ref var touch in CollectionsMarshal.AsSpan(Current)) touch = touch with { Phase = TouchPhase.Still, Step = default };
    }

    /// <summary>Takes in one report of the host; false where it has to wait for the next frame, so that no short tap is lost.</summary>
    internal static bool Take(in InputReport report)
    {
        var id = report.Id;
        var index = Current.FindIndex(touch => touch.Id == id);
        var isDown = index >= 0 && Current[index].Phase != TouchPhase.Ended;
        switch (report.What)
        {
            case InputReport.Kind.Press:
                if (index >= 0) return isDown;
                if (Current.Count == 0 || SeveralFingers) Current.Add(new(id, TouchPhase.Began, report.Position, default));
                break;
            case InputReport.Kind.Move when isDown:
                Move(index, report.Position);
                break;
            case InputReport.Kind.Release when isDown:
                if (Current[index].Phase == TouchPhase.Began) return false;
                Move(index, report.Position);
                Current[index] = Current[index] with { Phase = TouchPhase.Ended };
                break;
            case InputReport.Kind.Wheel:
                Wheel += report.Position.Y;
                return true;
        }
        if (Current.Count == 0 || Current[0].Id == id) Position = report.Position;
        return true;
    }

    static void Move(int index, Vector2 position)
    {
        var touch = Current[index];
        if (position == touch.Position) return;
        Current[index] = touch with
        {
            Phase = touch.Phase == TouchPhase.Began ? TouchPhase.Began : TouchPhase.Moved,
            Position = position,
            Step = touch.Step + position - touch.Position,
        };
    }

    [GameStart]
    internal static void Reset()
    {
        Current.Clear();
        Position = default;
        Wheel = 0;
        SeveralFingers = true;
        withheld = false;
    }
}
