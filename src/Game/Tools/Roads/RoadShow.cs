/*
 * Builds a fixed sequence of road chunks in code, lays it once as a single track, then flies a
 * camera over it. OnStarted gathers the chunks, has TrackLayer lay them below this object, and
 * flattens their interpolated waypoints into one path, noting in Stations where each part begins.
 * From then on OnUpdate only advances Distance and turns it into a place on that path, so Distance
 * can also be set from outside to jump to a station.
 */
using Scamper.Game.Track;

namespace Scamper.Game.Tools;

/// <summary>Lays one road that has every kind of surface, shoulder and wall, for their authors, and leads the camera along it.</summary>
public sealed class RoadShow : Component
{
    /// <summary>
    /// OnUpdate divides Distance by WaypointSpacing to get an index into the path, so it must match
    /// the gap between interpolated waypoints, or the camera drifts away from the starts in
    /// Stations.
    /// </summary>
    const float Length = 256, WaypointSpacing = 8;

    /// <summary>The camera looks this many waypoints ahead.</summary>
    const int LookAhead = 7;

    /// <summary>The heights above the road of the camera and of the point that it looks at.</summary>
    const float EyeHeight = 20, AimHeight = 8;

    readonly List<TrackWaypoint> path = [];

    public Camera? Camera;

    /// <summary>Units a second.</summary>
    public float Speed = 80;

    /// <summary>How far along the road the camera stands.</summary>
    public float Distance;

    /// <summary>The parts of the road: what each shows, and where it begins.</summary>
    public List<(string What, float Start)> Stations { get; } = [];

    /// <summary>A hill, a bend or a straight stretch, then the next one. Neighbours have the same cross-section.</summary>
    static IEnumerable<(string What, TrackChunk Chunk)> Chunks()
    {
        // One instance serves five chunks, so a setting changed on it changes all of them.
        var hills = new SidewallMeshGeneratorHill();
        yield return ("Sand", Road(TrackMaterialType.室外, Straight(), hills));
        yield return ("Uphill", Road(TrackMaterialType.室外, Bend(0, -12), hills));
        yield return ("Downhill", Road(TrackMaterialType.室外, Bend(0, 12), hills));
        // With a yaw of 40 the end faces 40 degrees to the right but lies 256 units away at 20
        // degrees, about 88 across and 241 ahead, because the chord of an even arc points halfway
        // between the directions at its ends.
        yield return ("Bend", Road(TrackMaterialType.室外, Bend(40), hills));
        yield return ("Snow", Road(TrackMaterialType.Snow, Bend(-40), new SidewallMeshGeneratorHill()));
        yield return ("Cave", Lit(Road(TrackMaterialType.Snow, Straight(), new SidewallMeshGeneratorCave { roofHeight = 15 }, shoulders: false)));
        yield return ("River", Road(TrackMaterialType.River, Bend(30), hills, shoulders: false));
        yield return ("Viaduct", Road(TrackMaterialType.高架桥, Bend(-30), new SidewallMeshGeneratorWall()));
        yield return ("Pipes", Pipes());
        yield return ("Water", new() { trackType = TrackMaterialType.Water, waypoints = Straight(), trackMeshGenerator = new TrackMeshGeneratorWater() });
        yield return ("Planks", Road(TrackMaterialType.室内, Straight(), new SidewallMeshGeneratorEmpty(),
            new ExtraSidewallMeshGeneratorBigCave { width = 34, heightAboveFloorMiddle = 45, heightAboveFloor = 15, heightBelowFloor = 31 }));
        yield return ("Toys", Road(TrackMaterialType.玩具城, Straight(), new SidewallMeshGeneratorWall()));
        yield return ("Toy bend", Road(TrackMaterialType.玩具城_弯道, Bend(60), new SidewallMeshGeneratorWall()));
        yield return ("Toys under snow", Road(TrackMaterialType.玩具城_换贴图, Straight(), new SidewallMeshGeneratorWall()));
    }

