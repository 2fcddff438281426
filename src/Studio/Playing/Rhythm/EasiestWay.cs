namespace Scamper.Studio.Playing;

/// <summary>The gestures that lead through the obstacles of a run at the least cost, by a search over its rows.</summary>
static class EasiestWay
{
    /// <summary>One jump or slide helps past everything that comes within so many seconds.</summary>
    const double Useful = 0.6;

    /// <summary>Whoever has had no gesture to make for so many seconds is not pressed.</summary>
    const double Relaxed = 1.5;

    /// <summary>What is done between two rows to get past the second one.</summary>
    /// <param name="Seconds">How long there was for it: since the last gesture, and since the lanes that he crosses were closed.</param>
    /// <param name="Feet">A jump, a slide or none.</param>
    public readonly record struct Step(double Seconds, int Sidesteps, Demand Feet)
    {
        public int Gestures => Sidesteps + (Feet == Demand.None ? 0 : 1);
    }

    /// <param name="Feet">The jump or slide that may still help.</param>
    /// <param name="Last">The row for which he last made a gesture.</param>
    readonly record struct State(int Lane, Demand Feet, double Began, double Last);

    sealed record Node(Node? Before, Step Step, double Cost);

    /// <summary>A step for each row.</summary>
    /// <param name="start">When the time on foot began.</param>
    public static List<Step> Through(IReadOnlyList<Encounter> rows, double start, Func<Step, double> cost)
    {
        var ways = Enumerable.Range(0, 3).ToDictionary(lane => new State(lane, Demand.None, start, start), static _ => new Node(null, default, 0));
        double[] closed = [start, start, start];
        foreach (var row in rows)
        {
            var next = new Dictionary<State, Node>();
            foreach (var (state, way) in ways)
                for (var lane = 0; lane < 3; lane++)
                {
                    // Where every lane is closed, something has carried him over.
                    if (row.Lanes[lane] == Demand.Leave && Array.Exists(row.Lanes, static other => other != Demand.Leave)) continue;
                    var (to, step) = Pass(state, lane, row, closed);
                    var total = way.Cost + cost(step);
                    if (!next.TryGetValue(to, out var known) || total < known.Cost) next[to] = new(way, step, total);
                }
            ways = next;
            for (var lane = 0; lane < 3; lane++)
                if (row.Lanes[lane] != Demand.None) closed[lane] = row.Time;
        }
        var steps = new List<Step>();
        for (var node = ways.Values.MinBy(way => way.Cost); node is { Before: not null }; node = node.Before) steps.Add(node.Step);
        steps.Reverse();
        return steps;
    }

    static (State To, Step Step) Pass(State state, int lane, Encounter row, double[] closed)
    {
        var demand = row.Lanes[lane];
        var isStillBusy = row.Time - state.Began < Useful;
        var isNew = demand is Demand.Jump or Demand.Slide && !(isStillBusy && state.Feet == demand);
        var since = state.Last;
        for (var crossed = state.Lane; crossed != lane;)
        {
            crossed += Math.Sign(lane - crossed);
            since = Math.Max(since, closed[crossed]);
        }
        var step = new Step(row.Time - since, Math.Abs(lane - state.Lane), isNew ? demand : Demand.None);
        var last = step.Gestures > 0 ? row.Time : Math.Max(state.Last, row.Time - Relaxed);
        return (isNew ? new(lane, demand, row.Time, last) : isStillBusy ? state with { Lane = lane, Last = last } : new(lane, Demand.None, 0, last), step);
    }
}
