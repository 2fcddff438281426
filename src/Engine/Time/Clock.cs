using System.Diagnostics;

namespace Scamper.Engine;

/// <summary>All clocks of the game. Tests replace the two sources, <see cref="Calendar"/> and <see cref="Steady"/>.</summary>
public static class Clock
{
    public const float FixedStep = 0.02f;

    /// <summary>No frame counts for more than this, however long it took.</summary>
    public const float LongestFrame = 0.1f;

    static double unstepped;

    /// <summary>The local date and time.</summary>
    public static Func<DateTime> Calendar { get; set; } = SystemCalendar;

    /// <summary>A monotonic clock, in seconds.</summary>
    public static Func<double> Steady { get; set; } = SystemSteady;

    public static DateTime Now => Calendar();

    /// <summary>Seconds since the game started, in real time.</summary>
    public static double Real => Steady() - started;

    /// <summary>Scaled seconds since the game started.</summary>
    public static float Time => (float)ExactTime;

    public static double ExactTime { get; private set; }

    /// <summary>Scaled seconds that this frame stands for.</summary>
    public static float Delta { get; private set; }

    /// <summary>This frame's seconds, not scaled.</summary>
    public static float RealDelta { get; private set; }

    /// <summary>How fast game time runs: 1 as a rule, 0 stops frame time, fixed steps and waits, but neither sound nor drawing.</summary>
    public static float Scale { get; set; }

    /// <summary>Whether game time stands still whatever the <see cref="Scale"/>, as it does while the device has taken over the screen.</summary>
    public static bool IsHeld => holders.Count > 0;

    /// <summary>The number of the frame.</summary>
    public static int Frame { get; private set; }

    static readonly HashSet<object> holders = [];
    static double started;

    /// <summary>Stops game time until the same holder releases it.</summary>
    public static void Hold(object holder) => holders.Add(holder);

    public static void Release(object holder) => holders.Remove(holder);

    /// <summary>Starts real time at 0 on another source.</summary>
    internal static void Follow(Func<double> steady)
    {
        Steady = steady;
        started = steady();
    }

    internal static void Advance(float seconds)
    {
        Frame++;
        RealDelta = Math.Clamp(seconds, 0, LongestFrame);
        Delta = IsHeld ? 0 : RealDelta * Scale;
        ExactTime += Delta;
        unstepped += Delta;
    }

    /// <summary>Whether one more fixed step is due in this frame.</summary>
    internal static bool TakeFixedStep()
    {
        // The margin keeps rounding from moving a step into the next frame.
        if (unstepped < FixedStep - 1e-6) return false;
        unstepped -= FixedStep;
        return true;
    }

    [GameStart]
    internal static void Reset()
    {
        Calendar = SystemCalendar;
        Follow(SystemSteady);
        unstepped = 0;
        ExactTime = 0;
        Delta = 0;
        RealDelta = 0;
        Scale = 1;
        Frame = 0;
        holders.Clear();
    }

#pragma warning disable RS0030 // The one place that asks the system.
    static DateTime SystemCalendar() => DateTime.Now;
#pragma warning restore RS0030

    static double SystemSteady() => Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;
}
