using Scamper.Game.Spawning;

namespace Scamper.Game.MapFlow;

/// <summary>The change of theme. A small device pools the roads of the forest and of one other theme, and swaps the latter here.</summary>
public sealed partial class AssetManager
{
    /// <summary>Gets the roads of a theme ready, a little in each frame, and then tells the theme switcher.</summary>
    public void RemoveAndLoadSceneMap(int next) => this.StartRoutine(RemoveAndLoadMapAsset(next));

    /// <summary>Cancels a reload, so that it cannot report to a later run.</summary>
    internal void StopReloading()
    {
        this.StopRoutine(nameof(RemoveAndLoadMapAsset));
        SceneLoadManager.self?.Reset();
    }

    IEnumerator<Wait> RemoveAndLoadMapAsset(int nextThemeId)
    {
        var order = MapManager.Instance!.mapRandom;
        if (QualityManager.isLow && SpawnManager.Instance is { } objects) yield return Wait.For(objects.LoadPreloadingData(nextThemeId));
        var leftBehind = QualityManager.isLow ? order.GetAllSceneID().Except([Theme.Forest, nextThemeId]).ToArray() : [];
        foreach (var name in roads.Names.Where(IsUnneeded).ToArray())
            while (roads.Take(name) is { } road)
            {
                road.Destroy();
                yield return Wait.Frame;
            }
        if (QualityManager.isLow && order.ListOf(nextThemeId) is { } list)
        {
            Content.ReleaseUnused();
            foreach (var info in order.GetSceneMapID(list)[nextThemeId].Values)
            {
                var name = RoadName.Of(nextThemeId, info.mapID);
                while (roads.CountOf(name) < info.num && LoadRoad(nextThemeId, name, 1)) yield return Wait.Frame;
            }
        }
        SceneLoadManager.self?.OnSceneMapLoaded();

        bool IsUnneeded(string name) => IsBossRoad(name) || leftBehind.Contains(RoadName.SceneOf(name)) && FindSpecial(name) is null;
    }

    bool IsBossRoad(string name) => BossMapList.Exists(road => road.ObjectName == name);
}
