namespace Scamper.Engine;

/// <summary>The game's seedable source of random numbers.</summary>
public static class Dice
{
    static Random random = new(0);

    public static void Seed(int seed) => random = new(seed);

    /// <summary>A whole number from min up to, not including, max. Equal bounds give that number; reversed ones are swapped.</summary>
    public static int Range(int min, int max) => min <= max ? random.Next(min, Math.Max(min + 1, max)) : Range(max, min);

    /// <summary>A number between two bounds, both included.</summary>
    public static float Range(float min, float max) => min + (max - min) * Value;

    /// <summary>A number from 0 to 1, both included.</summary>
    public static float Value => random.Next(1 << 24) / (float)((1 << 24) - 1);

    /// <summary>A whole number from 0 to 99.</summary>
    public static int Percent() => Range(0, 100);

    /// <summary>True in so many of a hundred calls.</summary>
    public static bool Chance(int percent) => Percent() < percent;

    /// <summary>A random entry of a list that is not empty.</summary>
    public static T Pick<T>(IReadOnlyList<T> list) => list[Range(0, list.Count)];

    /// <summary>Removes a random entry from a list that is not empty, and returns it.</summary>
    public static T Take<T>(List<T> list)
    {
        var index = Range(0, list.Count);
        var taken = list[index];
        list.RemoveAt(index);
        return taken;
    }

    [GameStart]
    internal static void Reset() => Seed(Environment.TickCount);
}
