namespace Scamper.Studio;

/// <summary>Remembers the key with which each file of a folder was baked.</summary>
sealed class Ledger
{
    const string Name = "ledger.txt", Unfinished = "unfinished";

    readonly string folder;
    readonly Dictionary<string, string> entries;

    public Ledger(string folder)
    {
        this.folder = folder;
        var file = Path.Combine(folder, Name);
        // What a damaged line stood for is made again.
        entries = File.Exists(file)
            ? File.ReadLines(file).Select(line => line.Split(' ', 2)).Where(parts => parts.Length == 2).ToDictionary(parts => parts[1], parts => parts[0])
            : [];
    }

    public bool IsCurrent(string path, string key) => entries.GetValueOrDefault(path) == EntryOf(path, key);

    /// <summary>Marks files as unfinished before they are made, so that an interrupted bake makes them again.</summary>
    public void Begin(IEnumerable<string> paths)
    {
        foreach (var path in paths) entries[path] = Unfinished;
        Save();
    }

    public void Finish(string path, string key) => entries[path] = EntryOf(path, key);

    /// <summary>Deletes the files that are no longer described.</summary>
    public string[] RemoveAllBut(IEnumerable<string> described)
    {
        string[] removed = [.. entries.Keys.Except(described)];
        foreach (var path in removed)
        {
            if (Path.Combine(folder, path) is var file && File.Exists(file)) File.Delete(file);
            entries.Remove(path);
        }
        return removed;
    }

    public void Save()
    {
        var lines = entries.OrderBy(entry => entry.Key, StringComparer.Ordinal).Select(entry => $"{entry.Value} {entry.Key}\n");
        SafeFile.Write(Path.Combine(folder, Name), string.Concat(lines));
    }

    /// <summary>The length tells a file that was cut off or deleted from the one that was baked.</summary>
    string EntryOf(string path, string key) => new FileInfo(Path.Combine(folder, path)) is { Exists: true } file ? $"{key}:{file.Length}" : key;
}
