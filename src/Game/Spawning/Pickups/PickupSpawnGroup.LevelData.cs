using Scamper.Game.LevelData;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;

namespace Scamper.Game.Spawning;

/// <summary>Converts to and from level data, and holds the authors' tools.</summary>
public sealed partial class PickupSpawnGroup
{
    /// <summary>The container of obstacles with which the group moves; 0 is none.</summary>
    public int containerId;

    // Kept for roads that were made with them.
    public SpawnType spawnType;
    public int spawnID;
    public float fruitRate;
    public bool isAllFruit, isAutoAbsorb;
    public int minFruitIndex, maxFruitIndex;

    /// <summary>The points of the curve along which the places lie.</summary>
    public Vector3[] splinePointsPos = [];

    public PickupSpawnGroupData Serialize()
    {
        var data = StoredForm.From(this, new PickupSpawnGroupData());
        data.name = Owner.Name;
        return VolumeForm.Store(Owner, data);
    }

    public void Deserialize(PickupSpawnGroupData data, bool isPlaying = true)
    {
        StoredForm.From(data, this);
        Owner.Name = data.name ?? "";
        Owner.SetLocalPose(data.localPosition, data.localRotation, data.localScale);
        if (!isPlaying && splinePointsPos is { Length: > 0 }) Owner.GetOrAdd<SpawnCreater>().CreateSpawnCreater();
        if (spawnGroupTriggerType == SpawnGroupTriggerType.触发器激活) Owner.SetTriggerBox(data.colliderCenter, data.colliderSize);
    }

    /// <summary>Stores the positions of the group's children, and destroys them.</summary>
    public void SerializeEditor()
    {
        if (spawnGroupType == SpawnGroupType.曲线 && Owner.Children is [var first, ..] && first.Name.StartsWith("point", StringComparison.Ordinal))
        {
            ZeltoLog.Log("CreatePickUp");
            Owner.Get<SpawnCreater>()?.HideSplineController();
        }
        if (Owner.Children.Count == 0) return;
        position = [.. Owner.Children.Select(child => child.LocalPosition)];
        Owner.DestroyChildren();
    }

    /// <summary>Shows the stored pickups in the scene, for authors.</summary>
    public void DeserializeEditor()
    {
        if (Owner.Children.Count > 0) return;
        foreach (var place in position)
            if (SpawnManager.Instance?.GetSpawnObjectInEdit(SpawnType.收集物, spawnID) is { } shown)
            {
                shown.SetParent(Owner, keepWorldPose: false);
                shown.LocalPosition = place;
            }
    }
}
