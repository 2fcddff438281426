namespace Scamper.Game.Runner;

/// <summary>Notices when the same place is tapped twice in a short time. A touch is a tap if it ends without a swipe; where and when it began counts.</summary>
sealed class DoubleTap
{
    const float time = 0.5f;
    const float Near = 15;

    /// <summary>The last tap, and the touch that can still become one.</summary>
    (double Time, Vector2 Position)? last, present;

    /// <summary>Call it once a frame. True in the frame in which the second tap ends.</summary>
    public bool IsDone()
    {
        if (Pointer.Down) present = Pointer.IsStray || Pointer.IsOverWidget(Pointer.Position) ? null : (Clock.ExactTime, Pointer.Position);
        if (!Pointer.Up || present is not { } tap) return false;
        var isSecond = last is { } first && tap.Time - first.Time < time && IsNear(tap.Position - first.Position);
        last = isSecond ? null : tap;
        present = null;
        return isSecond;
    }

    /// <summary>The present touch is a swipe.</summary>
    public void Cancel()
    {
        last = null;
        present = null;
    }

    static bool IsNear(Vector2 way) => MathF.Abs(way.X) < Near && MathF.Abs(way.Y) < Near;
}
