using Scamper.Game.Track;

namespace Scamper.Game.Tools;

/// <summary>Shows authors a single chunk, with arrows where it starts and at each of its control waypoints.</summary>
public sealed class TrackChunkEditorBehavior : Component
{
    readonly RoadPreview preview = new();

    public TrackChunk? chunk { get; private set; }

    /// <summary>Goes where a chunk stands, and shows that.</summary>
    public void InitFromChunk(TrackChunk chunk)
    {
        Clear();
        this.chunk = chunk;
        Owner.SetPose(chunk.position, chunk.rotation.OrIdentity());
        Make("Start Position", Owner, chunk.startPosition.position, Quaternion.Identity).Add<ArrowEditorBehavior>();
        var waypoints = Make("Waypoints", Owner, Vector3.Zero, Quaternion.Identity);
        foreach (var (i, waypoint) in (chunk.waypoints ?? []).Index())
            Make($"Waypoint-{i}", waypoints, waypoint.position, waypoint.rotation).Add<ArrowEditorBehavior>();
    }

    public void Clear() => Owner.DestroyChildren();

    /// <summary>Adds an interpolated chunk, at its own position and rotation, to a preview.</summary>
    /// <param name="lastChunk">The chunk before it, from which its textures go on.</param>
    public static void DrawTrack(TrackChunk chunk, TrackChunk? lastChunk, RoadPreview preview)
    {
        if (!chunk.IsValid()) return;
        if (TrackMaterialFactory.IsAvailable()) preview.Add(chunk).Init(chunk, new TrackPointGeneratorDefault(), lastChunk);
        else EngineLog.Warning("Track preview works only in 'InGame' scenes");
    }

    protected override void OnLateUpdate()
    {
        preview.Clear();
        if (Authoring.IsOn && chunk is not null) DrawTrack(chunk, null, preview);
    }

    protected override void OnDisabled() => preview.Clear();

    static SceneObject Make(string name, SceneObject parent, Vector3 place, Quaternion facing)
    {
        var made = parent.AddChild(name);
        made.SetLocalPose(place, facing);
        return made;
    }
}
