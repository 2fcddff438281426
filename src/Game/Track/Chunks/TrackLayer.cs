namespace Scamper.Game.Track;

/// <summary>Lays the chunks of a track one after another.</summary>
public static class TrackLayer
{
    /// <summary>Builds a track: below its object one for each chunk, from "model1" on. Each waypoint is given the pose of its chunk.
    /// A segment that cannot be laid gives none, and a log line.</summary>
    /// <param name="camera">Rivers are animated only in front of this camera.</param>
    public static List<TrackChunkBehavior>? Lay(Segment segment, int trackId, SceneObject track, Camera? camera) =>
        TryLay(segment, trackId, track, camera, "model", out var laid) ? laid : null;

    /// <summary>Builds a track up to its first broken chunk, which is logged and makes the answer false.</summary>
    /// <param name="prefix">The name of the chunks' objects, before their number.</param>
    public static bool TryLay(Segment segment, int trackId, SceneObject track, Camera? camera, string prefix, out List<TrackChunkBehavior> laid)
    {
        laid = [];
        segment.Init(0);
        while (segment.HasNextChunk(trackId))
        {
            var chunk = segment.GetNextChunk(trackId);
            if (chunk?.IsValid() != true)
            {
                EngineLog.Error(chunk is null ? "Segment generator returned a null chunk!!" : "Chunk waypoints length < 2");
                return false;
            }
            chunk.segment = segment;
            chunk.Init(segment is SegmentSequence { isForceVerticalY: true });
            var model = track.AddChild($"{prefix}{laid.Count + 1}");
            if (laid is [.., var last]) (model.LocalPosition, model.LocalRotation) = last.chunk!.EndFrom(last.Owner.LocalPosition, last.Owner.LocalRotation);
            foreach (ref var waypoint in chunk.interpolatedWaypoints.AsSpan())
            {
                waypoint.ModelPosition = model.LocalPosition;
                waypoint.ModelRotation = model.LocalRotation;
            }
            var behavior = model.Add<TrackChunkBehavior>();
            behavior.Init(chunk, new TrackPointGeneratorDefault(), null, model);
            if (chunk.trackType == TrackMaterialType.River && camera is not null) behavior.AddGroundWave(camera);
            laid.Add(behavior);
        }
        return true;
    }
}
