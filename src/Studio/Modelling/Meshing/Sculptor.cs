namespace Scamper.Studio;

/// <summary>Meshes a figure: surface nets at a high resolution, then simplification to the budget.</summary>
public sealed class Sculptor
{
    /// <summary>Surfaces are cut this many times finer than they will be, so that the simplifier has a choice.</summary>
    const int Spare = 5;

    readonly Piece[] pieces;
    readonly Shape whole;
    readonly float size;

    /// <summary>A shape with a surface of its own.</summary>
    sealed record Piece(Part Part, Shape Shape, float Share);

    Sculptor(Figure figure)
    {
        whole = new(figure.All.Where(part => !part.IsProp).Select(part => part.Solid).OfType<Shape>());
        size = whole.Bounds.Half.Length() * 2;
        pieces =
        [
            .. from part in figure.All
               from shape in part.Solid?.Pieces ?? []
               select new Piece(part, shape, shape.Bounds.Half.Length() * 2 / size),
        ];
    }

    /// <summary>The mesh of each part that has clay, with no more triangles altogether than the budget.</summary>
    public static Dictionary<Part, MeshData> Mesh(Figure figure, int triangles) => new Sculptor(figure).Mesh(triangles);

    Dictionary<Part, MeshData> Mesh(int triangles)
    {
        var (mesh, owners) = Net(triangles * Spare);
        var weights = mesh.Positions.Select((point, i) => WeightOf(pieces[owners[i]], point)).ToArray();
        var simplifier = new Simplifier(mesh, weights, size * 0.05f);
        for (var target = triangles; ;)
        {
            simplifier.ReduceTo(target);
            var meshes = Finish(simplifier, owners);
            var extra = meshes.Values.Sum(each => each.TriangleCount) - triangles;
            if (extra <= 0) return meshes;
            // Cutting along the edges of paint has added triangles.
            target -= extra + triangles / 100 + 1;
            if (target <= 0) throw new InvalidOperationException($"{triangles} triangles are too few for this model");
        }
    }

    /// <summary>All surfaces in one mesh of about so many triangles, and the piece that each vertex belongs to.</summary>
    (MeshData Mesh, int[] Owners) Net(int triangles)
    {
        // Triangles go with the square of the cells' fineness.
        var coarse = size / 15;
        var cell = coarse * MathF.Sqrt((float)pieces.Sum(piece => Net(piece, coarse).TriangleCount) / triangles);
        var mesh = new MeshData();
        var owners = new List<int>();
        for (var i = 0; i < pieces.Length; i++)
        {
            var (piece, net) = (pieces[i], Net(pieces[i], cell));
            owners.AddRange(Enumerable.Repeat(i, net.Positions.Count));
            var finish = FinishOf(piece);
            net.Colours.AddRange(net.Positions.Select(point => finish.Shade(piece.Shape.ColourAt(point), point, finish.NormalAt(point))));
            mesh.Add(net);
        }
        return (mesh, [.. owners]);
    }

    /// <summary>Small things, as eyes and buttons, want finer cells than a body.</summary>
    static MeshData Net(Piece piece, float cell) => SurfaceNets.Build(piece.Shape, cell * MathF.Sqrt(piece.Share));

    /// <summary>Small things matter more than their size says; what lies hidden inside its own part hardly counts.</summary>
    float WeightOf(Piece piece, Vector3 point) => FinishOf(piece).IsHidden(point, size * 0.008f) ? 0.001f : 1 / piece.Share;

    Finish FinishOf(Piece piece) => new(piece.Shape, piece.Part.Solid!, piece.Part.IsProp ? piece.Part.Solid! : whole, size);

    /// <summary>Sorts what is left by pieces, paints it, and puts the pieces of each part together.</summary>
    Dictionary<Part, MeshData> Finish(Simplifier simplifier, int[] owners)
    {
        var (mesh, origins) = simplifier.Result();
        var sheets = pieces.Select(_ => new MeshData()).ToArray();
        var places = new int[origins.Length];
        for (var i = 0; i < origins.Length; i++)
        {
            var sheet = sheets[owners[origins[i]]];
            places[i] = sheet.Positions.Count;
            sheet.Positions.Add(mesh.Positions[i]);
        }
        foreach (var corner in mesh.Triangles) sheets[owners[origins[corner]]].Triangles.Add(places[corner]);

        var parts = pieces.Select(piece => piece.Part).Distinct().ToDictionary(part => part, _ => new MeshData());
        for (var i = 0; i < pieces.Length; i++) parts[pieces[i].Part].Add(FinishOf(pieces[i]).Apply(sheets[i]));
        return parts;
    }
}
