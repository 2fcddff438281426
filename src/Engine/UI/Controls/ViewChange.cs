namespace Scamper.Engine;

/// <summary>The last change of what the player faces, such as a panel that has opened or closed. A press that lands with it was meant for what was
/// there before.</summary>
public static class ViewChange
{
    static double time;
    static int frame;

    /// <summary>Whether the player can't have seen yet what he faces. What has come can take long to draw, so the frame after it always counts.</summary>
    public static bool IsRecent => Clock.Real - time < LastPress.DoublePressTime || Clock.Frame - frame <= 1;

    public static void Note()
    {
        time = Clock.Real;
        frame = Clock.Frame;
    }

    /// <summary>Whether a key press comes too early to be meant for what has come. A further one follows as blindly, so the time begins anew.</summary>
    public static bool Swallows()
    {
        if (!IsRecent) return false;
        Note();
        return true;
    }

    [GameStart]
    internal static void Reset()
    {
        time = double.NegativeInfinity;
        frame = int.MinValue / 2;
    }
}
