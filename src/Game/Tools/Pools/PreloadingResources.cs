using Scamper.Game.MapFlow;
using Scamper.Game.Spawning;

namespace Scamper.Game.Tools;

public sealed class MapRandomInfo
{
    public MapRandom? mapRandom;
    public bool buildStatic = true;
}

/// <summary>The exporter of pool-size lists: for a level order, the most copies of each pooled object that any three consecutive roads need.</summary>
public sealed class PreloadingResources : Component
{
    /// <summary>Chains that one thread simulates in a piece.</summary>
    const int Batch = 512;

    [ZeltoInspectorButton("一键获取MapRandom", nameof(AddMapRandomInfoOneKey))]
    public List<MapRandomInfo> mapRandomList = [];

    /// <summary>Whether one list is wanted for each whole level order, and one for each of its row lists.</summary>
    public bool isPreloadAll = true, isPreloadStep;

    /// <summary>The cap on every count in the list of a row list; below 0 there is none.</summary>
    public int maxLoadCount = -1;

    // A road that could not be read, and a row that could not be used, are cached as null.
    readonly Dictionary<string, RoadLayout?> segmentDict = [];
    readonly Dictionary<(int Scene, int Map, int Obstacles, int Decorations, float Speed), int> turnNumbers = [];
    readonly List<RoadTurn?> turns = [];
    readonly OrderedDictionary<PoolKey, int> counts = [];

    /// <summary>Where the lists are written.</summary>
    public string Folder { get; set; } = "";

    /// <summary>Takes the level orders that stand directly below this object.</summary>
    public void AddMapRandomInfoOneKey() =>
        mapRandomList =
            [.. Owner.Children.Select(child => child.Get<MapRandom>()).OfType<MapRandom>().Select(order => new MapRandomInfo { mapRandom = order })];

    /// <summary>Exports one list for a whole level order. False, with nothing written, after a logged failure.</summary>
    public bool Calculate(MapRandom? mapRandom, string fileName) =>
        mapRandom is null || mapRandom.mapContentArrList.Count == 0
        || Export(mapRandom, mapRandom.mapContentArrList, withDribbling: true, fileName, isStep: false);

    /// <summary>Exports a list for each row list, numbered from 1. It stops, with false, at the first one that fails.</summary>
    public bool CalculateSteps(MapRandom? mapRandom, string fileName) =>
        mapRandom?.mapContentArrList.Index()
            .All(list => Export(mapRandom, [list.Item], list.Index == 0, $"{fileName}_{list.Index + 1}", isStep: true)) ?? true;

    public void ExportXML(string name, bool isStep)
    {
        var list = new PreloadingData();
        foreach (var (key, needed) in counts)
        {
            var count = isStep && maxLoadCount >= 0 ? Math.Min(needed, maxLoadCount) : needed;
            if (key.BuildName is { } build) list.buildDataList.Add(new() { buildName = build, count = count });
            else list.obstacleDataList.Add(new() { obstacleID = key.ObstacleID, count = count });
        }
        new XMLReader<PreloadingData>(Folder, name + ".xml").ExportXMLDataInEditorMode(list);
    }

    public void Clear()
    {
        segmentDict.Clear();
        turnNumbers.Clear();
        turns.Clear();
        counts.Clear();
    }

    bool Export(MapRandom order, List<MapContentArr> lists, bool withDribbling, string name, bool isStep)
    {
        Clear();
        int[][] rows = [.. from list in lists from row in list.mapContents select GetMapConfigInRow(order, list.SceneID, row)];
        var chains =
            from r in Enumerable.Range(0, rows.Length)
            from cur in rows[r]
            from next in rows[(r + 1) % rows.Length]
            from last in rows[(r + 2) % rows.Length]
            select (cur, next, last);
        var distinct = chains.Concat(withDribbling ? CalculateWorldCupRandom() : []).Distinct().ToArray();
        var isSound = !turns.Contains(null);
        if (isSound)
        {
            Simulate(distinct);
            ExportXML(name, isStep);
        }
        Clear();
        return isSound;
    }

    /// <summary>The football detour's chains: each of its roads three times.</summary>
    IEnumerable<(int, int, int)> CalculateWorldCupRandom() =>
        MapManager.Instance!.dribbleMapRandom is { mapContentArrList: [var list, ..] } order
            ? list.mapContents.SelectMany(row => GetMapConfigInRow(order, list.SceneID, row)).Select(turn => (turn, turn, turn))
            : [];

    /// <summary>The roads that a row can yield, as numbers in <see cref="turns"/>.</summary>
    int[] GetMapConfigInRow(MapRandom order, int scene, MapContent row)
    {
        if (row.type == MapType.指定) return [NumberOf(scene, row)];
        if (row.type == MapType.随机) return [.. order.mapLib[row.mapID - 1].GetMapContentArray(row.speed).Select(road => NumberOf(scene, road))];
        EngineLog.Info($"存在不可用类型({row.type}), 目前预加载仅支持指定和随机，当前类型已跳过!");
        return [];
    }

    int NumberOf(int scene, MapContent row)
    {
        var key = (scene, row.mapID, row.obstacleID, row.decorationID, row.speed);
        if (turnNumbers.TryAdd(key, turns.Count)) turns.Add(ReadSegment(scene, row.mapID) is { } road ? RoadTurn.Of(road, row) : null);
        return turnNumbers[key];
    }

    RoadLayout? ReadSegment(int sceneID, int roadID)
    {
        var name = RoadName.Of(sceneID, roadID);
        return segmentDict.TryGetValue(name, out var known) ? known : segmentDict[name] = RoadLayout.Read(name);
    }

    /// <summary>Every chain starts with all copies idle, so chains are independent and can be walked on all cores.</summary>
    void Simulate((int Cur, int Next, int Last)[] chains)
    {
        var distances = MapManager.Instance!;
        var batches = chains.Chunk(Batch).AsParallel().AsOrdered().Select(batch =>
        {
            var simulation = new ChainSimulation(distances);
            foreach (var (cur, next, last) in batch) simulation.CalculateSegment(turns[cur]!, turns[next]!, turns[last]!);
            return simulation.Peaks;
        });
        foreach (var peaks in batches)
            foreach (var (key, peak) in peaks) counts[key] = Math.Max(counts.GetValueOrDefault(key), peak);
    }
}
