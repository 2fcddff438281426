using Scamper.Game.LevelData;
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

    public void Clear() => ProxyObjects.Remove(Owner);

    protected override void OnLateUpdate()
    {
        preview.Clear();
        if (Authoring.IsOn && chunk is not null) preview.Draw(chunk, null, Owner.Position, Owner.Rotation);
    }

    protected override void OnDestroyed() => preview.Clear();

    static SceneObject Make(string name, SceneObject parent, Vector3 place, Quaternion facing)
    {
        var made = new SceneObject(name);
        made.SetParent(parent, keepWorldPose: false);
        (made.LocalPosition, made.LocalRotation) = (place, facing);
        return made;
    }
}
