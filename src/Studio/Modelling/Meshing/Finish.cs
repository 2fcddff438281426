namespace Scamper.Studio;

/// <summary>Finishes a surface: paint, normals and baked ambient occlusion.</summary>
/// <param name="shape">What has this surface.</param>
/// <param name="part">The rigid part that it belongs to.</param>
/// <param name="whole">The figure at rest.</param>
/// <param name="size">How large the figure is.</param>
sealed class Finish(Shape shape, Shape part, Shape whole, float size)
{
    /// <summary>The cosine of the crease angle, 35 degrees, up to which normals are smoothed.</summary>
    const float Smooth = 0.82f;

    /// <summary>The step of the finite differences that give the normals.</summary>
    readonly float step = size * 0.0005f;

    public Vector3 NormalAt(Vector3 point) => shape.Slope(point, step);

    /// <summary>Whether a point lies inside other shapes of its part, where nobody can see it.</summary>
    public bool IsHidden(Vector3 point, float depth)
    {
        foreach (var other in part.Pieces)
            if (other != shape && other.AtLeast(point) <= 0 && other.At(point).Distance < -depth) return true;
        return false;
    }

    /// <summary>Whether a triangle with hidden corners is hidden all over.</summary>
    bool IsCovered(Vector3 a, Vector3 b, Vector3 c)
    {
        foreach (var point in (ReadOnlySpan<Vector3>)[(a + b + c) / 3, (a + b) / 2, (b + c) / 2, (c + a) / 2])
            if (!IsHidden(point, size * 0.001f)) return false;
        return true;
    }

    /// <summary>The finished mesh. Triangles that nobody can see are left out.</summary>
    public MeshData Apply(MeshData sheet)
    {
        for (var i = 0; i < sheet.Positions.Count; i++) sheet.Positions[i] = shape.Nearest(sheet.Positions[i], step);
        Painter.Paint(sheet, shape, step);
        var points = sheet.Positions;
        Vector3[] normals = [.. points.Select(NormalAt)];
        Vector3[] colours = [.. points.Select((point, i) => Shade(sheet.Colours[i], point, normals[i]))];
        bool[] hidden = [.. points.Select(point => IsHidden(point, size * 0.001f))];

        var finished = new MeshData();
        var places = new Dictionary<(int, Vector3), int>();
        for (var t = 0; t < sheet.Triangles.Count; t += 3)
        {
            var (a, b, c) = (sheet.Triangles[t], sheet.Triangles[t + 1], sheet.Triangles[t + 2]);
            var side = Vector3.Cross(points[b] - points[a], points[c] - points[a]).Normalized();
            if (side == Vector3.Zero || hidden[a] && hidden[b] && hidden[c] && IsCovered(points[a], points[b], points[c])) continue;
            var middle = (points[a] + points[b] + points[c]) / 3;
            foreach (var corner in (ReadOnlySpan<int>)[a, b, c]) finished.Triangles.Add(Place(corner, LightOn(corner, side, middle)));
        }
        return finished;

        // At a narrow edge each side keeps its own light: its normal comes from a little way into the triangle.
        Vector3 LightOn(int corner, Vector3 side, Vector3 middle)
        {
            if (Vector3.Dot(normals[corner], side) > Smooth) return normals[corner];
            var inside = NormalAt(Maths.Lerp(points[corner], middle, 0.4f));
            return Vector3.Dot(inside, side) > Smooth ? inside : side;
        }

        int Place(int corner, Vector3 normal)
        {
            var key = (corner, Vector3.Round(normal * 8));
            if (places.TryGetValue(key, out var known)) return known;
            finished.Positions.Add(points[corner]);
            finished.Normals.Add(normal);
            finished.Colours.Add(colours[corner]);
            return places[key] = finished.Positions.Count - 1;
        }
    }

    /// <summary>Colours grow richer in the shade, not only darker: yellow turns to amber, never to mud.</summary>
    public Vector3 Shade(Vector3 colour, Vector3 point, Vector3 normal)
    {
        var light = Openness(point, normal);
        var depth = 1 + 1.6f * (1 - light);
        return new Vector3(MathF.Pow(colour.X, depth), MathF.Pow(colour.Y, depth), MathF.Pow(colour.Z, depth)) * Maths.Lerp(0.52f, 1, light);
    }

    /// <summary>Ambient occlusion: 1 in the open, less where other surfaces are near.</summary>
    float Openness(Vector3 point, Vector3 normal)
    {
        var reach = size / 60;
        // A point hidden by another part shows when the joint bends, so only its own part occludes it.
        var around = whole.At(point + normal * reach * 0.1f).Distance < 0 ? part : whole;
        float blocked = 0, weight = 1;
        for (var i = 1; i <= 5; i++, weight *= 0.7f)
            blocked += weight * MathF.Max(0, i - around.At(point + normal * reach * i).Distance / reach);
        return Math.Clamp(1 - 0.11f * blocked, 0.35f, 1);
    }
}
