namespace Scamper.Engine;

/// <summary>The objects and components to be destroyed at the end of the frame.</summary>
internal static class DestroyQueue
{
    static readonly List<(Living Living, double Due)> Waiting = [];

    public static void Add(Living living, float delay) => Waiting.Add((living, Clock.ExactTime + delay));

    public static void Run()
    {
        // Entries that callbacks add during this loop are handled in the same pass.
        for (var i = 0; i < Waiting.Count;)
        {
            if (Waiting[i].Due > Clock.ExactTime)
            {
                i++;
                continue;
            }
            var living = Waiting[i].Living;
            Waiting.RemoveAt(i);
            living.DestroyNow();
        }
    }

    [GameStart]
    internal static void Clear() => Waiting.Clear();
}
