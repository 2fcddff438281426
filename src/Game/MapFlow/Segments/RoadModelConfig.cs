/*
 * Turns a segment sequence into a road that can be run on. For each track the chunks are laid as
 * models and their waypoints strung into one line of node objects; then come the obstacle and
 * decoration plans, and last a Ground on the root that takes over the finished tracks. The tracks
 * must come first, because Ground's start point takes its rotation from the first node of the
 * first one.
 */
using Scamper.Game.LevelData;
using Scamper.Game.Obstacles;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;
using Scamper.Game.Track;

namespace Scamper.Game.MapFlow;

/// <summary>Builds roads from segments.</summary>
public static class RoadModelConfig
{
    /// <summary>Builds a whole road. False, after a line in the log, where the segment cannot be laid: what has been built until then is of no use.</summary>
    /// <param name="parent">The road's model, somewhere below its root.</param>
    public static bool CreateChunkFromSegmentGenerators(Segment segment, SceneObject root, SceneObject parent)
    {
        // A null segment fails the type test too, so it ends here before anything is built.
        if (segment is not SegmentSequence sequence || sequence.GetTrackCount() == 0)
        {
            EngineLog.Error($"The segment of {root.Name} has no tracks");
            return false;
        }
        // Ground counts tracks from 1 and looks them up by number minus one, so index 0 here
        // becomes track 1.
        var tracks = new GroundTrackNode[sequence.GetTrackCount()];
        var wayPoints = parent.AddChild("WayPoints");
        for (var trackId = 0; trackId < tracks.Length; trackId++)
        {
            var chunks = TrackLayer.Lay(sequence, trackId, parent.AddChild($"track{trackId + 1}"), CameraFollow.self?.cam);
            if (chunks is not { Count: > 0 }) return false;
            tracks[trackId] = CreateTrack(chunks, wayPoints.AddChild($"WayPoints{trackId + 1}"));
        }
        // Only the name and the parent change: both objects stay in the node array of the first
        // track, which goes on measuring from them.
        foreach (var (node, name) in (ReadOnlySpan<(SceneObject, string)>)[(tracks[0].nodes[0], "Point_A"), (tracks[0].nodes[^1], "Point_B")])
        {
            node.Name = name;
            node.Parent = root;
        }
        CreateObstacles(sequence, root);
        CreateGround(sequence, tracks, root, parent);
        return true;
    }

    static void CreateGround(SegmentSequence segment, GroundTrackNode[] tracks, SceneObject root, SceneObject parent)
    {
        var start = root.AddChild("start");
        start.SetPose(parent.ToWorld(segment.chunks![0][0].startPosition.position), tracks[0].nodes[0].Rotation);
        var ground = root.GetOrAdd<Ground>();
        ground.start = start;
        ground.trackNodes = tracks;
        ground.isDefaultChanged = segment.defaultPathIDChanged;
        ground.keepRoadID = segment.keepPathID;
        ground.buildLoadType = segment.buildLoadType;
        ground.pipeType = segment.pipeType;
        // Ground.GetSpline looks for this component on the root and returns null without it, so
        // one track with a guide line is enough to need it.
        if (tracks.Any(track => track.splineSegmentInfo.Length > 0)) root.GetOrAdd<Spline>();
    }

    /// <summary>Strings the paths of the chunks together. Each begins where the last one ends.</summary>
    static GroundTrackNode CreateTrack(List<TrackChunkBehavior> chunks, SceneObject parent)
    {
        List<TrackWaypoint> waypoints = [chunks[0].chunk!.interpolatedWaypoints[0]];
        List<TrackChunkInfo> infos = [];
        List<(int, int)> guideLines = [];
        foreach (var chunk in chunks.Select(laid => laid.chunk!))
        {
            // The number of the node shared with the chunk before. Chunks of 4 and 3 waypoints
            // start at nodes 0 and 3 and give 6 nodes; a guide line on the second is (3, 5).
            var start = waypoints.Count - 1;
            waypoints.AddRange(chunk.interpolatedWaypoints.AsSpan(1));
            // Both the mesh generator and the track type must match; either alone leaves the
            // default way of running.
            var isPipe = chunk is { trackMeshGenerator: TrackMeshGeneratorDefault3D, trackType: TrackMaterialType.钢管 };
            infos.Add(new(start, isPipe ? TrackChunk.TypeRun.管道 : TrackChunk.TypeRun.默认));
            if (chunk.useSpline) guideLines.Add((start, waypoints.Count - 1));
        }
        // The constructor measures distances and corners from the nodes, so each must have its
        // pose by then.
        return new([.. waypoints.Select((waypoint, i) => Node($"point_{i}", waypoint, parent))], [.. waypoints])
        {
            trackChunks = [.. infos], keepRoadID = chunks[0].chunk!.keepRoadID, splineSegmentInfo = [.. guideLines],
        };
    }

    static SceneObject Node(string name, in TrackWaypoint waypoint, SceneObject parent)
    {
        var node = parent.AddChild(name);
        var placed = waypoint.Transformed(waypoint.ModelPosition, waypoint.ModelRotation);
        node.SetLocalPose(placed.position, placed.rotation);
        return node;
    }

    /// <summary>Creates the obstacle and decoration plans. They stay inactive until one of each kind is chosen.</summary>
    static void CreateObstacles(SegmentSequence segment, SceneObject root)
    {
        ObstacleGroupData[] obstacles = segment.GetObstacles() ?? [];
        BuildGroupData[] builds = segment.GetBuilds() ?? [];
        // Without plans the root gets no Obstacles component, and Ground.Close then hands the road
        // straight to the AssetManager.
        if (obstacles.Length + builds.Length == 0) return;
        var plans = root.GetOrAdd<Obstacles.Obstacles>();
        plans.obstacle = [.. obstacles.Select((data, i) => Plan<ObstacleGroup>($"障碍方案{i + 1}", group => group.CreateObstacleGroup(data, true)))];
        plans.build = [.. builds.Select((data, i) => Plan<BuildGroupNew>($"装饰方案{i + 1}", group => group.CreateBuildGroup(data)))];

        SceneObject Plan<T>(string name, Action<T> fill) where T : Component, new()
        {
            var plan = root.AddChild(name);
            fill(plan.Add<T>());
            plan.Active = false;
            return plan;
        }
    }
}
