/*
 * Builds obstacles of two kinds: bear, hurdle and washing line are still Shapes, while cart, crate
 * and mushroom are Figures that move. A Figure is a tree of named Parts, each with a pivot and a
 * shape, together with Motions whose keys pair a time with a Pose. Poses reach parts by name
 * alone, so a renamed part must be renamed in its motion as well. Local functions build what
 * repeats, and Pair mirrors across x = 0 whatever is written for positive x.
 */
using Scamper.Studio.Scenery;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Obstacles;

/// <summary>What stands in the way. A lane is 15 wide, a jump clears 9, a slide needs 7; their fronts look along +z.</summary>
static class Roadblocks
{
    /// <summary>
    /// The same values stand in Paints, which this class does not import. A new red or white there
    /// does not reach these models unless it is changed here too.
    /// </summary>
    static readonly Vector3 White = Rgb(0xFFFDF6), Red = Rgb(0xE8392F), Wood = Rgb(0xB06E3C), PaleWood = Rgb(0xE2A862), Yellow = Rgb(0xFFC321);

    /// <summary>A bear of stone, too high to jump over and fast asleep: go round.</summary>
    [Model(Triangles = 1450)]
    public static Shape StoneBear()
    {
        Vector3 stone = Rgb(0x6F7F9C), pale = Rgb(0xA9B6CB), dark = Rgb(0x333B4D), moss = Rgb(0x6DB33F);
        // The box reaches from 10 - 10.6 = -0.6 up to 20.6, so its rounded foot is sunk a little
        // into the road. The arms are part of the blend and so flow into the body.
        var body = Blend(1.6f,
            Box(new(0, 10, 0), new(6.7f, 10.6f, 5.2f), 4.6f, stone),
            Pair(Ball(new(6.1f, 7.2f, 1.8f), new(1.9f, 4.4f, 2.4f), stone)));
        // Paint only colours what lies inside the ball of moss and adds no bulk. That ball reaches
        // down to 22.4 - 3.8 = 18.6, so the top 2 of the body turn green. The ears are joined
        // outside Paint and stay stone.
        return Join(
            Paint(body, Ball(new(0, 22.4f, -1), new(4.6f, 3.8f, 8), moss)),
            Pair(Ball(new(4.9f, 20, -0.2f), new(2.7f, 2.9f, 1.5f), stone)),
            Pair(Ball(new(4.9f, 20.2f, 0.9f), new(1.6f, 1.8f, 0.8f), pale)),
            Ball(new(0, 11.2f, 5), new(3.3f, 2.5f, 1.9f), pale),
            Ball(new(0, 12.5f, 6.7f), new(1.35f, 0.9f, 0.7f), dark),
            Pair(Rope(0.42f, dark, new(1.6f, 15.2f, 5.3f), new(2.5f, 14.4f, 5.4f), new(3.6f, 14.4f, 5.25f), new(4.5f, 15.2f, 4.85f))),
            Pair(Ball(new(2.6f, 3.4f, 5), new(2.3f, 1.9f, 1.6f), pale)),
            Undergrowth.Daisy(new(2, 22.4f, 2.2f), 20, Rgb(0xFF7FB2), Rgb(0xFFE066)));
    }

    /// <summary>A hurdle with both bars low: jump.</summary>
    [Model(Triangles = 1200)]
    public static Shape Hurdle()
    {
        // The knobs are the highest point, 7.6 + 1.35 = 8.95, just under the 9 that a jump clears.
        // Each bar is seven drums 1.8 apart and 1.84 long, so neighbours overlap by 0.04, and its
        // ends at 6.32 disappear into the posts at 6.3.
        return Join(Pair(Post()), Bar(6.4f, 1.5f), Bar(2.7f, 1.2f));

        static Shape Post() => Join(
            Limb(new(6.3f, 0.5f, 0), new(6.3f, 7, 0), 1.15f, 1, White),
            Sphere(new(6.3f, 7.6f, 0), 1.35f, Yellow),
            Box(new(6.3f, 0.6f, 0), new(1.3f, 0.7f, 3.2f), 0.6f, Red));

        // Seven drums in a row, so that the stripes have clean edges.
        static Shape Bar(float y, float radius) => Join([.. Enumerable.Range(-3, 7).Select(i =>
            Turned(new(0, 0, 90), new(i * 1.8f, y, 0), Drum(new(i * 1.8f, y - 0.92f, 0), 1.84f, radius, radius, 0.15f, i % 2 == 0 ? White : Red)))]);
    }

