using Scamper.Game.LevelData;
using Scamper.Game.Spawning;

namespace Scamper.Game.Obstacles;

/// <summary>Whether the obstacle throws an item or catches one.</summary>
public enum BrokenLineOpenType { 扔物品, 抓物品 }

/// <summary>Whether the carried item is an obstacle or a pickup.</summary>
public enum BrokenLineSpawnType { 障碍物 = 54, 收集物 = 55 }

/// <summary>Takes a whole obstacle along a polyline through a sequence of clips, each with its own speed. On its way it throws an item or catches
/// one.</summary>
public sealed class BrokenLineAttribute : ObstacleMover
{
    const string CornersName = "BrokeLinePoint";

    public BrokenLineOpenType openType;

    /// <summary>The corners, in order.</summary>
    public List<SceneObject> brokenLinePoints = [];

    public List<BrokenLineAnimEvent> brokenLineEvent = [];

    /// <summary>Where the item is held.</summary>
    public SceneObject? catchTrans;

    public float activeDistance;

    /// <summary>The item's kind, and its number among that kind.</summary>
    public BrokenLineSpawnType spawnType = BrokenLineSpawnType.收集物;
    public int spawnID;

    /// <summary>The entry of the clip sequence, from 1, at whose start the item is let go; 0 is never.</summary>
    public int catchAnimID;

    /// <summary>The item's downward speed when it is let go, and its downward acceleration.</summary>
    public float startSpeed, gravity;

    /// <summary>Whether the falling item drifts forward at the runner's speed.</summary>
    public bool isInertia;

    // The line in the world, from where the obstacle stood when it was shown.
    readonly List<Vector3> brokenLinePos = [];
    readonly CarriedItem item = new();
    ObstacleComponent obs = null!;
    BrokenLineAnimEvent? curAnimEvent;
    int eventIndex, lineIndex;
    bool isMoveEnd;

    internal override float WakeDistance { get => activeDistance; set => activeDistance = value; }

    internal override bool IsScripted => true;

    bool Throws => openType == BrokenLineOpenType.扔物品;

    public void Init(ObstacleComponent obs) => this.obs = obs;

    public override void Deserialize(ObstacleComponentFieldInfo obsInfo, SceneObject parent)
    {
        base.Deserialize(obsInfo, parent);
        var corners = parent.FindPath(CornersName) ?? new(CornersName);
        corners.SetParent(parent, keepWorldPose: false);
        PlaceNodes(brokenLinePoints, corners, obsInfo.brokenLinePos ?? [], null, static number => $"point_{number}");
        brokenLinePos.Clear();
        brokenLinePos.Add(parent.Position);
        foreach (var corner in brokenLinePoints) brokenLinePos.Add(corner.Position);
        brokenLineEvent.Clear();
        brokenLineEvent.AddRange(obsInfo.brokenLineAnimEvent ?? []);
        if (catchTrans.Alive() && obsInfo.catchObsInfo is { } held)
        {
            catchTrans.LocalPosition = held.localPosition;
            catchTrans.LocalAngles = held.localRotation;
            catchTrans.LocalScale = held.localScale;
        }
        openType = (BrokenLineOpenType)obsInfo.openType;
        spawnType = (BrokenLineSpawnType)obsInfo.spawnType;
        spawnID = obsInfo.spawnID;
        catchAnimID = obsInfo.catchAnimID;
        startSpeed = obsInfo.startSpeed;
        gravity = obsInfo.gravity;
        isMoveEnd = false;
        curAnimEvent = null;
    }

    /// <summary>The model waits out of sight.</summary>
    internal override void OnShown() => ShowModel(false);

    internal override void OnWoken() => Reset();

    /// <summary>Shows the model and starts the line.</summary>
    public override void Reset()
    {
        eventIndex = 0;
        lineIndex = 1;
        isMoveEnd = brokenLinePos.Count < 2;
        obs.anim?.Stop();
        ShowModel(true);
        // The item comes first, so that the first entry can throw it.
        if (Throws) CreateItem();
        ChangeAnimEvent();
    }

