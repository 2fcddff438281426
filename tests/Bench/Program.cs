using Scamper.Bench;

var data = Directory.CreateTempSubdirectory("scamper-bench-");
DrawingBench.Run(data.FullName);
data.Delete(true);
