using static Scamper.Studio.Obstacles.Paints;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Obstacles;

/// <summary>What stands in the way in the town: four things to go round, three to jump over, three to slide under.</summary>
static class TownObstacles
{
    static readonly Vector3 Green = Rgb(0x2F9E63), Steel = Rgb(0x8E9BB0), Orange = Rgb(0xFF8A2A), Glow = Rgb(0xFFE9A8);

    [Model]
    public static Facets PhoneBox()
    {
        var box = new Mason().Block(new(0, 9.5f, 0), new(5.4f, 9.5f, 4), Green, 0.6f).Block(new(0, 19.6f, 0), new(6, 1.5f, 4.6f), Green, 1.2f);
        foreach (var (yaw, distance, half) in (ReadOnlySpan<(float, float, float)>)[(0, 4, 1.9f), (90, 5.4f, 1.3f), (-90, 5.4f, 1.3f)])
        {
            var wall = box.Wall(yaw, distance).Plate(0, 16.6f, new(half * 2, 0.8f), Yellow);
            for (var pane = 0; pane < 6; pane++) wall.Plate((pane % 2 * 2 - 1) * (half + 0.25f), 6 + pane / 2 * 3.7f, new(half, 1.6f), Glow);
        }
        return box.Work;
    }

    /// <summary>Three scoops, as an advertisement.</summary>
    [Model(Triangles = 900)]
    public static Shape GiantIceCream() => Join(
        Drum(Vector3.Zero, 2.4f, 5.4f, 5, 0.5f, Green), Drum(new(0, 1, 0), 11, 2.6f, 5, 0.5f, PaleWood),
        Sphere(new(-2.6f, 13.4f, 0.6f), 3.7f, Pink), Sphere(new(2.6f, 13.4f, 0.6f), 3.7f, Rgb(0x9BE0A8)), Sphere(new(0, 17.6f, 0), 3.6f, Rgb(0x8A5238)),
        Sphere(new(0, 21.6f, 0), 1.1f, Red));

    /// <summary>A full dustbin, with a cat who lives there.</summary>
    [Model(Triangles = 1100)]
    public static Shape Dustbin() => Join(
        Drum(Vector3.Zero, 12, 4.6f, 5.4f, 0.6f, Steel), Ring(new(0, 4, 0), 4.9f, 0.4f, Steel * 0.8f), Ring(new(0, 11.6f, 0), 5.3f, 0.6f, Steel * 0.8f),
        Blend(0.5f, Ball(new(0, 14.4f, 0.5f), new(4.2f, 3.4f, 3.4f), Orange), Pair(Limb(new(2.6f, 16, 0.5f), new(3.8f, 18.4f, 0.5f), 1.3f, 0.3f, Orange))),
        Pair(Ball(new(1.7f, 15, 3.4f), new(1, 1.1f, 0.5f), White)), Pair(Sphere(new(1.6f, 15, 3.8f), 0.5f, Dark)), Sphere(new(0, 13.8f, 3.9f), 0.5f, Pink),
        Pair(Ball(new(2.6f, 12, 4.8f), new(1.3f, 0.9f, 1.2f), White)), Turned(new(-14, 0, 10), new(0, 18, 0),
            Drum(new(0, 18.4f, -0.6f), 1.4f, 5.4f, 3.6f, 0.5f, Steel)));

    /// <summary>Crates of fish and fruit, piled too high.</summary>
    [Model]
    public static Facets CratePile()
    {
        var pile = new Mason();
        Vector3[] paints = [Wood, Yellow, Green];
        for (var i = 0; i < paints.Length; i++)
        {
            var (half, paint) = (5.8f - i * 0.6f, paints[i]);
            pile.At(new(0, 3.2f + i * 6.4f, 0), new(0, i % 2 * 16 - 7, 0)).Block(default, new(half, 3.2f, 4), paint, 0.5f)
                .Wall(0, 4).Plate(0, 0, new(half - 1, 2.2f), paint * 0.7f).Beam(new(1 - half, -2, 0.2f), new(half - 1, 2, 0.2f), 0.55f, PaleWood);
        }
        return pile.Work;
    }

    [Model]
    public static Facets StreetBarrier()
    {
        var barrier = new Mason();
        for (var i = -3; i <= 3; i++)
            barrier.Block(new(i * 1.9f, 5.6f, 0), new(0.95f, 1.5f, 0.6f), i % 2 == 0 ? Red : White)
                .Block(new(i * 1.9f, 2.4f, 0), new(0.95f, 0.9f, 0.6f), i % 2 == 0 ? White : Red);
        foreach (var x in (ReadOnlySpan<float>)[-6, 6])
            barrier.Taper(new(x, 0, -0.8f), new(0.9f, 2.6f), new(0.6f), 7, Steel).Block(new(x, 7.9f, -0.4f), new(1), Yellow, 0.55f);
        return barrier.Work;
    }

