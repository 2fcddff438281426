using Scamper.Game.App;
using Scamper.Game.Spawning;

namespace Scamper.Game.MapFlow;

/// <summary>The assets of a run: loads the roads that the level orders name, lends them to the map chain,
/// and has coins and other things to pick up.</summary>
public sealed partial class AssetManager : Component
{
    public static AssetManager? self;

    /// <summary>The parking place of pooled objects.</summary>
    internal static readonly Vector3 initLocation = new(1000);

    /// <summary>Whether a run begins with the intro.</summary>
    public bool isShowStartScene = true;
    public bool isShowRoadName;

    /// <summary>The sound that a rolling log takes along.</summary>
    public Template? stoneAudio;

    /// <summary>The role and the lives of a game scene that runs alone.</summary>
    public int roleId = 1, life = 5;

    /// <summary>The road of a football match, and its copy while a match is on.</summary>
    public Template? worldCupRoadPrefab;
    public SceneObject? worldCupRoad { get; private set; }

    protected override void OnCreated()
    {
        self = this;
        roads = new(Owner);
        coins = new(new("Coins") { Parent = Owner });
    }

    protected override void OnEnabled()
    {
        if (LoadingUI.instance.Alive()) LoadingUI.instance.StartLoadImages(OnLoadImageSucess);
        else OnLoadImageSucess();
    }

    public void CreateWorldCupRoad()
    {
        DestroyWorldCupRoad();
        worldCupRoad = worldCupRoadPrefab!.Copy();
        worldCupRoad.Active = true;
    }

    public void DestroyWorldCupRoad()
    {
        worldCupRoad?.GetBelow<BuildGroup>()?.HideBuilds();
        // Switching it off ends the match at once, and not at the end of the frame.
        worldCupRoad?.HideAndDestroy();
        worldCupRoad = null;
    }
}
