namespace Scamper.Game.MapFlow;

/// <summary>Leads the chain from one country into the next.</summary>
public sealed partial class MapManager
{
    /// <summary>The template of the <see cref="ToySceneDoor"/>.</summary>
    public Template? toysCityDoor;

    SceneObject? toysDoorObj;

    /// <summary>The new theme's roads are ready, so the transition road comes next.</summary>
    public bool isShowTranslate { get; private set; }

    /// <summary>How often this profile has gone on to the mountains or the snow, counted up to 2.</summary>
    public int PlayFlyTimer
    {
        get => PlayerUtils.GetInt("PlayFlyTimer", 0);
        set => PlayerUtils.Save("PlayFlyTimer", value);
    }

    public void ShowTranslateMap() => isShowTranslate = true;

    /// <summary>Advances the chain as the start of a road would, but lays the scene-change road of a theme next.</summary>
    public void AddTranslateMap(int themeId)
    {
        if (!nextMap.Alive()) return;
        ShiftChain(recyclePreMap: true);
        totalMapCount++;
        Lay(AssetManager.self!.GetSceneTranslateMap(themeId) ?? GetNextMap(), 1);
    }

    /// <summary>Puts the door onto the first road of the snow country.</summary>
    public void ShowToySceneDoor(Ground ground)
    {
        if (toysDoorObj.Alive() || toysCityDoor is null || RoadName.SceneOf(ground.Owner.Name) != Theme.Snow) return;
        toysDoorObj = toysCityDoor.Copy();
        toysDoorObj.Get<ToySceneDoor>()!.OnStart(ground);
    }

    public void DestroyToySceneDoor()
    {
        if (!toysDoorObj.Alive()) return;
        toysDoorObj.HideAndDestroy();
        toysDoorObj = null;
    }

    /// <summary>The scene-change road once more, while the next theme is loading; otherwise none.</summary>
    SceneObject? GetWaitingRoad() =>
        SceneLoadManager.self is { startLoading: true } ? AssetManager.self!.GetSceneTranslateMap(mapRandom.GetFirstSceneID()) : null;

    /// <summary>Moves the level order on to the new theme, and gives the road that leads there; none where there is no such road.</summary>
    internal SceneObject? BeginTransition()
    {
        var transition = Theme.Transition(mapRandom.GetFirstSceneID(), themeId);
        (isShowTranslate, totalMapCount) = (false, 0);
        mapRandom.SetMapContentToFirst(mapRandom.ListOf(themeId) ?? mapRandom.SceneID);
        if (themeId is Theme.Mountains or Theme.Snow && PlayFlyTimer <= 1) PlayFlyTimer++;
        return transition > 0 ? AssetManager.self!.GetTransitionMap(transition) : null;
    }

    /// <summary>Cancels any theme change, at the start and at the end of a run.</summary>
    void ForgetThemeChange()
    {
        AssetManager.self!.StopReloading();
        isShowTranslate = false;
        DestroyToySceneDoor();
    }
}
