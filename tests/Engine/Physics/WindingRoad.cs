namespace Scamper.Tests;

/// <summary>An endless road that bends, climbs, falls and has steps, laid in pieces before whoever runs on it,
/// with a thin trigger across it now and then.</summary>
sealed class WindingRoad(Vector3 start)
{
    const int PieceLength = 500, Spacing = 10;
    const float HalfWidth = 24;

    // The ends of the stretches: where the next one begins, and, below or above it, where the last one ends.
    readonly List<(Vector3 Next, Vector3 Last)> centre = [(start, start)];
    readonly Queue<SceneObject> pieces = new();

    /// <summary>How far along the road each of the triggers stands.</summary>
    public List<float> Gates { get; } = [];

    /// <summary>The point of the road at a distance along it.</summary>
    public Vector3 At(float distance)
    {
        while ((centre.Count - 1) * Spacing < distance + PieceLength) LayPiece();
        var point = (int)(distance / Spacing);
        return Maths.Lerp(centre[point].Next, centre[point + 1].Last, distance / Spacing - point);
    }

    void LayPiece()
    {
        if (pieces.Count > 3) pieces.Dequeue().DestroyNow();
        var from = centre[^1].Next;
        var piece = new SceneObject("piece") { Position = from, Angles = new(0, 30 * pieces.Count, 0) };
        pieces.Enqueue(piece);
        // What is far out is rounded: the piece lies where its object stands, not where it should.
        from = piece.Position;
        var mesh = new Mesh();
        var at = Vector3.Zero;
        AddRow(at, Along(centre.Count - 1));
        for (var i = 0; i < PieceLength / Spacing; i++)
        {
            var way = Along(centre.Count);
            at += way * Spacing;
            AddRow(at, way);
            centre.Add((from + at, from + at));
            // A step up, and some points later one down.
            if (centre.Count % 12 is 0 or 5)
            {
                at.Y += centre.Count % 12 == 0 ? 1.5f : -1.5f;
                AddRow(at, way);
                centre[^1] = (from + at, centre[^1].Last);
            }
            if (centre.Count % 9 != 0) continue;
            AddGate(piece, from + at - way * 3.3f, way);
            Gates.Add((centre.Count - 1) * Spacing - 3.3f);
        }
        mesh.Changed();
        piece.Add<MeshCollider>().Mesh = mesh;

        void AddRow(Vector3 middle, Vector3 way)
        {
            var side = Vector3.Cross(Maths.Up, way).Normalized();
            var first = mesh.Positions.Count;
            for (var i = -2; i <= 2; i++) mesh.Positions.Add(Quaternion.Conjugate(piece.Rotation).Turn(middle + side * (i * HalfWidth / 2)));
            if (first == 0) return;
            for (var i = first; i < first + 4; i++) mesh.AddTriangles([i - 5, i, i - 4, i - 4, i, i + 1]);
            // A triangle without area, as real roads have them.
            mesh.AddTriangles([first, first, first + 1]);
        }
    }

    /// <summary>The direction of the road: bends of up to 35 degrees, slopes of up to 25.</summary>
    static Vector3 Along(int point) => Maths.Euler(25 * MathF.Sin(point * 0.13f), 35 * MathF.Sin(point * 0.031f), 0).Turn(Maths.Forward);

    void AddGate(SceneObject piece, Vector3 at, Vector3 way)
    {
        var gate = new SceneObject($"{Gates.Count}") { Position = at, Rotation = Maths.Look(way with { Y = 0 }) };
        gate.SetParent(piece);
        var box = gate.Add<BoxCollider>();
        (box.Size, box.IsTrigger) = (new(40, 30, 0.05f), true);
    }
}
