/*
 * Turns the recorded runs of one country into figures with aims. The constructor cuts the runs
 * into passages and adds up their minutes; Print then derives rates, gaps, repeats and, after the
 * first round, the climax from these two and from the runs themselves. Blame and MostOf name the
 * roads or obstacles behind a figure. PrintVariety stands apart, as it takes the runs of all
 * rounds together.
 */
using Scamper.Studio.Playing;

namespace Scamper.Bench;

/// <summary>What the roads of one country ask in one round, with the roads that are to blame where an aim is missed.</summary>
sealed class CountryFigures
{
    /// <summary>A road that comes again within so many seconds is remembered.</summary>
    const double Remembered = 100;

    /// <summary>A round's climax is its last so many seconds, the view at its end included.</summary>
    const double Climax = 30;

    readonly List<RunRecord> runs;
    readonly List<Passage> passages;
    /// <summary>
    /// The constructor lets isOpening hold only in the first round, so the easier aims never reach
    /// a later one.
    /// </summary>
    readonly bool isFirstRound, isOpening;
    readonly double minutes;

    /// <param name="isOpening">Whether every player begins here, so that the first minute must be easy.</param>
    public CountryFigures(List<RunRecord> runs, bool isFirstRound, bool isOpening)
    {
        (this.runs, this.isFirstRound, this.isOpening) = (runs, isFirstRound, isOpening && isFirstRound);
        passages = [.. runs.SelectMany(Passage.Of)];
        // The total over all runs, by which the rates a minute are divided, so more runs don't
        // raise them.
        minutes = passages.Sum(passage => passage.Seconds) / 60;
    }

    public void Print()
    {
        PrintGestures();
        PrintFeet("jumps", passage => passage.Jumps, isOpening ? 4 : 8);
        PrintFeet("slides", passage => passage.Slides, isOpening ? 2 : 5);
        // The single worst passage decides here, not an average, and there must be at least one
        // passage.
        var tightest = passages.MinBy(passage => passage.SecondsAGesture)!;
        // Only passages below the aim are blamed, so the list stays empty when the aim is met.
        // Most other figures name their roads either way.
        Figure.AtLeast("  seconds that there are for each gesture, at least", tightest.SecondsAGesture, isFirstRound ? 0.4 : 0.2,
            Blame(passage => passage.SecondsAGesture, passage => passage.SecondsAGesture < (isFirstRound ? 0.4 : 0.2)));
        PrintGaps();
        PrintRepeats();
        if (!isFirstRound) PrintClimax();
    }

    void PrintGestures()
    {
        if (isOpening)
        {
            // Each run's first minute is rated on its own, then the rates are averaged.
            var first = runs.Average(run => Passage.GesturesAMinute(run, 0));
            Figure.AtMost("  fewest gestures in the first minute", first, 25, Blame(GestureRate, passage => passage.Road.Start < 60, descending: true));
        }
        // The first arm catches every later round, so the country matters only in the first one:
        // 20, 35, then 40 for the rest.
        var aim = runs[0].Country switch { _ when !isFirstRound => 45, 1 => 20, 2 => 35, _ => 40 };
        // Passages of 5 seconds or less count in the rate but aren't blamed for it.
        Figure.AtLeast("  fewest gestures a minute on foot", passages.Sum(passage => passage.Gestures) / minutes, aim, Blame(GestureRate, IsOrdinary));
    }

    static double GestureRate(Passage passage) => passage.Gestures / passage.Seconds * 60;

    /// <summary>Whether the runner was on foot for most of the road.</summary>
    static bool IsOrdinary(Passage passage) => passage.Seconds > 5;

    void PrintFeet(string what, Func<Passage, int> count, double aim) =>
        Figure.AtLeast($"  {what} a minute that no step aside spares", passages.Sum(count) / minutes, aim,
            Blame(passage => count(passage) / passage.Seconds * 60, IsOrdinary));

    void PrintGaps()
    {
        // The minutes are turned back into seconds: 90 empty seconds in 10 minutes make 100 * 90 /
        // 10 / 60 = 15 percent.
        Figure.AtMost("  percent of the time on foot in gaps of over 4 s", 100 * passages.Sum(passage => passage.EmptySeconds) / minutes / 60, 15,
            Blame(passage => passage.EmptySeconds, IsOrdinary, descending: true));
        // The slowest run counts. A run without a fight gives 0, and if none has one, nothing is
        // printed. A recorded fight must have an obstacle after it, or First throws.
        var afterFight = runs.Select(SecondsAfterFight).Max();
        if (afterFight > 0) Figure.AtMost("  seconds from a won fight to the next obstacle", afterFight, 25);
        // A gap may span two visits, so its middle decides where it belongs: one from 100 to 112 s
        // goes to the visit at 106 s.
        var between = runs.SelectMany(run => run.Gaps().Where(gap => run.VisitAt((gap.Start + gap.End) / 2).IsBetween)).MaxBy(gap => gap.Seconds);
        if (between is not null) Figure.AtMost("  seconds of the longest gap between two countries", between.Seconds, 10);
    }

