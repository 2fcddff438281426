using System.Collections.Concurrent;
using System.Diagnostics;
using System.Reflection;
using System.Security.Cryptography;
using System.Text;

namespace Scamper.Studio;

/// <summary>Makes what is described in code, but only what has changed since the last time.</summary>
public static class Bakery
{
    const string LedgerName = "ledger.txt", Unfinished = "unfinished";

    /// <summary>What a run has done.</summary>
    public sealed record Report(string[] Made, string[] Removed, string[] Failed);

    /// <summary>Brings a folder up to date with all descriptions in the given code.</summary>
    public static Report Bake(Assembly code, string folder, Action<int, int>? progress = null) => Bake(
        code.GetTypes().SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)),
        folder, progress);

    /// <summary>Brings a folder up to date with those of the given methods that describe something.</summary>
    /// <param name="progress">Told after each file how many are done, and of how many.</param>
    public static Report Bake(IEnumerable<MethodInfo> descriptions, string folder, Action<int, int>? progress = null)
    {
        Directory.CreateDirectory(folder);
        var ledger = ReadLedger(folder);
        var things = (
            from method in descriptions.AsParallel()
            from attribute in method.GetCustomAttributes<BakedAttribute>()
            from thing in attribute.Files(method)
            select (Thing: thing, Key: KeyOf(method, thing))).ToArray();
        // A list is made from all roads, so their keys are part of its own.
        var roads = string.Concat(things.Where(each => each.Thing.Stage == BakeStage.Roads).Select(each => each.Key).Order(StringComparer.Ordinal));
        foreach (ref var each in things.AsSpan())
            if (each.Thing.Stage == BakeStage.Lists) each.Key = KeyOf(SHA256.HashData(Encoding.UTF8.GetBytes(each.Key + roads)));
        if (things.GroupBy(each => each.Thing.Path).FirstOrDefault(group => group.Count() > 1) is { } same)
            throw new InvalidOperationException($"{same.Key} is described {same.Count()} times");

        var stale = things.Where(each => ledger.GetValueOrDefault(each.Thing.Path) != EntryOf(each.Thing, each.Key)).ToArray();
        // Files are marked as unfinished first, so that an interrupted bake makes them again.
        foreach (var each in stale) ledger[each.Thing.Path] = Unfinished;
        if (stale.Length > 0) WriteLedger(folder, ledger);

        var failed = new List<string>();
        var done = 0;
        foreach (var stage in stale.GroupBy(each => each.Thing.Stage).OrderBy(stage => stage.Key)) MakeAll(stage);

        var removed = ledger.Keys.Except(things.Select(each => each.Thing.Path)).ToArray();
        foreach (var path in removed)
        {
            if (Path.Combine(folder, path) is var file && File.Exists(file)) File.Delete(file);
            ledger.Remove(path);
        }
        if (stale.Length + removed.Length > 0) WriteLedger(folder, ledger);
        return new([.. stale.Select(each => each.Thing.Path).Except(failed)], removed, [.. failed]);

        // Load balancing hands the files out one by one, since their costs differ widely.
        void MakeAll(IEnumerable<(Baked Thing, string Key)> things) => Parallel.ForEach(Partitioner.Create(things.ToArray(), loadBalance: true), each =>
        {
            var isMade = TryMake(each.Thing, folder);
            lock (ledger)
            {
                if (isMade) ledger[each.Thing.Path] = EntryOf(each.Thing, each.Key);
                else failed.Add(each.Thing.Path);
                progress?.Invoke(++done, stale.Length);
            }
        });

        // The length tells a file that was cut off or deleted from the one that was baked.
        string EntryOf(Baked thing, string key) => new FileInfo(Path.Combine(folder, thing.Path)) is { Exists: true } file ? $"{key}:{file.Length}" : key;
    }

    static string KeyOf(MethodInfo method, Baked thing)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(CodeKey.Of(method));
        hash.AppendData(Encoding.UTF8.GetBytes(string.Concat(method.GetCustomAttributesData())));
        hash.AppendData(CodeKey.Of(thing.Make.Method));
        foreach (var source in thing.Sources) hash.AppendData(SHA256.HashData(File.ReadAllBytes(source)));
        return KeyOf(hash.GetHashAndReset());
    }

    static string KeyOf(byte[] hash) => Convert.ToHexString(hash)[..32];

    static bool TryMake(Baked thing, string folder)
    {
        var watch = Stopwatch.StartNew();
        try
        {
            var bytes = thing.Make();
            SafeFile.Write(Path.Combine(folder, thing.Path), bytes);
            EngineLog.Info($"baked {thing.Path}, {bytes.Length / 1024} KB, {watch.ElapsedMilliseconds} ms");
            return true;
        }
        catch (Exception failure)
        {
            EngineLog.Failure(thing.Path, failure);
            return false;
        }
    }

    static void WriteLedger(string folder, Dictionary<string, string> ledger)
    {
        var lines = ledger.OrderBy(line => line.Key, StringComparer.Ordinal).Select(line => $"{line.Value} {line.Key}\n");
        SafeFile.Write(Path.Combine(folder, LedgerName), string.Concat(lines));
    }

    static Dictionary<string, string> ReadLedger(string folder)
    {
        var file = Path.Combine(folder, LedgerName);
        // What a damaged line stood for is made again.
        return File.Exists(file)
            ? File.ReadLines(file).Select(line => line.Split(' ', 2)).Where(parts => parts.Length == 2).ToDictionary(parts => parts[1], parts => parts[0])
            : [];
    }
}
