using static Scamper.Studio.Scenery.TownColours;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

/// <summary>The buildings of the town. Fronts look along +z. A house is two squares wide, so that a row of them closes a street.</summary>
static class Houses
{
    const float HalfWidth = 15.6f, HalfDepth = 12, Shop = 18, Storey = 13;

    /// <summary>Red brick under a stepped gable.</summary>
    [Model]
    public static Facets BrickHouse()
    {
        var house = Walls(Brick, 2, Green, out var top);
        house.Taper(new(0, top, -1), new(HalfWidth, HalfDepth - 1), new(0, HalfDepth - 1), 15, Slate);
        for (var step = 0; step < 4; step++) house.Block(new(0, top + 2 + step * 4.4f, HalfDepth - 1), new(HalfWidth - 0.4f - step * 4, 2.4f, 1.2f), Brick);
        house.Wall(0, HalfDepth + 0.2f).Dial(0, top + 7, 3, Chalk).Dial(0, top + 7, 2.1f, Glass, 2);
        return house.Work;
    }

    /// <summary>A low, ochre bakery with a pretzel for a sign.</summary>
    [Model]
    public static Facets Bakery()
    {
        var house = Walls(Rgb(0xF2B545), 1, Rose, out var top);
        house.Taper(new(0, top, 0), new(HalfWidth + 0.3f, HalfDepth + 2), new(HalfWidth - 5, 0), 13, Tile)
            .Block(new(8, top + 11, 3), new(2, 6, 2), Brick, 0.4f);
        house.Beam(new(-14, 29, HalfDepth), new(-14, 29, HalfDepth + 9), 0.35f, Iron);
        foreach (var side in (ReadOnlySpan<int>)[-90, 90])
            house.At(new(-14, 25, HalfDepth + 5.5f)).Wall(side, 0).Dial(0, 0, 3.6f, Timber).Dial(-1.4f, 0.5f, 1, Lamplight, 2).Dial(1.4f, 0.5f, 1, Lamplight, 2)
                .Dial(0, -1.6f, 0.9f, Lamplight, 2);
        return house.Work;
    }

    /// <summary>The tall one, in teal, with balconies.</summary>
    [Model]
    public static Facets Tenement()
    {
        var house = Walls(Rgb(0x58ADA8), 3, Orange, out var top);
        house.Taper(new(0, top, 0), new(HalfWidth, HalfDepth), new(HalfWidth - 3, HalfDepth - 4), 8, Slate);
        for (var floor = 1; floor < 3; floor++)
            house.Block(new(0, Shop + floor * Storey + 2, HalfDepth + 2), new(7, 2, 2.2f), Chalk, 0.5f)
                .Block(new(0, Shop + floor * Storey + 4.6f, HalfDepth + 3.4f), new(6, 1, 1), floor == 1 ? Rose : Leaf, 0.6f);
        return house.Work;
    }

    /// <summary>Pink plaster under copper.</summary>
    [Model]
    public static Facets TeaHouse()
    {
        var house = Walls(Rgb(0xF0A08E), 2, Plum, out var top);
        return house.Taper(new(0, top, 0), new(HalfWidth + 0.3f, HalfDepth + 1), new(9, 6), 9, Copper)
            .Taper(new(0, top + 9, 0), new(9, 6), default, 4, Copper).Work;
    }

    [Model]
    public static Facets Warehouse()
    {
        var house = new Mason().Block(new(0, 13, 0), new(23, 19, HalfDepth), Rgb(0xA84A36), 0.8f);
        foreach (var x in (ReadOnlySpan<float>)[-11.5f, 11.5f])
        {
            house.Taper(new(x, 32, 0), new(12.2f, HalfDepth + 1), new(0, HalfDepth + 1), 10, Slate);
            house.Wall(0, HalfDepth).Plate(x, 9, new(7.4f, 10), Sandstone).Plate(x - 3.2f, 8.5f, new(2.9f, 9), Green, 2)
                .Plate(x + 3.2f, 8.5f, new(2.9f, 9), Green, 2);
            Window(house.Wall(0, HalfDepth), x, 26, x > 0);
        }
        foreach (var side in (ReadOnlySpan<int>)[-90, 90]) Window(house.Wall(side, 23), 0, 22, true);
        return house.Work;
    }

    [Model]
    public static Facets ClockTower() => Tower(new(), 78).Work;

    /// <summary>Two towers with a bridge of brick between them, across the road.</summary>
    [Model]
    public static Facets TownGate()
    {
        var gate = new Mason().Block(new(0, 55, 0), new(30, 8, 6), Brick, 0.6f).Block(new(0, 47, 0), new(30, 1.4f, 6.8f), Sandstone, 0.5f);
        for (var i = -3; i <= 3; i++) gate.Block(new(i * 7.6f, 65, 0), new(2.4f, 2.4f, 6.4f), Sandstone, 0.5f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            Tower(gate.At(new(side * 37, 0, 0)), 62);
            gate.At(new(side * 26, 44, 0), new(0, 0, side * -45)).Block(default, new(7, 3, 5.6f), Sandstone, 0.5f);
        }
        gate.Wall(0, 6).Dial(0, 55.5f, 5.4f, Gold).Dial(0, 55.5f, 4.1f, Green, 2).Dial(0, 55.5f, 1.8f, Gold, 3);
        return gate.Work;
    }

