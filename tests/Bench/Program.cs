using System.Diagnostics;
using Scamper.Bench;

var data = Directory.CreateTempSubdirectory("scamper-bench-");
RunBench.Run(data.FullName);
DrawingBench.Run(data.FullName);
Console.WriteLine($"megabytes of memory, at most    {Process.GetCurrentProcess().PeakWorkingSet64 >> 20}   (at most 500)");
RoadBench.Run(data.FullName);
data.Delete(true);
