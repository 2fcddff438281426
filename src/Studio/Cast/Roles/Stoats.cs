/*
 * Dresses one stoat body in three costumes. As with the other roles, a Stoat holds colours and
 * options, Build makes the tree of parts, and the calls after it add shapes, loose parts and
 * props. The private methods below build pieces too long to write in place, and the gloves among
 * them are used at two sizes. Families.StoatMoves takes Sawrick as its lead and adds loose parts
 * from KeeperSawrick, so the boiler and the spare gloves swing in the shared clips.
 */
using static Scamper.Studio.Cast.Dyes;
using static Scamper.Studio.Cast.Wardrobe;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Cast;

/// <summary>萨瑞克 in all his clothes.</summary>
static class Stoats
{
    static Vector3 Brass => Rgb(0xF2B33D);
    static Vector3 Copper => Rgb(0xD9693B);
    static Vector3 Leather => Rgb(0x3F3345);

    /// <summary>The tinkerer: goggles, a bow tie, a spanner, and a boiler on his back that has never yet helped him.</summary>
    [Role]
    public static Part Sawrick()
    {
        var stoat = new Stoat { Coat = Rgb(0x7B4BC4), Collar = Plum, Trousers = Plum, Gloves = Brass, Print = [Stoat.ShirtFront] };
        // The grip is at negative x, in the left hand, and the glass is 2.3 in front of it at the
        // end of the handle.
        Vector3 lens = new(0.68f, 12.95f, 1.3f), grip = new(-3.15f, 5.15f, 1.05f), glass = grip + new Vector3(0, 0, 2.3f);
        // Each eyepiece is modelled upright round its lens point and then tipped forward by 60.
        // Before the turn its barrel runs from y 12.7 to 13.3 and the glass reaches 13.45, so the
        // glass stands 0.15 proud. The spanner is an ordinary part and stays in runs, while the
        // magnifying glass is a prop and is kept for menus.
        return stoat.Build()
            .Wearing("Head",
                Blend(0.2f, Limb(new(0, 13.1f, 0.5f), new(0.2f, 13.75f, 1.1f), 0.42f, 0.3f, Ink),
                    Limb(new(0.2f, 13.75f, 1.1f), new(0.65f, 13.9f, 0.7f), 0.3f, 0.1f, Ink)),
                Turned(new(-14, 0, 0), new(0, 12.7f, 0), Ring(new(0, 12.7f, 0), 1.5f, 0.2f, Leather)),
                Pair(Turned(new(60, 0, 0), lens, Join(
                    Drum(lens with { Y = 12.7f }, 0.6f, 0.62f, 0.62f, 0.12f, Brass), Ball(lens with { Y = 13.25f }, new(0.46f, 0.2f, 0.46f), Rgb(0x74E4F7))))))
            .Wearing("Body", Pair(Limb(new(0.12f, 8.85f, 1.25f), new(0.62f, 8.95f, 1.15f), 0.13f, 0.32f, Red)), Sphere(new(0, 8.85f, 1.3f), 0.2f, Red))
            .With("Body", Boiler())
            .With("HandRight", new("Spanner", new(3.15f, 5.15f, 1.05f), Spanner()))
            .With("HandLeft", Prop(grip, Limb(grip, glass, 0.18f, 0.18f, Gold),
                Turned(new(90, 0, 0), glass, Join(Hoop(glass, 1, 0.2f, Gold), Disc(glass, 1, 0.3f, Rgb(0xBDEFFF))))));
    }

