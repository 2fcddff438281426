using Scamper.Game.LevelData;
using Scamper.Game.Obstacles;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Game.MapFlow;

/// <summary>The root of a template road. Its children "Start" and "End", and "End2" on a fork, are where others are joined.</summary>
public sealed class MapNode : Component, IRoad
{
    /// <summary>Seconds for which a new road's start trigger stays off. The runner is a whole road away.</summary>
    const float StartDelay = 1;

    /// <summary>The scene that the road belongs to, and its number there.</summary>
    public int ThemeID, ID;

    /// <summary>Whether the road is one of rewards.</summary>
    public bool IsAward => (ThemeID, ID) is (Theme.Forest, 26 or 27 or 28) or (Theme.Town, 17 or 18);

    /// <summary>Above 0 on roads with two exits.</summary>
    public int transitionType;

    public bool isCurve;

    /// <summary>The obstacle plans; the level order names one by its number, from 1.</summary>
    public List<ObstacleGroup> obstacleGroup = [];

    /// <summary>The objects that the runner has smashed on this road. They are restored when the road is used next.</summary>
    public readonly List<SceneObject> obstacleList = [];

    /// <summary>Whether the road leads to another scene. Such a road handles the runner's entry itself.</summary>
    public bool isSceneTranslate { get; set; }

    SceneObject? startPoint, endPoint, endPoint2;
    ObstacleGroup? curObstacle;
    bool isTriggered;

    public SceneObject? StartPoint => startPoint ??= Owner.FindPath("Start");

    public SceneObject? EndPoint => endPoint ??= Owner.FindPath("End");

    public SceneObject? EndPoint2 => transitionType > 0 ? endPoint2 ??= Owner.FindPath("End2") : null;

    protected override void OnCreated()
    {
        foreach (var group in obstacleGroup) group.Owner.Active = false;
    }

    protected override void OnEnabled()
    {
        isTriggered = false;
        foreach (var smashed in obstacleList)
            if (smashed.Alive()) smashed.Active = true;
        obstacleList.Clear();
    }

    protected override void OnUpdate()
    {
        if (Authoring.IsOn) DrawLanes();
        if (!isSceneTranslate || isTriggered || PlayerControl.self is not { } runner || StartPoint is not { } start) return;
        if (MapManager.Instance is { IsWorldCupMode: true } or { IsOnBonusRoad: true }) return;
        if (start.DistanceAhead(runner.Owner.Position) <= 0) return;
        isTriggered = true;
        RoadTrigger.Lead(runner, start, null);
        MapManager.Instance!.ChangeMap(Owner.Name, 1, true);
    }

    /// <summary>Shows authors where the lanes lead if the road is straight.</summary>
    void DrawLanes()
    {
        if (StartPoint is not { } start || EndPoint is not { } end) return;
        if ((Scenes.Find("Player") ?? Content.Find<Template>("Player/Runner")?.Prototype)?.Get<PlayerControl>() is not { } runner) return;
        var way = start.Forward * Vector3.Distance(start.Position, end.Position);
        for (var lane = -1; lane <= 1; lane++)
        {
            var from = start.Position + start.Right * (runner.MaxShift * lane);
            DebugLines.Line(from, from + way, GuidePen.Red);
        }
    }

    public SceneObject? Entry(MapConfig? row) => StartPoint;

    public SceneObject? Exit(int type) => type == 2 ? EndPoint2 : EndPoint;

    /// <summary>The start-up routine ends by itself if the road is pooled first, since that deactivates it.</summary>
    public void Open(MapConfig? row)
    {
        Owner.Active = true;
        this.StartRoutine(StartUp());
        if (row is not null) ShowObstacles(row.obstacleID);
    }

    public void Close()
    {
        Owner.Get<BuildGroup>()?.HideBuilds();
        HideObstacles();
        AssetManager.self!.addObject(Owner);
    }

    IEnumerator<Wait> StartUp()
    {
        yield return Wait.Seconds(StartDelay);
        Owner.Get<ObjectUtil>()?.ShowCoins();
        EnableStartPoint();
    }

    public void EnableStartPoint()
    {
        StartPoint?.Get<Collider>()?.Enabled = true;
    }

    public void ShowObstacles(int id)
    {
        if (id < 1 || id > obstacleGroup.Count) return;
        curObstacle = obstacleGroup[id - 1];
        curObstacle.Owner.Active = true;
        curObstacle.ShowObstacles();
    }

    public void HideObstacles()
    {
        if (curObstacle is null) return;
        curObstacle.PutbackObstacles();
        curObstacle.Owner.Active = false;
        curObstacle = null;
    }
}
