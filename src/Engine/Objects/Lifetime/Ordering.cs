namespace Scamper.Engine;

internal static class Ordering
{
    /// <summary>A stable insertion sort for short, nearly sorted lists. It does not allocate.</summary>
    public static void PutInOrder<T>(this List<T> list, Func<T, int> order)
    {
        for (var i = 1; i < list.Count; i++)
            for (var at = i; at > 0 && order(list[at - 1]) > order(list[at]); at--) (list[at - 1], list[at]) = (list[at], list[at - 1]);
    }
}
