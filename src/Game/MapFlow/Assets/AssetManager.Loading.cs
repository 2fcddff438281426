/*
 * Fills the stores of coins and roads in routines that OnLoadImageSucess starts. LoadSceneAsset
 * sets off the preloading of roads and the SpawnManager's own loading side by side, and waits
 * until both have cleared their flags. It then adds the guide and transition roads and hands over
 * to the meta-game, or starts the run itself. The coins have no flag, so nothing waits for them.
 */
using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Game.MapFlow;

/// <summary>Loads all that a run needs, spread over frames so that the loading screen stays responsive.</summary>
public sealed partial class AssetManager
{
    const int RoadsInAFrame = 3, CoinsInAFrame = 30;

    /// <summary>
    /// Both start true and are cleared once, by OnSpawnManagerLoaded and at the end of
    /// PreloadingAllRoads.
    /// </summary>
    bool SpawnManagerLoading = true, isRoadLoading = true;

    /// <summary>Whether the roads, and all that stands on them, are ready.</summary>
    public bool IsLoadingComplete() => !SpawnManagerLoading && !isRoadLoading;

    public void OnLoadImageSucess()
    {
        this.StartRoutine(InitCoin());
        this.StartRoutine(LoadSceneAsset());
    }

    public void OnSpawnManagerLoaded() => SpawnManagerLoading = false;

    IEnumerator<Wait> InitCoin()
    {
        for (var i = 0; i < PreLoadCoinNum && PropCoin is not null; i++)
        {
            PutbackCoin(PropCoin.CopyTo(initLocation));
            // The first pause comes after a single coin, at i = 0, and the next ones after every
            // 30 more.
            if (i % CoinsInAFrame == 0) yield return Wait.Frame;
        }
    }

    IEnumerator<Wait> LoadSceneAsset()
    {
        yield return Wait.Frame;
        this.StartRoutine(PreloadingAllRoads(RoadsToLoad()));
        yield return Wait.Frame;
        if (SpawnManager.Instance is { } objects) objects.Init(OnSpawnManagerLoaded);
        else
        {
            EngineLog.Error("The scene has no SpawnManager: roads will be empty");
            // No callback will come without a SpawnManager, so the flag is cleared here; otherwise
            // the wait below would never end.
            OnSpawnManagerLoaded();
        }
        while (!IsLoadingComplete()) yield return Wait.Frame;

        // IsGuide is checked again for each road, so the copying stops if the guide ends
        // meanwhile.
        for (var i = 0; i < GuideMapList.Count && MobbleGameManager.IsGuide; i++)
        {
            addObject(GuideMapList[i].Copy());
            yield return Wait.Frame;
        }
        foreach (var road in SceneTranslateList.Concat(SceneWaitList)) addObject(road.Copy());
        for (var i = 0; i < TranslateMapList.Count; i++)
        {
            addObject(TranslateMapList[i].Copy());
            yield return Wait.Frame;
            if (LoadingUI.instance.Alive()) LoadingUI.instance.SetProgressValue(0.95f + 0.05f * i / TranslateMapList.Count);
        }
        if (MobbleGameManager.Meta is { } game) game.LoadSceneAsset();
        else StartAlone();
        // Collect the garbage of loading now, rather than during the run.
        Content.ReleaseUnused();
        Content.CollectGarbage();
    }

    /// <summary>Starts the run of a game scene that has no meta-game.</summary>
    static void StartAlone()
    {
        // The state is made ready before the map, camera and runner are set up, and the run begins
        // last. The map is required, while the camera and the runner may be absent.
        RunState.MakeReady();
        MapManager.Instance!.Init();
        CameraFollow.self?.Init();
        PlayerControl.self?.StartGame();
        RunState.Begin();
    }

    /// <summary>
    /// Low quality narrows only the main order to the current scene; the two special orders, where
    /// present, add all their roads.
    /// </summary>
    static RoadCopies RoadsToLoad()
    {
        var wanted = new RoadCopies();
        var chain = MapManager.Instance!;
        if (QualityManager.isLow) chain.mapRandom.GetCurrentSceneMapID(wanted);
        else chain.mapRandom.GetAllMapID(wanted);
        foreach (var order in (ReadOnlySpan<MapRandom?>)[chain.hitBallMapRandom, chain.dribbleMapRandom])
        {
            if (!order.Alive()) continue;
            var more = new RoadCopies();
            order.GetAllMapID(more);
            wanted.Merge(more);
        }
        return wanted;
    }

    /// <summary>Preloads from one bundle for each scene: the folder "Map/road" and its number, among the templates and among the segments.</summary>
    public IEnumerator<Wait> LoadMapBunldes(RoadCopies sceneLoadMaps) => PreloadingAllRoads(sceneLoadMaps, bundles: "Map/road");

    IEnumerator<Wait> PreloadingAllRoads(RoadCopies sceneLoadMaps, string? bundles = null)
    {
        // The total counts different roads, not copies, and so does done.
        int total = sceneLoadMaps.Values.Sum(maps => maps.Count), done = 0;
        // All templates are requested together, and the routine waits for them before it makes the
        // first copy.
        var reading = Content.Prefetch<Template>(
            [.. from scene in sceneLoadMaps from id in scene.Value.Keys select $"scene{scene.Key}/{RoadName.Of(scene.Key, id)}"]);
        while (!reading.IsCompleted) yield return Wait.Frame;
        foreach (var (scene, maps) in sceneLoadMaps)
            foreach (var info in maps.Values)
            {
                var name = RoadName.Of(scene, info.mapID);
                // With bundles "Map/road", scene 3 is read from "Map/road3/".
                if (!LoadRoad(scene, name, info.num, bundles is null ? null : $"{bundles}{scene}/"))
                {
                    ZeltoLog.Error($"Scene{scene}/{name} 不存在！");
                    // A missing road is not counted in done, so the progress then ends a little
                    // short, but loading goes on.
                    continue;
                }
                if (++done % RoadsInAFrame != 0) continue;
                // The bar runs from 0.3 to 0.75: 30 of 60 roads give 0.3 + 0.45 * 30 / 60 = 0.525.
                if (LoadingUI.instance is { Running: true } screen) screen.SetProgressValue(0.3f + 0.45f * done / total);
                yield return Wait.Frame;
            }
        // Reached even when roads were missing, so that LoadSceneAsset does not wait forever.
        isRoadLoading = false;
    }

    /// <summary>
    /// Stores the wanted number of copies and returns false at the first that cannot be had; copies
    /// added before that stay. Zero copies count as success without a look at the road.
    /// </summary>
    bool LoadRoad(int scene, string name, int copies, string? bundle = null)
    {
        for (; copies > 0; copies--)
        {
            if (GetRoadSystemObj(scene, name, bundle) is not { } road) return false;
            addObject(road);
        }
        return true;
    }
}
