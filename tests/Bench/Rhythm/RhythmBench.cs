using System.Diagnostics;
using System.Text.Json;
using Scamper.Game.MapFlow;
using Scamper.Studio.Playing;

namespace Scamper.Bench;

/// <summary>What the roads ask of a player, measured in runs of the bots: in each country in its first round and in later ones,
/// along a whole run, and in a beginner's first three runs. Each kind of run is played in a process of its own.</summary>
static class RhythmBench
{
    const int Seeds = 6, Beginners = 20, FirstRunsOfEach = 3, HurtSeconds = 120;

    /// <summary>Two runs can differ by over 30 gestures in the same minute, so a few would judge the draw and not the roads.</summary>
    const int Journeys = 32;

    static readonly string[] Countries = ["forest", "town", "mountains", "snow"];

    /// <summary>The later minutes of a run that have an aim of their own.</summary>
    static readonly (int Minute, int Least)[] Minutes = [(5, 35), (9, 45), (10, 45)];

    /// <summary>The runs of a country in one round, and how often players are hurt there in a minute.</summary>
    public sealed record Report(List<RunRecord> Runs, double GoodHurts, double BeginnerHurts);

    /// <param name="word">A country, by name or number; all of them and the whole run without one.</param>
    public static bool Run(string? word)
    {
        var country = word is null ? 0 : int.TryParse(word, out var number) ? number : Array.IndexOf(Countries, word) + 1;
        // An unknown country prints the usage.
        if (word is not null && country is < Theme.Forest or > Theme.Snow) return false;
        using var places = new SemaphoreSlim(Math.Max(1, Environment.ProcessorCount / 2));
        var reports = (from each in word is null ? [Theme.Forest, Theme.Town, Theme.Mountains, Theme.Snow] : (int[])[country]
            select (Country: each, First: Play<Report>("country", each, 1), Later: Play<Report>("country", each, 0))).ToList();
        var journeys = word is null ? Play<List<RunRecord>>("journeys") : null;
        var firstRuns = country > Theme.Forest ? [] : Enumerable.Range(1, Beginners).Select(seed => Play<List<double>>("first-runs", seed)).ToList();

        foreach (var (each, first, later) in reports)
        {
            Print(each, first.Result, isFirstRound: true);
            Print(each, later.Result, isFirstRound: false);
            Console.WriteLine($"\n{Countries[each - 1]}, both rounds");
            CountryFigures.PrintVariety([.. first.Result.Runs, .. later.Result.Runs]);
            SharedBeats.Print(each);
        }
        if (journeys is not null) PrintMinutes(journeys.Result);
        if (firstRuns.Count > 0) PrintFirstRuns(firstRuns.ConvertAll(runs => runs.Result));
        return true;

        async Task<T> Play<T>(params object[] arguments)
        {
            await places.WaitAsync();
            try
            {
                using var worker = Process.Start(new ProcessStartInfo("dotnet",
                    [typeof(RhythmBench).Assembly.Location, "runs-worker", .. arguments.Select(argument => $"{argument}")]) { RedirectStandardOutput = true })!;
                var text = await worker.StandardOutput.ReadToEndAsync();
                return JsonSerializer.Deserialize<T>(text[(text.TrimEnd().LastIndexOf('\n') + 1)..])!;
            }
            finally
            {
                places.Release();
            }
        }
    }

    /// <summary>Plays one kind of run in this process.</summary>
    public static object Work(string kind, params int[] numbers)
    {
        if (kind == "first-runs") return FirstRuns.Play(numbers[0], FirstRunsOfEach);
        using var runs = new RecordedRuns(kind == "journeys" ? Theme.Forest : numbers[0], isFirstRound: kind == "journeys" || numbers[1] == 1);
        if (kind == "journeys") return Enumerable.Range(1, Journeys).Select(seed => runs.For(Minutes[^1].Minute * 60, seed)).ToList();
        return new Report([.. Enumerable.Range(1, Seeds).Select(runs.ThroughTheCountry)], HurtsOf(Skill.Good), HurtsOf(Skill.Beginner));

        double HurtsOf(Skill skill) => Enumerable.Range(1, Seeds / 2).Average(seed => runs.HurtsAMinute(skill, seed, HurtSeconds));
    }

    static void Print(int country, Report report, bool isFirstRound)
    {
        Console.WriteLine($"\n{Countries[country - 1]}, {(isFirstRound ? "first round" : "later rounds")}, {report.Runs.Average(run => run.Length):0} s");
        new CountryFigures(report.Runs, isFirstRound, country == Theme.Forest).Print();
        Figure.Plain("  hurts a minute of a good player", report.GoodHurts);
        Figure.Plain("  hurts a minute of a beginner", report.BeginnerHurts);
    }

    static void PrintMinutes(List<RunRecord> journeys)
    {
        Console.WriteLine("\na run through the countries");
        foreach (var (minute, least) in Minutes)
            Figure.AtLeast($"  fewest gestures a minute on foot, in minute {minute}",
                journeys.Average(run => Passage.GesturesAMinute(run, minute - 1)), least);
    }

    static void PrintFirstRuns(List<List<double>> players)
    {
        Console.WriteLine("\na beginner's first runs, with lessons");
        for (var run = 0; run < FirstRunsOfEach; run++) Figure.Plain($"  seconds of run {run + 1} (the median)", Median(players.Select(runs => runs[run])));
        Figure.Plain("  seconds of all of them (the median)", Median(players.SelectMany(runs => runs)));
    }

    static double Median(IEnumerable<double> values)
    {
        var sorted = values.Order().ToList();
        return (sorted[(sorted.Count - 1) / 2] + sorted[sorted.Count / 2]) / 2;
    }
}
