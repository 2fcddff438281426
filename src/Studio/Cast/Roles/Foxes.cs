/*
 * Dresses one fox body in seven costumes, one of them worn by the monkey king, whose body comes
 * from Monkey.Build but takes its clothes from a Fox. A method picks colours, builds the tree of
 * parts, then chains With, Wearing and Without, each working on the result of the call before.
 * Shapes are placed in the space of the whole figure, not relative to the part that carries them.
 * Loose parts swing in runs through the clips of Families.FoxMoves, which lists the costumes it
 * collects them from, so a costume that gains a loose part must be in that list.
 */
using static Scamper.Studio.Cast.Dyes;
using static Scamper.Studio.Cast.Wardrobe;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Cast;

/// <summary>布兰 in all his clothes, and the monkey king, who is of his build.</summary>
static class Foxes
{
    [Role]
    public static Part Brannoc() => new Fox().Build().WithScarf(Rgb(0xFFD23A));

    /// <summary>A red coat, a bell, a long cap, and a sack of presents.</summary>
    [Role]
    public static Part FestiveBrannoc()
    {
        var fox = new Fox
        {
            Shirt = Red, Sleeves = Red, Print = [Box(new(0, 5, 2), new(0.3f, 3, 2), 0.02f, White)],
            Shorts = Red, Belt = Brown, Hems = White, Socks = Pine, Shoes = Brown, Soles = Ink, HasLowTail = true,
        };
        // The bend is both the pivot of the loose tip and the start of its limb, so the tip swings
        // without parting from the cap, which is worn on the head itself.
        Vector3 bend = new(0.3f, 12, -0.3f), bobble = new(2.7f, 11.4f, -1.3f);
        var tip = new Part("CapTip", bend, Join(Limb(bend, bobble, 0.85f, 0.3f, Red), Sphere(bobble, 0.68f, White))) { Loose = 4.5f };
        // The sack is kept in a variable because the star below is set on its back surface;
        // reshape the sack and the star follows.
        var sack = Blend(0.4f, Ball(new(-0.3f, 5.2f, -2.35f), new(1.55f, 1.45f, 1.2f), Green),
            Limb(new(-0.6f, 6.3f, -2.3f), new(-1, 7, -2.5f), 0.35f, 0.55f, Green));
        // The match is on the start of the name, so further parts of that ear, if named alike, go
        // with it.
        return fox.Build().Without(part => part.Name.StartsWith("EarRight", StringComparison.Ordinal)).With("Head", tip)
            .Wearing("Head", Headband(fox.Skull, 10.05f, 0.2f, White),
                Turned(new(-12, 0, 10), new(0, 10, 0), Join(
                    Ring(new(0.2f, 10.15f, 0), 1.75f, 0.52f, White), Blend(0.5f, Drum(new(0.2f, 10.2f, 0), 2, 1.85f, 0.8f, 0.4f, Red)))))
            .Wearing("Body", Collar(Green), Sphere(new(0, 5.85f, 1.85f), 0.45f, Gold), sack, Ring(new(-0.7f, 6.5f, -2.35f), 0.42f, 0.16f, Gold),
                Emblems.Star(Back(sack, -0.3f, 5.2f), 0.8f, Lemon))
            .Wearing("Hips", Box(new(0, 4.32f, 1.68f), new(0.42f, 0.34f, 0.14f), 0.1f, Gold))
            .Wearing("Hand", Cuff(White))
            .With("Body", Prop(new(0, 4.9f, 3.2f), Toys.Present(new(0, 3.9f, 3.2f), 1.15f, Sky, Lemon)));
    }

