namespace Scamper.Game.MapFlow;

/// <summary>Switches a run from one theme to the next. A gate on a scene-change road asks for it; scene-change roads follow until the new
/// theme's roads are ready.</summary>
public sealed class SceneLoadManager : Component
{
    public static SceneLoadManager? self;

    /// <summary>The scene's rows are used up, so the chain lays scene-change roads.</summary>
    public bool startLoading;

    public bool isLoading;

    /// <summary>For <see cref="StartLoading"/>: how many roads each theme has.</summary>
    public List<int> sceneMapNum = [];

    protected override void OnCreated() => self = this;

    /// <summary>Does nothing during a change, for the present theme, and for the way back from the snow to the mountains.</summary>
    public void ChangeScene(int themeId)
    {
        var chain = MapManager.Instance!;
        if (isLoading || themeId == chain.themeId || (chain.themeId, themeId) is (Theme.Snow, Theme.Mountains)) return;
        // A profile's first journey leaves the mountains out, its second has them, and later ones half the time.
        if (themeId == Theme.Mountains && (ThemeChange.PlayFlyTimer == 0 || ThemeChange.PlayFlyTimer > 1 && Dice.Value < 0.5f)) themeId = Theme.Snow;
        isLoading = true;
        chain.RecyclePreMap();
        chain.themeId = themeId;
        AssetManager.self!.RemoveAndLoadSceneMap(themeId);
    }

    public void OnSceneMapLoaded()
    {
        startLoading = isLoading = false;
        MapManager.Instance!.ThemeChange.ShowTranslateMap();
    }

    /// <summary>Forgets a change that is under way.</summary>
    public void Reset()
    {
        startLoading = isLoading = false;
        this.StopAllRoutines();
    }

    /// <summary>Pools one copy of each road of a theme, whatever the level order asks for.</summary>
    public void StartLoading(int themeId)
    {
        startLoading = true;
        this.StartRoutine(LoadLevel(themeId));
    }

    IEnumerator<Wait> LoadLevel(int themeId)
    {
        var assets = AssetManager.self!;
        for (var id = 1; id <= sceneMapNum.ElementAtOrDefault(themeId - 1); id++)
        {
            assets.addObject(assets.GetRoadSystemObj(themeId, RoadName.Of(themeId, id)));
            yield return Wait.Frame;
        }
        OnSceneMapLoaded();
        Content.ReleaseUnused();
    }
}
