namespace Scamper.Game;

static class Program
{
    static void Main()
    {
        var repository = FindContent();
        WindowHost.Run(new()
        {
            Title = "一路撒欢",
            Code = typeof(Program).Assembly,
            ContentFolder = Path.Combine(repository, "content"),
            BakedFolder = Path.Combine(repository, "baked"),
            DataFolder = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "scamper"),
            Start = () => { },
        });
    }

    /// <summary>The content lies beside the program, or above it while it is being developed.</summary>
    static string FindContent()
    {
        for (var at = AppContext.BaseDirectory; at is not null; at = Path.GetDirectoryName(at))
            if (Directory.Exists(Path.Combine(at, "content", "templates"))) return at;
        throw new DirectoryNotFoundException($"There is no content folder at or above {AppContext.BaseDirectory}");
    }
}
