namespace Scamper.Engine;

/// <summary>What a timed routine yields: what has to happen before it goes on.</summary>
public readonly struct Wait
{
    internal enum Kind { Frame, Seconds, Condition, Routine }

    internal readonly Kind What;
    internal readonly float Length;
    internal readonly object? On;

    Wait(Kind what, float length = 0, object? on = null)
    {
        What = what;
        Length = length;
        On = on;
    }

    public static readonly Wait Frame = new(Kind.Frame);

    /// <summary>Waits for scaled seconds. An overshoot is taken off the next wait.</summary>
    public static Wait Seconds(float seconds) => new(Kind.Seconds, seconds);

    /// <summary>Tested once a frame, from the next frame on.</summary>
    public static Wait Until(Func<bool> condition) => new(Kind.Condition, on: condition);

    /// <summary>Until another routine has ended.</summary>
    public static Wait For(Routine routine) => new(Kind.Routine, on: routine);
}
