using System.Diagnostics;
using Scamper.Bench;

const string Usage = """
    ./bench                         the figures that count
    ./bench soak [MINUTES [WORD]]   the monkey and the killer on all cores, in the cases whose names hold the word
    """;

switch (args)
{
    case []:
        PrintFigures();
        return 0;
    case ["soak", .. var rest] when double.TryParse(rest.FirstOrDefault("5"), out var minutes):
        return Soak.Run(minutes, rest.ElementAtOrDefault(1) ?? "") ? 0 : 1;
    case ["soak-worker", var minutes, var word, var worker]:
        return Soak.Work(double.Parse(minutes), word, int.Parse(worker)) ? 0 : 1;
    default:
        Console.Error.WriteLine(Usage);
        return 2;
}

static void PrintFigures()
{
    var data = Directory.CreateTempSubdirectory("scamper-bench-");
    RunBench.Run(data.FullName);
    DrawingBench.Run(data.FullName);
    Console.WriteLine($"megabytes of memory, at most    {Process.GetCurrentProcess().PeakWorkingSet64 >> 20}   (at most 500)");
    RoadBench.Run(data.FullName);
    data.Delete(true);
}