    /// <summary>A quilt hung out to dry, 7 above the road: slide under it.</summary>
    [Model(Triangles = 1200)]
    public static Shape WashingLine()
    {
        Vector3 blue = Rgb(0x2F86E0), pale = Rgb(0xBFE3FF);
        var quilt = Box(new(0, 15.6f, 0), new(6.2f, 8, 0.85f), 0.7f, blue);
        // The hem is the lowest part: 8.4 - 1.2 = 7.2, which leaves the 7 for a slide. A thicker
        // or lower hem would take that room away.
        return Join(
            Pair(Blend(0.5f, Limb(new(7.4f, 0, 0), new(7.4f, 24.5f, 0), 0.95f, 0.8f, Wood), Sphere(new(7.4f, 25, 0), 1.25f, Wood))),
            Limb(new(-7.4f, 23.6f, 0), new(7.4f, 23.6f, 0), 0.4f, 0.4f, White),
            quilt, Chevron(18.6f), Chevron(13.8f),
            Limb(new(-5.6f, 8.4f, 0), new(5.6f, 8.4f, 0), 1.2f, 1.2f, White),
            Pair(Box(new(4.6f, 23.6f, 0), new(0.5f, 1.1f, 1), 0.3f, Yellow)));

        // Each arm starts 0.6 beyond the middle, so the two overlap there once they are turned
        // around the same point. The turn lifts the outer ends, and the V points down. At 1.15
        // deep against 0.85 for the quilt, the arms stand out by 0.3 on both faces.
        Shape Chevron(float y) => Blend(0.2f,
            Turned(new(0, 0, 32), new(0, y, 0), Box(new(2, y, 0), new(2.6f, 0.75f, 1.15f), 0.3f, pale)),
            Turned(new(0, 0, -32), new(0, y, 0), Box(new(-2, y, 0), new(2.6f, 0.75f, 1.15f), 0.3f, pale)));
    }

    /// <summary>Loaded with pumpkins and coming this way.</summary>
    [Model(Triangles = 1450)]
    public static Figure Cart()
    {
        var box = Join(
            Box(new(0, 6.4f, 0), new(5.6f, 2.9f, 6.8f), 0.2f, Red),
            Box(new(0, 8.9f, 0), new(6, 0.7f, 7.2f), 0.15f, Yellow),
            Pair(Join(Lamp(1.35f, 7.5f, Yellow), Lamp(0.9f, 7.8f, White))),
            Pumpkin(new(-2.7f, 10.4f, 3.2f), 3), Pumpkin(new(2.8f, 10.2f, 2.6f), 2.8f), Pumpkin(new(0.1f, 11.4f, -2.2f), 4.2f));
        Part[] wheels = [Wheel("WheelFront", 4.4f), Wheel("WheelBack", -4.4f)];
        // Five keys turn the wheels by 90 degrees each and lift the body on every odd key. The
        // last key, at 360 degrees and no lift, looks like the first, so the motion can repeat
        // without a jump.
        return new(new Part("Body", Vector3.Zero, box, wheels))
        {
            Motions =
            [
                new("Roll", 0.5f, [.. Enumerable.Range(0, 5).Select(i => (i * 0.125f, new Pose().Nod("WheelFront", i * 90).Nod("WheelBack", i * 90).Lift("Body", i % 2 * 0.25f)))]),
            ],
        };

        // A drum stands along y, and the quarter turn points it along +z. It starts at z = 6,
        // inside the box, and is front - 6 long, so front is where the lamp ends.
        static Shape Lamp(float radius, float front, Vector3 colour) =>
            Turned(new(90, 0, 0), new(3.6f, 6.2f, 6), Drum(new(3.6f, 6.2f, 6), front - 6, radius, radius, 0, colour));

        // Six balls in a ring make the ribs. Their centres lie 0.45 of the size out and they are
        // 0.55 wide, so size is the outer radius: 1.35 + 1.65 = 3.
        static Shape Pumpkin(Vector3 at, float size)
        {
            Vector3 orange = Rgb(0xFF8A1F);
            return Join(
                Blend(size * 0.12f, [.. Enumerable.Range(0, 6).Select(i => Maths.Euler(0, i * 60, 0).Turn(new(0, 0, size * 0.45f))).Select(way => Ball(at + way, new(size * 0.55f, size * 0.72f, size * 0.55f), orange))]),
                Limb(at + new Vector3(0, size * 0.6f, 0), at + new Vector3(size * 0.15f, size * 0.95f, 0), size * 0.14f, size * 0.1f, Rgb(0x4E9A3A)));
        }

        // Left and right wheel are one part with its pivot on the axle, so one name turns both.
        // The radius of 2.9 is also the height of the centre, which sets the rim on the road.
        static Part Wheel(string name, float z)
        {
            var centre = new Vector3(0, 2.9f, z);
            var wheel = Join(Disc(2.9f, 0.6f, Wood), Plank(new(0.75f, 2.2f, 0.5f)), Plank(new(0.75f, 0.5f, 2.2f)));
            return new(name, centre, Join(Moved(new(5.9f, 0, 0), wheel), Moved(new(-5.9f, 0, 0), wheel)));

            Shape Plank(Vector3 half) => Box(centre, half, 0, PaleWood);

            Shape Disc(float radius, float half, Vector3 colour) =>
                Turned(new(0, 0, 90), centre, Drum(centre - new Vector3(0, half, 0), half * 2, radius, radius, 0, colour));
        }
    }

