using Scamper.Game.LevelData;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;

namespace Scamper.Game.Spawning;

/// <summary>Converts to and from level data.</summary>
public sealed partial class BuildGroupNew
{
    /// <summary>Builds the group from its stored record.</summary>
    public void CreateBuildGroup(BuildGroupData? data)
    {
        if (data is null) return;
        buildList.Clear();
        foreach (var stored in data.buildList ?? [])
        {
            var info = new NewBuildInfo();
            info.Deserialize(stored);
            buildList.Add(info);
        }
        buildPathSelect = [.. (data.buildPathSelect ?? []).Select(Copy)];
        foreach (var stored in data.deadZone ?? []) Add<DeadTrigger>("").Deserialize(stored);
        foreach (var stored in data.roadChange ?? []) Add<RoadChangeTrigger>("变道触发器").Deserialize(stored);
        foreach (var stored in data.roadSpline ?? []) Add<RoadSplineTrigger>("道路引导").Deserialize(stored);
        foreach (var stored in data.boxCollider ?? [])
        {
            var box = Add<BoxCollider>(stored.name ?? "");
            box.Owner.Layer = Layers.Find("Ground");
            VolumeForm.Apply(stored, box.Owner);
            box.IsTrigger = false;
        }
    }

    T Add<T>(string name) where T : Component, new() => Owner.AddChild(name).Add<T>();

    static BuildPathSelectData Copy(BuildPathSelectData from) => StoredForm.From(from, new BuildPathSelectData());

    /// <summary>Writes the group into the record that an author edits.</summary>
    public void TransBuildGroupData(DataSerializableProxyBehavior? target)
    {
        if (target?.GetDataSerializable() is not BuildGroupData data) return;
        data.buildList = [.. buildList.Select(info => info.Serialize())];
        data.buildPathSelect = [.. buildPathSelect.Select(Copy)];
        data.deadZone = [.. Owner.GetAllBelow<DeadTrigger>(inactiveToo: true).Select(zone => zone.Serialize())];
        data.roadChange = [.. Owner.GetAllBelow<RoadChangeTrigger>(inactiveToo: true).Select(trigger => trigger.Serialize())];
        data.roadSpline = [.. Owner.GetAllBelow<RoadSplineTrigger>(inactiveToo: true).Select(trigger => trigger.Serialize())];
        data.boxCollider = [.. Owner.Children.Where(IsBlock).Select(block => VolumeForm.Store(block, new BoxColliderData { name = block.Name }))];
    }

    /// <summary>Builds the group from the record that an author edits on the same object.</summary>
    public void TransBuildGroup() => CreateBuildGroup(Owner.Get<DataSerializableProxyBehavior>()?.GetDataSerializable() as BuildGroupData);

    static bool IsBlock(SceneObject child) => child.Layer == Layers.Find("Ground") && child.Get<BoxCollider>() is { IsTrigger: false };
}
