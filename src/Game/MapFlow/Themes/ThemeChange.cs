namespace Scamper.Game.MapFlow;

/// <summary>Leads the chain from one country into the next.</summary>
public sealed class ThemeChange(MapManager manager)
{
    SceneObject? toysDoorObj;

    // Whether the road that leads out of the scene has been laid, since the scene's rows are used up.
    bool isSceneMapFinished;

    /// <summary>The new theme's roads are ready, so the transition road comes next.</summary>
    public bool isShowTranslate { get; private set; }

    /// <summary>How often this profile has gone on to the mountains or the snow, counted up to 2.</summary>
    public static int PlayFlyTimer
    {
        get => PlayerUtils.GetInt("PlayFlyTimer", 0);
        set => PlayerUtils.Save("PlayFlyTimer", value);
    }

    public void ShowTranslateMap() => isShowTranslate = true;

    /// <summary>Advances the chain as the start of a road would, but lays the scene-change road of a theme next.</summary>
    public void AddTranslateMap(int themeId)
    {
        if (!manager.nextMap.Alive()) return;
        manager.Roads.Advance();
        manager.totalMapCount++;
        manager.Lay(ChainRoad.Of(AssetManager.self!.GetSceneTranslateMap(themeId)) ?? manager.Chooser.GetNextMap());
    }

    /// <summary>The road that follows a scene's last row; none before that, and where the rows go on at once, in this scene or the next.</summary>
    public SceneObject? LeaveScene()
    {
        var order = manager.mapRandom;
        var hasLeft = isSceneMapFinished;
        isSceneMapFinished = false;
        if (hasLeft || !order.IsSceneMapFinished()) return null;
        if (SceneLoadManager.self is not { } switcher || order.mapContentArrList.Count == 1)
        {
            order.SetMapContentToFirst(order.SceneID);
            return null;
        }
        if (AssetManager.self!.GetSceneTranslateMap(order.CountryId) is { } road)
        {
            switcher.startLoading = isSceneMapFinished = true;
            return road;
        }
        // Without a road to wait on, the change can't wait for the reload: its roads are made as they are needed.
        switcher.ChangeScene(Theme.After(order.CountryId));
        AssetManager.self.StopReloading();
        return BeginTransition();
    }

    /// <summary>Another scene-change road, while the next theme is loading; otherwise none.</summary>
    public SceneObject? GetWaitingRoad() =>
        SceneLoadManager.self is { startLoading: true } ? AssetManager.self!.GetWaitingMap(manager.mapRandom.CountryId, manager.curMap?.Name ?? "") : null;

    /// <summary>Moves the level order on to the new theme, and gives the road that leads there; none where there is no such road.</summary>
    public SceneObject? BeginTransition()
    {
        var order = manager.mapRandom;
        var themeId = manager.themeId;
        var transition = Theme.Transition(order.CountryId, themeId);
        isShowTranslate = false;
        manager.totalMapCount = 0;
        order.SetMapContentToFirst(order.ListOf(themeId) ?? order.SceneID);
        if (themeId is Theme.Mountains or Theme.Snow && PlayFlyTimer <= 1) PlayFlyTimer++;
        return transition > 0 ? AssetManager.self!.GetTransitionMap(transition) : null;
    }

    /// <summary>Puts the door onto the first road of the snow country.</summary>
    public void ShowToySceneDoor(Ground ground)
    {
        if (toysDoorObj.Alive() || manager.toysCityDoor is null || RoadName.SceneOf(ground.Owner.Name) != Theme.Snow) return;
        toysDoorObj = manager.toysCityDoor.Copy();
        toysDoorObj.Get<ToySceneDoor>()!.OnStart(ground);
    }

    public void DestroyToySceneDoor()
    {
        if (!toysDoorObj.Alive()) return;
        toysDoorObj.HideAndDestroy();
        toysDoorObj = null;
    }

    /// <summary>Cancels any change, at the start and at the end of a run.</summary>
    public void Forget()
    {
        AssetManager.self!.StopReloading();
        isShowTranslate = false;
        isSceneMapFinished = false;
        DestroyToySceneDoor();
    }
}
