using Scamper.Game.Bridge;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Game.MapFlow;

/// <summary>The chain of roads under a run: the one that was passed last, the one under the runner, and the one ahead of him.
/// Whenever he enters the one ahead, the last one goes, and a new one is joined to the end.</summary>
public sealed partial class MapManager : Component
{
    /// <summary>Roads up to this number can be flown over.</summary>
    internal const int LastForFlying = 3;

    static MapManager? instance;

    /// <summary>The order of endless runs, and those of the two kinds of football runs.</summary>
    public MapRandom mapRandom = null!;
    public MapRandom? hitBallMapRandom, dribbleMapRandom;

    /// <summary>Where a run begins, unless the level order has a place of its own.</summary>
    public Template? startScene;

    /// <summary>How near the runner an obstacle is put onto the road, and how far behind him it is taken away.</summary>
    public float showObstacleDistance = 1800, hideObstacleDistance = 300;

    /// <summary>The same for pooled decorations.</summary>
    public float showBuildDistance = 1200, hideBuildDistance = 150;

    public SceneObject? preMap, curMap, nextMap;

    /// <summary>The level order's rows for these roads; none for roads that it did not name.</summary>
    public MapConfig? preMapConfig, curMapConfig, nextMapConfig;

    /// <summary>The scene that the run has reached.</summary>
    public int themeId = 1;

    /// <summary>How many roads have been laid since the scene began.</summary>
    public int totalMapCount;

    /// <summary>Whether the runner is on a road of rewards.</summary>
    public bool isAwardMap;

    // The name of the road that advanced the chain last.
    string nextRoadName = "";

    /// <summary>How many roads this run has left behind.</summary>
    public int passMapCount { get; private set; }

    public static MapManager? Instance => instance ??= Scenes.Find("Managers")?.Get<MapManager>();

    protected override void OnCreated()
    {
        instance = this;
        ReadFootballLessons();
    }

    public int getPassedMapCount() => passMapCount;

    public int CurThemeId() => themeId;

    /// <summary>Makes everything ready for a new run, and lays the place where it begins.</summary>
    public void Init()
    {
        LeaveDetour();
        ReadTutorials();
        ResetBossScene();
        preMapConfig = curMapConfig = nextMapConfig = null;
        AssetManager.self!.Reset();
        ForgetThemeChange();
        mapRandom.ResetMapRandom();
        curMap = (mapRandom.StartScene ?? startScene!).CopyTo(Vector3.Zero);
        curMap.Name = AssetManager.StartScene;
        curMap.Active = true;
        themeId = mapRandom.GetFirstSceneID();
        passMapCount = 0;
        isAwardMap = false;
        destroyFuliRoad();
        nextRoadName = "";
    }

    /// <summary>Joins the first road to the place where the run begins.</summary>
    public void AddFirstMap()
    {
        Lay(GetNextMap(), 1);
        totalMapCount = 1;
    }

    /// <summary>Whether a road has already advanced the chain.</summary>
    public bool isGeneredCurMap(string roadName) => roadName == nextRoadName;

    /// <summary>The runner has entered the next road: lays another one behind it.</summary>
    /// <param name="roadName">The road that asks. A second call from the same road is ignored.</param>
    /// <param name="type">The exit at which the new road is joined: 1, or 2 on a fork.</param>
    /// <param name="recyclePreMap">Whether the last road goes now. On a loop it is still in sight.</param>
    public void ChangeMap(string roadName, int type, bool recyclePreMap)
    {
        if (isGeneredCurMap(roadName) || !nextMap.Alive()) return;
        nextRoadName = roadName;
        if (IsWorldCupMode)
        {
            ChangeWorldCupMap();
            return;
        }
        ShiftChain(recyclePreMap);
        if (PlayerControl.self is { } runner && runner.curSpeed < runner.speedMax && nextMapConfig is { speed: > 0 } row) runner.curSpeed = row.speed;
        Lay(GetWaitingRoad() ?? GetNextMap(), type);
        passMapCount++;
    }

    /// <summary>Before a flight, replaces a next road that cannot be flown over by one without obstacles.</summary>
    public void CheckNextMapForFly()
    {
        if (nextMap?.Get<MapNode>() is not { ID: > LastForFlying }) return;
        if (AssetManager.self!.GetNormalMapById(mapRandom.GetFirstSceneID(), 0) is not { } road) return;
        DestroyMap(nextMap);
        Lay(road, 1);
    }

    /// <summary>Puts the runner onto the start of the next road, and advances the chain to it.</summary>
    public void SurrectionPlayer()
    {
        const float Drop = 5;
        if (nextMap.Alive() && (!mapRandom.IsSceneMapFinished() || !curMap.Alive())) ChangeMap(nextMap.Name, 1, true);
        if (PlayerControl.self is not { } runner || curMap?.Get<IRoad>()?.Entry(curMapConfig) is not { } start) return;
        nextRoadName = curMap.Name;
        runner.Owner.Rotation = start.Rotation;
        runner.Course.mapStartPoint = start.Position;
        runner.Teleport(start.Position + start.Up * Drop);
        curMap.Get<BuildGroup>()?.Reset();
    }

    /// <summary>Makes the next road the present one. The caller lays a new next one.</summary>
    void ShiftChain(bool recyclePreMap)
    {
        if (recyclePreMap) DestroyMap(preMap);
        (preMap, curMap) = (curMap, nextMap);
    }

    void DestroyChain()
    {
        foreach (var map in (ReadOnlySpan<SceneObject?>)[preMap, curMap, nextMap]) DestroyMap(map);
        preMap = curMap = nextMap = null;
    }

    void Lay(SceneObject? road, int exit)
    {
        nextMap = road;
        if (road is null) return;
        road.Name = RoadName.Laid(road.Name);
        AddMapAtMap(curMap!, road, exit);
    }

    /// <summary>Takes the last road out.</summary>
    public void RecyclePreMap()
    {
        DestroyMap(preMap);
        preMap = null;
    }

    public void DestroyMap(SceneObject? map)
    {
        if (!map.Alive()) return;
        map.Get<IRoad>()!.Close();
        this.CancelCalls(nameof(DelayToGC));
        this.CallLater(nameof(DelayToGC), 1);
    }

    /// <summary>Takes the whole chain out, at the end of a run.</summary>
    public void DestroyAll()
    {
        AssetManager.self!.DestroyWorldCupRoad();
        isWorldCupScene = false;
        LeaveDetour();
        destroyFuliRoad();
        DestroyChain();
        ForgetLessons();
        ForgetThemeChange();
        mapRandom.ResetMapRandom();
        totalMapCount = 0;
        MobbleGameManager.Meta?.GuideUIHide();
    }

    /// <summary>Starts a background garbage collection after a road has been released.</summary>
    void DelayToGC() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Optimized, false);
}
