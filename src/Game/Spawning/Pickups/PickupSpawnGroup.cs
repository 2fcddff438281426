using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>Things to collect that belong together. They come from the pool when the runner is near, when he enters their volume, or when he
/// breaks an obstacle.</summary>
public sealed partial class PickupSpawnGroup : Component
{
    public SpawnGroupType spawnGroupType;
    public SpawnGroupTriggerType spawnGroupTriggerType;
    public SpawnGroupShowType spawnGroupShowType;
    public SpawnGroupEffectType spawnGroupEffectType;

    /// <summary>How near the runner must be, where the group has a distance of its own.</summary>
    public float distance;

    /// <summary>Seconds from one to the next.</summary>
    public float interval;

    /// <summary>How they arrive; see <see cref="PickupSpawn.SetParabolaAttribute"/>.</summary>
    public float startSpeed, height, time, shift, forward;

    /// <summary>The pickups' positions in the group's local space.</summary>
    public Vector3[] position = [];

    /// <summary>Whether only a broken obstacle brings them.</summary>
    public bool isTriggerCreate;

    // The pickup shown at each place; the index of the next one, and the seconds until it appears.
    SceneObject?[] pickupArr = [];
    int next = int.MaxValue;
    float untilNext;

    /// <summary>Whether the group has been shown since its road was laid.</summary>
    public bool isSpawned { get; private set; }

    /// <summary>Where the distance to the runner is measured.</summary>
    public Vector3 StartPickupPosition() => position.Length > 0 ? Owner.ToWorld(position[0]) : Owner.Position;

    /// <summary>Shows the group if the runner is near enough for it.</summary>
    internal void ShowNear(SceneObject runner)
    {
        if (isSpawned || isTriggerCreate || spawnGroupTriggerType == SpawnGroupTriggerType.触发器激活) return;
        var reach = spawnGroupTriggerType == SpawnGroupTriggerType.自定义距离激活 ? distance : MapManager.Instance!.showObstacleDistance;
        if (runner.IsWithin(StartPickupPosition(), reach)) ShowPickup();
    }

    protected override void OnEntered(Collider other)
    {
        if (!isSpawned && spawnGroupTriggerType == SpawnGroupTriggerType.触发器激活 && other.IsRunnerBody()) ShowPickup();
    }

    public void ShowPickup()
    {
        if (pickupArr.Length != position.Length) pickupArr = new SceneObject?[position.Length];
        isSpawned = true;
        next = 0;
        untilNext = 0;
        InitPickUp();
    }

    protected override void OnLateUpdate()
    {
        InitPickUp();
        untilNext -= Clock.Delta;
    }

    /// <summary>Shows the pickups that are due: one in each frame, or one in each interval.</summary>
    void InitPickUp()
    {
        // A margin keeps rounding from adding a frame.
        while (next < position.Length && untilNext < 1e-5f)
        {
            if (SpawnManager.Instance?.GetSpawnObject(SpawnType.收集物, PickupSpawn.CoinID) is { } pickup) Place(pickup, next);
            else ZeltoLog.Log("Init Pickup == null 2");
            next++;
            untilNext += spawnGroupShowType == SpawnGroupShowType.顺序出现 && interval > 0 ? interval : Clock.Delta;
        }
    }

    void Place(SceneObject pickup, int id)
    {
        pickupArr[id] = pickup;
        pickup.SetParent(Owner, keepWorldPose: false);
        pickup.SetLocalPose(position[id], Quaternion.Identity);
        pickup.Active = true;
        if (pickup.Get<PickupSpawn>() is not { } each) return;
        each.Init(true);
        each.SetParabolaAttribute(spawnGroupEffectType, startSpeed, height, time, shift, forward);
    }

    /// <summary>Returns a pickup to the pool, unless it has been collected or carried away, and stops showing further ones.</summary>
    public void HidePickup(int id)
    {
        if (pickupArr[id] is { } pickup && pickup.Parent == Owner) SpawnManager.Instance?.PutbackSpawnObject(pickup);
        pickupArr[id] = null;
        next = int.MaxValue;
    }

    /// <summary>Returns all pickups to the pool, before the road is pooled.</summary>
    internal void Release()
    {
        for (var i = 0; isSpawned && i < pickupArr.Length; i++) HidePickup(i);
        isSpawned = false;
    }
}
