/*
 * Builds the figures of the road traffic from simple shapes placed in the coordinates of the whole
 * figure, with y up from the road and z forward. The bulldozer puts its own parts together; the
 * others make one body shape and hand it to OnWheels, which hangs two axles on it. Glazed and Face
 * add windows and lamps while the body is still a plain shape. Clips reach parts by name, so a
 * part's name and its use in a pose must change together.
 */
using Scamper.Game.Obstacles;
using static Scamper.Studio.Hazards.Gear;
using static Scamper.Studio.Obstacles.Paints;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Hazards;

/// <summary>The town's traffic: one lane wide, too tall to jump over, and with lamps to be seen by.</summary>
static class Vehicles
{
    /// <summary>On its way to the holidays.</summary>
    [Model(Triangles = 1700)]
    public static Figure TownCar()
    {
        // Hull and cab share this paint and are blended into one cabin. The glass is centred on z
        // = -1.4, the middle of the cab, not of the hull.
        var paint = Rgb(0x2FB8A6);
        return OnWheels(6.6f, 3, Join(
            Glazed(Blend(1.2f, Box(new(0, 5.8f, 0), new(6.2f, 3.2f, 10.5f), 2.4f, paint), Box(new(0, 11, -1.4f), new(5.4f, 4, 6), 2.6f, paint)), 11.6f, 1.7f,
                -1.4f, 3.8f),
            Face(10.3f, 6.2f), Box(new(0, 16.2f, -1.4f), new(4.2f, 1.4f, 3.8f), 0.6f, Wood),
            Box(new(0.6f, 18.6f, -1.2f), new(2.8f, 1.1f, 2.6f), 0.5f, Orange)));
    }

    /// <summary>A double-decker. Its clip drives it along the road.</summary>
    [Model(Triangles = 2000)]
    public static Figure TownBus()
    {
        // The clip sets eleven keys, one a second at this length. Each key adds one ClipSpeed of
        // way, so another length would change the bus's speed unless the distance were scaled too.
        const float Seconds = 10;
        // The stripes are painted before the glazing, so they cannot colour the panes. The upper
        // one is centred at 27, just above the shell's top at 14.6 + 12 = 26.6, and so colours the
        // roof.
        var shell = Paint(Box(new(0, 14.6f, 0), new(6.6f, 12, 17), 2, Yellow), Layer(15.6f, 1, White), Layer(27, 1.4f, White));
        // The second yellow box lies 0.1 inside the shell and serves to carry the upper windows.
        // Their side panes reach 6.5 + 0.25 = 6.75, which still stands out from the shell's 6.6.
        var bus = OnWheels(11, 3.2f, Join(
            Glazed(shell, 11, 2.4f, 0, 14), Glazed(Box(new(0, 20.8f, 0), new(6.5f, 3, 16.9f), 2, Yellow), 20.8f, 2.4f, 0, 14), Face(16.8f, 5.8f),
            Box(new(0, 15.6f, 16.9f), new(3.4f, 1.1f, 0.5f), 0.3f, Dark)));
        return bus with { Motions = [new("Idle", Seconds,
            [.. Enumerable.Range(0, 11).Select(i => (i * Seconds / 10, new Pose().Move("Body", 0, 0, i * BusControl.ClipSpeed)))]) { Holds = true }] };
    }

    /// <summary>Loaded with more cabbages than is wise.</summary>
    [Model(Triangles = 1900)]
    public static Figure PickupTruck()
    {
        // The cabbages are sunk into the crate, whose top is at 13.6 + 4.4 = 18: the first reaches
        // down to 19.4 - 2.6 = 16.8. The third lies on the other two.
        var paint = Rgb(0xF0703A);
        return OnWheels(7.6f, 3.4f, Join(
            Box(new(0, 6.6f, 0), new(6.2f, 3.2f, 12), 1.4f, paint), Glazed(Box(new(0, 12, 3), new(5.6f, 4, 4), 1.6f, paint), 12.6f, 1.8f, 3, 2.2f),
            Face(11.9f, 7), Paint(Box(new(0, 13.6f, -6.4f), new(5.6f, 4.4f, 5), 0.3f, PaleWood), Layer(12, 0.3f, Wood), Layer(15, 0.3f, Wood)),
            Sphere(new(-2.8f, 19.4f, -4.4f), 2.6f, Green), Sphere(new(2.6f, 19.2f, -5), 2.5f, Rgb(0x8BD35A)), Sphere(new(0, 22.2f, -6), 2.5f, Green)));
    }

    /// <summary>Steamed buns that have left their cook behind.</summary>
    [Model(Triangles = 1800)]
    public static Figure BreakfastCart() => OnWheels(4, 2.8f, Join(
        Paint(Box(new(0, 6.6f, 0), new(5.4f, 3.6f, 6), 0.7f, Green), Ball(new(0, 6.6f, 6), new(2.4f, 2.4f, 1), White)),
        Box(new(0, 10.4f, 0), new(6, 0.5f, 6.6f), 0.3f, PaleWood),
        Paint(Drum(new(0, 10.8f, 1), 6.4f, 4, 4, 0.5f, PaleWood), Layer(12.8f, 0.3f, Wood), Layer(15, 0.3f, Wood)),
        Pair(Ball(new(1.6f, 17.8f, 2), new(1.6f, 1.3f, 1.6f), White)), Limb(new(0, 10, -4), new(0, 24, -3), 0.45f, 0.45f, Wood),
        Paint(Drum(new(0, 21.6f, -1.4f), 4, 7.2f, 0.6f, 0.3f, Yellow), Band(0, 1.2f, Orange), Pair(Band(4.8f, 1.2f, Orange)))));

