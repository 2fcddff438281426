using Scamper.Game.Spawning;

namespace Scamper.Game.MapFlow;

/// <summary>The change of theme. A small device pools the roads of the forest and of one other theme, and swaps the latter here.</summary>
public sealed partial class AssetManager
{
    /// <summary>Set once the scene's rows are used up and its scene-change road has been handed out.</summary>
    bool isSceneMapFinished;

    /// <summary>Gets the roads of a theme ready, a little in each frame, and then tells the theme switcher.</summary>
    public void RemoveAndLoadSceneMap(int next) => this.StartRoutine(RemoveAndLoadMapAsset(next));

    /// <summary>Cancels a reload, so that it cannot report to a later run.</summary>
    internal void StopReloading()
    {
        this.StopRoutine(nameof(RemoveAndLoadMapAsset));
        isSceneMapFinished = false;
        SceneLoadManager.self?.Reset();
    }

    /// <summary>The road that follows a scene's last row; none where the rows go on at once, in this scene or the next.</summary>
    SceneObject? LeaveScene(MapManager chain)
    {
        var (order, scene) = (chain.mapRandom, chain.mapRandom.CountryId);
        if (SceneLoadManager.self is not { } switcher || order.mapContentArrList.Count == 1)
        {
            order.SetMapContentToFirst(order.SceneID);
            return null;
        }
        if (GetSceneTranslateMap(scene) is { } road)
        {
            switcher.startLoading = isSceneMapFinished = true;
            return road;
        }
        // Without a road to wait on, the change can't wait for the reload: its roads are made as they are needed.
        switcher.ChangeScene(Theme.After(scene));
        StopReloading();
        return chain.ThemeChange.BeginTransition();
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
