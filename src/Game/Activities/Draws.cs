namespace Scamper.Game.Activities;

/// <summary>The random draws that the activities share.</summary>
public static class Draws
{
    /// <summary>A whole number from 0 to 99.</summary>
    public static int Percent() => Dice.Range(0, 100);

    public static bool Chance(int percent) => Percent() < percent;

    /// <summary>Removes a random entry from a list that is not empty.</summary>
    public static T TakeAny<T>(this List<T> pool)
    {
        var index = Dice.Range(0, pool.Count);
        var taken = pool[index];
        pool.RemoveAt(index);
        return taken;
    }
}
