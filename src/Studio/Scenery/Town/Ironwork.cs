using static Scamper.Studio.Scenery.TownColours;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

/// <summary>The town's lattices of iron, and its roadworks.</summary>
static class Ironwork
{
    /// <summary>A portal of the viaduct, across the road, with lattice girders that reach four squares each way.
    /// They hang high, and the posts stand outside the parapet: the camera circles a fallen runner below them.</summary>
    [Model]
    public static Facets ViaductPortal()
    {
        const float Aside = 32, Low = 42, High = 52, Reach = 64, Bay = 16;
        var portal = new Mason();
        foreach (var x in (ReadOnlySpan<float>)[-Aside, Aside])
        {
            portal.Beam(new(x, -44, 0), new(x, High, 0), 1.5f, Copper).Beam(new(x, 30, 0), new(x * 0.62f, 46, 0), 1, Copper).Block(new(x, High + 2, 0), new(2.2f), Gold, 1.2f)
                .Beam(new(x, Low, -Reach), new(x, Low, Reach), 0.9f, Copper).Beam(new(x, High, -Reach), new(x, High, Reach), 0.9f, Copper);
            for (var z = -Reach; z < Reach; z += Bay)
                portal.Beam(new(x, Low, z), new(x, High, z + Bay / 2), 0.5f, Copper).Beam(new(x, High, z + Bay / 2), new(x, Low, z + Bay), 0.5f, Copper);
        }
        Mast(portal.At(new(Aside, 46, 0), new(0, 0, 90)), default, 2 * Aside, 2.4f, Copper);
        return portal.Work;
    }

    /// <summary>Scaffolding round a half-built house.</summary>
    [Model]
    public static Facets BuildingSite()
    {
        var site = new Mason().Block(new(0, 10, 0), new(15, 14, 11), Brick, 0.6f).Block(new(-6, 29, 0), new(9, 6, 11), Brick, 0.6f);
        for (var i = -1; i <= 1; i++) site.Beam(new(i * 15, 0, 17), new(i * 15, 44, 17), 0.45f, Gold)
            .Beam(new(i * 15, 0, 12), new(i * 15, 44, 12), 0.45f, Gold);
        for (var floor = 1; floor <= 3; floor++)
            site.Block(new(0, floor * 13, 14.5f), new(15.6f, 0.5f, 3), Timber)
                .Beam(new(-15, floor * 13 - 13, 17), new(floor % 2 * 15, floor * 13, 17), 0.35f, Gold);
        return site.Block(new(7.5f, 31, 17.3f), new(7, 4.5f, 0.2f), Green).Work;
    }

    [Model]
    public static Facets TowerCrane()
    {
        var crane = new Mason().Block(new(0, 92, 3), new(4, 3.6f, 5), Chalk, 0.8f).Block(new(0, 96, -22), new(3.4f, 4, 5), Slate, 0.6f);
        Mast(crane, default, 106, 3, Orange);
        Mast(crane.At(new(0, 98, -26), new(90, 0, 0)), default, 96, 1.8f, Orange);
        return crane.Beam(new(0, 97, 56), new(0, 72, 56), 0.25f, Iron).Block(new(0, 71, 56), new(1.6f, 1.2f, 12), Tile).Work;
    }

    /// <summary>Two cones on the edge of the road. They are orange, since red and white would ask for a jump.</summary>
    [Model(Triangles = 240, Far = 90)]
    public static Shape Cones() => Pair(Join(
        Box(new(4, 1, -1.5f), new(2.1f, 0.5f, 2.1f), 0.3f, Orange),
        Paint(Drum(new(4, 1, -1.5f), 5.6f, 1.7f, 0.5f, 0.3f, Orange), Box(new(4, 4, -1.5f), new(3, 0.6f, 3), 0, Chalk))));

    [Model(Triangles = 560, Far = 200)]
    public static Shape CementMixer() => Join(
        Faded(Drum(new(7, -0.5f, 0), 7, 7, 1.4f, 1.4f, Gold), Rgb(0xD9A85A), Rgb(0xF5D894)),
        Turned(new(0, 0, -40), new(-4, 8, 0), Join(Ball(new(-4, 8, 0), new(4.2f, 4.6f, 4.2f), Orange), Drum(new(-4, 10, 0), 4, 3.4f, 2.2f, 0.4f, Chalk))),
        Limb(new(-7, 1.5f, 0), new(-4, 6, 0), 0.7f, 0.7f, Iron), Limb(new(-1, 0, 0), new(-4, 6, 0), 0.7f, 0.7f, Iron),
        Disc(new(-7, 1.8f, 1.5f), 1.8f, 0.9f, Slate));

    /// <summary>The legs of the big wheel, whose hub is 56 above the ground.</summary>
    [Model]
    public static Facets BigWheelStand()
    {
        var stand = new Mason();
        foreach (var x in (ReadOnlySpan<float>)[-22, 22]) stand.Beam(new(x, 0, -6), new(0, 56, -3), 1.3f, Chalk);
        return stand.Block(new(0, 3, -4), new(24, 4, 6), Plum, 1).Work;
    }

    [Model]
    public static Facets BigWheel()
    {
        var wheel = new Mason().Block(default, new(3.4f), Gold, 1.8f);
        Vector3[] rim = Facets.Ring(12, (x, y) => new(x, y, 0), 42), cars = [Rose, Gold, Copper, Orange];
        for (var i = 0; i < rim.Length; i++)
            wheel.Beam(default, rim[i], 0.5f, Chalk).Beam(rim[i], rim[(i + 1) % rim.Length], 0.9f, Rose).Block(rim[i], new(4.2f), cars[i % cars.Length], 2.2f);
        return wheel.Work;
    }

    /// <summary>A square lattice mast that rises from a point.</summary>
    public static void Mast(Mason mason, Vector3 foot, float height, float half, Vector3 colour)
    {
        var bays = (int)(height / half / 3.4f);
        for (var side = 0; side < 360; side += 90)
        {
            var wall = mason.At(foot).Wall(side, half).Beam(new(half, 0, 0), new(half, height, 0), 0.3f + half * 0.1f, colour);
            for (var bay = 0; bay < bays; bay++)
            {
                var x = bay % 2 == 0 ? half : -half;
                wall.Beam(new(x, height * bay / bays, 0), new(-x, height * (bay + 1) / bays, 0), 0.35f, colour);
            }
        }
    }
}
