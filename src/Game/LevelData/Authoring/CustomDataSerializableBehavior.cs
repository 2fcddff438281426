using Scamper.Game.Track;

namespace Scamper.Game.LevelData;

public static class CustomDataSerializableBehaviorFactory
{
    public static CustomDataSerializableBehavior? GetCustomBehavior(IDataSerializable? data) => data switch
    {
        TrackWaypoint => new CustomDataSerializableWaypointBehavior(),
        TrackChunk => new CustomDataSerializableTrackChunkBehavior(),
        TrackChunkStartPosition => new CustomDataSerializableTrackChunkStartPositionBehavior(),
        _ => null,
    };
}

/// <summary>Helps to edit the records of one class.</summary>
public abstract class CustomDataSerializableBehavior
{
    public virtual void Init(DataSerializableBehavior dataBehavior, IDataSerializable data) { }

    /// <summary>Runs every frame; true when it has changed something.</summary>
    public virtual bool Refresh(DataSerializableBehavior dataBehavior, IDataSerializable data) => false;

    public virtual void DrawGuides(SceneObject at, IDataSerializable data) { }
}

/// <summary>An arrow as wide as the road.</summary>
public sealed class CustomDataSerializableWaypointBehavior : CustomDataSerializableBehavior
{
    public override void DrawGuides(SceneObject at, IDataSerializable data) => GuidePen.Arrow(at, 2 * ((TrackWaypoint)data).halfWidth);
}

public sealed class CustomDataSerializableTrackChunkStartPositionBehavior : CustomDataSerializableBehavior
{
    public override void DrawGuides(SceneObject at, IDataSerializable data) => GuidePen.Ball(at, Vector3.Zero, 1.5f, GuidePen.Blue);
}

/// <summary>Keeps a chunk where its track leads to.</summary>
public sealed class CustomDataSerializableTrackChunkBehavior : CustomDataSerializableBehavior
{
    public override void Init(DataSerializableBehavior dataBehavior, IDataSerializable data) => Refresh(dataBehavior, data);

    public override bool Refresh(DataSerializableBehavior dataBehavior, IDataSerializable data)
    {
        if (FindFirstTrackChunkInstanceInGenerator(dataBehavior) is not { } laid) return false;
        var at = dataBehavior.Owner;
        if (at.LocalPosition == laid.position && at.LocalRotation == laid.rotation) return false;
        at.SetLocalPose(laid.position, laid.rotation);
        return true;
    }

    /// <summary>The chunk as its segment lays it.</summary>
    static TrackChunk? FindFirstTrackChunkInstanceInGenerator(DataSerializableBehavior dataBehavior)
    {
        if (dataBehavior.FindParentDataWithDataOfType<SegmentSequence>() is not { chunks: { } chunks } segment) return null;
        if (dataBehavior.Owner.Parent is not { } row || row.Get<DataSerializableArrayBehavior>() is not { } list) return null;
        var track = DataSerializableArrayBehavior.NumberOf(row);
        var number = list.GetSortedProxies().FindIndex(proxy => proxy == dataBehavior);
        return track < chunks.Length && number < chunks[track].Length ? segment.GetTrackChunkByNumber(number, track) : null;
    }
}