    /// <summary>Roofs, towers and chimneys for the horizon.</summary>
    [Model]
    public static Facets Skyline() => Roofs(3);

    [Model]
    public static Facets TallSkyline() => Roofs(7);

    static Facets Roofs(int stride)
    {
        var town = new Mason();
        for (var i = 0; i < 15; i++)
        {
            var isTower = i % stride == 2 && i % 2 == stride / 7;
            var (at, half, height) = (new Vector3(i * 30 - 210, 0, i % 3 * 16), isTower ? 9f : 17f, isTower ? 92 + stride * 5 : 44 + i * stride * 5 % 8 * 5);
            town.Block(at + Maths.Up * height / 2, new(half, height / 2f, half), i % 2 == 0 ? Rgb(0xB0607A) : Rgb(0xD98A6A))
                .Taper(at + Maths.Up * height, new(half + 1), isTower ? default : new(i % 2 * half, 0), isTower ? 34 : 15, Rgb(0x74568F));
        }
        return town.Work;
    }

    static Mason Tower(Mason tower, float height)
    {
        tower.Block(new(0, height / 2 - 3, 0), new(9, height / 2 + 3, 9), Brick, 0.8f).Block(new(0, 2, 0), new(9.8f, 6, 9.8f), Sandstone, 0.8f)
            .Block(new(0, height + 8, 0), new(10.4f, 9, 10.4f), Sandstone, 0.8f).Taper(new(0, height + 17, 0), new(11.6f), default, 24, Copper)
            .Block(new(0, height + 42, 0), new(1.4f), Gold, 0.8f);
        for (var side = 0; side < 360; side += 90)
        {
            tower.Wall(side, 10.4f).Dial(0, height + 8, 7.2f, Iron).Dial(0, height + 8, 6.2f, Chalk, 2)
                .Plate(0, height + 10, new(0.5f, 2.7f), Iron, 3).Plate(1.5f, height + 8, new(2, 0.5f), Iron, 3);
            for (var y = 22; y < height - 6; y += 20) Window(tower.Wall(side, 9), 0, y, y > 30);
        }
        return tower;
    }

    /// <summary>A shop under a striped awning, and storeys of windows above it. The walls reach below the ground, for sloping streets.</summary>
    static Mason Walls(Vector3 plaster, int storeys, Vector3 awning, out float top)
    {
        top = Shop + storeys * Storey + 1;
        var house = new Mason().Block(new(0, top / 2 - 3, 0), new(HalfWidth, top / 2 + 3, HalfDepth), plaster, 0.8f)
            .Block(new(0, top, 0), new(HalfWidth + 0.3f, 0.9f, HalfDepth + 1), Chalk, 0.4f)
            .Block(new(0, -1.5f, 0), new(HalfWidth + 0.2f, 4, HalfDepth + 0.4f), Sandstone);
        var front = house.Wall(0, HalfDepth).Plate(0, 8.5f, new(13, 6), Chalk).Plate(-4, 8.5f, new(8, 4.8f), Lamplight, 2)
            .Plate(8.8f, 7, new(3.2f, 6.6f), awning, 4);
        var cloth = front.At(new(0, 16.6f, 3.6f), new(-64, 0, 0)).Block(new(0, 0, -0.5f), new(13.3f, 4.4f, 0.5f), awning);
        var valance = front.At(new(0, 13.6f, 7.7f)).Block(new(0, 0, -0.35f), new(13.3f, 1.3f, 0.35f), awning);
        for (var x = -7.6f; x < 8; x += 7.6f)
        {
            cloth.Plate(x, 0, new(1.9f, 4.4f), Chalk);
            valance.Plate(x, 0, new(1.9f, 1.3f), Chalk);
        }
        for (var floor = 0; floor < storeys; floor++)
        {
            var y = Shop + (floor + 0.6f) * Storey;
            for (var i = -1; i <= 1; i++) Window(front, i * 9.4f, y, (floor + i + storeys) % 3 == 0);
            foreach (var side in (ReadOnlySpan<int>)[-90, 90])
                for (var i = -1; i <= 1; i += 2) Window(house.Wall(side, HalfWidth), i * 5.5f, y, floor == i);
        }
        return house;
    }

    static void Window(Mason wall, float x, float y, bool isLit) => wall
        .Plate(x, y, new(2.9f, 4.2f), Chalk).Plate(x, y - 1.3f, new(2.1f, 2.1f), isLit ? Lamplight : Glass, 2)
        .Plate(x, y + 2.3f, new(2.1f, 1.1f), isLit ? Lamplight : Glass * 1.2f, 2);
}