    /// <summary>A golden circlet with two plumes, a striped kilt, and a staff across his back.</summary>
    [Role]
    public static Part MonkeyKing()
    {
        var clothes = new Fox { Shirt = Gold, Sleeves = Gold, Shorts = Orange, Belt = Red, Hems = Brown, Socks = Red, Shoes = Charcoal, Soles = White };
        Vector3 root = new(0.45f, 10.5f, 1.2f), top = new(1.7f, 12.7f, 0.2f);
        // The rope starts at the point where the plume's lower limb ends, and the two stripes
        // cross it at x 2.5 and 3.3.
        var curl = Paint(Rope(0.27f, Red, top, new(2.5f, 13.2f, -0.2f), new(3.4f, 13, -0.5f), new(3.9f, 12.2f, -0.7f), new(3.6f, 11.5f, -0.7f)),
            Stripe(2.5f, 0.16f, Lemon), Stripe(3.3f, 0.14f, Lemon));
        var plume = new Part("Plume", root, Limb(root, top, 0.2f, 0.28f, Red), new Part("PlumeEnd", top, curl) { Loose = 6 }) { Loose = 7 };
        // These are the two ends of the staff. Its gold caps are thicker limbs, 0.36 against 0.24,
        // each covering the tenth of the length next to its end.
        Vector3 low = new(2.9f, 2.9f, -1.85f), high = new(-3.7f, 8.2f, -2.05f);
        var king = Monkey.Build(clothes).WithScarf(Red)
            .Wearing("Head", Turned(new(-12, 0, 0), new(0, 9.9f, 0),
                Stretched(new(1.08f, 1.2f, 1), new(0, 9.9f, 0), Ring(new(0, 9.85f, 0), 1.85f, 0.24f, Gold))),
                Turned(new(-14, 0, 45), new(0, 10.4f, 1.85f), Join(
                    Box(new(0, 10.4f, 1.85f), new(0.58f, 0.58f, 0.18f), 0.1f, Gold), Box(new(0, 10.4f, 2), new(0.32f, 0.32f, 0.18f), 0.1f, Red))))
            .Wearing("Body", Limb(low, high, 0.24f, 0.24f, Wine), Limb(low, Maths.Lerp(low, high, 0.1f), 0.36f, 0.36f, Gold),
                Limb(high, Maths.Lerp(low, high, 0.9f), 0.36f, 0.36f, Gold))
            .Wearing("Hand", Cuff(Red))
            .With("HandRight", Prop(new(3.2f, 4.1f, 1.1f), Toys.Peach(new(3.2f, 4.2f, 1.5f), 0.9f)));
        // Both yields the plume for either side. The fold hangs them on the head one after
        // another, passing on the tree that With returns, so the second is added to a king who
        // already has the first.
        return Part.Both(plume).Aggregate(king, (hips, each) => hips.With("Head", each));
    }

    /// <summary>A white jacket, a red headband with flying ends, and a straw hat on his back.</summary>
    [Role]
    public static Part KungFuBrannoc()
    {
        var fox = new Fox
        {
            Shirt = White, Sleeves = White, Shorts = Charcoal, Belt = Ink, Hems = White, Socks = White, Shoes = Charcoal, Soles = White, HasLowTail = true,
        };
        Vector3 knot = new(0.3f, 9.4f, -2.15f), hat = new(0, 5.2f, -1.35f);
        // The two dark lines make the jacket's overlap: the long one crosses the chest and passes
        // x 0.1 at y 5.4, and the short one from the other shoulder stops beside it at x 0. The
        // hat is modelled upright, 1.9 wide at the brim and 0.2 at the tip, then turned by -84 so
        // that its tip points backwards.
        return fox.Build()
            .Wearing("Head", Headband(fox.Skull, 9.85f, 0.3f, Red), Sphere(knot, 0.45f, Red))
            .With("Head", Ribbon("Band", knot, 0.6f, 1.1f, 0.36f, Red))
            .With("Head", Ribbon("ShortBand", knot, -0.45f, 0.7f, 0.36f, Red))
            .Wearing("Body", Emblems.OnFront(fox.Torso, 0.2f, Charcoal, 1, 6.35f, 0.1f, 5.4f, -0.6f, 4.7f),
                Emblems.OnFront(fox.Torso, 0.2f, Charcoal, -1, 6.35f, 0, 5.4f),
                Turned(new(-84, 0, 0), hat, Join(Drum(hat, 1.1f, 1.9f, 0.2f, 0.1f, Straw), Ring(hat + new Vector3(0, 0.12f, 0), 1.75f, 0.14f, Wood))))
            .Wearing("Hips", Sphere(new(0, 4.3f, 1.7f), 0.34f, Ink), Pair(Limb(new(0.1f, 4.2f, 1.75f), new(0.6f, 3.3f, 1.75f), 0.16f, 0.22f, Ink)))
            .Wearing("Hand", Cuff(Charcoal));
    }

    /// <summary>A mask, a star, and a cape.</summary>
    [Role]
    public static Part HeroBrannoc()
    {
        var fox = new Fox { Shirt = Blue, Sleeves = Blue, Paws = Lemon, Shorts = Navy, Belt = Gold, Hems = Navy, Socks = Blue, Shoes = Red, Soles = Wine,
            HasLowTail = true };
        Vector3 neck = new(0, 6.4f, -1.5f), middle = new(0, 4.9f, -2.35f);
        // The lower half starts close to where the upper one ends: 1.85 down from the neck at a
        // lean of 29 comes to about y 4.78, z -2.4, against the pivot at 4.9, -2.35. Change a
        // length or a lean and this pivot must move too.
        var hem = Cape(middle, 1.9f, 2.1f, 2.9f, 36);
        var cape = new Part("Cape", neck, Cape(neck, 1.85f, 1.4f, 2.2f, 29),
            new Part("CapeEnd", middle, Join(hem, Emblems.Star(Back(hem, 0, 4.2f), 0.8f, Gold))) { Loose = 5 })
        { Loose = 6.5f };
        // The mask is two balls round the eyes and a flat box for the strap. The balls begin at z
        // -0.2 and the box runs forward to 1.4, so the two overlap and leave no break at the
        // sides.
        return fox.Build(Pair(Ball(new(1.1f, 8.95f, 1.8f), new(1.35f, 0.98f, 2), Red)), Box(new(0, 9, -1.5f), new(3, 0.32f, 2.9f), 0.02f, Red))
            .Wearing("Body", Collar(Red), Emblems.Star(Front(fox.Torso, 0, 5.15f), 0.8f, Gold))
            .Wearing("Hand", Cuff(Lemon))
            .With("Body", cape);

        // The drum hangs from its top point and rises 0.15 above it, which covers the joint
        // between the two halves. It is flattened to 0.16 of its depth first and leaned
        // afterwards; the other way round, the flattening would also squash the lean.
        static Shape Cape(Vector3 top, float length, float first, float last, float lean) => Turned(new(lean, 0, 0), top,
            Stretched(new(1, 1, 0.16f), top, Drum(top - new Vector3(0, length, 0), length + 0.15f, last, first, 0.25f, Red)));
    }

