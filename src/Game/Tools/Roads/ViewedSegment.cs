using Scamper.Game.LevelData;
using Scamper.Game.Obstacles;
using Scamper.Game.Track;

namespace Scamper.Game.Tools;

/// <summary>A segment road in the <see cref="RoadView"/>: its holder with proxies and preview, its built model, or one chunk alone.</summary>
sealed class ViewedSegment : IViewedRoad
{
    readonly SegmentGeneratorEditorBehavior holder;
    readonly RoadBakingTools tools;
    TrackChunkEditorBehavior? single;
    int plan, chunk = -1;

    public ViewedSegment(Segment segment)
    {
        Name = segment.id ?? "";
        var root = Content.Load<Template>("Tools/SegmentHolder")!.Copy();
        root.Name = Name;
        holder = root.Get<SegmentGeneratorEditorBehavior>()!;
        tools = root.Get<RoadBakingTools>()!;
        holder.SetDataSerializable(segment);
        holder.UpdateEncodedDataThroughSerializedObject();
        Unfold();
    }

    public string Name { get; }

    public string Help => $"""
        O obstacle plan {plan + 1} of {Plans.Count}
        B buildId {tools.buildId} of {tools.GetBuildGroupCount()} plans
        C Chunks {OnOff(Chunks is { Active: true })}    N next chunk {(chunk < 0 ? "" : chunk + 1)}
        T distance ticks {OnOff(holder.useGizmos)}    Y time ticks {OnOff(holder.useTimeLine)}
        M CreateRoadModel    S SaveRoadModel
        """;

    SceneObject? Chunks => holder.Owner.FindPath("Chunks");

    List<DataSerializableProxyBehavior> Plans => holder.GetArrayBehavior(nameof(SegmentSequence.obstacles))?.GetSortedProxies() ?? [];

    public void ReadKeys()
    {
        if (Keys.Down(Key.O)) ShowPlan(plan + 1);
        if (Keys.Down(Key.B)) tools.buildId = (tools.buildId + 1) % Math.Max(1, tools.GetBuildGroupCount());
        if (Keys.Down(Key.C) && Chunks is { } chunks) chunks.Active = !chunks.Active;
        if (Keys.Down(Key.T)) holder.useGizmos = !holder.useGizmos;
        if (Keys.Down(Key.Y)) holder.useTimeLine = !holder.useTimeLine;
        if (Keys.Down(Key.N)) ShowNextChunk();
        if (Keys.Down(Key.M))
        {
            tools.CreateRoadModel();
            ShowPlan(plan);
        }
        if (Keys.Down(Key.S))
        {
            tools.SaveRoadModel();
            holder.UpdateEncodedDataThroughSerializedObject();
            Unfold();
        }
    }

    void Unfold()
    {
        holder.CreateProxyObjects();
        foreach (var proxy in holder.Owner.GetAllBelow<DataSerializableProxyBehavior>()) proxy.isShowGizmos = true;
        ShowPlan(plan);
    }

    void ShowPlan(int number)
    {
        var plans = Plans;
        plan = number % Math.Max(1, plans.Count);
        foreach (var (i, proxy) in plans.Index()) proxy.Owner.Active = i == plan;
        plans.ElementAtOrDefault(plan)?.Owner.Get<ObstacleGroup>()?.DeserializeObstacles();
    }

    /// <summary>Shows the next chunk of the first track in place of the road; after the last one the road comes back.</summary>
    void ShowNextChunk()
    {
        single?.Owner.DestroyNow();
        var next = (holder.segmentGenerator as SegmentSequence)?.GetTrackChunkByNumber(++chunk, 0);
        holder.Owner.Active = next is null;
        if (next is null)
        {
            single = null;
            chunk = -1;
        }
        else
        {
            single = new SceneObject("chunk").Add<TrackChunkEditorBehavior>();
            single.InitFromChunk(next);
        }
    }

    static string OnOff(bool isOn) => isOn ? "on" : "off";
}