    /// <summary>"Idle" shakes it as it drives; "Dig" heaves its blade.</summary>
    [Model(Triangles = 1900)]
    public static Figure Bulldozer()
    {
        // The tracks belong to the body shape, so they shake with it and have no motion of their
        // own.
        var body = Join(
            Pair(Box(new(5.2f, 2.8f, -2), new(1.5f, 2.8f, 7.6f), 1.4f, Dark)), Box(new(0, 7.4f, -1.6f), new(4.8f, 3.2f, 6.6f), 1, Yellow),
            Glazed(Box(new(0, 14, -4), new(4.4f, 4.8f, 3.8f), 1, Yellow), 14.8f, 2.4f, -4, 2.4f), Box(new(0, 19, -3.8f), new(5, 0.6f, 4.6f), 0.4f, Dark),
            Sphere(new(0, 20.4f, -3), 1.3f, Orange), Limb(new(3, 10, 2.4f), new(3, 17, 2.4f), 0.7f, 0.8f, Dark),
            Pair(Tube(new(2.6f, 9.2f, 5), 1.1f, 0.5f, White)));
        // Five stripes, 3.2 apart from -6.4 to 6.4, are slanted by 30 degrees about the blade's
        // middle. The arms belong to this shape, so they rise with the blade.
        var blade = Join(
            Paint(Box(new(0, 3.8f, 8.4f), new(6.8f, 3.4f, 0.9f), 0.6f, Yellow),
                [.. Enumerable.Range(-2, 5).Select(i => Turned(new(0, 0, 30), new(0, 3.8f, 0), Band(i * 3.2f, 0.8f, Dark)))]),
            Pair(Limb(new(5, 6.4f, 0), new(5, 4, 8), 0.8f, 0.8f, Steel)));
        // The blade's joint lies at the height and depth where its arms begin, (5, 6.4, 0), so a
        // nod swings blade and arms about their rear ends.
        return new(new Part("Body", Vector3.Zero, body, new Part("Blade", new(0, 6.4f, 0), blade)))
        {
            Motions =
            [
                Cycle("Idle", 0.26f, new Pose().Tilt("Body", 1), new Pose().Lift("Body", 0.3f).Tilt("Body", -1).Nod("Blade", -4)),
                Cycle("Dig", 1.5f, new Pose(), new Pose().Nod("Blade", -62).Nod("Body", -4), new Pose().Nod("Blade", -56)),
            ],
        };
    }

    /// <summary>An ice-cream van with its sign on the roof.</summary>
    [Model(Triangles = 1800)]
    public static Figure IceCreamVan() => OnWheels(5.4f, 2.8f, Join(
        Glazed(Paint(Box(new(0, 9.4f, 0), new(6, 7, 9), 2.2f, White), Layer(4, 4.4f, Pink)), 12, 2, 0, 6), Face(8.8f, 6),
        Drum(new(0, 16, 0), 5.4f, 0.9f, 2.8f, 0.3f, PaleWood), Sphere(new(0, 23, 0), 3.1f, Rgb(0x8FE3C0)), Sphere(new(0, 26.4f, 0), 1.1f, Red)));

    /// <summary>
    /// The axles are children of the body, so a clip that moves only "Body", as the bus's does,
    /// takes the wheels along. The body is not raised to suit the radius: the caller must place it
    /// at the right height.
    /// </summary>
    static Figure OnWheels(float halfBase, float radius, Shape body) =>
        new(new Part("Body", Vector3.Zero, body, Axle("WheelFront", halfBase, radius, 5.9f), Axle("WheelBack", -halfBase, radius, 5.9f)));

    /// <summary>Adds a windscreen, a rear window and side windows at a height.</summary>
    static Shape Glazed(Shape cabin, float y, float half, float z, float halfLength)
    {
        // The glass is fitted to the cabin's measured surface at height y, so y must lie where the
        // cabin has a front.
        var (pane, front) = (Rgb(0x3F6C94), Front(cabin, 0, y).Z);
        // A quarter turn about z brings the cabin's side to the front, where the same measurement
        // gives half its width. One side stands for both, so the cabin must be symmetrical. For
        // the bus, 6.6 gives a long box 4.7 to each side for front and rear panes, and a wide one
        // of 6.85 for the side windows.
        var side = Front(Turned(new(0, -90, 0), new(0, 0, z), cabin), 0, y).Z - z;
        return Join(cabin, Box(new(0, y, z), new(side - 1.9f, half, front - z + 0.25f), 0.5f, pane),
            Box(new(0, y, z), new(side + 0.25f, half, halfLength), 0.5f, pane));
    }

    /// <summary>Lamps, a grille and a bumper.</summary>
    static Shape Face(float z, float y) => Join(
        Pair(Tube(new(3.9f, y, z - 0.2f), 1.5f, 0.7f, Rgb(0xFFF6B8))), Box(new(0, y - 0.3f, z), new(1.8f, 1, 0.5f), 0.4f, Dark),
        Limb(new(-5.4f, y - 2.7f, z), new(5.4f, y - 2.7f, z), 0.9f, 0.9f, Steel));
}
