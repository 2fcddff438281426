using System.Diagnostics;
using System.Text.Json;
using Scamper.Game;
using Scamper.Studio.Playing;

namespace Scamper.Bench;

/// <summary>The monkey, the killer and the shopper at length: every case in turn with ever new seeds, in one process for each core.</summary>
static class Soak
{
    const float MonkeySeconds = 600;

    /// <summary>Plays until the time is up, and then prints how long the monkey has played on each phone.</summary>
    /// <param name="word">Only cases whose names hold it are played.</param>
    /// <param name="firstSeed">The seed of the first round of every case.</param>
    public static bool Run(double minutes, string word, int firstSeed)
    {
        var rounds = new List<MonkeyReport>();
        var workers = Enumerable.Range(0, Environment.ProcessorCount)
            .Select(worker => Task.Run(() => Follow($"{minutes}", word, $"{firstSeed}", $"{worker}"))).ToArray();
        Task.WaitAll(workers);
        foreach (var phone in Launch.Phones)
            Console.WriteLine($"{phone,-10}{rounds.Where(round => round.Phone == phone).Sum(round => round.Seconds) / 3600,7:F2} game hours of the monkey");
        var failures = rounds.Count(round => round.Fault is not null);
        Console.WriteLine($"{rounds.Count} rounds, {failures} failed");
        return rounds.Count > 0 && failures == 0 && Array.TrueForAll(workers, worker => worker.Result);

        bool Follow(params string[] arguments)
        {
            using var process = Process.Start(new ProcessStartInfo("dotnet", [typeof(Soak).Assembly.Location, "soak-worker", .. arguments])
            {
                RedirectStandardOutput = true,
            })!;
            while (process.StandardOutput.ReadLine() is { } line)
            {
                var round = JsonSerializer.Deserialize<MonkeyReport>(line)!;
                if (round.Fault is not null) Console.WriteLine(round.Fault);
                lock (rounds) rounds.Add(round);
            }
            process.WaitForExit();
            return process.ExitCode == 0;
        }
    }

    /// <summary>One process's share: of all rounds, numbered from 0, those that leave this remainder. It prints a line of JSON for each.</summary>
    public static void Work(double minutes, string word, int firstSeed, int worker)
    {
        var watch = Stopwatch.StartNew();
        for (var round = worker; watch.Elapsed.TotalMinutes < minutes; round += Environment.ProcessorCount)
        {
            // Cases are made anew for each round, since they may keep state.
            Case[] all = [.. Case.All<MonkeyCase>(), .. Case.All<KillCase>(), .. Case.All<ShoppingCase>()];
            var rows = Array.FindAll(all, row => row.Name.Contains(word));
            if (rows.Length == 0) break;
            Console.WriteLine(JsonSerializer.Serialize(Play(rows[round % rows.Length], seed: firstSeed + round / rows.Length)));
        }
    }

    /// <summary>Only the monkey's report has a phone and a time.</summary>
    static MonkeyReport Play(Case row, int seed)
    {
        try
        {
            return row switch
            {
                MonkeyCase monkey => Monkey.Run(monkey, seed, MonkeySeconds),
                KillCase kill => new("", 0, Killer.Run(kill, seed)),
                _ => new("", 0, Shopper.Run((ShoppingCase)row, seed)),
            };
        }
        catch (Exception failure)
        {
            return new("", 0, $"{row.Name}, seed {seed}: {failure}");
        }
    }
}
