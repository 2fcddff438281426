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
    public static Facets Pinnacle() => Stack(4, 30, (-6, 22), (24, 17), (44, 15), (54, 16), (76, 12), (84, 13), (104, 9), (118, 8.5f), (126, 4));

    /// <summary>A table mountain in the sea of clouds. Its top is 100 above its foot.</summary>
    [Model]
    public static Facets Mesa() => Stack(5, 30, (-6, 40), (26, 32), (48, 29), (56, 31), (74, 28), (82, 29.5f), (97, 28), (100, 26));

    /// <summary>Table mountains for the horizon.</summary>
    [Model]
    public static Facets FarMesas() => Range((-150, 1.5f, 0.75f), (-40, 0.7f, 1.05f), (40, 0.4f, 0.7f), (140, 1.9f, 0.55f));

    [Model]
    public static Facets FarNeedles() => Range((-130, 0.5f, 1), (-70, 0.8f, 1.45f), (30, 1.4f, 0.85f), (120, 0.45f, 1.2f));

    /// <summary>A natural bridge across the road.</summary>
    [Model(Triangles = 760, Far = 360)]
    public static Shape RockArch() => Paint(
        Blend(6,
            Limb(new(38, -8, 0), new(35, 36, 0), 12, 8, Strata[0]), Limb(new(-39, -8, 0), new(-35, 38, 2), 13, 8, Strata[0]),
            Limb(new(35, 38, 0), new(15, 56, 0), 8, 6, Strata[0]), Limb(new(-35, 40, 2), new(-12, 58, 0), 8.5f, 6, Strata[0]),
            Limb(new(15, 56, 0), new(-12, 58, 0), 6, 6, Strata[0])),
        Layer(14, 5, 1), Layer(30, 2.5f, 3), Layer(44, 5, 4), Layer(61, 4, 1));

    [Model(Triangles = 300, Far = 130)]
    public static Shape CloudBank() => Faded(Blend(4,
        Ball(new(0, 4, 0), new(24, 19, 22), White), Ball(new(24, 0, 8), new(17, 13, 16), White), Ball(new(-23, 0, -6), new(19, 12, 17), White),
        Ball(new(2, -1, -24), new(18, 11, 15), White)), Rgb(0xE3A9CC), White);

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
            water.Mesh.Uvs.AddRange([new(i * 0.12f, 0), new((i + 1) * 0.12f, 0), new((i + 1) * 0.12f, 0.6f), new(i * 0.12f, 0.6f)]);
        }
        return water;

        static Vector3 Rim(int step) => Maths.Euler(0, step * 200f / Sides - 100, 0).Turn(Maths.Forward);
    }

    static Shape Layer(float y, float half, int stratum) => Box(new(0, y, 0), new(80, half, 40), 0, Strata[stratum]);

    static Facets Range(params (float X, float Width, float Height)[] peaks)
    {
        var range = new Facets();
        foreach (var (x, width, height) in peaks)
            range.Mesh.Add(Mesa().Mesh, Matrix4x4.CreateRotationY(x) * Matrix4x4.CreateScale(width, height, width) * Matrix4x4.CreateTranslation(x, 0, 0));
        return range;
    }

    /// <summary>Layers of rock between uneven rings, each at a height and with a radius.</summary>
    /// <param name="misty">Up to this height the rock fades into the clouds, and then its top is green.</param>
    static Facets Stack(int seed, float misty, params (float Y, float Radius)[] rings)
    {
        const int Sides = 8;
        var (rock, chance) = (new Facets(), new RandomGenerator());
        chance.Init(seed);
        Vector3[][] corners = [.. rings.Select(ring => Circle(Sides, ring.Radius).Select(point => point * (0.86f + chance.value * 0.28f) + Maths.Up * ring.Y).ToArray())];
        for (var layer = 1; layer < rings.Length; layer++)
            for (var i = 0; i < Sides; i++)
            {
                var (low, high, next) = (corners[layer - 1], corners[layer], (i + 1) % Sides);
                var colour = Strata[(layer + seed) % Strata.Length] * (1 - chance.value * 0.07f);
                rock.Mesh.AddFace(colour, null, low[i], low[next], high[next], high[i]);
            }
        rock.Mesh.AddFace(misty > 0 ? Turf : Strata[1], Maths.Up, corners[^1]);
        for (var i = 0; i < rock.Mesh.Positions.Count && misty > 0; i++)
            rock.Mesh.Colours[i] = Maths.Lerp(Mist, rock.Mesh.Colours[i], rock.Mesh.Positions[i].Y / misty);
        return rock;
    }
}
