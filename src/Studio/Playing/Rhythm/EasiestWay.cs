namespace Scamper.Studio.Playing;

/// <summary>The gestures that lead through the obstacles of a run at the least cost, by a search over its rows.</summary>
static class EasiestWay
{
    /// <summary>One jump or slide helps past everything that comes within so many seconds.</summary>
    const double Useful = 0.6;

    /// <summary>What is done between two rows to get past the second one.</summary>
    /// <param name="Seconds">From the first row to the second.</param>
    /// <param name="Feet">A jump, a slide or none.</param>
    public readonly record struct Step(double Seconds, int Sidesteps, Demand Feet)
    {
        public int Gestures => Sidesteps + (Feet == Demand.None ? 0 : 1);
    }

    /// <param name="Feet">The jump or slide that may still help.</param>
    readonly record struct State(int Lane, Demand Feet, double Began);

    sealed record Node(Node? Before, Step Step, double Cost);

    /// <summary>A step for each row.</summary>
    /// <param name="start">When the time on foot began.</param>
    public static List<Step> Through(IReadOnlyList<Encounter> rows, double start, Func<Step, double> cost)
    {
        var ways = Enumerable.Range(0, 3).ToDictionary(static lane => new State(lane, Demand.None, 0), static _ => new Node(null, default, 0));
        foreach (var row in rows)
        {
            var next = new Dictionary<State, Node>();
            foreach (var (state, way) in ways)
                for (var lane = 0; lane < 3; lane++)
                {
                    var demand = row.Lanes[lane];
                    // Where every lane is closed, something has carried him over.
                    if (demand == Demand.Leave && Array.Exists(row.Lanes, static other => other != Demand.Leave)) continue;
                    var isStillBusy = row.Time - state.Began < Useful;
                    var isNew = demand is Demand.Jump or Demand.Slide && !(isStillBusy && state.Feet == demand);
                    var step = new Step(row.Time - start, Math.Abs(lane - state.Lane), isNew ? demand : Demand.None);
                    var to = isNew ? new(lane, demand, row.Time) : isStillBusy ? state with { Lane = lane } : new State(lane, Demand.None, 0);
                    var total = way.Cost + cost(step);
                    if (!next.TryGetValue(to, out var known) || total < known.Cost) next[to] = new(way, step, total);
                }
            ways = next;
            start = row.Time;
        }
        var steps = new List<Step>();
        for (var node = ways.Values.MinBy(way => way.Cost); node is { Before: not null }; node = node.Before) steps.Add(node.Step);
        steps.Reverse();
        return steps;
    }
}
