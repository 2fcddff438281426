/*
 * Chooses the benches by the command line and turns their outcome into an exit code: 0 for done, 1
 * for a failed check and 2 for arguments that match no case. The cases are tried from the top, and
 * a guard that fails lets the arguments fall through to the usage text. Those that end in
 * "-worker" take bare numbers and don't check them; two of them answer with JSON on standard
 * output.
 */
using System.Text.Json;
using Scamper.Bench;
using Scamper.Game;
using Scamper.Studio.Playing;

const string Usage = """
    ./bench                         the figures that count; "!" marks one that misses its aim
    ./bench window                  only those of the start, the menus, each country and the memory
    ./bench memory                  only the peak memory of a game played from its start
    ./bench modes                   only those of flying, riding, swimming and the other ways to move
    ./bench logic                   only those that need no window
    ./bench screens [WORD]          frame rate, draw calls and allocations of every view, or of those whose names hold the word
    ./bench online                  only those of the PKs, the tracker and a long ranking
    ./bench football                only those of the matches
    ./bench runs [COUNTRY]          what the roads ask of a player, and the roads that are to blame where an aim is missed: forest, town, mountains, snow
    ./bench damage                  starts and plays with each stored value in turn replaced by nonsense
    ./bench soak [MINUTES [WORD]]   the monkey, the killer and the shopper on all cores, in the cases whose names hold the word;
                                    a third argument is the seed to begin with, which a failure names
    ./bench days [DAYS [SEED]]      what a middling and a good player who never pay gain day by day: the middle one of three seeds, or one seed
    """;

switch (args)
{
    case []:
        Launch.ParseClipsEarly();
        // MenuBench comes first because it counts from the start of the process, so whatever ran
        // before it would add to its figure. The memory bench ignores this window and starts a
        // process of its own.
        FrameCost.InWindow(MenuBench.Run, JourneyBench.Run, ModeBench.Run, ScreenBench.Run, OnlineBench.ShowLongList, FootballBench.ShowMatch,
            (_, _) => MemoryBench.Run());
        // The window is closed by now, as InWindow disposes it before it returns.
        PrintLogic();
        return 0;
    case ["window"]:
        Launch.ParseClipsEarly();
        FrameCost.InWindow(MenuBench.Run, JourneyBench.Run, (_, _) => MemoryBench.Run());
        return 0;
    // MemoryBench.Run starts its child process with this argument. It must lead to Play: calling
    // Run here would start processes without end.
    case ["memory"]:
        FrameCost.InWindow(MemoryBench.Play);
        return 0;
    case ["modes"]:
        FrameCost.InWindow(ModeBench.Run);
        return 0;
    case ["logic"]:
        PrintLogic();
        return 0;
    case ["online"]:
        FrameCost.InWindow(OnlineBench.ShowLongList);
        OnlineBench.Run();
        return 0;
    case ["football"]:
        FrameCost.InWindow(FootballBench.ShowMatch);
        FootballBench.Run();
        return 0;
    // The bench itself runs inside the guard, so a false result ends in the usage text and exit
    // code 2.
    case ["runs", .. var rest] when rest.Length < 2 && RhythmBench.Run(rest.FirstOrDefault()):
        return 0;
    case ["runs-worker", var kind, .. var numbers]:
        Console.WriteLine(JsonSerializer.Serialize(RhythmBench.Work(kind, [.. numbers.Select(int.Parse)])));
        return 0;
    case ["damage"]:
        return DamagedSaves.TryEach() ? 0 : 1;
    case ["screens", .. var rest] when rest.Length < 2:
        FrameCost.InWindow((host, folder) => ScreenBench.PrintAll(host, folder, rest.FirstOrDefault("")));
        return 0;
    // Without arguments it soaks for 5 minutes over all cases. Minutes that aren't a number end in
    // the usage text.
    case ["soak", .. var rest] when double.TryParse(rest.FirstOrDefault("5"), out var minutes):
        // "soak 5 word 42" begins with seed 42. If the seed is missing or no number, the clock
        // gives one from 0 to 999999.
        var start = int.TryParse(rest.ElementAtOrDefault(2), out var named) ? named : (int)(Environment.TickCount64 % 1_000_000);
        return Soak.Run(minutes, rest.ElementAtOrDefault(1) ?? "", start) ? 0 : 1;
    case ["soak-worker", var minutes, var word, var firstSeed, var worker]:
        Soak.Work(double.Parse(minutes), word, int.Parse(firstSeed), int.Parse(worker));
        return 0;
    // A named seed plays once. This case needs both numbers, and a count of days below 1 falls
    // through.
    case ["days", var days, var seed] when int.TryParse(days, out var count) && count > 0 && int.TryParse(seed, out var number):
        return DaysBench.Run(count, [number]) ? 0 : 1;
    // "days" alone plays Pacing.AllDays days with the seeds 1, 2 and 3.
    case ["days", .. var rest] when rest.Length < 2 && int.TryParse(rest.FirstOrDefault($"{Pacing.AllDays}"), out var count) && count > 0:
        return DaysBench.Run(count, [1, 2, 3]) ? 0 : 1;
    case ["days-worker", var player, var days, var seed]:
        Console.WriteLine(JsonSerializer.Serialize(DaysBench.Play(player, int.Parse(days), int.Parse(seed))));
        return 0;
    default:
        Console.Error.WriteLine(Usage);
        return 2;
}

// Shared by the full run and "logic", so a bench added here appears in both.
static void PrintLogic()
{
    RunBench.Run();
    RoadBench.Run();
    PoolBench.Run();
    OnlineBench.Run();
    FootballBench.Run();
    CommandBench.Run();
}
