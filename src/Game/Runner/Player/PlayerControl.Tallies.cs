using System.Runtime.InteropServices;

namespace Scamper.Game.Runner;

/// <summary>How often the runner has met each kind of thing in this run.</summary>
public sealed partial class PlayerControl
{
    /// <summary>The count that the first reached item of a kind starts with.</summary>
    const int FirstReach = 6;

    readonly Dictionary<int, int> avoidObstacles = [], reachItems = [];

    public void AvoidObstacles(int id) => Count(avoidObstacles, id, 1);

    public int GetAvoidObstacle(int id) => avoidObstacles.GetValueOrDefault(id);

    public void ReachItems(int id) => Count(reachItems, id, FirstReach);

    public int GetReachItem(int id) => reachItems.GetValueOrDefault(id);

    static void Count(Dictionary<int, int> tally, int id, int first)
    {
        ref var count = ref CollectionsMarshal.GetValueRefOrAddDefault(tally, id, out var isKnown);
        count = isKnown ? count + 1 : first;
    }
}
