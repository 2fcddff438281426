/*
 * Turns what the game's own exporter writes about each level order into XML tables of pool counts
 * for buildings and obstacles. Lists only names the tables and their sources; the first table
 * whose bytes are asked for runs Export, which starts the game in a sandbox, and the others read
 * from the same dictionary. Within Export, Complete fills each table up with zero counts, except
 * for what ForeignTo rules out. Lists and Export must form the same names, or the lookup of a
 * table fails.
 */
using System.Text;
using Scamper.Game;
using Scamper.Game.MapFlow;
using Scamper.Game.Spawning;
using Scamper.Game.Tools;
using Scamper.Studio.Maps;
using Scamper.Studio.Playing;

namespace Scamper.Studio;

/// <summary>Bakes the pool-size lists of the level orders that the template "Tools/PoolLists" contains.</summary>
public static class PoolLists
{
    const string Exporter = "Tools/PoolLists", Folder = "PreloadingData";

    [BakedList]
    public static IEnumerable<Baked> Lists()
    {
        string[] orders = [.. XmlFile.Load(TemplateFile.Of(Exporter)).Elements("Template").Select(order => TemplateFile.Of((string)order.Attribute("path")!))];
        string[] sources = [.. orders, .. ((string[])[Exporter, "scenes/Game", "Spawning/SpawnManager"]).Select(TemplateFile.Of)];
        // One export serves all lists. Each list names it in its own code, so that a change of the exporter bakes the list anew.
        Dictionary<string, byte[]>? lists = null;
        // The lambdas capture both variables, so they live as long as one call of Lists.
        // EnsureInitialized creates the gate itself and sets the lists only if Export returns;
        // after an exception the next table tries again.
        object? gate = null;
        // An order named A with two rows gives A, A_1 and A_2. The query is deferred, so the order
        // files are read while the result is enumerated.
        return
            from order in orders.Select(XmlFile.Load)
            let name = (string)order.Attribute("name")!
            from list in order.Descendants(nameof(MapRandom.mapContentArrList)).Select((_, i) => $"{name}_{i + 1}").Prepend(name)
            select new Baked($"tables/{Folder}/{list}.xml", () => LazyInitializer.EnsureInitialized(ref lists, ref gate, Export)[list], sources)
            {
                Stage = BakeStage.Lists,
            };
    }

    public static void Print()
    {
        foreach (var path in Content.Paths<DataFile>(Folder))
        {
            var list = XMLReader<PreloadingData>.ImportXMLDataInPlayingMode(path)!;
            var obstacles = Content.Load<Template>("Spawning/SpawnManager")!.Prototype.Get<SpawnManager>()!.prefabNames;
            Console.WriteLine(path);
            foreach (var entry in list.buildDataList) Console.WriteLine($"  {entry.buildName}, {entry.count}");
            // Obstacle IDs count from 1: ID 1 is prefabNames[0].
            foreach (var entry in list.obstacleDataList) Console.WriteLine($"  {obstacles[entry.obstacleID - 1]}, {entry.count}");
        }
    }

    static Dictionary<string, byte[]> Export()
    {
        using var sandbox = new Sandbox();
        sandbox.Start(folder => Launch.Empty(folder) with { Start = static () => Scenes.Load("Game") });
        var exporter = Content.Load<Template>(Exporter)!.Copy().Get<PreloadingResources>()!;
        exporter.Folder = sandbox.Folder;
        exporter.AddMapRandomInfoOneKey();
        var (lists, roads) = (new Dictionary<string, byte[]>(), RoadFiles.Names().Select(RoadLayout.Read).OfType<RoadLayout>().ToList());
        foreach (var order in exporter.mapRandomList.Select(info => info.mapRandom!))
        {
            var name = order.Owner.Name;
            // An order fails if a calculation that is switched on returns false; one that is
            // switched off isn't run.
            if (exporter.isPreloadAll && !exporter.Calculate(order, name) || exporter.isPreloadStep && !exporter.CalculateSteps(order, name))
                throw new InvalidOperationException($"The level order {name} cannot be exported");
            if (exporter.isPreloadAll) Complete(name, []);
            if (!exporter.isPreloadStep) continue;
            foreach (var (i, list) in order.mapContentArrList.Index()) Complete($"{name}_{i + 1}", ForeignTo(list, order, roads));
        }
        return lists;

        // The pool has no template for what a list does not name, so all else that a run can ask for is added with the count 0.
        void Complete(string name, HashSet<PoolKey> foreign)
        {
            // Reads back the exporter's file, so this has to happen before the sandbox is
            // disposed.
            var (pool, list) = (SpawnManager.Instance!, new XMLReader<PreloadingData>(sandbox.Folder, name + ".xml").ImportXMLDataInEditorMode()!);
            foreach (var build in pool.buildNames.Except(list.buildDataList.ConvertAll(entry => entry.buildName)))
                if (!foreign.Contains(new(build))) list.buildDataList.Add(new() { buildName = build });
            // With 5 prefabs and entries for 2 and 4, the IDs 1, 3 and 5 are added unless foreign.
            // ConvertAll copies the IDs first, so the list can grow during the loop.
            foreach (var id in Enumerable.Range(1, pool.prefabNames.Count).Except(list.obstacleDataList.ConvertAll(entry => entry.obstacleID)))
                if (!foreign.Contains(new(null, id))) list.obstacleDataList.Add(new() { obstacleID = id });
            lists[name] = [.. Encoding.UTF8.Preamble, .. Encoding.UTF8.GetBytes(XmlRecords.Write(list))];
        }
    }

    /// <summary>What only the roads of the other row lists ask for. Any other road, such as a transition or a detour, can be laid under every list.</summary>
    static HashSet<PoolKey> ForeignTo(MapContentArr list, MapRandom order, List<RoadLayout> roads)
    {
        // GetSceneMapID takes the row's number counted from 1. A row without an entry for its
        // scene adds no roads.
        var others = (
            from other in order.mapContentArrList
            where other.SceneID != list.SceneID
            from road in order.GetSceneMapID(order.mapContentArrList.IndexOf(other) + 1).GetValueOrDefault(other.SceneID, []).Keys
            select RoadName.Of(other.SceneID, road)).ToHashSet();
        var keys = roads.SelectMany(road => road.Keys, (road, key) => (IsOther: others.Contains(road.Name), Key: key))
            .ToLookup(use => use.IsOther, use => use.Key);
        // One use outside the other rows is enough to keep a key: if another row's road asks for
        // K1 and K2, and a transition for K2, only K1 is foreign.
        return [.. keys[true].Except(keys[false])];
    }
}
