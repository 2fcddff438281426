using Scamper.Game.LevelData;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;
using Scamper.Game.Track;

namespace Scamper.Game.Spawning;

/// <summary>For authors: from decorations that stand below this object to the lists, and back.</summary>
public sealed partial class BuildGroupNew
{
    /// <summary>Whether a child is a decoration, and not one of the volumes and boxes.</summary>
    public bool CheckBuild(SceneObject obj) => obj.Get<DeadTrigger>() is null && obj.Get<StoredRoadTrigger>() is null && !IsBlock(obj);

    /// <summary>Whether any decorations stand here.</summary>
    public bool CheckBuilds() => Owner.Children.Any(CheckBuild);

    /// <summary>Whether nothing but death zones stands here.</summary>
    public bool CheckBuildGroup() => Owner.Children.All(child => child.Get<DeadTrigger>() is not null);

    /// <summary>Takes the decorations into the lists, and away from the scene.</summary>
    public void SerializeBuilds()
    {
        if (CheckBuilds())
        {
            buildList.Clear();
            buildPathSelect.Clear();
            foreach (var placed in Owner.Children.Where(CheckBuild).ToArray())
            {
                Take(placed);
                placed.DestroyNow();
            }
        }
        TransBuildGroupData(Owner.Get<DataSerializableProxyBehavior>());
    }

    void Take(SceneObject placed)
    {
        var name = BuildGroup.TemplateNameOf(placed);
        var position = placed.LocalPosition;
        var rotation = placed.LocalAngles;
        var scale = placed.LocalScale;
        if (placed.GetBelow<BuildPathSelect>(inactiveToo: true) is { } path)
        {
            buildPathSelect.Add(new() { buildName = name, localPosition = position, localRotation = rotation, localScale = scale, pathId = path.pathId });
            return;
        }
        var info = new NewBuildInfo { buildName = name, localPosition = position, localRotation = rotation, localScale = scale };
        if (placed.Get<BuildComponent>() is { } movement) movement.Serialize(info.buildCompInfo = new());
        buildList.Add(info);
    }

    /// <summary>Shows the lists as decorations that can be moved.</summary>
    public void DeserializeBulids()
    {
        if (CheckBuilds()) return;
        var road = Owner.Parent?.Parent ?? Owner.Parent;
        SetRoadBakingData(RoadBakingReceiver.Instance?.GetRoadBakingData(road?.Name ?? "", DataSerializableArrayBehavior.NumberOf(Owner)));
        RoadBakingReceiver.Apply(roadBakingData, road);
        for (var slot = 0; slot < buildPathSelect.Count + buildList.Count; slot++)
            if (SpawnManager.Instance?.GetBuildObjectInEdit(NameOf(slot)) is { } shown) Place(shown, slot);
    }

    public void CreateDeadZone() => AddVolume<DeadTrigger>("死亡陷阱");

    public void CreateRoadChangeTrigger() => AddVolume<RoadChangeTrigger>("变道触发器");

    public void CreateRoadSplineTrigger() => AddVolume<RoadSplineTrigger>("道路引导");

    public void CreateCollision() => Add<BoxCollider>("阻挡框").Owner.Layer = Layers.Find("Ground");

    void AddVolume<T>(string name) where T : Component, new()
    {
        var volume = Add<T>(name).Owner;
        volume.Layer = Layers.Find("Obstacle");
        volume.GetOrAdd<BoxCollider>().IsTrigger = true;
    }
}