    /// <summary>From the end of a run's fight to the first obstacle after it; 0 without a fight.</summary>
    static double SecondsAfterFight(RunRecord run) =>
        run.Spells.Find(spell => spell.Way == "fight") is { End: var end } ? run.Encounters.First(row => row.Time > end).Time - end : 0;

    void PrintRepeats()
    {
        var (again, all, twice) = (new List<string>(), 0, new List<string>());
        foreach (var run in runs)
            foreach (var (index, visit) in run.Visits.Index().Where(each => each.Item is { Plan: not null, IsOrdinary: true }))
            {
                all++;
                // Only earlier visits of the same run are searched, so a road that two runs share
                // is no repeat.
                var before = run.Visits.Take(index).Where(other => other.Plan is not null && other.Road == visit.Road).ToList();
                // Measured from start to start: a road begun at 10 s and again at 95 s comes back
                // after 85 s and counts.
                if (before.Exists(other => visit.Start - other.Start < Remembered)) again.Add(visit.Road);
                // A road right after itself is counted here as well as above, if it began less
                // than 100 s before.
                if (index > 0 && run.Visits[index - 1].Road == visit.Road) twice.Add(visit.Road);
            }
        Figure.AtMost("  percent of roads that come again within 100 s", 100.0 * again.Count / all, 3, MostOf(again));
        Figure.AtMost("  roads that follow themselves", twice.Count, 0, MostOf(twice));
    }

    /// <summary>Seconds in flights and on rides count, too: they must not take the place of the hardest roads.</summary>
    void PrintClimax()
    {
        var rows = runs.Average(run =>
        {
            // The round ends where the first stretch between two countries begins, so each run
            // must contain one.
            var end = run.Visits.Find(visit => visit.IsBetween)!.Start;
            // The end itself is left out, so a row at that very moment belongs to what follows.
            return run.Encounters.Count(row => row.Time >= end - Climax && row.Time < end);
        });
        // Rows in 30 seconds are scaled to a minute: an average of 20 gives 40, which just meets
        // the aim.
        Figure.AtLeast($"  rows of obstacles a minute in the last {Climax} s", rows * 60 / Climax, 40,
            Blame(passage => passage.RowsAMinute, passage => passage.Road is { Plan: not null, IsOrdinary: true }));
    }

    /// <summary>What holds for all rounds together.</summary>
    public static void PrintVariety(List<RunRecord> runs)
    {
        // All seconds are added up before dividing, so a long run weighs more than a short one.
        var special = runs.Sum(run => run.Spells.Where(spell => !spell.IsOnFoot).Sum(spell => spell.Seconds)) / runs.Sum(run => run.Length);
        Figure.Between("  percent of the time in other ways to move", 100 * special, 15, 35,
            string.Join(", ", runs.SelectMany(run => run.Spells).Where(spell => !spell.IsOnFoot).GroupBy(spell => spell.Way, spell => spell.Seconds)
                .OrderByDescending(way => way.Sum()).Select(way => $"{way.Key} {way.Sum() / runs.Count:0} s")));
        PrintKinds(runs);
    }

    static void PrintKinds(List<RunRecord> runs)
    {
        // Each obstacle of a row counts by itself, so a row of three adds three encounters.
        var met = runs.SelectMany(run => run.Encounters).SelectMany(row => row.Obstacles).ToList();
        var (kinds, seen) = (0, 0);
        foreach (var kind in met.CountBy(name => name).OrderByDescending(kind => kind.Value))
        {
            // Kinds are taken from the most frequent down until they hold half. With counts of 4,
            // 2, 2, 1 and 1 the half is 5: the first gives 4, the second 6, so the answer is 2. A
            // low number means that few kinds dominate.
            if (seen >= met.Count / 2.0) break;
            (kinds, seen) = (kinds + 1, seen + kind.Value);
        }
        Figure.AtLeast("  obstacles that make half of all encounters", kinds, 8, MostOf(met));
    }

    /// <summary>
    /// Names the five most frequent entries with their counts, such as "a 7, b 3"; an empty list
    /// gives an empty text.
    /// </summary>
    static string MostOf(List<string> names) =>
        string.Join(", ", names.CountBy(name => name).OrderByDescending(each => each.Value).Take(5).Select(each => $"{each.Key} {each.Value}"));

    /// <summary>The roads with the lowest averages, or the highest ones.</summary>
    string Blame(Func<Passage, double> value, Func<Passage, bool> counts, bool descending = false)
    {
        // Passages over the same road are averaged with equal weight, however long each took.
        var roads = passages.Where(counts).GroupBy(passage => passage.Road.ToString(), value).Select(road => (road.Key, Value: road.Average()));
        // At most five roads are named, the worst first, which is why the caller sets the
        // direction. Values under 2 keep two decimals, so that seconds for a gesture such as 0.35
        // stay readable.
        return string.Join(", ", (descending ? roads.OrderByDescending(road => road.Value) : roads.OrderBy(road => road.Value))
            .Take(5).Select(road => $"{road.Key} {Math.Round(road.Value, road.Value < 2 ? 2 : 0)}"));
    }
}
