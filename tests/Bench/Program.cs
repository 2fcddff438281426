using System.Diagnostics;
using Scamper.Bench;

var data = Directory.CreateTempSubdirectory("scamper-bench-");
RunBench.Run(data.FullName);
RoadBench.Run(data.FullName);
DrawingBench.Run(data.FullName);
Console.WriteLine($"megabytes of memory, at most    {Process.GetCurrentProcess().PeakWorkingSet64 >> 20}   (at most 500)");
data.Delete(true);
