using SkiaSharp;

namespace Scamper.Studio.Maps;

/// <summary>The shadows that a road's decorations cast: a picture in road space, on a mesh draped over the ground wherever it is not blank.
/// The sun keeps its bearing to the road's heading, as it does in a run.</summary>
sealed class BakedShadows
{
    const float UnitsPerPixel = 1.5f, Blur = 0.8f, Reach = 108, RowLength = 8;

    /// <summary>Shadows fall forward, so they reach this far into the next road.</summary>
    const float Overhang = 48;

    /// <summary>Height of the mesh above the ground, and the largest step in the ground that it follows.</summary>
    const float Lift = 0.2f, SteepestStep = 7;

    /// <summary>A decoration that moves casts a baked shadow only if it stands on the ground and is at least this tall, as a mill is.</summary>
    const float Building = 30;

    static readonly SKColor Shade = new(24, 38, 104, 88);

    /// <summary>Where the mesh has vertices across the road: at the edges of road, kerb and verge, and between them.</summary>
    static readonly float[] Columns = [-Reach, -84, -64, -46, -34, -25, -23.8f, -8, 8, 23.8f, 25, 34, 46, 64, 84, Reach];

    static readonly Dictionary<string, Vector3[]> Casters = [];

    readonly RoadMap map;
    readonly Dictionary<(int Row, int Column), Vector3?> corners = [];

    BakedShadows(RoadMap map) => this.map = map;

    float Length => map.Length + Overhang;

    public static byte[] Write(RoadMap map, LaidRoad road)
    {
        var shadows = new BakedShadows(map);
        using var picture = shadows.Paint(new Planting(map, road).All);
        using var file = picture.Encode(SKEncodedImageFormat.Png, 100);
        return Glb.WriteDecal(shadows.Drape(picture), file.ToArray());
    }

    /// <summary>The models of all that stands beside a road.</summary>
    public static IEnumerable<string> ModelFiles(RoadMap map) =>
        from letter in map.Rows.SelectMany(each => each.Row.Left + each.Row.Right).Distinct()
        where map.Legend.Decorations.ContainsKey(letter)
        from name in map.Legend.Decorations[letter].Names
        from file in TemplateFile.ModelsIn(StillDecoration.FileOf(name))
        select file;

    SKBitmap Paint(List<Planted> decorations)
    {
        var picture = new SKBitmap((int)(2 * Reach / UnitsPerPixel), (int)(Length / UnitsPerPixel), SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(picture);
        using var blur = SKImageFilter.CreateBlur(Blur, Blur);
        using var tint = SKColorFilter.CreateBlendMode(Shade, SKBlendMode.SrcIn);
        using SKPaint layer = new() { ImageFilter = blur, ColorFilter = tint }, solid = new() { Color = SKColors.Black };
        canvas.Clear();
        canvas.SaveLayer(layer);
        canvas.Scale(picture.Width / (2 * Reach), picture.Height / Length);
        var sun = new Atmosphere().Sun;
        foreach (var each in decorations.Where(each => each.Place.Y > -SteepestStep && IsOpenGround(each.Place.Z)))
        {
            var turn = Maths.Euler(0, each.Turn, 0);
            SKPoint[] flat = [.. from vertex in TrianglesOf(each.Name)
                                 let point = turn.Turn(vertex) * each.Size
                                 let cast = each.Place + point - sun * (MathF.Max(point.Y, 0) / sun.Y)
                                 select new SKPoint(cast.X + Reach, cast.Z)];
            if (flat.Length > 0) canvas.DrawVertices(SKVertexMode.Triangles, flat, null, solid);
        }
        canvas.Restore();
        return picture;
    }

    MeshData Drape(SKBitmap picture)
    {
        var (mesh, vertices) = (new MeshData(), new Dictionary<(int, int), int>());
        for (var row = 0; row < Length / RowLength; row++)
            for (var column = 0; column + 1 < Columns.Length; column++)
            {
                if (!IsOpenGround((row + 0.5f) * RowLength) || IsBlank(picture, row, column)) continue;
                (int Row, int Column)[] cell = [(row, column), (row + 1, column), (row + 1, column + 1), (row, column + 1)];
                Vector3[] points = [.. cell.Select(Corner).OfType<Vector3>()];
                if (points.Length < cell.Length || points.Max(point => point.Y) - points.Min(point => point.Y) > SteepestStep) continue;
                mesh.Triangles.AddRange([.. ((int[])[0, 1, 2, 0, 2, 3]).Select(corner => Vertex(cell[corner]))]);
            }
        return mesh;

        int Vertex((int Row, int Column) at)
        {
            if (!vertices.TryAdd(at, mesh.Positions.Count)) return vertices[at];
            mesh.AddVertex(Corner(at)!.Value, Maths.Up, Vector3.One, new((Columns[at.Column] + Reach) / (2 * Reach), 1 - at.Row * RowLength / Length));
            return vertices[at];
        }
    }

    static bool IsBlank(SKBitmap picture, int row, int column)
    {
        var pixels = picture.GetPixelSpan();
        var (left, right) = ((int)((Columns[column] + Reach) / UnitsPerPixel), (int)((Columns[column + 1] + Reach) / UnitsPerPixel));
        for (var y = (int)(row * RowLength / UnitsPerPixel); y <= (row + 1) * RowLength / UnitsPerPixel && y < picture.Height; y++)
            for (var x = left; x <= right && x < picture.Width; x++)
                if (pixels[y * picture.RowBytes + x * 4 + 3] > 2) return false;
        return true;
    }

    /// <summary>The ground at a corner of the grid; none over a gap or far below the road. Beyond the road's end it stays as it was there.</summary>
    Vector3? Corner((int Row, int Column) at)
    {
        if (corners.TryGetValue(at, out var known)) return known;
        var (along, aside) = (at.Row * RowLength, Columns[at.Column]);
        var probe = map.PoseAt(Math.Clamp(along, 0.1f, map.Length - 0.1f)).Beside(aside);
        var height = LaidRoad.FindGround(probe);
        return corners[at] = height > probe.Y - SteepestStep ? map.PoseAt(along).Beside(aside) with { Y = height.Value + Lift } : null;
    }

    /// <summary>No sun shines into caves, and a river's waves would rise through the mesh.</summary>
    bool IsOpenGround(float along) => map.StretchAt(along) is { Surface: not RoadWords.River } stretch && !stretch.Terrain.IsDark;

    /// <summary>The corners of a decoration's triangles, three by three.</summary>
    static Vector3[] TrianglesOf(string decoration)
    {
        if (Casters.TryGetValue(decoration, out var known)) return known;
        var made = StillDecoration.TemplateOf(decoration)!.Copy();
        Vector3[] points = [.. from view in made.GetAllBelow<MeshView>()
                               let mesh = view.Mesh!.Far ?? view.Mesh
                               from corner in mesh.Triangles
                               select view.Owner.ToWorld(mesh.Positions[corner])];
        made.DestroyNow();
        var casts = StillDecoration.Read(decoration) is not null || points.Any(point => point.Y < 1) && points.Any(point => point.Y > Building);
        return Casters[decoration] = casts ? points : [];
    }
}
