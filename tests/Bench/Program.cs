using Scamper.Bench;

var data = Directory.CreateTempSubdirectory("scamper-bench-");
RoadBench.Run(data.FullName);
DrawingBench.Run(data.FullName);
data.Delete(true);
