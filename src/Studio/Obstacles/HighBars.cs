/*
 * Models the obstacles that a runner slides under. Each method takes the same pair of posts from
 * Posts, spans a line, beam or ropes between them, and hangs its own load there, so that only the
 * posts come down to the road. The room to slide through is simply what the load leaves free:
 * whoever lengthens a load or moves it down makes that room smaller. Posts and spans have to agree
 * on x 7.4 either side.
 */
using static Scamper.Studio.Obstacles.Paints;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Obstacles;

/// <summary>Things to slide under: blue, and hanging between two posts, 7 above the road.</summary>
static class HighBars
{
    /// <summary>A quilt hung out to dry, 7 above the road: slide under it.</summary>
    [Model(Triangles = 1200, Far = 460)]
    public static Shape WashingLine()
    {
        var quilt = Box(new(0, 15.6f, 0), new(6.2f, 8, 0.85f), 0.7f, Blue);
        // The quilt ends at 15.6 - 8 = 7.6, and the white hem below it reaches down to 8.4 - 1.2 =
        // 7.2, so the hem decides how much room is left.
        return Join(
            Posts(),
            Limb(new(-7.4f, 23.6f, 0), new(7.4f, 23.6f, 0), 0.4f, 0.4f, White),
            quilt, Chevron(18.6f), Chevron(13.8f),
            Limb(new(-5.6f, 8.4f, 0), new(5.6f, 8.4f, 0), 1.2f, 1.2f, White),
            Pair(Box(new(4.6f, 23.6f, 0), new(0.5f, 1.1f, 1), 0.3f, Yellow)));

        // Two bars turned 32 degrees opposite ways about the same point on the middle line. Each
        // runs 0.6 past that point, so they meet without a notch. They are 1.15 deep against the
        // quilt's 0.85 and therefore show on both sides.
        Shape Chevron(float y) => Blend(0.2f,
            Turned(new(0, 0, 32), new(0, y, 0), Box(new(2, y, 0), new(2.6f, 0.75f, 1.15f), 0.3f, PaleBlue)),
            Turned(new(0, 0, -32), new(0, y, 0), Box(new(-2, y, 0), new(2.6f, 0.75f, 1.15f), 0.3f, PaleBlue)));
    }

    /// <summary>Somebody's warm underwear.</summary>
    [Model(Triangles = 1300, Far = 460)]
    public static Shape LongJohns()
    {
        var suit = Blend(0.7f,
            Box(new(0, 17.6f, 0), new(3.6f, 3.6f, 1), 0.9f, Blue),
            Pair(Limb(new(2, 14.6f, 0), new(2.9f, 8.8f, 0.3f), 2, 1.4f, Blue)), Pair(Limb(new(3, 20.2f, 0), new(6, 16.4f, 0.2f), 1.3f, 1.2f, Blue)));
        // The stripe is a flat ball far wider than the suit, used as a brush, so it goes right
        // round both legs. The suit ends at 21.2 and the line hangs at 22.6; the pegs, from 20.3
        // to 23.3, bridge that gap.
        return Join(
            Posts(), Limb(new(-7.4f, 22.6f, 0), new(7.4f, 22.6f, 0), 0.4f, 0.4f, White),
            Paint(suit, Ball(new(0, 13.4f, 0), new(9, 0.7f, 4), PaleBlue), Ball(new(0, 20.6f, 1), new(1.6f, 1.2f, 1.6f), PaleBlue)),
            Pair(Limb(new(2.9f, 8.6f, 0.3f), new(2.95f, 8, 0.3f), 1.65f, 1.65f, PaleBlue)),
            Sphere(new(0, 18.6f, 1), 0.45f, White), Sphere(new(0, 16.8f, 1), 0.45f, White), Sphere(new(0, 15, 1), 0.45f, White),
            Pair(Box(new(2.6f, 21.8f, 0), new(0.45f, 1.5f, 0.9f), 0.3f, Yellow)));
    }

