using Scamper.Bench;

var data = Directory.CreateTempSubdirectory("scamper-bench-");
RunBench.Run(data.FullName);
RoadBench.Run(data.FullName);
DrawingBench.Run(data.FullName);
data.Delete(true);
