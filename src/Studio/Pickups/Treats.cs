using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Pickups;

/// <summary>What lies between the coins now and then. All of it hangs in the air, around its own middle.</summary>
static class Treats
{
    [Model(Triangles = 700)]
    public static Shape Pineapple()
    {
        Vector3 gold = Rgb(0xFFB81F), leaf = Rgb(0x35A551);
        var body = Paint(Ball(new(0, -0.9f, 0), new(2.3f, 3, 2.3f), gold), [.. Enumerable.Range(0, 18).Select(Eye)]);
        return Join(body, Blend(0.2f, [.. Enumerable.Range(0, 7).Select(i => Leaf(i * 51.4f, i % 2 == 0 ? 1.7f : 1)), Leaf(0, 0)]));

        Shape Eye(int i)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var height = -0.85f + i * 0.1f;
            var reach = MathF.Sqrt(1 - height * height);
            return Sphere(new(sin * reach * 2.3f, -0.9f + height * 3, cos * reach * 2.3f), 0.42f, Rgb(0xE07A12));
        }

        Shape Leaf(float around, float lean)
        {
            var tip = new Vector3(0, 4.6f - lean * 0.6f, 0) + Maths.Euler(0, around, 0).Turn(new(0, 0, lean));
            return Limb(new(0, 1.6f, 0), tip, 0.6f, 0.12f, leaf);
        }
    }

    [Model(Triangles = 500)]
    public static Shape Bananas()
    {
        Vector3 yellow = Rgb(0xFFD92E), brown = Rgb(0x8A5A22);
        return Join([.. new[] { -32f, 0, 32 }.Select(One), Limb(new(0, 2.6f, -0.6f), new(0, 3.7f, -0.9f), 0.6f, 0.45f, brown)]);

        Shape One(float around) => Turned(new(0, around, 0), new(0, 0, -0.6f), Join(
            Rope(0.85f, yellow, new(0, 2.7f, -0.6f), new(0, 1.1f, 1), new(0, -0.9f, 1.3f), new(0, -2.6f, 0.3f)),
            Sphere(new(0, -3.1f, -0.1f), 0.5f, brown)));
    }

    /// <summary>Pink and white run into its middle.</summary>
    [Model]
    public static Facets Lollipop()
    {
        const int Arms = 12, Rings = 5;
        Vector3 pink = Rgb(0xFF5C9E), white = Rgb(0xFFF6FA);
        var sweet = new Facets();
        foreach (var face in (ReadOnlySpan<float>)[1, -1])
            for (var ring = 0; ring < Rings; ring++)
                for (var arm = 0; arm < Arms; arm++)
                    sweet.Side(arm % 2 == 0 ? pink : white, At(ring, arm, face), At(ring + 1, arm, face), At(ring + 1, arm + 1, face), At(ring, arm + 1, face));
        for (var arm = 0; arm < Arms; arm++)
            sweet.Side(arm % 2 == 0 ? pink : white, At(Rings, arm, 1), At(Rings, arm + 1, 1), At(Rings, arm + 1, -1), At(Rings, arm, -1));
        sweet.Band(_ => Rgb(0xFFFFFF), Stick(-2.6f), Stick(-6.2f));
        return sweet;

        static Vector3 At(int ring, int arm, float face)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * arm / Arms + ring * 0.3f);
            return new(sin * ring * 0.58f, cos * ring * 0.58f, face * (0.9f - ring * ring * 0.02f));
        }

        static Vector3[] Stick(float y) => Facets.Ring(6, (x, z) => new(x, y, z), 0.32f);
    }
}
