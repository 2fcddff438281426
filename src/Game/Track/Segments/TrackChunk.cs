using Scamper.Game.LevelData;

namespace Scamper.Game.Track;

/// <summary>A stretch of one track: a few control waypoints, the curve that joins them, and what makes its meshes. Copies share
/// their waypoints and generators with the stored chunk.</summary>
public sealed partial class TrackChunk(int id) : IDataSerializable
{
    public enum TypeRun { 默认 = -100, 下滑 = -1, 管道 = 0 }

    [DataSerializable("起始位置", factory = typeof(TrackChunkStartPositionFactory), inlineEditing = false)]
    public TrackChunkStartPosition startPosition;

    /// <summary>The first one is expected at the chunk's origin, facing forward.</summary>
    [DataSerializable("路径点", factory = typeof(TrackWaypointFactory))] public TrackWaypoint[]? waypoints;
    [DataSerializable("路径点插入类型")] public WaypointInterpolatorType waypointInterpolatorType;

    /// <summary>The runner is led along the path.</summary>
    [DataSerializable("使用引导线")] public bool useSpline;
    [DataSerializable("道路网格生成器", factory = typeof(TrackMeshGeneratorFactory))] public TrackMeshGenerator? trackMeshGenerator;
    [DataSerializable("路肩网格生成器", factory = typeof(RoadShoulderMeshGeneratorFactory))] public RoadShoulderMeshGenerator? roadShoulderMeshGenerator;
    [DataSerializable("边墙网格生成器", factory = typeof(SidewallMeshGeneratorFactory))] public SidewallMeshGenerator? sidewallMeshGenerator;
    [DataSerializable("额外边墙网格生成器", factory = typeof(ExtraSidewallMeshGeneratorFactory))]
    public ExtraSidewallMeshGenerator? extraSidewallMeshGenerator;
    [DataSerializable("路径点修改器", factory = typeof(WaypointModifierFactory))] public WaypointModifier? waypointModifier;
    [DataSerializable("道路类型")] public TrackMaterialType trackType;
    [DataSerializable("动作类型")] public TypeRun runType = TypeRun.默认;

    /// <summary>Where the chunk stands, once it has been placed.</summary>
    public Vector3 position;
    public Quaternion rotation;

    [DataSerializable(visible = false)] public int keepRoadID;

    public TrackChunk() : this(-1) { }

    public int id { get; set; } = id;

    /// <summary>The dense path that <see cref="Init(int, bool)"/> makes.</summary>
    public TrackWaypoint[] interpolatedWaypoints { get; private set; } = [];

    /// <summary>The box around the path, in the chunk's own space.</summary>
    public Bounds bounds { get; private set; }

    public Quaternion inverseRotation { get; private set; }
    public Segment? segment { get; set; }
    public TrackChunkDebugInfo debugInfo { get; set; } = new("unknown");

    /// <summary>The length of all chunks before this one on its track.</summary>
    public float absoluteDistance { get; private set; }

    public bool IsValid() => waypoints?.Length > 1;

    public bool CanBeInitialized() => IsValid();

    /// <summary>Makes the dense path.</summary>
    public void Init(int interpolationResolution, bool isForceY)
    {
        interpolatedWaypoints = Interpolate(waypointInterpolatorType);
        if (interpolatedWaypoints.Length == 0 && IsValid())
        {
            EngineLog.Error($"{debugInfo}: a curve of the kind {waypointInterpolatorType} does not fit its waypoints; they are joined by straight lines");
            interpolatedWaypoints = Interpolate(WaypointInterpolatorType.直线);
        }
        var around = Bounds.Empty;
        foreach (ref readonly var waypoint in interpolatedWaypoints.AsSpan()) around = around.With(waypoint.position);
        bounds = around.IsEmpty ? default : around;

        TrackWaypoint[] Interpolate(WaypointInterpolatorType type) =>
            WaypointInterpolatorFactory.GetInterpolator(type).Generate(waypoints ?? [], Math.Max(1, interpolationResolution), isForceY);
    }

    /// <summary>The same with the distances of the material that the chunk wears.</summary>
    public void Init(bool isForceY) => Init(TrackMaterialFactory.MaterialFor(this)?.WAYPOINT_INTERPOLATION_RESOLUTION ?? 1, isForceY);

    /// <summary>Where the next chunk stands if this one stands at a place. Heading and slope of the road carry over, its roll does not.</summary>
    public (Vector3 Position, Quaternion Rotation) EndFrom(Vector3 place, Quaternion facing)
    {
        var end = LastWaypoint().Transformed(place, facing);
        return (end.position, Maths.Look(end.forward));
    }

    /// <summary>Places the chunk where the last one ends, or else where the caller says.</summary>
    public void InitPosition(TrackChunk? lastChunk, Vector3 defaultPosition, Quaternion defaultRotation)
    {
        if (lastChunk is null) (position, rotation) = (defaultPosition, defaultRotation);
        else
        {
            (position, rotation) = lastChunk.EndFrom(lastChunk.position, lastChunk.rotation);
            absoluteDistance = lastChunk.absoluteDistance + lastChunk.Length();
        }
        inverseRotation = Quaternion.Inverse(rotation);
    }

    public void InitPosition(TrackChunk? lastChunk) => InitPosition(lastChunk, Vector3.Zero, Quaternion.Identity);

    public void InitPosition(Vector3 defaultPosition, Quaternion defaultRotation) => InitPosition(null, defaultPosition, defaultRotation);

    public TrackWaypoint FirstWaypoint() => waypoints![0];

    public TrackWaypoint LastWaypoint() => waypoints![^1];

    /// <summary>The length of the path, once <see cref="Init(int, bool)"/> has run.</summary>
    public float Length() => LastWaypoint().trackDistanceAbsolute;

    public Vector3 TransformLocalPositionToGlobal(Vector3 p) => rotation.Turn(p) + position;

    public Quaternion TransformLocalRotationToGlobal(Quaternion r) => rotation * r;

    public Vector3 TransformGlobalPositionToLocal(Vector3 p) => inverseRotation.Turn(p - position);

    public Quaternion TransformGlobalRotationToLocal(Quaternion r) => inverseRotation * r;
}

public sealed class TrackChunkFactory : DefaultDataSerializableFactory<TrackChunk>;
