using System.Reflection;

[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Scamper.Tests;

/// <summary>A fresh game without a window, in folders of its own, that collects what is written to the log.</summary>
public sealed class TestGame : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("scamper-").FullName;
    QuietHost host;

    /// <param name="content">Files for the content folder: path and text. None of them: the project's own content.</param>
    public TestGame(params (string Path, string Text)[] content)
    {
        foreach (var (path, text) in content)
        {
            var file = Path.Combine(folder, "content", path);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllText(file, text);
        }
        UsesOwnContent = content.Length > 0;
        host = Start();
    }

    /// <summary>Presses, swipes and types.</summary>
    public QuietHost Player => host;

    public List<string> Errors { get; } = [];
    public string DataFolder => Path.Combine(folder, "data");
    bool UsesOwnContent { get; }

    /// <summary>The folder that holds the solution.</summary>
    public static string Repository { get; } = FindRepository();

    public void Step(int frames = 1, float seconds = QuietHost.FrameTime) => host.Step(frames, seconds);

    public void Run(float seconds, float frameTime = QuietHost.FrameTime) => host.Run(seconds, frameTime);

    /// <summary>Starts again with what the last game left in its data folder.</summary>
    public void Restart() => host = Start();

    QuietHost Start()
    {
        Errors.Clear();
        return new(new()
        {
            Title = "test",
            Code = typeof(Game.RandomGenerator).Assembly,
            FurtherCode = [Assembly.GetExecutingAssembly()],
            ContentFolder = Path.Combine(UsesOwnContent ? folder : Repository, "content"),
            BakedFolder = Path.Combine(UsesOwnContent ? folder : Repository, "baked"),
            DataFolder = DataFolder,
            Seed = 1,
            Start = () => EngineLog.Written += (text, _, kind) =>
            {
                if (kind == LogKind.Error) Errors.Add(text);
            },
        });
    }

    public void Dispose() => Directory.Delete(folder, true);

    static string FindRepository()
    {
        var at = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(at, "Scamper.slnx"))) at = Path.GetDirectoryName(at)!;
        return at;
    }
}