    /// <summary>
    /// Yaw comes first here, but Maths.Euler takes pitch first. Every waypoint gets its
    /// cross-section from here, which keeps the joints between chunks matched.
    /// </summary>
    static TrackWaypoint At(Vector3 position, float yaw = 0, float pitch = 0) => new()
    {
        position = position, rotation = Maths.Euler(pitch, yaw, 0), halfWidth = 24, height = 40, leftSegment = new(-22, 0), rightSegment = new(22, 0),
    };

    static TrackWaypoint[] Straight() => [At(default), At(new(0, 0, Length))];

    /// <summary>Ends turned by so many degrees to the right and down.</summary>
    static TrackWaypoint[] Bend(float yaw, float pitch = 0) =>
        [At(default), At(Maths.Euler(pitch / 2, yaw / 2, 0).Turn(new(0, 0, Length)), yaw, pitch)];

    static TrackChunk Road(
        TrackMaterialType type,
        TrackWaypoint[] waypoints,
        SidewallMeshGenerator walls,
        ExtraSidewallMeshGenerator? hall = null,
        bool shoulders = true) => new()
    {
        trackType = type,
        waypoints = waypoints,
        trackMeshGenerator = new TrackMeshGeneratorDefault(),
        roadShoulderMeshGenerator = shoulders ? new RoadShoulderMeshGeneratorDefult() : null,
        sidewallMeshGenerator = walls,
        extraSidewallMeshGenerator = hall,
    };

    /// <summary>
    /// Changes the chunk it is given and returns that same one, so the call can wrap Road in one
    /// expression.
    /// </summary>
    static TrackChunk Lit(TrackChunk chunk)
    {
        chunk.waypointModifier = new WaypointModifierCaveLighting { lightsDistance = 40, noLightColor = new(190, 190, 200) };
        return chunk;
    }

    static TrackChunk Pipes() => new()
    {
        trackType = TrackMaterialType.钢管,
        waypoints = Straight(),
        trackMeshGenerator = new TrackMeshGeneratorDefault3D
        {
            trackDis = 15, trackWidth = 5, trisCount = 8,
            showLeftTrack = true, showCenterTrack = true, showRightTrack = true,
            showLeftTrackStartPipeHead = true, showCenterTrackStartPipeHead = true, showRightTrackStartPipeHead = true,
            showLeftTrackEndPipeHead = true, showCenterTrackEndPipeHead = true, showRightTrackEndPipeHead = true,
        },
    };

    protected override void OnStarted()
    {
        // The list runs the iterator just once, so that names and laid chunks can be paired by
        // index below.
        var chunks = Chunks().ToList();
        var segment = new SegmentSequence { chunks = [[.. chunks.Select(part => part.Chunk)]] };
        var length = 0f;
        foreach (var (number, laid) in TrackLayer.Lay(segment, 0, Owner, Camera)!.Index())
        {
            // Added before length grows, so the first station starts at 0 and each later one at
            // the summed lengths before it.
            Stations.Add((chunks[number].What, length));
            length += laid.chunk!.Length();
            // The end of one chunk is the start of the next.
            foreach (var waypoint in laid.chunk.interpolatedWaypoints.Skip(number == 0 ? 0 : 1))
                path.Add(waypoint.Transformed(waypoint.ModelPosition, waypoint.ModelRotation));
        }
    }

    protected override void OnUpdate()
    {
        Distance += Speed * Clock.Delta;
        if (!Camera.Alive() || path.Count < 2) return;
        // PointAfter reads one waypoint beyond its argument, so the furthest index used is at +
        // LookAhead + 1, which this upper bound keeps at the last entry.
        var at = Math.Clamp((int)(Distance / WaypointSpacing), 0, path.Count - LookAhead - 2);
        // The fraction of the way to the next waypoint: a Distance of 100 gives waypoint 12 and
        // 0.5. Eye and aim share it, so both glide instead of jumping from waypoint to waypoint.
        var between = Distance / WaypointSpacing - at;
        var eye = PointAfter(at) + Maths.Up * EyeHeight;
        var aim = PointAfter(at + LookAhead) + Maths.Up * AimHeight;
        Camera.Owner.SetPose(eye, Maths.Look(aim - eye));

        Vector3 PointAfter(int waypoint) => Maths.Lerp(path[waypoint].position, path[waypoint + 1].position, between);
    }
}
