/*
 * Gathers the decorations and trigger volumes of one plan as separate lists, each tied to a
 * factory by its attribute.
 */
namespace Scamper.Game.LevelData;

/// <summary>One decoration plan of a segment.</summary>
public sealed class BuildGroupData : IDataSerializable
{
    /// <summary>
    /// With visible = false, ProxyObjects.Create passes over the list and adds no object for it;
    /// Save replaces a list just where such an object is found, and otherwise leaves it alone.
    /// </summary>
    [DataSerializable(factory = typeof(BuildInfoFactory), visible = false)] public BuildInfoData[]? buildList;
    [DataSerializable(factory = typeof(DeadTriggerFactory), visible = false)] public DeadTriggerData[]? deadZone;
    [DataSerializable(factory = typeof(BoxColliderFactory), visible = false)] public BoxColliderData[]? boxCollider;
    [DataSerializable(factory = typeof(RoadChangeFactory), visible = false)] public RoadChangeData[]? roadChange;
    [DataSerializable(factory = typeof(RoadSplineFactory), visible = false)] public RoadSplineData[]? roadSpline;
    [DataSerializable(factory = typeof(FishPushFactory), visible = false)] public FishPushData[]? fishPush;
    [DataSerializable(factory = typeof(BuildPathSelectFactory), visible = false)] public BuildPathSelectData[]? buildPathSelect;
}

public sealed class BuildGroupFactory : DefaultDataSerializableFactory<BuildGroupData>;