    /// <summary>A captain's hat, an eye patch, epaulettes, and his ship's wheel on his back.</summary>
    [Role]
    public static Part CaptainSawrick()
    {
        var stoat = new Stoat { Coat = Rgb(0xD2304A), Collar = Gold, Trousers = Cream, Gloves = White, Boots = Brown, Print = [Stoat.ShirtFront] };
        // The eye point is taken from the skull's surface, so the patch follows if the skull
        // changes.
        Vector3 brow = new(0, 12.7f, 0.2f), wheel = new(0, 7.5f, -1.8f), eye = Front(Stoat.Skull, -0.72f, 11.75f);
        // The band cuts away everything from 8.7 to 12.7, which leaves a flat underside at the
        // height of the brow. The gold band painted on later is centred on that edge, so its upper
        // half, 0.32, is what shows.
        var hat = Cut(Blend(0.8f, Ball(brow, new(2.2f, 2.3f, 1.35f), Navy), Ball(brow, new(3.5f, 0.9f, 0.8f), Navy)), Band(10.7f, 2, Navy));
        // Three limbs at 30, 90 and 150 degrees run through the hub to both sides and so make six
        // spokes, 60 apart. They are 2.1 long from the hub against a rim of 1.4, and the 0.7
        // beyond it forms the handles.
        var spokes = Enumerable.Range(0, 3).Select(i => Maths.Euler(0, 0, 60 * i + 30).Turn(new(0, 2.1f, 0)))
            .Select(way => Limb(wheel - way, wheel + way, 0.19f, 0.19f, Wood));
        // The ears go before the hat is put on, and the prefix "Ear" takes both sides. The strokes
        // on the hat are an anchor: shaft, crossbar and curved arms.
        return stoat.Build().Without(part => part.Name.StartsWith("Ear", StringComparison.Ordinal))
            .Wearing("Head", Paint(hat, Band(12.7f, 0.32f, Gold)),
                Emblems.OnFront(hat, 0.1f, White, 0, 14.5f, 0, 13.4f), Emblems.OnFront(hat, 0.1f, White, -0.35f, 14.2f, 0.35f, 14.2f),
                Emblems.OnFront(hat, 0.1f, White, -0.6f, 13.75f, -0.35f, 13.45f, 0, 13.35f, 0.35f, 13.45f, 0.6f, 13.75f),
                Ball(eye, new(0.62f, 0.68f, 0.42f), Ink), Emblems.OnFront(Stoat.Skull, 0.08f, Ink, -1.65f, 11.45f, -0.72f, 11.95f, 0.3f, 12.7f))
            .Wearing("Body", Pair(Ball(new(1.4f, 8.85f, 0), new(0.85f, 0.34f, 0.7f), Gold)), Ball(new(0, 8.55f, 1.15f), new(0.42f, 0.55f, 0.3f), White),
                Hoop(wheel, 1.4f, 0.24f, Wood), Join([.. spokes]), Disc(wheel, 0.5f, 0.8f, Gold))
            .With("Body", Prop(new(2, 10.6f, 0.6f), Limb(new(2, 10.2f, 0.6f), new(2.4f, 27, 0.6f), 0.26f, 0.26f, Straw),
                Sphere(new(2, 10.2f, 0.6f), 0.45f, Straw)));
    }

    /// <summary>A cap, huge gloves, and a box on his back with two more of them on springs.</summary>
    [Role]
    public static Part KeeperSawrick()
    {
        var stoat = new Stoat
        {
            Coat = Charcoal, Collar = Lime, Trousers = Charcoal, Gloves = White, Boots = Lime, Trim = Lime, IsTailcoat = false, Print =
                [Band(6.3f, 0.22f, Lime)],
        };
        Vector3 socket = new(0.7f, 8.2f, -1.8f), wrist = new(2.9f, 10.3f, -2.1f);
        // Seven points run evenly from socket to wrist. The inner five are pushed aside in turn,
        // odd ones by (-0.25, 0.25) and even ones the opposite way, nearly square to the spring's
        // direction, which gives the zigzag. The first and last get no push, so the spring meets
        // the box and the glove exactly.
        var spring = Enumerable.Range(0, 7).Select(i => Maths.Lerp(socket, wrist, i / 6f) + new Vector3(-0.25f, 0.25f, 0) * (i is 0 or 6 ? 0 : i % 2 * 2 - 1));
        // Glove is modelled with its wrist at the origin, scaled there and then moved, so its size
        // can change without shifting it off the spring.
        var spare = new Part("Spare", socket, Join(Rope(0.14f, Steel, [.. spring]), Turned(new(0, 0, -35), wrist, Glove(wrist, 0.8f)))) { Loose = 7 };
        Vector3 hand = new(3.1f, 5.4f, 0.9f);
        // The worn gloves are turned by 200 about z, which points their fingers down, since Glove
        // is modelled with them up. The white rope lies on the outer face of the box, at z -1.7
        // less 0.6.
        var keeper = stoat.Build()
            .Wearing("Head", Cut(Ball(new(0, 12.3f, 0), new(1.85f, 1.5f, 1.8f), Gold), Band(10.65f, 2, Gold)),
                Turned(new(-8, 0, 0), new(0, 12.8f, 1.2f), Ball(new(0, 12.8f, 1.7f), new(1.4f, 0.2f, 1.4f), Orange)), Sphere(new(0, 13.8f, 0), 0.26f, Orange))
            .Wearing("Body", Emblems.OnFront(stoat.Torso, 0.16f, Lime, -0.7f, 8.7f, 0, 7.8f, 0.7f, 8.7f),
                Box(new(0, 7.5f, -1.7f), new(1.05f, 1.1f, 0.6f), 0.3f, Orange),
                    Rope(0.17f, White, new(-0.3f, 7.85f, -2.3f), new(0.1f, 8.15f, -2.3f), new(0.1f, 6.9f, -2.3f)))
            .Wearing("Hand", Turned(new(-25, 0, 200), hand, Glove(hand, 1.1f)));
        // The spring for either side is hung on the body in turn, the second on the tree that
        // already holds the first.
        return Part.Both(spare).Aggregate(keeper, (hips, each) => hips.With("Body", each));
    }