    /// <summary>The catch of the day. He had plans.</summary>
    [Model(Triangles = 1300, Far = 460)]
    public static Shape BigCatch()
    {
        var fish = Blend(0.8f, Ball(new(0.8f, 12.6f, 0), new(6, 4.4f, 2), Blue), Ball(new(-5.6f, 15.2f, 0), new(1.7f, 2.6f, 0.8f), Blue),
            Ball(new(-5.6f, 10.4f, 0), new(1.7f, 2.4f, 0.8f), Blue), Ball(new(0.4f, 17.4f, 0), new(2.6f, 1.4f, 0.7f), Blue));
        // The fish lies along x, so Pair is of no use here: eye, mouth and fin are single and sit
        // on the +z side. Both strings start inside the body, so that no gap shows where they hold
        // it.
        return Join(
            Posts(), Limb(new(-7.4f, 23.6f, 0), new(7.4f, 23.6f, 0), 0.8f, 0.8f, Wood),
            Limb(new(-4, 14.4f, 0), new(-4, 23.6f, 0), 0.3f, 0.3f, White), Limb(new(3, 16, 0), new(3, 23.6f, 0), 0.3f, 0.3f, White),
            Paint(fish, Ball(new(1, 9, 0), new(6.4f, 2.6f, 5), PaleBlue)),
            Ball(new(4, 13.8f, 1.7f), new(1.35f, 1.5f, 0.5f), White), Ball(new(4.1f, 13.3f, 2.1f), new(0.65f, 0.75f, 0.35f), Dark),
            Rope(0.3f, Dark, new(4.2f, 10.4f, 1.7f), new(5.1f, 11, 1.5f), new(6, 10.6f, 1)), Ball(new(0.2f, 11.9f, 1.9f), new(1.7f, 1, 0.6f), Rgb(0x1F63B5)));
    }

    /// <summary>A badger who sleeps through everything.</summary>
    [Model(Triangles = 1400, Far = 460)]
    public static Shape Hammock()
    {
        Vector3 fur = Rgb(0x8D8A99);
        // The stripes are flat brushes wider than the cloth. The badger's head is at x -3.8, so
        // his two dark bands are placed by hand, 1.1 to either side of that.
        return Join(
            Posts(),
            Rope(0.4f, White, new(-7.4f, 22, 0), new(-5.6f, 17, 0)), Rope(0.4f, White, new(7.4f, 22, 0), new(5.6f, 17, 0)),
            Paint(Blend(1.4f, Ball(new(0, 12, 0), new(6.3f, 4.6f, 2.8f), Blue), Pair(Limb(new(4, 13.6f, 0), new(6, 17, 0), 1.6f, 0.7f, Blue))),
                Ball(new(0, 12.2f, 0), new(9, 0.7f, 5), PaleBlue), Ball(new(0, 9.6f, 0), new(9, 0.6f, 5), PaleBlue)),
            Ball(new(0.4f, 16.4f, 0), new(3.4f, 2.6f, 2), fur), Ball(new(0.6f, 16.8f, 1), new(2.2f, 1.9f, 1.6f), White),
            Paint(Sphere(new(-3.8f, 18.4f, 0.6f), 2.2f, White), Ball(new(-4.9f, 19, 2), new(0.8f, 2.4f, 2), Dark),
                Ball(new(-2.7f, 19, 2), new(0.8f, 2.4f, 2), Dark)),
            Sphere(new(-3.8f, 17.7f, 2.8f), 0.5f, Dark), Sphere(new(-5.2f, 20.2f, 0.4f), 0.7f, Dark), Sphere(new(-2.4f, 20.2f, 0.4f), 0.7f, Dark),
            Ball(new(4, 18, 0.8f), new(0.9f, 1.4f, 0.8f), fur), Sphere(new(4, 18.2f, 1.5f), 0.5f, Pink));
    }

    /// <summary>What the roof has been growing all winter.</summary>
    [Model(Triangles = 1200, Far = 460)]
    public static Shape Icicles()
    {
        (float X, float Length, float Radius)[] row = [(-5.6f, 12.4f, 1.25f), (-3.4f, 14.6f, 1.5f), (-1.1f, 11.6f, 1.3f), (1.2f, 15, 1.55f),
            (3.5f, 12.8f, 1.35f), (5.6f, 14, 1.25f)];
        // Every tip ends at 22.8 less its length, so the longest, 15, comes down to 7.8, and a
        // longer one would eat into the room below. Each icicle is faded by itself and so runs
        // through both colours whatever its length.
        return Join([
            Posts(), Limb(new(-7.6f, 23.4f, 0), new(7.6f, 23.4f, 0), 1, 1, Wood),
            Faded(Blend(1, Ball(new(-4, 25, 0), new(4.6f, 1.6f, 2), White), Ball(new(3.6f, 25.2f, 0), new(5, 1.9f, 2), White)), PaleBlue, White),
            .. row.Select(each => Faded(Limb(new(each.X, 22.4f, 0), new(each.X, 22.8f - each.Length, 0), each.Radius, 0.16f, Blue), PaleBlue, Blue))]);
    }

    /// <summary>
    /// Shared by the methods above, whose lines and beams end at or just beyond these posts; move
    /// the posts and those ends must move too.
    /// </summary>
    public static Shape Posts()
    {
        return Join(Post(7.4f), Post(-7.4f));

        // The knob begins at 25 - 1.4 = 23.6, below the post's end at 24, so the two hold
        // together.
        static Shape Post(float x) => Join(Limb(new(x, 0, 0), new(x, 24, 0), 1.15f, 1.05f, Wood), Sphere(new(x, 25, 0), 1.4f, Wood));
    }
}
