using Scamper.Game.Tools;

namespace Scamper.Game.Track;

/// <summary>Knows the lightmaps of the scene's roads. It stands on the object "Baking"; scenes without lightmaps have none.</summary>
public sealed class RoadBakingReceiver : Component
{
    static RoadBakingReceiver? instance;

    /// <summary>By the name of the road.</summary>
    public readonly Dictionary<string, List<RoadBakingData>> roadBakingDic = [];

    public static RoadBakingReceiver? Instance => instance.Alive() ? instance : instance = Scenes.Find("Baking")?.Get<RoadBakingReceiver>();

    public RoadBakingData? GetRoadBakingData(string roadName, int buildId) =>
        roadBakingDic.GetValueOrDefault(roadName)?.Find(record => record.buildId == buildId);

    /// <summary>For authors: captures the assignments of the built roads below this object, and destroys those roads.</summary>
    public void SaveData()
    {
        ClearData();
        foreach (var road in Owner.Children.ToArray())
        {
            if (road.Get<RoadBakingTools>() is { } tools) Capture(road, tools.buildId, tools.FindPlan());
            road.DestroyNow();
        }
    }

    public void ClearData() => roadBakingDic.Clear();

    public static bool CheckBakingExist(List<RoadBakingData> list, int buildId) => list.Exists(record => record.buildId == buildId);

    /// <summary>The assignments of the meshes below the road's child "model".</summary>
    public static LightmapBakingData[] GetRoadBakingData(SceneObject road) => road.FindPath("model") is { } model ? AssignmentsBelow(model) : [];

    /// <summary>The assignments of each decoration of a plan that has any meshes.</summary>
    public static LightmapBakingArrayData[] GetBuildBakingData(SceneObject build) =>
        [.. build.Children.Select(AssignmentsBelow).Where(all => all.Length > 0).Select(all => new LightmapBakingArrayData { lightmapBakingData = all })];

    /// <summary>Gives the meshes below a road's child "model" the assignments of a record. Meshes without an entry get no lightmap.</summary>
    public static void Apply(RoadBakingData? record, SceneObject? road)
    {
        foreach (var (i, view) in (road?.FindPath("model")?.GetAllBelow<MeshView>() ?? []).Index())
            if (record?.roadBakingData?.ElementAtOrDefault(i) is { } entry)
            {
                view.LightmapIndex = entry.lightmapIndex;
                view.LightmapScaleOffset = entry.lightmapTilingOffset;
            }
            else view.LightmapIndex = -1;
    }

    protected override void OnCreated() => instance = this;

    void Capture(SceneObject road, int id, SceneObject? plan)
    {
        if (plan is null) return;
        if (!roadBakingDic.TryGetValue(road.Name, out var records)) roadBakingDic[road.Name] = records = [];
        if (CheckBakingExist(records, id)) EngineLog.Error(road.Name + "的第" + id + "个装饰已存在，忽略");
        else records.Add(new() { buildId = id, roadBakingData = GetRoadBakingData(road), buildBakingData = GetBuildBakingData(plan) });
    }

    static LightmapBakingData[] AssignmentsBelow(SceneObject top) =>
        [.. top.GetAllBelow<MeshView>()
            .Select(view => new LightmapBakingData { lightmapIndex = view.LightmapIndex, lightmapTilingOffset = view.LightmapScaleOffset })];
}
