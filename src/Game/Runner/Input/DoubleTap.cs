namespace Scamper.Game.Runner;

/// <summary>Notices when the same place is tapped twice in a short time.</summary>
sealed class DoubleTap
{
    const float time = 0.5f;
    const float Near = 15;

    // Since the first tap, its own frame included.
    float mDeltime;
    Vector2? beginPos;

    /// <summary>Call it once a frame. True in the frame of the second tap; a tap that comes too late or elsewhere ends the wait.</summary>
    public bool IsDone()
    {
        var taps = Pointer.Down && !Pointer.IsOverWidget(Pointer.Position);
        if (beginPos is not { } first)
        {
            if (taps) (mDeltime, beginPos) = (Clock.Delta, Pointer.Position);
            return false;
        }
        mDeltime += Clock.Delta;
        if (!taps && mDeltime < time) return false;
        beginPos = null;
        var way = Vector2.Abs(Pointer.Position - first);
        return taps && mDeltime < time && way.X < Near && way.Y < Near;
    }
}
