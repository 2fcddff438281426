namespace Scamper.Engine;

/// <summary>All chance in the game. A seed makes it repeat itself.</summary>
public static class Dice
{
    static Random random = new(0);

    public static void Seed(int seed) => random = new(seed);

    /// <summary>A whole number from the lower bound up to, not including, the upper one. Equal bounds give that number, reversed ones are put right.</summary>
    public static int Range(int min, int max) => min <= max ? random.Next(min, Math.Max(min + 1, max)) : Range(max, min);

    /// <summary>A number between two bounds; both can come up.</summary>
    public static float Range(float min, float max) => min + (max - min) * Value;

    /// <summary>A number from 0 to 1; both can come up.</summary>
    public static float Value => random.Next(1 << 24) / (float)((1 << 24) - 1);

    [GameStart]
    internal static void Reset() => Seed(Environment.TickCount);
}
