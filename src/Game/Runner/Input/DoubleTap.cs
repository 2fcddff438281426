namespace Scamper.Game.Runner;

/// <summary>Notices when the same place is tapped twice in a short time. A touch is a tap if it ends without a swipe; where and when it began counts.</summary>
sealed class DoubleTap
{
    const float time = 0.5f;
    const float Near = 15;

    /// <summary>The last tap, and the touch that can still become one.</summary>
    (double Time, Vector2 Position)? last, present;

    /// <summary>The last touch that was meant for a panel before the run went on.</summary>
    (double Time, Vector2 Position)? earlier;

    /// <summary>Call it once a frame. True in the frame in which the second tap ends.</summary>
    public bool IsDone()
    {
        if (Pointer.Down) Begin((Clock.ExactTime, Pointer.Position));
        if (!Pointer.Up || present is not { } tap) return false;
        var isSecond = Follows(last, tap);
        last = isSecond ? null : tap;
        present = null;
        return isSecond;
    }

    /// <summary>Call it in each frame in which taps don't count.</summary>
    public void Ignore()
    {
        Cancel();
        if (Pointer.Touches.Count > 0) earlier = (Clock.ExactTime, Pointer.Position);
    }

    /// <summary>The present touch is a swipe.</summary>
    public void Cancel()
    {
        last = null;
        present = null;
    }

    void Begin((double Time, Vector2 Position) touch)
    {
        // The finger that has won the tap game hammers on for a while.
        var goesOn = Follows(earlier, touch);
        if (goesOn) earlier = touch;
        present = goesOn || Pointer.IsOverWidget(touch.Position) ? null : touch;
    }

    static bool Follows((double Time, Vector2 Position)? first, (double Time, Vector2 Position) second) =>
        first is { } before && second.Time - before.Time < time && IsNear(second.Position - before.Position);

    static bool IsNear(Vector2 way) => MathF.Abs(way.X) < Near && MathF.Abs(way.Y) < Near;
}
