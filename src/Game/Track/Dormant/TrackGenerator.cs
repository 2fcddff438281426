namespace Scamper.Game.Track.Dormant;

/// <summary>Lays an endless road, chunk by chunk. Subclasses choose the segments.</summary>
public abstract class TrackGenerator : Component
{
    protected readonly RandomGenerator rndSegmentSelector = new(), rndMisc = new();

    protected int randomSeed;

    /// <summary>Counted for subclasses.</summary>
    protected int createdCoins;

    readonly TrackPointGeneratorDefault trackPointGenerator = new();
    Segment? currentSegment;
    int nextChunkId;

    /// <summary>The length of the road so far, in whole units of each chunk.</summary>
    public int DistanceCounter { get; private set; }

    public void Init() => OnInit();

    /// <summary>Begins a new road. The same seed and the same choices give the same road.</summary>
    public void Reset(int nextChunkId)
    {
        this.nextChunkId = nextChunkId;
        DistanceCounter = createdCoins = 0;
        currentSegment = null;
        SetRandomSeed(randomSeed);
        OnReset();
    }

    public void SetRandomSeed(int seed)
    {
        randomSeed = seed;
        rndSegmentSelector.Init(seed);
        rndMisc.Init(seed);
    }

    public void RandomizeSeed() => SetRandomSeed(unchecked((int)(Clock.Now.Ticks / TimeSpan.TicksPerMillisecond)));

    public TrackChunkBehavior? GetNextChunk(TrackChunk? lastChunk, int trackId) =>
        CreateChunkFromSegmentGenerator(lastChunk, Vector3.Zero, Quaternion.Identity, trackId);

    /// <summary>Builds the next chunk; none where there is no segment. Its pose is in the chunk, not in its object.</summary>
    /// <param name="defaultPosition">Where the first chunk of a road stands.</param>
    public TrackChunkBehavior? CreateChunkFromSegmentGenerator(TrackChunk? lastChunk, Vector3 defaultPosition, Quaternion defaultRotation, int trackId)
    {
        if (currentSegment?.HasNextChunk(trackId) != true)
        {
            currentSegment = SelectSegmentGenerator();
            currentSegment?.Init(rndSegmentSelector.valueInt);
        }
        if (currentSegment is null) return null;
        if (currentSegment.GetNextChunk(trackId) is not { } chunk)
        {
            EngineLog.Error("Segment generator returned a null chunk!!");
            return null;
        }
        chunk.segment = currentSegment;
        chunk.debugInfo = chunk.debugInfo with { segmentId = currentSegment.id ?? "unknown" };
        return CreateChunkBehavior(chunk, lastChunk, defaultPosition, defaultRotation, currentSegment is SegmentSequence { isForceVerticalY: true });
    }

    public TrackChunkBehavior GetStraightChunk(float chunkLenght, TrackChunk? lastChunk, Vector3 defaultPosition, Quaternion defaultRotation, bool isForceY) =>
        CreateChunkBehavior(TrackChunk.GetStraightChunk(chunkLenght, null), lastChunk, defaultPosition, defaultRotation, isForceY);

    protected virtual void OnInit() { }

    protected virtual void OnReset() { }

    protected abstract Segment? SelectSegmentGenerator();

    TrackChunkBehavior CreateChunkBehavior(TrackChunk chunk, TrackChunk? lastChunk, Vector3 defaultPosition, Quaternion defaultRotation, bool isForceY)
    {
        chunk.InitPosition(lastChunk, defaultPosition, defaultRotation);
        chunk.id = nextChunkId++;
        chunk.MatchLastChunkLastWaypoint(lastChunk);
        chunk.Init(isForceY);
        DistanceCounter += (int)chunk.Length();
        var behavior = TrackChunkBehaviorPool.Instance!.GetInstance();
        behavior.Owner.Name = currentSegment is null ? $"{chunk.id}" : $"{chunk.id}-{currentSegment.id}";
        behavior.Init(chunk, trackPointGenerator, lastChunk);
        return behavior;
    }
}
