using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Cast;

/// <summary>The floor and the wall of the leads' home. The chosen role stands at the origin, and the camera looks at him along +z.</summary>
static class Shell
{
    public const float WallZ = 15.5f, WainscotTop = 7;

    const float Left = -24, Right = 32, Front = -30, Ceiling = 40;

    /// <summary>Boards and a braided rug. Its texture coordinates are x and z, by which its shader places the light.</summary>
    [Model]
    public static MeshData RoomFloor()
    {
        const float Width = 3.5f, Length = 19, Gap = 0.07f;
        var floor = new MeshData().Patch(new(Left, Front), new(Right, WallZ), -0.06f, Rgb(0x9C5A28));
        var chance = new Random(4);
        for (var x = Left; x < Right; x += Width)
            for (var z = Front - chance.NextSingle() * Length; z < WallZ; z += Length)
            {
                var wood = Maths.Lerp(Rgb(0xE3A55C), Rgb(0xF2C27C), chance.NextSingle());
                floor.Patch(new(x + Gap, z + Gap), new(x + Width - Gap, MathF.Min(z + Length - Gap, WallZ)), -0.02f, wood);
            }
        Vector3[] braids = [Dyes.Cream, Dyes.Cream, Dyes.Cream, Rgb(0xFFD469), Dyes.Cream, Rgb(0x58C2BA), Rgb(0x58C2BA), Dyes.Cream, Rgb(0xF4756B),
            Rgb(0xF4756B)];
        for (var ring = 0; ring < braids.Length; ring++) Braid(floor, ring * 0.82f + 0.01f, 0.82f, braids[ring]);
        // Pictures count from their upper edge, so the shader would get 1 - z.
        floor.Uvs.AddRange(floor.Positions.Select(point => new Vector2(point.X, 1 - point.Z)));
        return floor;
    }

    /// <summary>Striped paper above painted boards, darker away from the window.</summary>
    [Model]
    public static MeshData RoomWall()
    {
        const float Stripe = 2, Board = 2.8f;
        var wall = new MeshData();
        for (var i = 0; Left + i * Stripe < Right; i++)
        {
            var (x, paper) = (Left + i * Stripe, i % 2 == 0 ? Rgb(0xFFF0CF) : Rgb(0xFFE5B4));
            wall.Sheet(10, 1, (u, v) => Lit(new(x + v * Stripe, WainscotTop + u * (Ceiling - WainscotTop), WallZ), paper));
        }
        for (var x = Left; x < Right; x += Board)
            wall.Sheet(3, 6, (u, v) =>
            {
                var across = 0.2f * v + 0.4f * (1 - MathF.Cos(v * MathF.PI));
                var groove = MathF.Pow(MathF.Abs(v * 2 - 1), 6);
                return Lit(new(x + across * Board, u * WainscotTop, WallZ - 0.1f), Maths.Lerp(Rgb(0x6CCBBD), Rgb(0x35948F), groove + 0.3f * (1 - u)));
            });
        return wall;

        static (Vector3, Vector3) Lit(Vector3 place, Vector3 colour) =>
            (place, colour * Maths.Lerp(Vector3.One, Rgb(0xE6B98F), (Vector3.Distance(place, Furniture.WindowCentre) - 9) / 22));
    }

    /// <summary>Skirting, a rail above the boards, a beam, and a string of pennants below it.</summary>
    [Model(Triangles = 2200, Far = ModelAttribute.None)]
    public static Shape RoomTrim()
    {
        Vector3[] colours = [Dyes.Red, Dyes.Gold, Dyes.Sky, Dyes.Green, Dyes.Pink];
        Vector3[] line = [.. Enumerable.Range(0, 13).Select(i => new Vector3(-12 + i * 2.75f, 30 - 2.6f * MathF.Sin(i * MathF.PI / 12), WallZ - 1))];
        var pennants = line.Select((top, i) =>
            Stretched(new(1, 1, 0.3f), top, Turned(new(180, 0, 0), top, Drum(top, 2.6f, 1.15f, 0.12f, 0.1f, colours[i % colours.Length]))));
        return Join([Beam(0.55f, 0.55f, 0.4f, Dyes.Cream), Beam(WainscotTop, 0.42f, 0.4f, Dyes.Cream), Beam(32.2f, 1.7f, 1.6f, Dyes.Wood),
            Rope(0.16f, Dyes.Cream, line), .. pennants]);

        static Shape Beam(float y, float height, float depth, Vector3 colour) => Box(new(4, y, WallZ), new(20, height, depth), 0.25f, colour);
    }

    static void Braid(MeshData floor, float inner, float width, Vector3 colour) => floor.Sheet(3, 48, (u, v) =>
    {
        var (sin, cos) = MathF.SinCos(v * MathF.Tau);
        var radius = inner + u * width;
        return (new(sin * radius, 0.02f + 0.07f * MathF.Sin(u * MathF.PI), cos * radius), colour * (0.94f + 0.06f * MathF.Sin(u * MathF.PI)));
    });
}
