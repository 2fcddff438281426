/*
 * Handles the power-ups, the pickup groups and the pooled objects that others hand over to the
 * group. When the road is laid, ShowProps draws the power-ups; while the game runs, ShowPickups
 * passes the runner to the groups; PutbackPickups gives everything back when the road is done
 * with. The remaining methods convert between these lists, the stored record and the objects that
 * an author edits.
 */
using Scamper.Game.LevelData;
using Scamper.Game.Spawning;

namespace Scamper.Game.Obstacles;

/// <summary>The pickups between the obstacles.</summary>
public sealed partial class ObstacleGroup
{
    /// <summary>Power-ups. Chance decides each time that the road is laid which of them are there.</summary>
    public List<PropSpawnInfo> propSpawnInfos = [];

    /// <summary>
    /// Live components in the scene, unlike the power-ups, which are kept as descriptions.
    /// </summary>
    public List<PickupSpawnGroup> pickupGroups = [];

    readonly List<SceneObject> props = [];
    /// <summary>
    /// Leases of the adopted objects, held until PutbackPickups hands them back.
    /// </summary>
    readonly List<SpawnLease> addPickupSpawnList = [];

    /// <summary>Adopts a pooled object, so that it is returned together with the obstacles.</summary>
    public void addPickupSpawnToList(SceneObject spawn, bool isSetParent)
    {
        // Otherwise the object stays below its present parent and is still returned with the
        // group.
        if (isSetParent) spawn.Parent = Owner;
        addPickupSpawnList.Add(SpawnManager.Instance!.LeaseOf(spawn));
    }

    void ShowProps()
    {
        foreach (var info in propSpawnInfos)
        {
            // With a rate of 0.3, a draw of 0.25 shows the power-up and 0.3 does not. The draw
            // comes first, so a failed one borrows nothing from the pool.
            if (Dice.Value >= info.showRate || SpawnManager.Instance?.GetSpawnObject(SpawnType.道具, info.spawnID) is not { } prop) continue;
            prop.SetParent(Owner, keepWorldPose: false);
            prop.Get<PropSpawn>()?.DeSerialize(info);
            // Activated only after its settings are in place.
            prop.Active = true;
            props.Add(prop);
        }
    }

    void ShowPickups(SceneObject runner)
    {
        foreach (var group in pickupGroups) group.ShowNear(runner);
    }

    void PutbackPickups()
    {
        // A prop that was collected has another parent by now.
        foreach (var prop in props)
            if (prop.Alive() && prop.Parent == Owner) SpawnManager.Instance?.PutbackSpawnObject(prop);
        props.Clear();
        // The groups stay in their list, ready for the next time the road is laid.
        foreach (var group in pickupGroups) group.Release();
        foreach (var added in addPickupSpawnList) SpawnManager.Instance?.Putback(added);
        addPickupSpawnList.Clear();
    }

    void CreatePickups(ObstacleGroupData data, bool isPlaying)
    {
        propSpawnInfos.Clear();
        foreach (var stored in data.propSpawnInfos ?? [])
        {
            var info = new PropSpawnInfo();
            info.Deserialize(stored);
            propSpawnInfos.Add(info);
        }
        pickupGroups.Clear();
        foreach (var stored in data.pickupGroups ?? [])
        {
            // For a curve container in play this is the child that moves, so the pickups travel
            // with it. Number 0 or an unknown one falls back to the group itself.
            var holder = (GetObstacleContainerTrans(stored.containerId, isPlaying) ?? Owner).AddChild("");
            holder.Layer = Layers.Find("Item");
            var group = holder.Add<PickupSpawnGroup>();
            group.Deserialize(stored, isPlaying);
            pickupGroups.Add(group);
        }
    }

    void SerializePickups()
    {
        var placed = Owner.GetAllBelow<PropSpawn>(inactiveToo: true);
        // With no power-up in the scene, the earlier descriptions are kept.
        if (placed.Count > 0) propSpawnInfos = [.. placed.Select(prop => prop.Serialize())];
        foreach (var prop in placed) prop.Owner.DestroyNow();
        // Collected afresh from the scene, so groups that an author added or deleted by hand are
        // accounted for. Unlike power-ups, they are not destroyed.
        pickupGroups = Owner.GetAllBelow<PickupSpawnGroup>(inactiveToo: true);
        foreach (var group in pickupGroups)
        {
            // Only the direct parent counts. A group below container 2 stores 2; one outside any
            // container stores 0, which CreateObstacleContainer never assigns, as it numbers from
            // 1.
            group.containerId = group.Owner.Parent?.Get<ObstacleContainer>()?.containerId ?? 0;
            group.SerializeEditor();
        }
    }

    void DeserializePickups()
    {
        // Skipped if a power-up already stands in the scene, to avoid doubles; the groups below
        // are restored either way.
        if (Owner.GetBelow<PropSpawn>(inactiveToo: true) is null)
            foreach (var info in propSpawnInfos)
            {
                if (SpawnManager.Instance?.GetSpawnObjectInEdit(SpawnType.道具, info.spawnID) is not { } shown) continue;
                shown.SetParent(Owner, keepWorldPose: false);
                shown.Get<PropSpawn>()?.DeSerialize(info);
            }
        foreach (var group in pickupGroups) group.DeserializeEditor();
    }
}
