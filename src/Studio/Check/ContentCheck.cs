using System.Xml;
using Scamper.Game;
using Scamper.Phone;
using Scamper.Studio.Maps;

namespace Scamper.Studio;

/// <summary>Reads all content as the game would, and fails on whatever the engine complains about.</summary>
static class ContentCheck
{
    static readonly SortedSet<string> Mistakes = new(StringComparer.Ordinal);

    /// <summary>Runs the check, or one shard of its jobs; together the shards 0 to <paramref name="shards"/> - 1 run each job once.</summary>
    public static bool Run(int shard = 0, int shards = 1) => Collect((maps, data) =>
    {
        var read = 0;
        Action[] jobs = [() => read = ReadFiles() + CheckRoads(maps, data), .. FairnessCheck.Jobs(maps, data, Watch)];
        for (var number = shard; number < jobs.Length; number += shards) jobs[number]();
        return shard > 0 ? "" : shards == 1 ? $"The content is sound: {read} files." : $"{read} files of content are sound.";
    });

    /// <summary>Checks only the roads that are called so, or whose names begin so, such as those of a scene.</summary>
    public static bool Run(string roads) => Collect((maps, data) =>
    {
        OrderCheck.Run(maps);
        maps.RemoveAll(map => map.Name != roads && !map.Name.StartsWith(roads + "_", StringComparison.Ordinal));
        if (maps.Count == 0) EngineLog.Error($"There is no road {roads}");
        CheckEachRoad(maps);
        foreach (var job in FairnessCheck.Jobs(maps, data, Watch)) job();
        return $"Sound: {string.Join(", ", maps.Select(map => map.Name))}";
    });

    /// <summary>Starts a game for a check, and prints what it has found.</summary>
    /// <param name="check">Is given all roads and a data folder, and returns what to say if there is no mistake.</param>
    static bool Collect(Func<List<RoadMap>, string, string> check)
    {
        // Mistakes are collected and printed once, so the log's own output is silenced.
        Console.SetError(TextWriter.Null);
        ModelCache.IsOn = true;
        var data = Directory.CreateTempSubdirectory("scamper-check-");
        try
        {
            _ = new HeadlessHost(Launch.Setup(data.FullName) with { Start = Watch });
            // Syntax errors in maps have been reported by the bake.
            var praise = check([.. RoadBaking.Maps()], data.FullName);
            foreach (var mistake in Mistakes) Console.WriteLine(mistake);
            if (Mistakes.Count > 0) Console.WriteLine($"The content has {Mistakes.Count} mistakes.");
            else if (praise.Length > 0) Console.WriteLine(praise);
            return Mistakes.Count == 0;
        }
        finally
        {
            Settings.Close();
            data.Delete(true);
        }
    }

    static void Watch() => EngineLog.Written += static (text, _, kind) =>
    {
        if (kind != LogKind.Information) Mistakes.Add(text);
    };

    static int ReadFiles() => ReadAll<Model>() + ReadAll<Sound>() + ReadAll<Picture>() + ReadAll<Material>() + ReadTemplates() + ReadTables();

    static int ReadAll<T>() where T : Resource, IStored<T>
    {
        foreach (var path in Content.Paths<T>())
            if (T.Endings.Count(ending => File.Exists(Path.Combine(Folders.Content, T.Folder, path + ending))) > 1)
                EngineLog.Error($"{T.Folder}/{path} is there with several endings: only one of them is used");
        return Content.LoadAll<T>("").Count;
    }

    static int ReadTemplates()
    {
        var templates = Content.LoadAll<Template>("");
        foreach (var template in templates)
            foreach (var player in template.Prototype.GetAllBelow<ClipPlayer>(inactiveToo: true))
                // A player without any clips is given its model later.
                if (player.Default is { Length: > 0 } clip && player.States.Any() && !player.Has(clip))
                    EngineLog.Error($"{template.Name}: {player.Owner} has no clip \"{clip}\"");
        return templates.Count;
    }

    static int CheckRoads(List<RoadMap> maps, string dataFolder)
    {
        OrderCheck.Run(maps);
        PoolCheck.Run(maps);
        CheckEachRoad(maps);
        BossCheck.Run(dataFolder, Watch);
        FootballCheck.Run();
        RunUpCheck.Run(maps, dataFolder, Watch);
        return maps.Count;
    }

    static void CheckEachRoad(List<RoadMap> maps)
    {
        RoadCheck.Run(maps);
        LaneCheck.Run(maps);
        HiddenHurdleCheck.Run(maps, OrderCheck.FastestPaces());
        HazardCheck.Run(maps);
        FlightCheck.Run(maps);
        StretchCheck.Run(maps);
        TakeOffCheck.Run(maps);
    }

    static int ReadTables()
    {
        var paths = Content.Paths<DataFile>().ToList();
        foreach (var path in paths)
            try
            {
                if (Content.FileOf<DataFile>(path) is { } file && file.EndsWith(".xml", StringComparison.Ordinal)) XmlFile.Load(file);
            }
            catch (XmlException failure)
            {
                EngineLog.Error($"{path}: {failure.Message}");
            }
        TableCheck.Run();
        var catalogues = new CatalogueCheck();
        catalogues.CheckTables();
        catalogues.CheckModels();
        new StoreCheck().Run();
        new PackValueCheck().Run();
        new ActivityCheck().Run();
        DrawingCheck.Run();
        SoundCheck.Run();
        PriceCheck.Run();
        ChargeCheck.Run();
        PhoneCheck.Run(PhoneFiles.Packaged);
        return paths.Count;
    }
}
