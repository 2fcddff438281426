using Scamper.Game.Bridge;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Game.MapFlow;

/// <summary>Lays the roads of a run. Whenever the runner enters the one ahead, the last one goes, and a new one is joined to the end.</summary>
public sealed class MapManager : Component
{
    /// <summary>Roads up to this number can be flown over.</summary>
    internal const int LastForFlying = 3;

    /// <summary>How far from the runner things rest while he is in the stadium.</summary>
    const float RestDistance = 2000;

    static MapManager? instance;

    /// <summary>The order of endless runs, and those of the two kinds of football detours.</summary>
    public MapRandom mapRandom = null!;
    public MapRandom? hitBallMapRandom, dribbleMapRandom;

    /// <summary>Where a run begins, unless the level order has a place of its own.</summary>
    public Template? startScene;

    /// <summary>The templates of the <see cref="BonusRoads"/>.</summary>
    public List<Template> CaiHongTansRoads = [], FIFARoads = [];

    /// <summary>The templates for rows of random obstacles.</summary>
    public List<Template> KickItems = [];

    /// <summary>The template of the <see cref="ToySceneDoor"/>.</summary>
    public Template? toysCityDoor;

    /// <summary>For authors: forces a lesson, whatever the player has done.</summary>
    public bool testRopeTutorial, testSwimTutorial;

    /// <summary>How near the runner an obstacle is put onto the road, and how far behind him it is taken away.</summary>
    public float showObstacleDistance = 1800, hideObstacleDistance = 300;

    /// <summary>The same for pooled decorations.</summary>
    public float showBuildDistance = 1200, hideBuildDistance = 150;

    /// <summary>The scene that the run has reached.</summary>
    public int themeId = 1;

    /// <summary>How many roads have been laid since the scene began.</summary>
    public int totalMapCount;

    /// <summary>How many roads this run has left behind.</summary>
    public int passMapCount { get; private set; }

    public static MapManager? Instance => instance ??= Scenes.Find("Managers")?.Get<MapManager>();

    /// <summary>The roads that the runner is on: the run's, or those of a detour.</summary>
    public MapChain Roads => Detour.Roads ?? Run;

    public RoadChooser Chooser => field ??= new(this);
    public RoadLessons Lessons => field ??= new(this);
    public BossRoads Fight => field ??= new(this);
    public ThemeChange ThemeChange => field ??= new(this);
    public BonusRoads Bonus => field ??= new(this);
    public StadiumDetour Detour => field ??= new(this);
    MapChain Run => field ??= new(this);

    public SceneObject? preMap => Roads.Passed?.Road;
    public SceneObject? curMap => Roads.Present?.Road;
    public SceneObject? nextMap => Roads.Ahead?.Road;

    /// <summary>The level order's rows for these roads; none for roads that it did not name.</summary>
    public MapConfig? preMapConfig => Roads.Passed?.Row;
    public MapConfig? curMapConfig => Roads.Present?.Row;
    public MapConfig? nextMapConfig => Roads.Ahead?.Row;

    /// <summary>The segment road that is run on, and the one ahead; none while that is a template road.</summary>
    public Ground? curGround => ChainGrounds.GroundOf(Roads.Present);

    /// <inheritdoc cref="curGround"/>
    public Ground? nextGround => ChainGrounds.GroundOf(Roads.Ahead);

    /// <summary>Whether a match is on, which the player chose in the menu. It has a road of its own, and no chain.</summary>
    public bool isWorldCupScene { get; set; }

    /// <summary>Whether the runner is in the stadium: in a match, or in a detour of an endless run.</summary>
    public bool IsWorldCupMode => isWorldCupScene || Detour.Roads is not null;

    /// <summary>Whether the runner is on a road of rewards.</summary>
    public bool isAwardMap => !IsWorldCupMode && curMap?.Get<MapNode>() is { IsAward: true };

    /// <summary>While this is set, nothing on the roads of the chain comes, goes or moves.</summary>
    public bool IsOnBonusRoad => Bonus.IsAnyLaid;

    /// <summary>Lessons and fights are not interrupted by a detour.</summary>
    public bool CanLeaveRoad => !(IsWorldCupMode || IsOnBonusRoad || Fight.isInbossScene || Lessons.IsLaying || Lessons.IsSkipDue || MobbleGameManager.IsGuide);

    protected override void OnCreated() => instance = this;

    public int getPassedMapCount() => passMapCount;

    public int CurThemeId() => themeId;

    public bool IsWorldCupDribbleMode() => IsWorldCupMode && !Detour.isHitBallMode;

    /// <summary>Called by a match, in which the runner always has the ball.</summary>
    public void SetWorldCupDribbleMode() => Detour.isHitBallMode = false;

