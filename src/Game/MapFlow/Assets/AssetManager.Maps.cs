using System.Runtime.CompilerServices;
using Scamper.Game.LevelData;
using Scamper.Game.Track;

namespace Scamper.Game.MapFlow;

/// <summary>The road pool: the map chain borrows each road from here, and returns it once it has been passed.</summary>
public sealed partial class AssetManager
{
    internal const string StartScene = "startScene";
    const string Segments = "Segments/";

    /// <summary>The roads of the tutorial run, in their order.</summary>
    public List<Template> GuideMapList = [];

    /// <summary>The roads of the two lessons, in their order.</summary>
    public List<Template> ropeRoadList = [], swimRoadList = [];

    /// <summary>For each scene the road on which its boss appears, and the one on which he fights.</summary>
    public List<Template> BossMapList = [];

    /// <summary>Roads between two scenes.</summary>
    public List<Template> TranslateMapList = [];

    /// <summary>For each scene the road that leads out of it.</summary>
    public List<Template> SceneTranslateList = [];

    /// <summary>For each scene the road that takes turns with that one while the next scene is loading.</summary>
    public List<Template> SceneWaitList = [];

    RoadPool roads = null!;

    /// <summary>The number of roads in the pool.</summary>
    public int IdleMaps => roads.Count;

    /// <summary>Takes a road back. The one on which a run starts is not needed again.</summary>
    public void addObject(SceneObject? obj)
    {
        if (!obj.Alive()) return;
        if (obj.Name == StartScene) obj.Destroy();
        else roads.Put(obj);
    }

    /// <summary>A road by its name, switched on; none where there is no such road.</summary>
    public SceneObject? getObject(string tag)
    {
        var road = roads.Take(tag) ?? GetRoadSystemObj(RoadName.SceneOf(tag), tag);
        road?.Active = true;
        return road;
    }

    public SceneObject? GetNormalMapById(int themeId, int id) => getObject(RoadName.Of(themeId, id));

    public SceneObject? GetBossStartMap(int themeId) => GetSpecial(BossMapList, 2 * themeId - 1);

    public SceneObject? GetBossMap(int themeId) => GetSpecial(BossMapList, 2 * themeId);

    /// <param name="curType">The number of the road, counted from 1.</param>
    public SceneObject? GetTransitionMap(int curType) => GetSpecial(TranslateMapList, curType);

    public SceneObject? GetSceneTranslateMap(int themeId) => MarkSceneTranslate(GetSpecial(SceneTranslateList, themeId));

    /// <summary>The road on which the runner waits for the next scene: another one than he is on, where the scene has two.</summary>
    public SceneObject? GetWaitingMap(int themeId, string present) =>
        SceneWaitList.ElementAtOrDefault(themeId - 1) is { } other && other.ObjectName != RoadName.Resting(present)
            ? MarkSceneTranslate(getObject(other.ObjectName)) : GetSceneTranslateMap(themeId);

    static SceneObject? MarkSceneTranslate(SceneObject? road)
    {
        road?.Get<MapNode>()?.isSceneTranslate = true;
        return road;
    }

    SceneObject? GetSpecial(List<Template> list, int number, [CallerArgumentExpression(nameof(list))] string kind = "")
    {
        var name = list.ElementAtOrDefault(number - 1)?.ObjectName;
        var road = name is null ? null : getObject(name);
        if (road is null) EngineLog.ErrorOnce($"The {kind} has no road {number}");
        return road;
    }

    Template? FindSpecial(string name)
    {
        foreach (var list in (ReadOnlySpan<List<Template>>)[GuideMapList, ropeRoadList, swimRoadList, BossMapList, TranslateMapList, SceneTranslateList, SceneWaitList])
            if (list.Find(road => road.ObjectName == name) is { } found) return found;
        return null;
    }

    /// <summary>Builds a new copy of a road from its template or its segment; null where both are missing or damaged.</summary>
    /// <param name="bundle">A folder that holds the road in the place of the usual ones.</param>
    public SceneObject? GetRoadSystemObj(int sceneID, string roadName, string? bundle = null)
    {
        var template = FindSpecial(roadName) ?? Content.Find<Template>((bundle ?? $"scene{sceneID}/") + roadName);
        var road = template?.Copy() ?? BuildRoad(roadName, bundle ?? Segments);
        if (road is null) return null;
        road.Name = roadName;
        if (road.Get<IRoad>() is not null) return road;
        EngineLog.Error($"{roadName} cannot be laid");
        road.DestroyNow();
        return null;
    }

    static SceneObject? BuildRoad(string name, string folder)
    {
        if (LoadRoadSystemSegment(name, folder) is not { } segment) return null;
        var road = new SceneObject(name);
        var model = road.AddChild("model");
        // Parked far from the runner.
        road.Position = initLocation;
        try
        {
            RoadModelConfig.CreateChunkFromSegmentGenerators(segment, road, model);
        }
        catch (Exception failure)
        {
            EngineLog.Failure(road, failure);
        }
        return road;
    }

    /// <summary>The segment of that name; none where it is missing or damaged.</summary>
    public static Segment? LoadRoadSystemSegment(string segmentName, string folder = Segments)
    {
        if (Content.Find<DataFile>(folder + segmentName) is not { } file) return null;
        try
        {
            var segment = DataSerializer.Deserialize(file.Bytes, SegmentFactory.Instance) as Segment;
            segment?.id = segmentName;
            return segment;
        }
        catch (InvalidDataException failure)
        {
            EngineLog.Error($"The segment {segmentName} is damaged: {failure.Message}");
            return null;
        }
    }
}
