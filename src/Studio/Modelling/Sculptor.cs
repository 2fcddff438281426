namespace Scamper.Studio;

/// <summary>Makes the triangles of a figure, part by part, with normals, colours and the shade that its shapes cast on each other.</summary>
public static class Sculptor
{
    /// <summary>Surfaces are cut this many times finer than they will be, so that the simplifier has a choice.</summary>
    const int Spare = 5;

    /// <summary>The cosine of the angle up to which a surface is shaded as round: 35 degrees.</summary>
    const float Smooth = 0.82f;

    /// <summary>How far apart, as a share of the whole, the distances are measured that tell where a surface faces.</summary>
    const float Step = 0.0005f;

    sealed record Piece(Part Part, Shape Shape, float Share);

    /// <summary>The mesh of each part that has clay, with no more triangles altogether than the budget.</summary>
    public static Dictionary<Part, MeshData> Mesh(Figure figure, int triangles)
    {
        var solids = figure.All.Where(part => part.Solid is not null).ToArray();
        var whole = new Shape(solids.Select(part => part.Solid!));
        var size = (whole.Bounds.Max - whole.Bounds.Min).Length();
        Piece[] pieces = [.. solids.SelectMany(part => part.Solid!.Pieces.Select(shape => new Piece(part, shape, (shape.Bounds.Max - shape.Bounds.Min).Length() / size)))];

        var cell = size / 30;
        // Triangles go with the square of the cells' fineness.
        cell *= MathF.Sqrt(Net(pieces, cell * 2).Mesh.TriangleCount * 4f / (triangles * Spare));
        var (mesh, owners) = Net(pieces, cell);
        // Shade is part of the colours that the simplifier cares for.
        for (var i = 0; i < owners.Length; i++)
        {
            var (piece, point) = (pieces[owners[i]], mesh.Positions[i]);
            mesh.Colours[i] = Shaded(mesh.Colours[i], Openness(whole, piece, point, piece.Shape.Slope(point, size * Step), size / 60));
        }
        var simplifier = new Simplifier(mesh, Weigh(mesh, owners, pieces, size), size * 0.05f);
        for (var target = triangles; ;)
        {
            simplifier.ReduceTo(target);
            var meshes = Finish(simplifier, owners, pieces, whole, size);
            var extra = meshes.Values.Sum(each => each.TriangleCount) - triangles;
            if (extra <= 0) return meshes;
            target -= extra + triangles / 100;
        }
    }

    /// <summary>All surfaces in one mesh, and the piece that each vertex belongs to.</summary>
    static (MeshData Mesh, int[] Owners) Net(Piece[] pieces, float cell)
    {
        var mesh = new MeshData();
        var owners = new List<int>();
        for (var i = 0; i < pieces.Length; i++)
        {
            // Small things, as eyes and buttons, want finer cells than a body.
            var net = SurfaceNets.Build(pieces[i].Shape, cell * MathF.Sqrt(pieces[i].Share));
            net.Colours.AddRange(net.Positions.Select(pieces[i].Shape.ColourAt));
            owners.AddRange(Enumerable.Repeat(i, net.Positions.Count));
            mesh.Add(net);
        }
        return (mesh, [.. owners]);
    }

    /// <summary>Small things matter more than their size says; what lies hidden inside its own part hardly counts.</summary>
    static float[] Weigh(MeshData mesh, int[] owners, Piece[] pieces, float size) =>
        [.. mesh.Positions.Select((point, i) => IsHidden(pieces[owners[i]], point, size * 0.008f) ? 0.001f : 1 / pieces[owners[i]].Share)];

    static bool IsHidden(Piece piece, Vector3 point, float depth)
    {
        foreach (var other in piece.Part.Solid!.Pieces)
            if (other != piece.Shape && other.AtLeast(point) <= 0 && other.At(point).Distance < -depth) return true;
        return false;
    }

