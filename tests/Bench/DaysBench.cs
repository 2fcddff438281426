using System.Diagnostics;
using System.Text.Json;
using Scamper.Studio.Playing;

namespace Scamper.Bench;

/// <summary>Weeks of play without paying, for all players and seeds side by side. Of each player, the seed with the middle income is printed and judged.</summary>
static class DaysBench
{
    public static bool Run(int days, int[] seeds)
    {
        var workers = Learner.All.SelectMany(player => seeds, (player, seed) => Process.Start(
            new ProcessStartInfo("dotnet", [typeof(DaysBench).Assembly.Location, "days-worker", player.Name, $"{days}", $"{seed}"])
            {
                RedirectStandardOutput = true,
            })!).ToList();
        var outputs = workers.ConvertAll(worker => worker.StandardOutput.ReadToEnd());
        foreach (var worker in workers) worker.WaitForExit();
        if (workers.Exists(worker => worker.ExitCode != 0)) return false;
        var reports = outputs.ConvertAll(text => JsonSerializer.Deserialize<Report>(text)!).ToLookup(report => report.Player);
        return Array.TrueForAll(Array.ConvertAll(Learner.All, player => PrintMiddle([.. reports[player.Name]])), isMet => isMet);
    }

    /// <summary>Plays one seed in this process.</summary>
    public static Report Play(string player, int days, int seed)
    {
        using var career = new Career(Learner.All.Single(learner => learner.Name == player), seed);
        while (career.Days.Count < days) career.PlayDay();
        return new(player, seed, career.AfterTenMinutes!, career.Days);
    }

    static bool PrintMiddle(List<Report> reports)
    {
        reports.Sort((one, other) => Pacing.Coins(one.Days).CompareTo(Pacing.Coins(other.Days)));
        Console.WriteLine($"\nA {reports[0].Player} player");
        foreach (var report in reports)
            Console.WriteLine($"seed {report.Seed}: {Pacing.Coins(report.Days)} coins, {string.Join(" / ", Pacing.Weeks(report.Days).Select(Pacing.Coins))} by week");
        return Print(reports[reports.Count / 2]);
    }

    static bool Print(Report report)
    {
        Console.WriteLine($"\nseed {report.Seed}\nday  runs  metres   coins  points  gained");
        foreach (var (index, day) in report.Days.Index())
            Console.WriteLine($"{index + 1,3}{day.Runs,6}{day.Metres,8}{day.Income.Values.Sum(),8}{day.AtEnd.Points,8}  {string.Join(", ", day.Gained)}");
        Console.WriteLine("\ncoins by source");
        foreach (var (source, coins) in report.Days.SelectMany(day => day.Income).AggregateBy(entry => entry.Key, 0, (sum, entry) => sum + entry.Value))
            Console.WriteLine($"  {source,-16}{coins,8}  {(float)coins / Pacing.Coins(report.Days),4:P0}");
        var last = report.Days[^1].AtEnd;
        Console.WriteLine($"\nin the end: {last.Roles} roles, {last.Pets} pets, {last.Pairs} pairs, {last.Share:P0} of all that can be bought, {last.Honey} jars of honey\n");
        var aims = Pacing.Judge(report.AfterTenMinutes, report.Days).ToList();
        foreach (var (aim, isMet) in aims) Console.WriteLine($"{(isMet ? "met   " : "MISSED")}  {aim}");
        return aims.TrueForAll(aim => aim.IsMet);
    }

    public sealed record Report(string Player, int Seed, Belongings AfterTenMinutes, List<Day> Days);
}
