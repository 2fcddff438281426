using System.Diagnostics;
using System.Text.Json;
using Scamper.Studio.Playing;

namespace Scamper.Bench;

/// <summary>Weeks of play without paying, for three seeds side by side. The seed with the middle income is printed and judged.</summary>
static class DaysBench
{
    static readonly int[] Seeds = [1, 2, 3];

    public static bool Run(int days)
    {
        var workers = Array.ConvertAll(Seeds, seed => Process.Start(
            new ProcessStartInfo("dotnet", [typeof(DaysBench).Assembly.Location, "days-worker", $"{days}", $"{seed}"]) { RedirectStandardOutput = true })!);
        var outputs = Array.ConvertAll(workers, worker => worker.StandardOutput.ReadToEnd());
        foreach (var worker in workers) worker.WaitForExit();
        if (Array.Exists(workers, worker => worker.ExitCode != 0)) return false;
        var reports = outputs.Select(text => JsonSerializer.Deserialize<Report>(text)!).OrderBy(report => Pacing.Coins(report.Days)).ToList();
        foreach (var report in reports) Console.WriteLine($"seed {report.Seed}: {Pacing.Coins(report.Days)} coins");
        return Print(reports[reports.Count / 2]);
    }

    /// <summary>Plays one seed in this process.</summary>
    public static Report Play(int days, int seed)
    {
        using var career = new Career(seed);
        while (career.Days.Count < days) career.PlayDay();
        return new(seed, career.AfterTenMinutes!, career.Days);
    }

    public static bool Print(Report report)
    {
        Console.WriteLine($"\nseed {report.Seed}\nday  runs  metres   coins  points  gained");
        foreach (var (index, day) in report.Days.Index())
            Console.WriteLine($"{index + 1,3}{day.Runs,6}{day.Metres,8}{day.Income.Values.Sum(),8}{day.AtEnd.Points,8}  {string.Join(", ", day.Gained)}");
        Console.WriteLine("\ncoins by source");
        foreach (var (source, coins) in report.Days.SelectMany(day => day.Income).AggregateBy(entry => entry.Key, 0, (sum, entry) => sum + entry.Value))
            Console.WriteLine($"  {source,-16}{coins,8}  {(float)coins / Pacing.Coins(report.Days),4:P0}");
        var last = report.Days[^1].AtEnd;
        Console.WriteLine($"\nin the end: {last.Roles} roles, {last.Pets} pets, {last.Pairs} pairs, {last.Share:P0} of all that can be bought\n");
        var aims = Pacing.Judge(report.AfterTenMinutes, report.Days).ToList();
        foreach (var (aim, isMet) in aims) Console.WriteLine($"{(isMet ? "met   " : "MISSED")}  {aim}");
        return aims.TrueForAll(aim => aim.IsMet);
    }

    public sealed record Report(int Seed, Belongings AfterTenMinutes, List<Day> Days);
}
