using Scamper.Game.MapFlow;

namespace Scamper.Game.Tools;

/// <summary>A text box with the roads of the map chain, or with the run's distance and time.</summary>
public sealed class DebugMapInfo : Component
{
    const float LineHeight = 40;

    public enum DebugType { 地图信息, 奔跑距离 }

    public DebugType type;

    /// <summary>The box hangs down from this object, one <see cref="LineHeight"/> for each line.</summary>
    public Widget box = null!;
    public Label text = null!;

    protected override void OnUpdate()
    {
        List<string> lines = MapManager.Instance is { } chain ? [.. Lines(chain)] : [];
        box.Owner.Active = lines.Count > 0;
        box.Size = box.Size with { Y = LineHeight * lines.Count };
        box.Owner.LocalPosition = new(0, -box.Size.Y / 2, 0);
        text.Text = string.Join('\n', lines);
    }

    IEnumerable<string> Lines(MapManager chain)
    {
        if (type == DebugType.奔跑距离) yield return $"当前距离: {DynamicData.RunDistance:0.00}米, 耗时: {DynamicData.RunTime:0.00}";
        if (type != DebugType.地图信息 || !chain.curMap.Alive()) yield break;
        if (chain.preMap.Alive()) yield return "上张地图名称: " + Describe(chain.preMap, chain.preMapConfig);
        yield return "当前地图名称: " + Describe(chain.curMap, chain.curMapConfig);
        if (chain.nextMap.Alive()) yield return "下张地图名称: " + Describe(chain.nextMap, chain.nextMapConfig);
    }

    static string Describe(SceneObject road, MapConfig? row) =>
        row is null ? road.Name : $"{RoadName.Of(row.sceneID, row.mapID)} 障碍: {row.obstacleID} 装饰: {row.decorationID} 速度: {row.speed}";
}
