namespace Scamper.Game.Activities;

/// <summary>The random draws that the activities share.</summary>
public static class Draws
{
    /// <summary>Removes a random entry from a list that is not empty.</summary>
    public static T TakeAny<T>(this List<T> pool)
    {
        var index = Dice.Range(0, pool.Count);
        var taken = pool[index];
        pool.RemoveAt(index);
        return taken;
    }
}