    /// <summary>Whether a place lies on the roads that wait while the runner is in the stadium. Objects there skip their updates.</summary>
    public bool PauseBuildLogic(Vector3 buildPos) => IsWorldCupMode && !PlayerControl.self!.Owner.IsWithin(buildPos, RestDistance);

    /// <summary>Whether the obstacles and decorations at a place wait, because the runner is on a bonus road or a detour.</summary>
    internal bool IsSuspendedAt(Vector3 place) => IsOnBonusRoad || PauseBuildLogic(place);

    /// <inheritdoc cref="ChainGrounds.GetMoveDirection"/>
    public bool GetMoveDirection(Vector3 position, ref TrackInfo last) => Roads.GetMoveDirection(position, ref last);

    /// <summary>A new copy of a random kick item; none if there are no templates.</summary>
    public SceneObject? GetKickItem() => KickItems.Count > 0 ? Dice.Pick(KickItems).Copy() : null;

    /// <summary>Makes everything ready for a new run, and lays the place where it begins.</summary>
    public void Init()
    {
        Detour.Leave();
        Lessons.ReadTutorials();
        Fight.Reset();
        Chooser.Reset();
        ThemeChange.Forget();
        mapRandom.ResetMapRandom();
        var start = (mapRandom.StartScene ?? startScene!).CopyTo(Vector3.Zero);
        start.Name = AssetManager.StartScene;
        start.Active = true;
        Run.BeginOn(new(start, null));
        themeId = mapRandom.CountryId;
        passMapCount = 0;
        Bonus.destroyFuliRoad();
    }

    /// <summary>Joins the first road to the place where the run begins.</summary>
    public void AddFirstMap()
    {
        Lay(Chooser.GetNextMap());
        totalMapCount = 1;
    }

    /// <summary>Whether a road has already advanced the chain.</summary>
    public bool isGeneredCurMap(string roadName) => roadName == Roads.nextRoadName;

    /// <summary>The runner has entered the next road: lays another one behind it.</summary>
    /// <param name="roadName">The road that asks. A second call from the same road is ignored.</param>
    /// <param name="type">The exit at which the new road is joined: 1, or 2 on a fork.</param>
    /// <param name="recyclePreMap">Whether the last road goes now. On a loop it is still in sight.</param>
    public void ChangeMap(string roadName, int type, bool recyclePreMap)
    {
        if (isGeneredCurMap(roadName) || !nextMap.Alive()) return;
        Roads.nextRoadName = roadName;
        if (Detour.Roads is not null)
        {
            Detour.ChangeWorldCupMap();
            return;
        }
        Run.Advance(recyclePreMap);
        if (PlayerControl.self is { } runner && runner.curSpeed < runner.speedMax && curMapConfig is { speed: > 0 } row) runner.curSpeed = row.speed;
        Lay(ChainRoad.Of(ThemeChange.GetWaitingRoad()) ?? Chooser.GetNextMap(), type);
        passMapCount++;
    }

    /// <summary>Joins a road to the run's chain.</summary>
    internal void Lay(ChainRoad? road, int exit = 1)
    {
        Run.Lay(road, exit);
        if (road?.Road.Get<Ground>() is { } ground) ThemeChange.ShowToySceneDoor(ground);
    }

    /// <summary>Before a flight, replaces a next road that cannot be flown over by one without obstacles.</summary>
    public void CheckNextMapForFly()
    {
        if (nextMap?.Get<MapNode>() is not { ID: > LastForFlying }) return;
        if (AssetManager.self!.GetNormalMapById(mapRandom.CountryId, 0) is not { } road) return;
        DestroyMap(nextMap);
        Lay(new(road, nextMapConfig));
    }

    /// <summary>Puts the runner onto the start of the next road, and advances the chain to it.</summary>
    public void SurrectionPlayer()
    {
        const float Drop = 5;
        if (nextMap.Alive() && (!mapRandom.IsSceneMapFinished() || !curMap.Alive())) ChangeMap(nextMap.Name, 1, true);
        if (PlayerControl.self is not { } runner || curMap?.Get<IRoad>()?.Entry(curMapConfig) is not { } start) return;
        Roads.nextRoadName = curMap.Name;
        runner.Owner.Rotation = start.Rotation;
        runner.Course.mapStartPoint = start.Position;
        runner.Teleport(start.Position + start.Up * Drop);
        curMap.Get<BuildGroup>()?.Reset();
    }

    /// <summary>Takes the last road out.</summary>
    public void RecyclePreMap() => Roads.RecyclePassed();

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
        Detour.Leave();
        Bonus.destroyFuliRoad();
        Run.Clear();
        Lessons.Forget();
        ThemeChange.Forget();
        mapRandom.ResetMapRandom();
        totalMapCount = 0;
        MobbleGameManager.Meta?.GuideUIHide();
    }

    /// <summary>Starts a background garbage collection after a road has been released.</summary>
    void DelayToGC() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Optimized, false);
}
