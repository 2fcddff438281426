using static Scamper.Studio.Shapes;

namespace Scamper.Studio;

/// <summary>Small raised signs for clothes, shoes and toys. They face forward and backward alike.</summary>
public static class Emblems
{
    public static Shape Star(Vector3 centre, float radius, Vector3 colour) => Flat(centre, Blend(radius * 0.1f,
        [.. Circle(5, radius * 0.85f).Select(tip => Limb(centre, centre + new Vector3(tip.X, tip.Z, 0), radius * 0.42f, radius * 0.14f, colour))]));

    public static Shape Heart(Vector3 centre, float radius, Vector3 colour) => Flat(centre, Blend(radius * 0.1f,
        [.. new[] { -0.42f, 0.42f }.Select(x =>
            Limb(centre + new Vector3(x, 0.35f, 0) * radius, centre - new Vector3(0, 0.8f, 0) * radius, radius * 0.55f, radius * 0.14f, colour))]));

    /// <summary>A line sewn on the front of a surface, through pairs of x and y.</summary>
    public static Shape OnFront(Shape surface, float radius, Vector3 colour, params float[] points) =>
        Rope(radius, colour, [.. Halved(points).Select(point => Front(surface, point.X, point.Y))]);

    /// <summary>The same on its back. Seen from behind, +x is on the right.</summary>
    public static Shape OnBack(Shape surface, float radius, Vector3 colour, params float[] points) =>
        Rope(radius, colour, [.. Halved(points).Select(point => Back(surface, point.X, point.Y))]);

    /// <summary>The directions to the twelve corners of an icosahedron.</summary>
    public static Vector3[] Icosahedron =>
    [
        .. from a in new[] { -1f, 1 }
           from b in new[] { -1.618f, 1.618f }
           from way in new Vector3[] { new(0, a, b), new(a, b, 0), new(b, 0, a) }
           select way.Normalized(),
    ];

    /// <summary>A white ball with twelve dark patches.</summary>
    public static Shape Football(Vector3 centre, float radius) =>
        Paint(Sphere(centre, radius, Rgb(0xFFFFFF)), [.. Icosahedron.Select(way => Sphere(centre + way * radius, radius * 0.36f, Rgb(0x2E3A55)))]);

    static Shape Flat(Vector3 centre, Shape shape) => Stretched(new(1, 1, 0.6f), centre, shape);

    /// <summary>The points with one more between each two, so that a line follows a round surface.</summary>
    static IEnumerable<Vector2> Halved(float[] numbers)
    {
        Vector2[] points = [.. numbers.Chunk(2).Select(pair => new Vector2(pair[0], pair[1]))];
        return points.Zip(points.Skip(1), (a, b) => new[] { (a + b) / 2, b }).SelectMany(pair => pair).Prepend(points[0]);
    }
}
