namespace Scamper.Engine;

/// <summary>The graphics quality level.</summary>
public static class Quality
{
    public const int Lowest = 0, Highest = 3;

    /// <summary>At the lowest level drawings take no more memory than the canvas has units, however large the window is.</summary>
    public static int Level { get; set; }

    [GameStart]
    internal static void Reset() => Level = Highest;
}
