using System.Collections.Concurrent;
using System.Diagnostics;
using System.Reflection;
using System.Security.Cryptography;
using System.Text;

namespace Scamper.Studio;

/// <summary>Makes what is described in code, but only what has changed since the last time.</summary>
public static class Bakery
{
    /// <summary>What a run has done.</summary>
    public sealed record Report(string[] Made, string[] Removed, string[] Failed);

    /// <summary>Told after each file how many of its stage are done, and of how many.</summary>
    public delegate void Progress(BakeStage stage, int done, int all);

    /// <summary>Brings a folder up to date with all descriptions in the given code.</summary>
    public static Report Bake(Assembly code, string folder, Progress? progress = null) => Bake(
        code.GetTypes().SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)),
        folder, progress);

    /// <summary>Brings a folder up to date with those of the given methods that describe something.</summary>
    public static Report Bake(IEnumerable<MethodInfo> descriptions, string folder, Progress? progress = null)
    {
        Directory.CreateDirectory(folder);
        var ledger = new Ledger(folder);
        var things = (
            from method in descriptions.AsParallel()
            from attribute in method.GetCustomAttributes<BakedAttribute>()
            from thing in attribute.Files(method)
            select (Method: method, Thing: thing)).ToArray();
        if (things.GroupBy(each => each.Thing.Path).FirstOrDefault(group => group.Count() > 1) is { } same)
            throw new InvalidOperationException($"{same.Key} is described {same.Count()} times");

        string[] roads = [.. things.Where(each => each.Thing.Stage == BakeStage.Roads).Select(each => Path.Combine(folder, each.Thing.Path))];
        var (made, failed) = (new List<string>(), new List<string>());
        // A stage is looked at once the earlier ones are done, since what they have baked can be among its sources.
        foreach (var stage in things.GroupBy(each => each.Thing.Stage).OrderBy(stage => stage.Key))
        {
            var sources = new SourceKeys();
            // Every list is made from all roads.
            var shared = sources.Of(stage.Key == BakeStage.Lists ? roads : []);
            var stale = (
                from each in stage.AsParallel()
                let key = KeyOf(each.Method, each.Thing, [.. shared, .. sources.Of(each.Thing.Sources)])
                where !ledger.IsCurrent(each.Thing.Path, key)
                select (each.Thing, Key: key)).ToArray();
            if (stale.Length > 0) MakeAll(stage.Key, stale);
        }
        var removed = ledger.RemoveAllBut(things.Select(each => each.Thing.Path));
        if (removed.Length > 0) ledger.Save();
        return new([.. made], removed, [.. failed]);

        void MakeAll(BakeStage stage, (Baked Thing, string Key)[] stale)
        {
            ledger.Begin(stale.Select(each => each.Thing.Path));
            var done = 0;
            // Load balancing hands the files out one by one, since their costs differ widely.
            Parallel.ForEach(Partitioner.Create(stale, loadBalance: true), each =>
            {
                var isMade = TryMake(each.Thing, folder);
                lock (ledger)
                {
                    if (isMade) ledger.Finish(each.Thing.Path, each.Key);
                    (isMade ? made : failed).Add(each.Thing.Path);
                    progress?.Invoke(stage, ++done, stale.Length);
                }
            });
            ledger.Save();
        }
    }

    static string KeyOf(MethodInfo method, Baked thing, byte[] sources)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(CodeKey.Of(method));
        hash.AppendData(Encoding.UTF8.GetBytes(string.Concat(method.GetCustomAttributesData())));
        hash.AppendData(CodeKey.Of(thing.Make.Method));
        hash.AppendData(sources);
        return Convert.ToHexString(hash.GetHashAndReset())[..32];
    }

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
}
