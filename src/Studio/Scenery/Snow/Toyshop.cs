/*
 * Builds the models of the toyshop. The gate and the tower hand a Mason, moved and turned into
 * place, to Brick; what is built there gathers in the first Mason, whose Work they return. The
 * lights are a separate model in the gate's coordinates, so a change to the arch must be carried
 * over to them.
 */
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

/// <summary>The toyshop at the end of the snow country: its gate, and the toys behind it.</summary>
static class Toyshop
{
    static readonly Vector3 Cream = Rgb(0xFFF6E4), Gold = Rgb(0xFFC933), Fur = Rgb(0xC98A4B), Ink = Rgb(0x3A2A30);
    /// <summary>
    /// Must stay below Gold: static fields are set in the order of the text.
    /// </summary>
    static readonly Vector3[] Paints = [Rgb(0xFF5C8A), Gold, Rgb(0x3CC48A), Rgb(0x9A62E6), Rgb(0xFF8A2A)];

    /// <summary>Two towers of building blocks under an arch of them. It is large, since it is seen from far off.</summary>
    [Model]
    public static Facets ToyshopGate()
    {
        var gate = new Mason();
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // Blocks 16 high, the first centred at 8, reach 64, where the Taper starts. The turn
            // goes -7, 7, -7, 7.
            for (var i = 0; i < 4; i++) Brick(gate.At(new(side * 35, 8 + i * 16, 0), new(0, (i % 2 * 2 - 1) * 7, 0)), 8, i + side + 1);
            gate.Taper(new(side * 35, 64, 0), new(10), default, 24, Paints[side + 1]);
        }
        // Move to the arch's centre, turn, then move 38 outwards: in this order the seven bricks
        // fan from -45 to 45 degrees.
        for (var i = -3; i <= 3; i++) Brick(gate.At(new(0, 30, 0), new(0, 0, i * 15)).At(new(0, 38, 0)), 5.4f, i + 3);
        return gate.Work;
    }

    /// <summary>The star and the bulbs on <see cref="ToyshopGate"/>.</summary>
    [Model]
    public static Facets ToyshopLights()
    {
        var lights = new Mason();
        // The bulbs circle the arch's centre at 30, just inside its bricks, which begin at 38 -
        // 5.4 = 32.6.
        for (var i = -6; i <= 6; i++) lights.At(new(0, 30, -7), new(0, 0, i * 9.5f)).Block(new(0, 30, 0), new(1.7f), Rgb(0xFFF2A8), 1);
        Vector3[] star = Facets.Ring(10, (x, y) => new(x, y, 0), 14, 6.4f);
        var solid = new Facets();
        for (var i = 0; i < star.Length; i++)
            foreach (var z in (ReadOnlySpan<float>)[-4, 4]) solid.Side(i % 2 == 0 ? Gold : Rgb(0xFFE98A), star[i], star[(i + 1) % star.Length], new(0, 0, z));
        lights.Work.Mesh.Add(solid.Mesh, Matrix4x4.CreateTranslation(0, 86, 0));
        return lights.Work;
    }

    [Model]
    public static Facets BlockTower()
    {
        var tower = new Mason();
        for (var i = 0; i < 3; i++) Brick(tower.At(new(i % 2 * 1.5f, 6 + i * 12, 0), new(0, i * 25, 0)), 6, i * 2);
        return tower.Taper(new(0, 36, 0), new(7), new(0, 7), 8, Paints[1]).Work;
    }

    [Model(Triangles = 900, Far = 340)]
    public static Shape Teddy() => Join(
        Blend(1.5f, Ball(new(0, 10, 0), new(9, 10.5f, 8), Fur), Sphere(new(0, 25, 1), 8, Fur), Pair(Ball(new(6.4f, 32, 0), new(3, 3, 1.8f), Fur)),
            Pair(Limb(new(7, 16, 1), new(12, 10, 5), 3.2f, 3, Fur)), Pair(Limb(new(5, 3.6f, 3), new(8, 3.8f, 11), 4, 3.8f, Fur))),
        Ball(new(0, 23, 7.6f), new(3.6f, 2.8f, 2.6f), Cream), Sphere(new(0, 24.2f, 10), 1.1f, Ink), Pair(Sphere(new(3.2f, 27.4f, 7.6f), 1, Ink)),
        Pair(Ball(new(2.8f, 17.6f, 6.6f), new(2.8f, 1.8f, 1.2f), Paints[0])));

    /// <summary>
    /// The paint must not be negative, or its remainder would be too and miss the array; 5 wraps to
    /// 0.
    /// </summary>
    static void Brick(Mason at, float half, int paint)
    {
        at.Block(default, new(half), Paints[paint % Paints.Length], half * 0.14f);
        for (var side = 0; side < 360; side += 90)
            at.Wall(side, half).Dial(0, 0, half * 0.62f, Cream).Dial(0, 0, half * 0.32f, Paints[(paint + 2) % Paints.Length], 2);
    }
}
