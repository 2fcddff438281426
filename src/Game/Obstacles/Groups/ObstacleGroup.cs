using System.Runtime.InteropServices;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Game.Obstacles;

/// <summary>One obstacle plan of a road. Each obstacle is borrowed from the pool when the runner comes near, and returned when he has passed it.</summary>
[AlsoCalled("MobbleGame.ObstacleGroup")]
public sealed partial class ObstacleGroup : Component
{
    struct Place
    {
        public SpawnLease Lease;
        public ObstacleComponent? Obstacle;
    }

    public List<ObstacleComponentFieldInfo> obstacleInfoList = [];

    // The obstacles that are shown, one entry for each description.
    Place[] places = [];
    bool startShow;
    bool? sortOrder;

    public void ShowObstacles()
    {
        SortGroupObjects(false);
        if (places.Length != obstacleInfoList.Count) places = new Place[obstacleInfoList.Count];
        InitContainers();
        ShowProps();
        startShow = true;
    }

    /// <summary>Sorts the obstacles of a segment road by their distance from its start, or the other way round. Does nothing while they are
    /// shown, since <see cref="places"/> follows their order.</summary>
    public void SortGroupObjects(bool isReverse)
    {
        if (startShow || sortOrder == isReverse || Owner.Parent?.Get<Ground>() is not { } road) return;
        sortOrder = isReverse;
        var start = road.StartPoint.Position;
        obstacleInfoList.Sort((a, b) => (isReverse ? -1 : 1) * FromStart(a).CompareTo(FromStart(b)));

        float FromStart(ObstacleComponentFieldInfo info) => Vector3.DistanceSquared(start, Owner.ToWorld(info.localPosition));
    }

    /// <summary>Returns all obstacles and pickups to the pool.</summary>
    public void PutbackObstacles()
    {
        startShow = false;
        foreach (var info in obstacleInfoList) info.isSpawned = false;
        foreach (ref var place in places.AsSpan()) Clear(ref place);
        PutbackPickups();
    }

    protected override void OnUpdate()
    {
        if (Authoring.IsOn)
        {
            Owner.SetLocalPose(Vector3.Zero, Quaternion.Identity, Vector3.One);
            return;
        }
        if (!startShow || Master.gameState != GameState.Running || PlayerControl.self is not { } runner) return;
        if (MapManager.Instance?.IsSuspendedAt(Owner.Position) == true) return;
        ShowPickups(runner.Owner);
        ShowNearObstacles(runner.Owner);
    }

    /// <summary>Shows the obstacles that have come near the runner, and takes away those that he has passed.</summary>
    public void ShowNearObstacles(SceneObject runner)
    {
        var infos = CollectionsMarshal.AsSpan(obstacleInfoList);
        for (var i = 0; i < infos.Length; i++)
        {
            var info = infos[i];
            if (info.isSpawned) PutbackPassed(info, ref places[i], runner);
            else if (IsShowObstacle(Owner.ToWorld(info.localPosition), runner.Position, info.useOwnShowDistance, info.showDistance))
                ShowObstacleByInfo(i);
        }
    }

    /// <summary>Puts an obstacle onto the road, unless its draw fails. A damaged description is logged, and does not affect the others.</summary>
    public void ShowObstacleByInfo(int index)
    {
        var info = obstacleInfoList[index];
        info.isSpawned = true;
        info.isHide = false;
        if (info.random && info.randomRate < Dice.Range(0, 101) / 100f)
        {
            info.isHide = true;
            return;
        }
        if (SpawnManager.Instance is not { } pool || pool.GetSpawnObject(info.obstacleID) is not { } shown) return;
        ref var place = ref places[index];
        place = new() { Lease = pool.LeaseOf(shown), Obstacle = shown.Get<ObstacleComponent>() };
        shown.SetParent(GetObstacleContainerTrans(info.containerId, isPlaying: true) ?? Owner, keepWorldPose: false);
        shown.Active = true;
        if (place.Obstacle is not { } obstacle) return;
        try
        {
            obstacle.Deserialize(info);
            obstacle.Init();
        }
        catch (Exception failure)
        {
            EngineLog.Failure(obstacle, failure);
        }
    }

    static void PutbackPassed(ObstacleComponentFieldInfo info, ref Place place, SceneObject runner)
    {
        if (info.isHide || place.Obstacle is not { } obstacle) return;
        if (!obstacle.isRecycle && (obstacle.isPause || !IsPassed(obstacle, runner))) return;
        info.isHide = true;
        Clear(ref place);
    }

    static bool IsPassed(ObstacleComponent obstacle, SceneObject runner)
    {
        var place = obstacle.ObstacleTrans.Position;
        if (obstacle.obstacleRecycle is { } own) return CheckRecycle(place, own.distance, runner);
        return CheckRecycle(place, 0, runner) && IsHideObstacle(place, runner.Position);
    }

    /// <summary>Whether something is this far behind the runner.</summary>
    static bool CheckRecycle(Vector3 obstaclePos, float dis, SceneObject runner) => runner.DistanceAhead(obstaclePos) < -MathF.Abs(dis);

    static void Clear(ref Place place)
    {
        SpawnManager.Instance?.Putback(place.Lease);
        place = default;
    }

    public static bool IsShowObstacle(Vector3 obstaclePosition, Vector3 playerPosition, bool useOwnShowDistance, float showDis)
    {
        var distance = useOwnShowDistance ? showDis : MapManager.Instance!.showObstacleDistance;
        return Vector3.DistanceSquared(obstaclePosition, playerPosition) < distance * distance;
    }

    public static bool IsHideObstacle(Vector3 obstaclePosition, Vector3 playerPosition)
    {
        var distance = MapManager.Instance!.hideObstacleDistance;
        return Vector3.DistanceSquared(obstaclePosition, playerPosition) > distance * distance;
    }
}
