using Scamper.Game.Track;

namespace Scamper.Studio.Maps;

/// <summary>A road as the game lays it, with all that wears the same material in one mesh. Laying needs a running game with the materials of roads.</summary>
public sealed class LaidRoad : IDisposable
{
    /// <summary>The names of a road's model files, apart from its floors and land.</summary>
    public const string WallsName = "walls", WaterName = "water", ReliefName = "relief", ShadowsName = "shadows";

    /// <summary>High enough that no jump or lane change leads over it.</summary>
    const float WallHeight = 12;

    /// <summary>Ground is looked for from so high above the road: over every hill, or in a cave below its roof.</summary>
    const float Overhead = 500, Headroom = 12;

    readonly RoadMap map;
    readonly SceneObject track = new("track");
    readonly List<(float Start, float End, float Level)> waters = [];

    /// <summary>Water, as far as it is seen.</summary>
    public MeshData Water { get; } = new();

    /// <summary>The land that the track does not build itself: sculpted land, and the flanks of hills.</summary>
    public MeshData Relief { get; } = new();

    /// <summary>What a road shows, by the names that its files have.</summary>
    public SortedDictionary<string, LaidMesh> Meshes { get; } = new(StringComparer.Ordinal);

    /// <summary>The invisible walls along the road that turn a runner back.</summary>
    public MeshData Walls { get; } = new();

    public LaidRoad(RoadMap map)
    {
        this.map = map;
        track.Position = map.PoseAt(0).Position;
        var segment = RoadShape.Segment(map);
        var chunks = TrackLayer.Lay(segment, 0, track, camera: null) ?? throw new InvalidOperationException($"{map.Name} cannot be laid");
        for (var beside = 1; beside < segment.GetTrackCount(); beside++) TrackLayer.Lay(segment, beside, track, camera: null);
        var start = 0f;
        foreach (var (run, chunk) in RoadShape.Runs(map).Zip(chunks))
        {
            foreach (var view in chunk.Owner.GetAllBelow<MeshView>()) Add(run[0].Surface, view);
            AddWalls(chunk);
            var end = start + run.Sum(stretch => stretch.Length);
            HillFlanks.Add(Relief, map, run[0], start, end, chunk.trackMaterial!.rightRoadShoulder.Sum(strip => strip.Extent.X));
            CaveFlanks.Add(Relief, map, run[0], start, end);
            start = end;
        }
        if (map.ForkAt is { } fork) Fork.AddRightWay(Meshes[FloorOf(map.StretchAt(fork).Surface)].Mesh, map);
        AddSculptedLand();
        AddBanks();
    }

    public static string FloorOf(string surface) => surface;

    public static string LandOf(string surface) => $"{surface} land";

    public float HeightAt(Vector3 place) => FindGround(place) ?? throw new InvalidOperationException($"there is no ground at {place}");

    /// <summary>The height of the road below a place; where it has no floor, the height that the floor would have.</summary>
    public float FloorAt(Vector3 place, float along) => HasFloorAt(along) ? HeightAt(place) : map.PoseAt(along).Position.Y;

    bool HasFloorAt(float along) => map.StretchAt(along).Terrain.HasFloor;

    /// <summary>The height on which something stands or swims.</summary>
    /// <param name="place">Where it is.</param>
    /// <param name="along">How far along the road that is.</param>
    public float SurfaceAt(Vector3 place, float along)
    {
        if (map.StretchAt(along).Terrain.IsDark && FindGround(place, Headroom) is { } floor) return floor;
        var water = waters.Where(water => water.Start <= along && along < water.End).Select(water => (float?)water.Level).FirstOrDefault();
        return water is { } level && (FindGround(place) ?? level) <= level ? level : FindGround(place) ?? FloorAt(place, along);
    }

    public void Dispose() => track.DestroyNow();

    /// <summary>The ray goes a little beside the place: things stand on the lines where triangles meet, and there it could slip through.</summary>
    public static float? FindGround(Vector3 place, float above = Overhead) =>
        Physics.Ray(place + new Vector3(0.013f, above, 0.017f), -Maths.Up, 2 * Overhead, out var hit) ? hit.Point.Y : null;

    void Add(string surface, MeshView view)
    {
        if (view.Mesh is not { Triangles.Count: > 0 } mesh) return;
        if (view.Owner.Get<MeshCollider>() is null) view.Owner.Add<MeshCollider>().Mesh = mesh;
        var name = view.Owner.Name == "Track" ? FloorOf(surface) : LandOf(surface);
        var own = name == FloorOf(surface) && RoadWords.Surfaces[surface].Floor is { } floor ? new Material { Picture = Content.Load<Picture>(floor) } : null;
        if (!Meshes.TryGetValue(name, out var laid)) Meshes[name] = laid = new(new(), own ?? view.Material!);
        laid.Mesh.Add(mesh, view.Owner.World);
    }

    /// <summary>Sculpted land is solid here, so that decorations find their footing on it.</summary>
    void AddSculptedLand()
    {
        var land = new MeshData();
        Maps.Relief.Add(land, map);
        Relief.Add(land);
        var solid = new Mesh();
        solid.Positions.AddRange(land.Positions);
        solid.AddTriangles([.. land.Triangles]);
        solid.Changed();
        new SceneObject(ReliefName) { Parent = track }.Add<MeshCollider>().Mesh = solid;
    }

    /// <summary>Fills the gaps that water leaves in the land: with water, and with a slope where the land goes on.</summary>
    void AddBanks()
    {
        var start = 0f;
        var wasWater = false;
        foreach (var run in RoadShape.Runs(map))
        {
            var end = start + run.Sum(stretch => stretch.Length);
            var depth = run[0].Terrain.Water;
            if (depth != 0)
            {
                Banks.AddWater(Water, map, start, end, depth);
                waters.Add((start, end, map.PoseAt(start).Position.Y - depth));
            }
            else if (wasWater && run[0].Terrain.Relief is null)
                Banks.AddSlope(Meshes[LandOf(run[0].Surface)].Mesh, map.PoseAt(start), HeightAt);
            start = end;
            wasWater = depth > 0;
        }
    }

    void AddWalls(TrackChunkBehavior chunk)
    {
        MeshBuilder left = new(), right = new();
        foreach (var builder in (ReadOnlySpan<MeshBuilder>)[left, right]) builder.Start();
        foreach (var point in chunk.trackPoints)
        {
            var rise = Maths.Up * WallHeight;
            left.Add(new(point.left + rise), new(point.left - Maths.Up));
            right.Add(new(point.right - Maths.Up), new(point.right + rise));
        }
        Walls.Add(left.GetMesh(), chunk.Owner.World);
        Walls.Add(right.GetMesh(), chunk.Owner.World);
    }
}

public sealed record LaidMesh(MeshData Mesh, Material Material);
