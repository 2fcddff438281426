namespace Scamper.Engine;

internal static class Ordering
{
    /// <summary>Sorts a short list that is nearly in order already. Equal ones stay as they are, and nothing is left to clean up.</summary>
    public static void PutInOrder<T>(this List<T> list, Func<T, int> order)
    {
        for (var i = 1; i < list.Count; i++)
            for (var at = i; at > 0 && order(list[at - 1]) > order(list[at]); at--) (list[at - 1], list[at]) = (list[at], list[at - 1]);
    }
}