    static Dictionary<Part, MeshData> Finish(Simplifier simplifier, int[] owners, Piece[] pieces, Shape whole, float size)
    {
        var (mesh, origins) = simplifier.Result();
        var meshes = pieces.Select(piece => piece.Part).Distinct().ToDictionary(part => part, _ => new MeshData());
        var (sheets, places) = (pieces.Select(_ => new MeshData()).ToArray(), new int[origins.Length]);
        for (var i = 0; i < origins.Length; i++)
        {
            var owner = owners[origins[i]];
            places[i] = sheets[owner].Positions.Count;
            sheets[owner].Positions.Add(pieces[owner].Shape.Nearest(mesh.Positions[i], size * Step));
        }
        for (var t = 0; t < mesh.Triangles.Count; t += 3)
            sheets[owners[origins[mesh.Triangles[t]]]].Triangles.AddRange([places[mesh.Triangles[t]], places[mesh.Triangles[t + 1]], places[mesh.Triangles[t + 2]]]);
        for (var i = 0; i < pieces.Length; i++)
        {
            Painter.Paint(sheets[i], pieces[i].Shape, size * Step);
            meshes[pieces[i].Part].Add(Settle(sheets[i], pieces[i], whole, size));
        }
        return meshes;
    }

    /// <summary>Gives every vertex its normal and shade. Triangles that nobody can see are left out.</summary>
    static MeshData Settle(MeshData sheet, Piece piece, Shape whole, float size)
    {
        var (shape, points, step) = (piece.Shape, sheet.Positions, size * Step);
        Vector3[] normals = [.. points.Select(point => shape.Slope(point, step))];
        Vector3[] colours = [.. points.Select((point, i) => Shaded(sheet.Colours[i], Openness(whole, piece, point, normals[i], size / 60)))];
        bool[] hidden = [.. points.Select(point => IsHidden(piece, point, size * 0.001f))];
        var settled = new MeshData();
        var places = new Dictionary<(int, Vector3), int>();
        for (var t = 0; t < sheet.Triangles.Count; t += 3)
        {
            var (a, b, c) = (sheet.Triangles[t], sheet.Triangles[t + 1], sheet.Triangles[t + 2]);
            var side = Vector3.Cross(points[b] - points[a], points[c] - points[a]).Normalized();
            if (side == Vector3.Zero || hidden[a] && hidden[b] && hidden[c]) continue;
            var middle = (points[a] + points[b] + points[c]) / 3;
            foreach (var corner in (ReadOnlySpan<int>)[a, b, c]) settled.Triangles.Add(Place(corner, NormalAt(corner, side, middle)));
        }
        return settled;

        // At a narrow edge each side keeps its own light: its normal comes from a little way into the triangle.
        Vector3 NormalAt(int corner, Vector3 side, Vector3 middle)
        {
            if (Vector3.Dot(normals[corner], side) > Smooth) return normals[corner];
            var inside = shape.Slope(Maths.Lerp(points[corner], middle, 0.4f), step);
            return Vector3.Dot(inside, side) > Smooth ? inside : side;
        }

        int Place(int corner, Vector3 normal)
        {
            var key = (corner, Vector3.Round(normal * 8));
            if (places.TryGetValue(key, out var known)) return known;
            settled.Positions.Add(points[corner]);
            settled.Normals.Add(normal);
            settled.Colours.Add(colours[corner]);
            return places[key] = settled.Positions.Count - 1;
        }
    }

    /// <summary>How freely light comes to a point: 1 in the open, less where other surfaces are near.</summary>
    static float Openness(Shape whole, Piece piece, Vector3 point, Vector3 normal, float step)
    {
        // What another part hides will show when the joint bends: only its own part shades it.
        var around = whole.At(point + normal * step * 0.1f).Distance < 0 ? piece.Part.Solid! : whole;
        float blocked = 0, weight = 1;
        for (var i = 1; i <= 5; i++, weight *= 0.7f)
            blocked += weight * MathF.Max(0, i - around.At(point + normal * step * i).Distance / step);
        return Math.Clamp(1 - 0.11f * blocked, 0.35f, 1);
    }

    /// <summary>Colours grow richer in the shade, not only darker: yellow turns to amber, never to mud.</summary>
    static Vector3 Shaded(Vector3 colour, float openness)
    {
        var depth = 1 + 1.1f * (1 - openness);
        return new Vector3(MathF.Pow(colour.X, depth), MathF.Pow(colour.Y, depth), MathF.Pow(colour.Z, depth)) * Maths.Lerp(0.4f, 1, openness);
    }
}
