using System.Collections.Concurrent;

namespace Scamper.Engine;

/// <summary>Finds resources by path, without an ending, in the content folder and then among what the build has baked.
/// Upper and lower case count.</summary>
public static class Content
{
    static readonly ConcurrentDictionary<(Type, string), Resource?> Loaded = new();
    static readonly ConcurrentDictionary<(Type, string), WeakReference<Resource>> Released = new();
    static readonly ConcurrentDictionary<(Type, string), Lock> Readers = new();

    /// <summary>The resource at a path. A missing or damaged one gives none, and one log line.</summary>
    public static T? Load<T>(string path) where T : Resource, IStored<T>
    {
        var isNew = !Loaded.ContainsKey((typeof(T), path));
        var resource = Find<T>(path);
        if (resource is null && isNew && FileOf<T>(path) is null) EngineLog.Error($"{T.Folder}/{path} is missing");
        return resource;
    }

    /// <summary>Like <see cref="Load"/>, but a missing resource is no error.</summary>
    public static T? Find<T>(string path) where T : Resource, IStored<T>
    {
        var key = (typeof(T), path);
        if (Loaded.TryGetValue(key, out var resource)) return (T?)resource;
        // Threads that want the same resource wait for the one that reads it.
        lock (Readers.GetOrAdd(key, static _ => new()))
        {
            if (Loaded.TryGetValue(key, out resource)) return (T?)resource;
            if (!Released.TryRemove(key, out var released) || !released.TryGetTarget(out resource)) resource = Read<T>(path);
            return (T?)Loaded.GetOrAdd(key, resource);
        }
    }

    /// <summary>Reads resources into the cache on all cores. Without a window it does nothing, so that no frame depends on the machine.</summary>
    public static Task Prefetch<T>(string[] paths) where T : Resource, IStored<T> =>
        GpuResources.Ready ? Task.Run(() => Parallel.ForEach(paths, path => Find<T>(path))) : Task.CompletedTask;

    /// <summary>Every resource of a kind in a folder and below it, in the order of their paths.</summary>
    public static List<T> LoadAll<T>(string folder) where T : Resource, IStored<T> =>
        [.. Paths<T>(folder).Select(Find<T>).OfType<T>()];

    /// <summary>The paths of all resources of a kind in a folder and below it.</summary>
    public static IEnumerable<string> Paths<T>(string folder = "") where T : Resource, IStored<T>
    {
        var paths = new SortedSet<string>(StringComparer.Ordinal);
        foreach (var root in Roots<T>())
        {
            var start = Path.Combine(root, folder);
            if (!Directory.Exists(start)) continue;
            foreach (var file in Directory.EnumerateFiles(start, "*", SearchOption.AllDirectories))
                if (T.Endings.Contains(Path.GetExtension(file)))
                    paths.Add(Path.ChangeExtension(Path.GetRelativePath(root, file), null).Replace('\\', '/'));
        }
        return paths;
    }

    /// <summary>The file behind a path, or none.</summary>
    public static string? FileOf<T>(string path) where T : Resource, IStored<T>
    {
        foreach (var root in Roots<T>())
            foreach (var ending in T.Endings)
                if (Path.Combine(root, path + ending) is var file && File.Exists(file)) return file;
        return null;
    }

    /// <summary>Turns the cache's references into weak ones: unused resources can be collected, and the others are not read twice.</summary>
    public static void ReleaseUnused()
    {
        foreach (var key in Loaded.Keys) Release(key);
    }

    /// <summary>The same for some templates and for all models, which their templates hold. What is unused is then collected beside the game.</summary>
    public static void ReleaseModels(IEnumerable<string> templates)
    {
        foreach (var key in templates.Select(path => (typeof(Template), path)).Concat(Loaded.Keys.Where(key => key.Item1 == typeof(Model))))
            Release(key);
        if (!GpuResources.Ready) return;
        NativeHeap.Trim();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }

    /// <summary>Stops the game to collect all garbage, and returns the free memory to the system. It does nothing without a window.</summary>
    public static void CollectGarbage()
    {
        if (!GpuResources.Ready) return;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        NativeHeap.Trim();
    }

    /// <summary>Other threads may be reading meanwhile. What is missing stays known as missing.</summary>
    static void Release((Type, string) key)
    {
        lock (Readers.GetOrAdd(key, static _ => new()))
            if (Loaded.GetValueOrDefault(key) is { } resource && Loaded.TryRemove(key, out _)) Released[key] = new(resource);
    }

    static string[] Roots<T>() where T : Resource, IStored<T> => [Path.Combine(Folders.Content, T.Folder), Path.Combine(Folders.Baked, T.Folder)];

    static T? Read<T>(string path) where T : Resource, IStored<T>
    {
        if (path.Length == 0 || FileOf<T>(path) is not { } file) return null;
        try
        {
            var resource = T.Read(file);
            resource.Name = path;
            return resource;
        }
        catch (Exception failure)
        {
            EngineLog.Error($"{file} is damaged: {failure.Message}");
            return null;
        }
    }

    [GameStart]
    internal static void Clear()
    {
        Loaded.Clear();
        Released.Clear();
    }
}