    public override void Update() => Logic();

    public void Logic()
    {
        if (isMoveEnd)
        {
            ShowModel(false);
            if (!Throws) RecycleItem();
        }
        else if (curAnimEvent is not null)
        {
            Advance(curAnimEvent);
            if (curAnimEvent.type == BrokenLineType.动画播放完触发 && obs.anim is not { IsAnyPlaying: true }) ChangeAnimEvent();
            item.Fall(gravity, isInertia);
        }
    }

    /// <summary>A catcher takes every coin away, and holds the first item of its kind.</summary>
    public override void OnCatchItemTrigger(Collider other)
    {
        if (Throws || isMoveEnd || curAnimEvent is null) return;
        if (spawnType == BrokenLineSpawnType.障碍物)
        {
            if (item.IsThere || other.Owner.Tag is not ("Obstacle" or "Obstacle_Interective")) return;
            if (other.Owner.GetAbove<ObstacleComponent>() is not { Owner.Parent: { } holder } met || met.obstacleID != spawnID) return;
            if (holder.Name == catchTrans?.Name) return;
            met.Owner.Active = false;
            CreateItem();
        }
        else if (other.Owner.Get<PickupSpawn>() is { } pickup)
        {
            if (pickup.spawnID == PickupSpawn.CoinID) pickup.OnContackTroublemaker();
            else if (pickup.spawnID == spawnID && !item.IsThere && pickup.OnContackTroublemaker()) CreateItem();
        }
    }

    public void RecycleItem() => item.Putback();

    void ShowModel(bool isShown)
    {
        if (obs.anim is { } clips && clips.Owner != obs.Owner) clips.Owner.Active = isShown;
    }

    public override void DrawGizmos(SceneObject owner)
    {
        var from = owner.Position;
        foreach (var corner in brokenLinePoints.TakeWhile(corner => corner.Alive()))
        {
            DebugLines.Line(from, corner.Position, GuidePen.Yellow);
            from = corner.Position;
        }
    }

    // For authors who edit the lists.
    public static T[] AddNewObject<T>(T[] list, T obj, int index) => [.. list[..index], obj, .. list[index..]];
    public static T[] ClearObject<T>(T[] list, int index) => [.. list[..index], .. list[(index + 1)..]];

    void Advance(BrokenLineAnimEvent entry)
    {
        var target = brokenLinePos[lineIndex];
        var mover = obs.Owner;
        var direction = (target - brokenLinePos[lineIndex - 1]).Normalized();
        mover.Position += direction * (entry.moveSpeed * Clock.Delta);
        if (Vector3.Dot(direction, target - mover.Position) > 0) return;
        mover.Position = target;
        isMoveEnd = ++lineIndex == brokenLinePos.Count;
        if (!isMoveEnd && entry.type == BrokenLineType.折点触发) ChangeAnimEvent();
    }

    void ChangeAnimEvent()
    {
        if (eventIndex >= brokenLineEvent.Count) return;
        curAnimEvent = brokenLineEvent[eventIndex++];
        if (Throws && eventIndex == catchAnimID) item.LetGo(startSpeed, (obs.Owner.Forward with { Y = 0 }).Normalized());
        if (obs.anim is not { } clips || string.IsNullOrEmpty(curAnimEvent.animName)) return;
        var clip = clips[curAnimEvent.animName];
        clip.Speed = curAnimEvent.animSpeed;
        clip.Wrap = curAnimEvent.loop ? WrapMode.Loop : WrapMode.Once;
        clips.Play(clip.Name);
    }

    void CreateItem()
    {
        var kind = spawnType == BrokenLineSpawnType.障碍物 ? SpawnType.障碍物 : SpawnType.收集物;
        if (!item.Borrow(kind, spawnID, catchTrans ?? obs.Owner, isCollectable: Throws)) ZeltoLog.Error("对象创建失败");
    }
}