    /// <summary>A long dog in a striped jumper.</summary>
    [Model(Triangles = 1200, Far = 460)]
    public static Shape Dachshund() => Join([
        .. Stripes(-4.4f, 5, 1.7f, 3.8f, 2.4f),
        Sphere(new(-4.9f, 3.8f, 0), 2.2f, Wood), Limb(new(-6.2f, 4.6f, 0), new(-7.2f, 7.6f, 0), 0.6f, 0.3f, Wood),
        Blend(0.6f, Sphere(new(4.4f, 5.8f, 0.6f), 2.3f, Wood), Limb(new(4.6f, 5.4f, 1.4f), new(5.4f, 5, 4), 1.4f, 0.9f, PaleWood)),
        Sphere(new(5.6f, 5.4f, 4.7f), 0.6f, Dark), Sphere(new(3.8f, 6.7f, 2.5f), 0.42f, Dark), Sphere(new(5.7f, 6.7f, 2.2f), 0.42f, Dark),
        Ball(new(2.3f, 5.2f, 1.4f), new(0.7f, 2, 1.2f), Dark), Ball(new(6.6f, 5.2f, 0.4f), new(0.7f, 2, 1.2f), Dark),
        Limb(new(-4.4f, 2.4f, 1), new(-4.4f, 0.7f, 1.4f), 0.9f, 0.9f, Wood), Limb(new(2.6f, 2.4f, 1), new(2.6f, 0.7f, 1.4f), 0.9f, 0.9f, Wood)]);

    /// <summary>A new water main, still above the ground.</summary>
    [Model(Triangles = 1000, Far = 400)]
    public static Shape WaterMain() => Join([
        .. Stripes(-4.4f, 5, 2.2f, 4.2f, 2.2f),
        Pair(Blend(0.4f, Sphere(new(5.8f, 4, 0), 2.1f, Steel), Drum(new(5.9f, 0, 0), 4, 1.9f, 1.9f, 0.3f, Steel))),
        Limb(new(0, 6, 0), new(0, 7.8f, 0), 0.5f, 0.5f, Steel), Ring(new(0, 8, 0), 1.7f, 0.5f, Yellow)]);

    /// <summary>A road sign that points down.</summary>
    [Model]
    public static Facets ArrowSign()
    {
        var sign = new Mason().Block(new(0, 15.4f, 0), new(6.6f, 7.8f, 0.6f), White, 0.5f);
        var face = sign.Wall(0, 0.6f).Plate(0, 15.4f, new(5.8f, 7), Blue).Plate(0, 16.4f, new(0.9f, 4.4f), White, 2);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            face.At(new(side * 1.5f, 12.6f, 0), new(0, 0, side * 45)).Plate(0, 0, new(2.8f, 0.85f), White, 2);
            sign.Block(new(side * 7.3f, 12.4f, 0), new(0.7f, 12.4f, 0.7f), Steel, 0.35f).Block(new(side * 7.3f, 25.2f, 0), new(1.1f), Yellow, 0.6f);
        }
        return sign.Work;
    }

    /// <summary>A shop's blind, let down too far.</summary>
    [Model(Triangles = 1200, Far = 460)]
    public static Shape ShopBlind() => Join([
        HighBars.Posts(), Limb(new(-7, 23, 0), new(7, 23, 0), 1.4f, 1.4f, Blue),
        .. Enumerable.Range(-2, 5).Select(i => Box(new(i * 2.5f, 15.4f, 0), new(1.3f, 7.8f, 1.1f), 1, i % 2 == 0 ? Blue : PaleBlue))]);

    /// <summary>A net hung up to dry, with its floats.</summary>
    [Model(Triangles = 1300, Far = 520)]
    public static Shape FishingNet() => Join([
        HighBars.Posts(), Box(new(0, 15.8f, -0.3f), new(6.2f, 7, 0.5f), 0.4f, Blue),
        .. Enumerable.Range(-2, 5).Select(i => Limb(new(i * 2.8f, 23, 0.3f), new(i * 2.6f, 9, 0.3f), 0.4f, 0.4f, PaleBlue)),
        .. Enumerable.Range(0, 4).Select(i => Limb(new(-7, 23 - i * 3.8f, 0.3f), new(7, 23 - i * 3.8f, 0.3f), 0.4f, 0.4f, PaleBlue)),
        .. Enumerable.Range(-1, 3).Select(i => Sphere(new(i * 4.2f, 8.8f, 0.4f), 1.3f, Yellow))]);

    /// <summary>Red and white drums in a row along x, the first one at <paramref name="x"/>.</summary>
    public static IEnumerable<Shape> Stripes(float x, int count, float step, float y, float radius) => Enumerable.Range(0, count).Select(i =>
        Turned(new(0, 0, 90), new(x + i * step, y, 0), Drum(new(x + i * step, y - step * 0.51f, 0), step * 1.02f, radius, radius, 0.2f,
            i % 2 == 0 ? Red : White)));
}