    /// <summary>An open glove with its fingers up.</summary>
    static Shape Glove(Vector3 wrist, float size) => Moved(wrist, Scaled(size, Join(
        Blend(0.15f,
            Ball(new(0, 0.8f, 0), new(0.9f, 0.85f, 0.5f), White), Limb(new(0.6f, 0.6f, 0), new(1.2f, 1, 0), 0.3f, 0.27f, White),
            Limb(new(0, 1.2f, 0), new(0, 2, 0), 0.3f, 0.27f, White), Pair(Limb(new(0.5f, 1.1f, 0), new(0.65f, 1.8f, 0), 0.3f, 0.27f, White))),
        Ring(new(0, 0.1f, 0), 0.45f, 0.22f, Lime))));

    /// <summary>
    /// The whole boiler is one loose part, so tank, pipe and funnel swing together. The pivot is at
    /// z -1.2, between the body and the tank at -1.95.
    /// </summary>
    static Part Boiler() => new("Boiler", new(0, 7.4f, -1.2f), Join(
        Limb(new(-0.75f, 7.3f, -1.95f), new(0.75f, 7.3f, -1.95f), 0.95f, 0.95f, Copper),
        Pair(Turned(new(0, 0, 90), new(0.8f, 7.3f, -1.95f), Ring(new(0.8f, 7.3f, -1.95f), 0.92f, 0.13f, Leather))),
        Rope(0.19f, Steel, new(-0.9f, 8, -1.95f), new(-1.1f, 8.9f, -2.1f), new(-1.1f, 9.6f, -2.1f)),
        Drum(new(-1.1f, 9.5f, -2.1f), 0.5f, 0.24f, 0.42f, 0.08f, Copper),
        Limb(new(0, 7.3f, -2.7f), new(0, 7.3f, -3.3f), 0.15f, 0.15f, Steel),
        Pair(Hoop(new(0.48f, 7.3f, -3.4f), 0.36f, 0.15f, Steel))))
    { Loose = 9 };

    /// <summary>
    /// The jaw is a notch 0.52 wide: the box starts at y 7.5 and goes beyond the top of the disc at
    /// 8.28, so the notch is open above. The shaft ends at 7.2, below the notch but inside the
    /// disc.
    /// </summary>
    static Shape Spanner() => Join(
        Limb(new(3.15f, 4.3f, 1.1f), new(3.15f, 7.2f, 1.1f), 0.19f, 0.19f, Steel),
        Cut(Disc(new(3.15f, 7.6f, 1.1f), 0.68f, 0.36f, Steel), Box(new(3.15f, 8.2f, 1.1f), new(0.26f, 0.7f, 1), 0.05f, Steel)),
        Sphere(new(3.15f, 4.2f, 1.1f), 0.28f, Red));
}
