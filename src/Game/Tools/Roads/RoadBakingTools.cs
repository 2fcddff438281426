using Scamper.Game.LevelData;
using Scamper.Game.Spawning;
using Scamper.Game.Track;

namespace Scamper.Game.Tools;

/// <summary>Builds the segment of the holder on the same object as real objects, with one decoration plan, and takes them down again.</summary>
public sealed class RoadBakingTools : Component
{
    /// <summary>The decoration plan to build, from 0.</summary>
    public int buildId;

    SegmentGeneratorEditorBehavior? Holder => Owner.GetBelow<SegmentGeneratorEditorBehavior>(inactiveToo: true);

    public void CreateRoadModel()
    {
        if (Holder is not { segmentGenerator: { } segment } holder) return;
        holder.SaveProxyObjects(isSaveButton: true);
        holder.CreateProxyObjects();
        CreateSegments(segment, holder.Owner.AddChild("model"));
        holder.Owner.FindPath("Chunks")?.Active = false;
        FindPlan()?.Get<BuildGroupNew>()?.DeserializeBulids();
    }

    /// <summary>Writes what stands below the holder into its segment, and removes it all.</summary>
    public void SaveRoadModel()
    {
        if (Holder is not { } holder) return;
        holder.Owner.FindPath("Chunks")?.Active = true;
        holder.SaveProxyObjects(isSaveButton: true);
        holder.RemoveProxyObjects();
    }

    public int GetBuildGroupCount() => Owner.Get<SegmentGeneratorEditorBehavior>()?.segmentGenerator?.GetBuilds()?.Length ?? 0;

    /// <summary>The proxy of the plan <see cref="buildId"/>; none, and a log line, where there is no such plan.</summary>
    public SceneObject? FindPlan()
    {
        var plan = Owner.FindPath("Builds")?.Get<DataSerializableArrayBehavior>()?.GetSortedProxies().ElementAtOrDefault(buildId);
        if (plan is null) EngineLog.Error($"{Owner.Name} has no decoration plan {buildId}");
        return plan?.Owner;
    }

    /// <summary>Builds every track. A broken chunk ends only its own track.</summary>
    public static void CreateSegments(Segment segment, SceneObject parent)
    {
        for (var track = 0; track < segment.GetTrackCount(); track++) CreateSegment(segment, parent.AddChild($"track{track + 1}"), track);
    }

    public static void CreateSegment(Segment segment, SceneObject parent, int trackId) => TrackLayer.TryLay(segment, trackId, parent, null, "chunk", out _);
}