    /// <summary>A hooded top, headphones, and a loudspeaker for a backpack.</summary>
    [Role]
    public static Part DancerBrannoc()
    {
        var fox = new Fox
        {
            Shirt = Purple, Sleeves = Purple, Shorts = Charcoal, Belt = Plum, Hems = Pink, Socks = White, Shoes = Sky, Soles = White, HasLowTail = true,
        };
        Vector3 cup = new(2.6f, 8.8f, 0.1f), speaker = new(0.85f, 5.3f, -2.75f);
        // Nine points at steps of an eighth of a half circle form the headphones' arch: from x
        // 2.7, y 9 over the top at x 0, y 11 to x -2.7, y 9, leaning forward by 0.85 at the top.
        var arc = Enumerable.Range(0, 9).Select(i => MathF.SinCos(MathF.PI * i / 8))
            .Select(at => new Vector3(2.7f * at.Cos, 9 + 2 * at.Sin, 0.1f + 0.85f * at.Sin));
        // The quarter turn about y makes z offsets into x offsets, so the plum disc moves 0.15
        // towards the head and the blue one 0.35 outwards.
        return fox.Build()
            .Wearing("Head", Rope(0.26f, Pink, [.. arc]), Pair(Turned(new(0, 90, 0), cup, Join(
                Disc(cup - new Vector3(0, 0, 0.15f), 1.05f, 0.5f, Plum), Disc(cup + new Vector3(0, 0, 0.35f), 0.9f, 0.7f, Sky)))))
            .Wearing("Body", Collar(Plum),
                Emblems.OnFront(fox.Torso, 0.1f, Lemon, 0.35f, 4.9f, 0.35f, 5.65f, -0.45f, 5.75f, -0.45f, 5),
                Sphere(Front(fox.Torso, 0.52f, 4.85f), 0.23f, Lemon), Sphere(Front(fox.Torso, -0.28f, 4.95f), 0.23f, Lemon),
                Box(new(0, 5.3f, -2.05f), new(1.8f, 1.05f, 0.75f), 0.35f, Pink), Pair(Hoop(speaker, 0.58f, 0.16f, Lemon)),
                    Pair(Disc(speaker, 0.5f, 0.3f, Plum)))
            .Wearing("Hand", Cuff(Pink));
    }

    /// <summary>A striped shirt with the number 7, and a sweatband.</summary>
    [Role]
    public static Part StrikerBrannoc()
    {
        // The middle stripe's box covers z 0 to 4, the front half, and the side stripes begin at x
        // 0.88. That keeps the back clear for the 7, which is within 0.5 of the middle.
        var fox = new Fox
        {
            Shirt = Sky, Print = [Box(new(0, 5, 2), new(0.2f, 3, 2), 0.02f, White), Pair(Stripe(1.1f, 0.22f, White))],
            Shorts = White, Belt = Blue, Socks = Blue, Shoes = Red, Soles = White, HasLowTail = true,
        };
        // The football's centre is as high as its radius, 1.3, so it rests on the ground. As a
        // prop it is left out of runs, where RoleAttribute.Running adds the ball that the clips
        // move.
        return fox.Build()
            .Wearing("Head", Paint(Headband(fox.Skull, 9.9f, 0.34f, Blue), Turned(new(-12, 0, 0), new(0, 9.9f, 0), Band(9.9f, 0.17f, White))))
            .Wearing("Body", Ring(new(0, 6.45f, 0), 1.2f, 0.24f, Blue), Emblems.OnBack(fox.Torso, 0.18f, Navy, -0.5f, 6, 0.5f, 6, -0.15f, 4.85f))
            .Wearing("Hand", Cuff(White))
            .With("Hips", Prop(new(1, 1.3f, 3), Emblems.Football(new(1, 1.3f, 3), 1.3f)));
    }
}
