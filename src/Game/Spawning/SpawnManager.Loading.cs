using System.Xml;
using Scamper.Game.MapFlow;

namespace Scamper.Game.Spawning;

/// <summary>Fills the pool before a run, as the lists of the level order say, a few things in each frame.</summary>
public sealed partial class SpawnManager
{
    const int ThingsInAFrame = 30;
    const string Obstacles = "障碍物/", Decorations = "装饰物/";

    /// <summary>How many coins to have ready.</summary>
    public int CoinNum = 50;

    /// <summary>Where a level order has no list, all templates are found by their names.</summary>
    public bool isStringMode;

    // On small devices: the templates of the first scene, which are never unloaded, with the counts of their copies.
    readonly Dictionary<string, ResourceLoadInfo> firstSceneBuidNames = [];
    readonly Dictionary<int, ResourceLoadInfo> firstSceneObstacleIDs = [];

    // Counts the things made or destroyed, so that loading can yield after every few.
    int handled;

    static string ListName => MapManager.Instance!.mapRandom.Owner.Name;

    /// <summary>Fills the pool, and calls back when that is done.</summary>
    public void Init(Action? callback)
    {
        objectDicPool.Clear();
        this.StartRoutine(LoadAsset(callback));
    }

    /// <summary>On small devices: exchanges what only the last scene needed for what another one needs.</summary>
    public Routine LoadPreloadingData(int sceneID) => this.StartRoutine(LoadPreloadingDataCoroutine(sceneID));

    IEnumerator<Wait> LoadAsset(Action? callback)
    {
        for (var i = 0; i < CoinNum && pickups is [{ } coin, ..]; i++)
        {
            PutbackSpawnObject(coin.CopyTo(Parking));
            if (i % ThingsInAFrame == 0) yield return Wait.Frame;
        }
        handled = 0;
        var list = ReadList(QualityManager.isLow ? ListName + "_1" : ListName);
        var loading = list is not null ? LoadList(list, QualityManager.isLow) : isStringMode ? LoadByName() : null;
        while (loading?.MoveNext() == true) yield return loading.Current;
        yield return Wait.Frame;
        callback?.Invoke();
    }

    static PreloadingData? ReadList(string name)
    {
        try
        {
            return XMLReader<PreloadingData>.ImportXMLDataInPlayingMode("PreloadingData/" + name);
        }
        catch (Exception failure) when (failure is FormatException or XmlException)
        {
            EngineLog.Error($"PreloadingData/{name} is damaged: {failure.Message}");
            return null;
        }
    }

    IEnumerator<Wait> LoadByName()
    {
        // Reading the files takes longer than all else here, so all processors share it.
        var paths = prefabNames.Select(name => Obstacles + name).Concat(buildNames.Select(name => Decorations + name));
        Parallel.ForEach(paths, path => Content.Find<Template>(path));
        (List<string>, List<Template?>, string)[] lists = [(prefabNames, prefabs, Obstacles), (buildNames, builds, Decorations)];
        foreach (var (names, templates, folder) in lists)
        {
            templates.Clear();
            foreach (var name in names)
            {
                templates.Add(name.Length > 0 ? Content.Load<Template>(folder + name) : null);
                if (name.Length > 0 && ++handled % ThingsInAFrame == 0) yield return Wait.Frame;
            }
        }
    }

    IEnumerator<Wait> LoadPreloadingDataCoroutine(int sceneID)
    {
        if (ReadList(sceneID == 0 ? ListName : ListName + "_" + sceneID) is not { } list) yield break;
        handled = 0;
        foreach (var name in objectDicPool.Keys.ToArray())
            while (!CheckResouceRecycle(name) && objectDicPool[name].TryDequeue(out var obj))
            {
                if (obj.Alive()) obj.Destroy();
                if (++handled % ThingsInAFrame == 0) yield return Wait.Frame;
            }
        for (var loading = LoadList(list, false); loading.MoveNext();) yield return loading.Current;
    }

    /// <summary>Whether copies of that name stay when another scene comes.</summary>
    public bool CheckResouceRecycle(string name) => firstSceneBuidNames.ContainsKey(name) || firstSceneObstacleIDs.ContainsKey(GetObstacleID(name));

    /// <summary>Takes over the templates of a list, beside those of the first scene, and makes the copies that are still missing. The run goes on
    /// with the old templates until all new ones are there.</summary>
    IEnumerator<Wait> LoadList(PreloadingData list, bool isFirstScene)
    {
        List<string> newBuildNames = [.. firstSceneBuidNames.Keys];
        List<Template?> newBuilds = [.. firstSceneBuidNames.Values.Select(known => known.prefab)];
        foreach (var entry in list.buildDataList)
        {
            if (!firstSceneBuidNames.TryGetValue(entry.buildName, out var known))
            {
                known = new(Content.Find<Template>(Decorations + entry.buildName), 0);
                newBuildNames.Add(entry.buildName);
                newBuilds.Add(known.prefab);
                if (isFirstScene) firstSceneBuidNames.Add(entry.buildName, known);
            }
            if (known.prefab is null) ZeltoLog.Error("装饰物[" + entry.buildName + "]不在对象池中");
            for (var making = MakeCopies(known, entry.buildName, entry.count); making.MoveNext();) yield return making.Current;
        }

        List<Template?> newPrefabs = [.. new Template?[prefabNames.Count]];
        foreach (var (id, known) in firstSceneObstacleIDs) newPrefabs[id - 1] = known.prefab;
        foreach (var entry in list.obstacleDataList)
        {
            var id = entry.obstacleID;
            if (id < 1 || id > newPrefabs.Count)
            {
                ZeltoLog.Error("障碍物[" + id + "]不在对象池中");
                continue;
            }
            if (!firstSceneObstacleIDs.TryGetValue(id, out var known))
            {
                known = new(Content.Find<Template>(Obstacles + prefabNames[id - 1]), 0);
                newPrefabs[id - 1] = known.prefab;
                if (isFirstScene) firstSceneObstacleIDs.Add(id, known);
            }
            if (known.prefab is null) ZeltoLog.Error("障碍物[" + id + "]在对象池中为空");
            for (var making = MakeCopies(known, prefabNames[id - 1], entry.count); making.MoveNext();) yield return making.Current;
        }
        buildNames = newBuildNames;
        builds = newBuilds;
        prefabs = newPrefabs;
    }

    IEnumerator<Wait> MakeCopies(ResourceLoadInfo known, string name, int count)
    {
        for (; known.prefab is not null && known.count < count; known.count++)
        {
            var copy = known.prefab.CopyTo(Parking);
            copy.Name = name;
            PutbackSpawnObject(copy);
            if (++handled % ThingsInAFrame == 0) yield return Wait.Frame;
        }
    }
}
