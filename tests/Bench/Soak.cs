using System.Diagnostics;
using Scamper.Studio.Playing;

namespace Scamper.Bench;

/// <summary>The monkey, the killer and the shopper at length: every case in turn with ever new seeds, in one process for each core.</summary>
static class Soak
{
    const float MonkeySeconds = 600;

    /// <param name="word">Only cases whose names hold it are played.</param>
    public static bool Run(double minutes, string word)
    {
        var workers = Enumerable.Range(0, Environment.ProcessorCount)
            .Select(worker => Process.Start("dotnet", [typeof(Soak).Assembly.Location, "soak-worker", $"{minutes}", word, $"{worker}"]))
            .ToList();
        workers.ForEach(worker => worker.WaitForExit());
        return workers.TrueForAll(worker => worker.ExitCode == 0);
    }

    /// <summary>One process's share: of all rounds, numbered from 0, those that leave this remainder.</summary>
    public static bool Work(double minutes, string word, int worker)
    {
        var (watch, played, failures) = (Stopwatch.StartNew(), 0, 0);
        for (var round = worker; watch.Elapsed.TotalMinutes < minutes; round += Environment.ProcessorCount, played++)
        {
            // Cases are made anew for each round, since they may keep state.
            Case[] all = [.. Case.All<MonkeyCase>(), .. Case.All<KillCase>(), .. Case.All<ShoppingCase>()];
            var rows = Array.FindAll(all, row => row.Name.Contains(word));
            if (rows.Length == 0) break;
            if (Play(rows[round % rows.Length], seed: 1 + round / rows.Length) is not { } failure) continue;
            failures++;
            Console.WriteLine(failure);
        }
        Console.WriteLine($"worker {worker}: {played} rounds, {failures} failed");
        return played > 0 && failures == 0;
    }

    static string? Play(Case row, int seed)
    {
        try
        {
            return row switch
            {
                MonkeyCase monkey => Monkey.Run(monkey, seed, MonkeySeconds),
                KillCase kill => Killer.Run(kill, seed),
                _ => Shopper.Run((ShoppingCase)row, seed),
            };
        }
        catch (Exception failure)
        {
            return $"{row.Name}, seed {seed}: {failure}";
        }
    }
}
