namespace Scamper.Studio.Playing;

/// <summary>Kills a game after every frame of a scene, and checks the next start. A kill leaves only the data folder, so the scene
/// is played once and the folder is copied whenever a frame has changed it.</summary>
public static class Killer
{
    /// <returns>The first failure, or null.</returns>
    public static string? Run(KillCase row, int seed)
    {
        List<(int Frame, SavedFiles Files)> kills = [];
        using (var sandbox = new Sandbox())
        {
            var host = sandbox.Start(row.Setup, seed);
            row.WayIn(host);
            var first = Clock.Frame;
            Kill();
            host.Stepped += Kill;
            row.Scene(host);
            host.Step();
            if (sandbox.Errors.Count > 0) return $"{row.Name}, seed {seed}: {sandbox.Errors[0]}";
            if (kills.Count == 1) return $"{row.Name}, seed {seed}: the scene saves nothing";

            void Kill()
            {
                var files = new SavedFiles(sandbox.Folder);
                if (kills.Count == 0 || !files.IsSameAs(kills[^1].Files)) kills.Add((Clock.Frame - first, files));
            }
        }
        foreach (var (frame, files) in kills)
        {
            using var sandbox = new Sandbox();
            files.WriteTo(sandbox.Folder);
            if ((row.MustHold(sandbox.Start(row.Setup, seed)) ?? sandbox.Errors.FirstOrDefault()) is { } fault)
                return $"{row.Name}, seed {seed}, killed after frame {frame}: {fault}";
        }
        return null;
    }

    sealed class SavedFiles(string folder)
    {
        // The running game holds its lock file, which is empty.
        readonly Dictionary<string, byte[]> files = Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .Where(file => Path.GetExtension(file) != ".lock")
            .ToDictionary(file => Path.GetRelativePath(folder, file), File.ReadAllBytes);

        public bool IsSameAs(SavedFiles other) =>
            files.Count == other.files.Count && files.All(file => file.Value.AsSpan().SequenceEqual(other.files.GetValueOrDefault(file.Key)));

        public void WriteTo(string target)
        {
            foreach (var (path, bytes) in files) SafeFile.Write(Path.Combine(target, path), bytes);
        }
    }
}
