namespace Scamper.Game.Runner;

/// <summary>Counts how often the runner has met each kind of thing in a run.</summary>
/// <param name="first">The count after the first meeting.</param>
sealed class Tally(int first)
{
    readonly Dictionary<int, int> counts = [];

    public int Of(int id) => counts.GetValueOrDefault(id);

    public void Add(int id) => counts[id] = counts.TryGetValue(id, out var count) ? count + 1 : first;

    public void Clear() => counts.Clear();
}
