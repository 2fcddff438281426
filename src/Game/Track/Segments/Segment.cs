using Scamper.Game.LevelData;

namespace Scamper.Game.Track;

public enum SegmentType { None = 0, Sequence = 1 }

/// <summary>A stored piece of road: parallel tracks of chunks, and the plans for what stands on them. This kind is empty.</summary>
public class Segment(SegmentType type = SegmentType.None) : KindRecord<SegmentType>(type)
{
    protected readonly RandomGenerator rnd = new();

    public float probability { get; set; }

    /// <summary>The name of the file that the segment came from.</summary>
    public string? id { get; set; }

    /// <summary>Goes back to the first chunk.</summary>
    public void Init(int randomSeed)
    {
        rnd.Init(randomSeed);
        OnInit();
    }

    protected virtual void OnInit() { }

    public virtual bool HasNextChunk(int trackId) => true;

    public virtual TrackChunk? GetNextChunk(int trackId) => null;

    public virtual int GetTrackCount() => 0;

    public virtual ObstacleGroupData[]? GetObstacles() => null;

    public virtual BuildGroupData[]? GetBuilds() => null;
}

public sealed class SegmentFactory() : KindFactory<Segment, SegmentType>(
    (SegmentType.None, "无", () => new()),
    (SegmentType.Sequence, "序列", () => new SegmentSequence()))
{
    public static SegmentFactory Instance { get; } = new();
}
