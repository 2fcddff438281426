using Scamper.Game.LevelData;

namespace Scamper.Game.Track;

/// <summary>How decorations may be loaded.</summary>
public enum BuildLoadType { 允许动态加载 = 0, 仅允许静态加载 = 1 }

/// <summary>The effect of a lane change on pipes: nothing special, another path, or it is not allowed.</summary>
public enum PipeRoadType { 无 = 0, 变道换路径 = 1, 禁止变道 = 2 }

/// <summary>A segment whose chunks follow one another. It hands out copies, which their user interpolates, places and builds.</summary>
public sealed partial class SegmentSequence() : Segment(SegmentType.Sequence)
{
    /// <summary>The chunks of each parallel track in driving order.</summary>
    [DataSerializable("路段", factory = typeof(TrackChunkFactory))] public TrackChunk[][]? chunks;

    /// <summary>A road uses one of the obstacle plans and one of the decoration plans at a time.</summary>
    [DataSerializable("障碍方案", factory = typeof(ObstacleGroupFactory))] public ObstacleGroupData[]? obstacles;
    [DataSerializable("装饰方案", factory = typeof(BuildGroupFactory))] public BuildGroupData[]? builds;
    [DataSerializable("装饰加载方式")] public BuildLoadType buildLoadType;

    /// <summary>The road does not bank in its curves.</summary>
    [DataSerializable("强制垂直Y轴")] public bool isForceVerticalY;
    [DataSerializable("改变默认路径ID")] public bool defaultPathIDChanged;
    [DataSerializable("保持路径ID")] public bool keepPathID;
    [DataSerializable("管道变道类型")] public PipeRoadType pipeType;

    // One offset serves all tracks: Init goes back to the start before the next one.
    int chunkOffset, chunkNumber;

    public bool flippable { get; set; }
    public bool currentFlip { get; set; }
    public int currentItemSetNumber { get; set; }

    public static SegmentSequence GenerateStraightSegment(float len, TrackChunk? chunkCopyLookFrom) => new()
    {
        chunks = [[TrackChunk.GetStraightChunk(len, chunkCopyLookFrom)]],
        obstacles = [],
    };

    protected override void OnInit()
    {
        chunkOffset = 0;
        chunkNumber = 0;
    }

    public override bool HasNextChunk(int trackId) => chunks?[trackId] is { } track && chunkOffset < track.Length;

    public override TrackChunk GetNextChunk(int trackId)
    {
        var copy = chunks![trackId][chunkOffset++].CloneConfiguration();
        if (currentFlip) copy.Flip();
        copy.debugInfo = copy.debugInfo with { chunkNumber = chunkNumber++, flipped = currentFlip, itemSetNumber = currentItemSetNumber };
        return copy;
    }

    public override int GetTrackCount() => chunks?.Length ?? 0;

    public override ObstacleGroupData[]? GetObstacles() => obstacles;

    public override BuildGroupData[]? GetBuilds() => builds;

    /// <summary>Draws whether to mirror the road; a road that is being edited never is.</summary>
    public bool SelectFlip() => !Authoring.IsOn && rnd.value > 0.5f && flippable;
}
