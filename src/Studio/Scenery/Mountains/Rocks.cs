using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

/// <summary>The red rock of the mountains, and the clouds and water around it.</summary>
static class Rocks
{
    static readonly Vector3[] Strata = [Rgb(0xB9502F), Rgb(0xE59558), Rgb(0xC9643C), Rgb(0xF2C394), Rgb(0xD0774A)];
    static readonly Vector3 Mist = Rgb(0xF4C4CC), Turf = Rgb(0x8FA84A), White = Rgb(0xFFFAF6);

    /// <summary>A thin pillar with a cap stone.</summary>
    [Model]
    public static Facets Hoodoo() => Stack(1, 0, (-3, 9), (8, 6.5f), (15, 6.8f), (22, 4.4f), (30, 4.8f), (36, 3), (38, 7.5f), (42, 7), (45, 3));

    [Model]
    public static Facets StoutHoodoo() => Stack(2, 0, (-3, 11), (6, 9), (12, 9.6f), (17, 6), (20, 8), (26, 7), (29, 3.5f));

    [Model]
    public static Facets RedBoulder() => Stack(3, 0, (-2, 5), (2.5f, 6), (5.5f, 4.6f), (7, 2));

    /// <summary>A needle that rises from the sea of clouds, high above the road.</summary>
    [Model]
    public static Facets Pinnacle() => Stack(4, 22, (-6, 22), (24, 17), (44, 15), (54, 16), (76, 12), (84, 13), (104, 9), (118, 8.5f), (126, 4));

    /// <summary>A table mountain in the sea of clouds. Its top is 100 above its foot.</summary>
    [Model]
    public static Facets Mesa() => Stack(5, 22, (-6, 40), (26, 32), (48, 29), (56, 31), (74, 28), (82, 29.5f), (97, 28), (100, 26));

    /// <summary>Table mountains for the horizon.</summary>
    [Model]
    public static Facets FarMesas() => Range((-150, 1.5f, 0.75f), (-40, 0.7f, 1.05f), (40, 0.4f, 0.7f), (140, 1.9f, 0.55f));

    [Model]
    public static Facets FarNeedles() => Range((-130, 0.5f, 1), (-70, 0.8f, 1.45f), (30, 1.4f, 0.85f), (120, 0.45f, 1.2f));

    /// <summary>A natural bridge across the road.</summary>
    [Model]
    public static Facets RockArch() => Loft(6, Enumerable.Range(-7, 15).Select(step =>
    {
        var (sin, cos) = MathF.SinCos(step * 14 * Maths.Radians);
        var middle = new Vector3(42 * MathF.CopySign(MathF.Pow(MathF.Abs(sin), 0.8f), sin), 58 * cos, 0);
        return (middle, Maths.Euler(0, 0, -90 - step * 12.8f), 6 + step * step * 0.15f);
    }));

    [Model(Triangles = 300, Far = 130)]
    public static Shape CloudHeap() => Faded(Scaled(1.3f, Blend(4,
        Ball(new(0, 4, 0), new(24, 19, 22), White), Ball(new(24, 0, 8), new(17, 13, 16), White), Ball(new(-23, 0, -6), new(19, 12, 17), White),
        Ball(new(2, -1, -24), new(18, 11, 15), White))), Rgb(0xE3A9CC), White);

    /// <summary>A half pipe of falling water, 1 high and 1 in radius, that bulges towards +z. A water picture flows down it.</summary>
    [Model]
    public static Facets FallingWater()
    {
        var water = new Facets();
        const int Sides = 6;
        for (var i = 0; i < Sides; i++)
        {
            Vector3 from = Rim(i), to = Rim(i + 1);
            water.Mesh.AddFace(Vector3.One, Maths.Up, from, to, to + Maths.Up, from + Maths.Up);
            water.Mesh.Uvs.AddRange([new(i * 0.3f, 0), new((i + 1) * 0.3f, 0), new((i + 1) * 0.3f, 0.5f), new(i * 0.3f, 0.5f)]);
        }
        return water;

        static Vector3 Rim(int step) => Maths.Euler(0, step * 200f / Sides - 100, 0).Turn(Maths.Forward);
    }

    static Facets Range(params (float X, float Width, float Height)[] peaks)
    {
        var range = new Facets();
        foreach (var (x, width, height) in peaks)
            range.Mesh.Add(Mesa().Mesh, Matrix4x4.CreateRotationY(x) * Matrix4x4.CreateScale(width, height, width) * Matrix4x4.CreateTranslation(x, 0, 0));
        return range;
    }

    /// <summary>Level layers of rock, between rings that each have a height and a radius.</summary>
    /// <param name="misty">Up to this height the rock fades into the clouds; such a rock has a green top.</param>
    static Facets Stack(int seed, float misty, params (float Y, float Radius)[] rings)
    {
        var rock = Loft(seed, rings.Select(ring => (Maths.Up * ring.Y, Quaternion.Identity, ring.Radius)), misty > 0 ? Turf : Strata[1]);
        for (var i = 0; i < rock.Mesh.Positions.Count && misty > 0; i++)
            rock.Mesh.Colours[i] = Maths.Lerp(Mist, rock.Mesh.Colours[i], rock.Mesh.Positions[i].Y / misty);
        return rock;
    }

    /// <summary>Joins uneven rings by bands in the colours of the strata, and closes the last one.</summary>
    static Facets Loft(int seed, IEnumerable<(Vector3 Middle, Quaternion Turn, float Radius)> rings, Vector3 top = default)
    {
        const int Sides = 8;
        var (rock, chance) = (new Facets(), new RandomGenerator());
        chance.Init(seed);
        Vector3[][] corners = [.. rings.Select(ring => Circle(Sides, ring.Radius).Select(point => ring.Middle + ring.Turn.Turn(point) * Uneven()).ToArray())];
        for (var layer = 1; layer < corners.Length; layer++)
            for (var i = 0; i < Sides; i++)
            {
                var (low, high, next) = (corners[layer - 1], corners[layer], (i + 1) % Sides);
                rock.Mesh.AddFace(Strata[(layer + seed) % Strata.Length] * (1 - chance.value * 0.07f), null, low[i], low[next], high[next], high[i]);
            }
        rock.Mesh.AddFace(top, Maths.Up, corners[^1]);
        return rock;

        float Uneven() => 0.86f + chance.value * 0.28f;
    }
}