    /// <summary>Light enough to be kicked away.</summary>
    [Model(Triangles = 900)]
    public static Figure Crate()
    {
        var crate = Join(
            Box(new(0, 4.2f, 0), new(3.9f, 3.9f, 3.9f), 0.3f, PaleWood),
            Pair(Join(Post(3.8f), Post(-3.8f), Side(0.7f), Side(7.7f))),
            Bar(0.7f, 3.8f), Bar(7.7f, 3.8f), Bar(0.7f, -3.8f), Bar(7.7f, -3.8f),
            Blend(0.3f, Sphere(new(-0.65f, 4.1f, 3.8f), 1.45f, Red), Sphere(new(0.65f, 4.1f, 3.8f), 1.45f, Red)),
            Limb(new(0, 5.2f, 4.2f), new(0.5f, 6.2f, 4.2f), 0.25f, 0.2f, Rgb(0x4E9A3A)));
        // The pivot is the middle of the crate, so it tumbles around itself and not around its
        // foot.
        return new(new Part("Body", new(0, 4.2f, 0), crate))
        {
            Motions =
            [
                new("Tumble", 1.2f, [.. Enumerable.Range(0, 7).Select(i => (i * 0.2f, new Pose().Nod("Body", i * -110).Tilt("Body", i * 35)))]) { Sinks = true },
            ],
        };

        // Post and Side are fixed at x = 3.8 and rely on Pair for the other side. Bar spans x by
        // itself and is therefore called four times outside Pair.
        static Shape Post(float z) => Box(new(3.8f, 4.2f, z), new(0.75f, 4.2f, 0.75f), 0.1f, Wood);

        static Shape Side(float y) => Box(new(3.8f, y, 0), new(0.7f, 0.7f, 3.8f), 0.1f, Wood);

        static Shape Bar(float y, float z) => Box(new(0, y, z), new(3.8f, 0.7f, 0.7f), 0.1f, Wood);
    }

    /// <summary>A mushroom with a spring in its stalk.</summary>
    [Model(Triangles = 1100)]
    public static Figure BouncePad()
    {
        Vector3 purple = Rgb(0x9A4FE0);
        var spring = Join([.. Enumerable.Range(0, 3).Select(i => Ring(new(0, 0.6f + i * 1.15f, 0), 3.2f - i * 0.3f, 0.55f, Rgb(0xFFC321)))]);
        // The hat is a child of the spring and has no keys of its own; it is left to follow the
        // spring. Its pivot at 3.4 lies just inside the top ring, which ends at 2.9 + 0.55.
        return new(new Part("Spring", Vector3.Zero, spring, new Part("Hat", new(0, 3.4f, 0), Mushrooms.Hat(new(0, 3.4f, 0), 6.6f, 3, purple))))
        {
            // The swings shrink from key to key, -0.5, 0.6, -0.2 and 0.1, and the motion begins
            // and ends with an empty pose, so the mushroom comes back to rest.
            Motions =
            [
                new("Bounce", 0.7f,
                    (0, new Pose()),
                    (0.06f, new Pose().Stretch("Spring", -0.5f)),
                    (0.2f, new Pose().Stretch("Spring", 0.6f)),
                    (0.36f, new Pose().Stretch("Spring", -0.2f)),
                    (0.52f, new Pose().Stretch("Spring", 0.1f)),
                    (0.7f, new Pose())),
            ],
        };
    }
}
