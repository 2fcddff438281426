namespace Scamper.Studio.Playing;

/// <summary>What a run asked on one road, while the runner was on foot.</summary>
/// <param name="EmptySeconds">Within gaps that are longer than <see cref="LongestBreath"/>.</param>
/// <param name="Gestures">The fewest that get one through.</param>
/// <param name="Jumps">Those that no step aside spares.</param>
/// <param name="Slides">Those that no step aside spares.</param>
/// <param name="SecondsAGesture">The least time that there is for each gesture, for whoever keeps to the easiest way.</param>
/// <param name="RowsAMinute">Rows of obstacles, in all the time on the road, that in flights and on rides included.</param>
public sealed record Passage(
    Visit Road, double Seconds, double EmptySeconds, int Gestures, int Jumps, int Slides, double SecondsAGesture, double RowsAMinute)
{
    public const double LongestBreath = 4;

    public static List<Passage> Of(RunRecord run)
    {
        var gaps = run.Gaps().Where(gap => gap.Seconds > LongestBreath).ToList();
        var onFoot = run.Spells.FindAll(spell => spell.IsOnFoot);
        var fewestGestures = Steps(run, step => step.Gestures);
        // A step aside costs so little that it is taken wherever it spares a jump or a slide.
        var fewestJumps = Steps(run, step => step.Feet == Demand.None ? step.Sidesteps / 1000.0 : 1);
        // The high power makes one hurried gesture worse than many calm ones.
        var calmest = Steps(run, step => Math.Pow(step.Gestures / step.Seconds, 4));
        return [.. run.Visits.Select((road, i) =>
        {
            var end = i + 1 < run.Visits.Count ? run.Visits[i + 1].Start : run.Length;
            return new Passage(road, onFoot.Sum(Within), gaps.Sum(Within), fewestGestures[i].Sum(step => step.Gestures),
                fewestJumps[i].Count(step => step.Feet == Demand.Jump), fewestJumps[i].Count(step => step.Feet == Demand.Slide),
                calmest[i].Where(step => step.Gestures > 0).Select(step => step.Seconds / step.Gestures).DefaultIfEmpty(double.MaxValue).Min(),
                run.Encounters.Count(row => row.Visit == i) / (end - road.Start) * 60);

            double Within(Spell spell) => Math.Max(0, Math.Min(end, spell.End) - Math.Max(road.Start, spell.Start));
        })];
    }

    /// <summary>The fewest gestures in one minute of a run, for each minute on foot.</summary>
    /// <param name="minute">Counted from 0.</param>
    public static double GesturesAMinute(RunRecord run, int minute)
    {
        var (from, to) = (minute * 60.0, minute * 60.0 + 60);
        var seconds = run.Spells.Where(spell => spell.IsOnFoot).Sum(spell => Math.Max(0, Math.Min(to, spell.End) - Math.Max(from, spell.Start)));
        var gestures = Walk(run, step => step.Gestures).Where(each => each.Row.Time >= from && each.Row.Time < to).Sum(each => each.Step.Gestures);
        return gestures / seconds * 60;
    }

    /// <summary>The steps of the way that costs least, by road.</summary>
    static ILookup<int, EasiestWay.Step> Steps(RunRecord run, Func<EasiestWay.Step, double> cost) =>
        Walk(run, cost).ToLookup(each => each.Row.Visit, each => each.Step);

    static IEnumerable<(Encounter Row, EasiestWay.Step Step)> Walk(RunRecord run, Func<EasiestWay.Step, double> cost) =>
        from rows in run.Encounters.GroupBy(row => row.Spell)
        from each in rows.Zip(EasiestWay.Through([.. rows], run.Spells[rows.Key].Start, cost))
        select each;
}
