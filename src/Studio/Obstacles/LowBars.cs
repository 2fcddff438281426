/*
 * Models the low obstacles that a runner jumps over. Each method returns one Shape, and the height
 * limit is kept by its numbers alone, as nothing here measures or clips the result. Stripes are
 * made in two ways: as a row of short solids in turning colours, or as brushes that Paint lays
 * over a white body. Drums are made upright, so whatever lies along the road's breadth is turned
 * 90 degrees about z, which Lying does for the painted log.
 */
using static Scamper.Studio.Obstacles.Paints;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Obstacles;

/// <summary>Things to jump over: low, broad, and striped in red and white. Nothing is higher than 9.</summary>
static class LowBars
{
    /// <summary>
    /// Bark serves several methods. In PaintedLog it also alternates with FreshWood at both ends,
    /// in discs that get smaller as they stick out further, and so look like the rings of a sawn
    /// trunk.
    /// </summary>
    static readonly Vector3 Bark = Rgb(0x8A5433), FreshWood = Rgb(0xF0CB94);

    /// <summary>A hurdle with both bars low: jump.</summary>
    [Model(Triangles = 1200, Far = 400)]
    public static Shape Hurdle()
    {
        // The bars' drums are 1.84 long but 1.8 apart, so they overlap by a hair and leave no
        // slits. They run from -3 to 3, and as -3 % 2 is -1 and not 0, odd places are red on both
        // sides of the middle and both ends are red. The knobs on the posts are the highest point,
        // 7.6 + 1.35 = 8.95.
        return Join(Pair(Post()), Bar(6.4f, 1.5f), Bar(2.7f, 1.2f));

        static Shape Post() => Join(
            Limb(new(6.3f, 0.5f, 0), new(6.3f, 7, 0), 1.15f, 1, White),
            Sphere(new(6.3f, 7.6f, 0), 1.35f, Yellow),
            Box(new(6.3f, 0.6f, 0), new(1.3f, 0.7f, 3.2f), 0.6f, Red));

        // Seven drums in a row, so that the stripes have clean edges.
        static Shape Bar(float y, float radius) => Join([.. Enumerable.Range(-3, 7).Select(i =>
            Turned(new(0, 0, 90), new(i * 1.8f, y, 0), Drum(new(i * 1.8f, y - 0.92f, 0), 1.84f, radius, radius, 0.15f, i % 2 == 0 ? White : Red)))]);
    }

    /// <summary>A sheep under a striped blanket. One counts it while jumping.</summary>
    [Model(Triangles = 1300)]
    public static Shape SleepingSheep()
    {
        Vector3 wool = Rgb(0xFFFFFF), face = Rgb(0x5A4A58);
        // Each Vector4 holds a puff's middle in X, Y and Z and its radius in W. The head is off
        // centre, so both closed eyes are written out. The tip of the cap reaches 8.9, which
        // leaves almost nothing below the limit.
        return Join(
            Blend(0.5f,
                [.. ((Vector4[])[new(-5.6f, 3.2f, 1, 2.4f), new(-5.4f, 5, -0.6f, 2.1f), new(-3.6f, 3, 2.2f, 2.6f), new(2.8f, 3, 2, 2.6f),
                    new(3.2f, 5.4f, 0, 2.2f), new(-0.6f, 4, 0, 3.6f)])
                .Select(puff => Sphere(new(puff.X, puff.Y, puff.Z), puff.W, wool))]),
            Blanket(),
            Ball(new(5.6f, 3.2f, 1.6f), new(2, 1.9f, 2), face), Sphere(new(5.4f, 5, 1), 1.5f, wool),
            Limb(new(4.2f, 3.9f, 2.4f), new(3.4f, 2.6f, 3), 0.7f, 0.5f, face), Limb(new(7, 3.9f, 1.8f), new(7.8f, 2.6f, 2), 0.7f, 0.5f, face),
            Rope(0.22f, White, new(4.7f, 3.7f, 3.3f), new(5.1f, 3.3f, 3.6f), new(5.5f, 3.7f, 3.5f)),
            Rope(0.22f, White, new(6.1f, 3.7f, 3.4f), new(6.5f, 3.3f, 3.3f), new(6.9f, 3.7f, 3)),
            Limb(new(5.4f, 5.8f, 1), new(6.6f, 8, 0.6f), 1.3f, 0.4f, Red), Ring(new(5.4f, 5.7f, 1), 1.1f, 0.45f, White),
            Sphere(new(6.9f, 8.2f, 0.6f), 0.7f, White));

        // Three drums stacked upright, each 1.8 high, are turned about the one point in the middle
        // of the stack, so the stack becomes a row along x. Turning each about its own middle
        // would leave them on top of one another.
        static Shape Blanket() => Join([.. Enumerable.Range(-1, 3).Select(i =>
            Turned(new(0, 0, 90), new(-0.6f, 3.6f, 0), Drum(new(-0.6f, 2.7f + i * 1.8f, 0), 1.8f, 4.4f, 4.4f, 0.3f, i == 0 ? White : Red)))]);
    }

    /// <summary>A tree that the foresters have painted, and then forgotten.</summary>
    [Model(Triangles = 1000)]
    public static Shape PaintedLog() => Join([
        // Short logs in a row, so that the stripes have clean edges.
        .. Enumerable.Range(-2, 5).Select(i => Lying(i * 2.7f, 2.9f, 2.8f, 1.38f, i % 2 == 0 ? Red : White)),
        Pair(Lying(7.1f, 2.9f, 2.6f, 0.5f, Bark)), Pair(Lying(7.4f, 2.9f, 2.1f, 0.5f, FreshWood)), Pair(Lying(7.6f, 2.9f, 1, 0.5f, Bark)),
        Limb(new(2.6f, 5, 0), new(3.8f, 7.6f, 0.6f), 0.9f, 0.6f, Bark), Ball(new(4.6f, 7.9f, 0.8f), new(1.6f, 0.8f, 1), Rgb(0x63B53C))]);

    /// <summary>Lunch, with nobody to eat it.</summary>
    [Model(Triangles = 1300, Far = 800)]
    public static Shape Picnic()
    {
        var cloth = Box(new(0, 5.1f, 0), new(6.8f, 1.5f, 3.3f), 0.4f, White);
        // Five brushes 1.5 wide and 2.9 apart leave white strips of 1.4 between them. They are
        // deeper and taller than the table, so the stripes run on down its edges.
        Shape[] checks = [.. from x in Enumerable.Range(-2, 5) select Box(new(x * 2.9f, 5, 0), new(0.75f, 3, 6), 0, Red)];
        // Pair mirrors in x but not in z, so the legs at the front and at the back each need their
        // own.
        return Join(
            Paint(cloth, checks), Pair(Limb(new(5.4f, 0.3f, 1.8f), new(4.6f, 4, 1), 0.7f, 0.7f, Bark)),
            Pair(Limb(new(5.4f, 0.3f, -1.8f), new(4.6f, 4, -1), 0.7f, 0.7f, Bark)),
            Ball(new(-2.6f, 6.8f, 0), new(2.5f, 1.5f, 2.1f), Rgb(0xE89A45)), Ring(new(-2.6f, 6.9f, 0), 2.1f, 0.5f, Rgb(0xC9742C)),
            Drum(new(2, 6.5f, 0.2f), 2.2f, 1, 0.8f, 0.3f, Rgb(0x58B368)), Sphere(new(4.6f, 7.4f, 0.6f), 1, Rgb(0xE5484D)),
            Sphere(new(4.2f, 7.3f, -1), 1, Rgb(0x8BD24A)));
    }

    /// <summary>Life buoys, drying in the sun.</summary>
    [Model(Triangles = 1200, Far = 800)]
    public static Shape LifeBuoys()
    {
        return Join([
            .. Buoy(3.7f), .. Buoy(-3.7f),
            Pair(Limb(new(7.3f, 0, -0.9f), new(7.3f, 7.4f, -0.9f), 0.8f, 0.7f, Bark)), Limb(new(-7.3f, 6, -0.9f), new(7.3f, 6, -0.9f), 0.6f, 0.6f, Bark)]);

        static IEnumerable<Shape> Buoy(float x)
        {
            var middle = new Vector3(x, 4.2f, 0.5f);
            // A ring is made lying flat; the quarter turn about x stands it up to face the runner.
            yield return Turned(new(90, 0, 0), middle, Ring(middle, 2.6f, 1.2f, White));
            // Four red bands, at 45, 135, 225 and 315 degrees, each a short limb over 24 degrees
            // of the rim. Their radius of 1.3 against the ring's 1.2 makes them cover the white.
            for (var turn = 45; turn < 360; turn += 90) yield return Limb(Rim(turn - 12), Rim(turn + 12), 1.3f, 1.3f, Red);

            // Turns a point 2.6 to the side of the middle about z. That 2.6 has to equal the
            // ring's radius, or the bands leave the rim.
            Vector3 Rim(float degrees) => middle + Maths.Euler(0, 0, degrees).Turn(new(2.6f, 0, 0));
        }
    }

    /// <summary>A young fir that was meant for somebody's parlour, wrapped up for the way.</summary>
    [Model(Triangles = 1200)]
    public static Shape FallenFir()
    {
        Vector3 needle = Rgb(0x2E9A78);
        // The fir is built upright round the y axis, shifted by 3.5 in x and then laid down about
        // the origin. The quarter turn makes that shift its height above the road, and sends the
        // foot at y -7.6 to x 7.6 and the tip at y 7 to x -7. That is why the yellow ball, which
        // is outside the turn, sits at x -7.3. Bands are 1.4 long and 1.3 apart, so they overlap.
        return Join(
            Turned(new(0, 0, 90), Vector3.Zero, Moved(new(3.5f, 0, 0), Join(
                Drum(new(0, -7.6f, 0), 3, 1.1f, 1.1f, 0.2f, Bark),
                Tier(-5.6f, 3.4f, 3.7f), Tier(2.6f, 4.4f, 2.6f),
                Band(-2.5f, 3.5f, Red), Band(-1.2f, 3.4f, White), Band(0.1f, 3.3f, Red), Band(1.4f, 3.2f, White), Band(2.7f, 3.1f, Red)))),
            Sphere(new(-7.3f, 3.5f, 0), 1.2f, Yellow));

        Shape Tier(float at, float length, float radius) => Drum(new(0, at, 0), length, radius, radius * 0.5f, 0.6f, needle);

        static Shape Band(float at, float radius, Vector3 colour) => Drum(new(0, at, 0), 1.4f, radius, radius, 0.2f, colour);
    }

    /// <summary>Arches of candy. They stick to the tongue in winter.</summary>
    [Model(Triangles = 1200, Far = 460)]
    public static Shape CandyArches()
    {
        return Join([.. Arch(3.8f), .. Arch(-3.8f), Pair(Faded(Ball(new(3.8f, 0, 0), new(4.6f, 1.3f, 2.6f), White), Rgb(0xBCD8F2), White))]);

        static IEnumerable<Shape> Arch(float x)
        {
            // Nine points, the same on both sides of x, up one leg and down the other. The top at
            // 7.5 plus the thicker radius of 1.3 gives 8.8, still below the limit.
            Vector3[] line = [new(x - 2.9f, 0, 0), new(x - 2.9f, 2.2f, 0), new(x - 2.9f, 4.4f, 0), new(x - 1.9f, 6.6f, 0), new(x, 7.5f, 0),
                new(x + 1.9f, 6.6f, 0), new(x + 2.9f, 4.4f, 0), new(x + 2.9f, 2.2f, 0), new(x + 2.9f, 0, 0)];
            // Pairing the line with itself less its first point gives eight pieces, each starting
            // where the last one ended. Even ones are red and a little thicker, so at every joint
            // the red covers the white and the edge is clean.
            return line.Zip(line.Skip(1)).Select((piece, i) => Limb(piece.First, piece.Second, i % 2 == 0 ? 1.3f : 1.15f, i % 2 == 0 ? 1.3f : 1.15f,
                i % 2 == 0 ? Red : White));
        }
    }

    /// <summary>A seal in a striped jersey, flat on its belly.</summary>
    [Model(Triangles = 1200, Far = 620)]
    public static Shape SleepingSeal()
    {
        Vector3 fur = Rgb(0x8FA3BD), pale = Rgb(0xDCE6F0);
        var body = Blend(1.2f, Limb(new(-5.4f, 2, 0), new(2, 3.2f, 0), 1.5f, 3.2f, fur), Sphere(new(4.4f, 4, 0.6f), 2.9f, fur));
        // The jersey is a second, wider limb round the body, 3.6 against 3.2 at the chest, so no
        // fur breaks through. It is white, and four brushes 2.5 apart add the red. The head is at
        // x 4.4, so its face is placed without Pair.
        return Join(
            body,
            Paint(Limb(new(-4, 2.4f, 0), new(2, 3.4f, 0), 2.3f, 3.6f, White),
                [.. Enumerable.Range(0, 4).Select(i => Box(new(-5 + i * 2.5f, 4, 0), new(0.62f, 6, 6), 0, Red))]),
            Blend(0.4f, Ball(new(-7, 1.8f, 1.2f), new(1.6f, 0.7f, 1.3f), fur), Ball(new(-7, 1.8f, -1.2f), new(1.6f, 0.7f, 1.3f), fur)),
            Ball(new(1, 1, 3.4f), new(1.2f, 0.7f, 2), fur),
            Ball(new(5.2f, 3.2f, 2.8f), new(1.7f, 1.2f, 1.1f), pale), Ball(new(5.3f, 3.9f, 3.8f), new(0.7f, 0.5f, 0.4f), Dark),
            Rope(0.24f, Dark, new(3.2f, 5.2f, 2.9f), new(3.8f, 4.8f, 3.3f), new(4.4f, 5.2f, 3.2f)),
            Rope(0.24f, Dark, new(5.9f, 5.2f, 3), new(6.4f, 4.8f, 2.9f), new(6.8f, 5.2f, 2.3f)));
    }

    /// <summary>A short log along x.</summary>
    static Shape Lying(float x, float y, float radius, float half, Vector3 colour) =>
        Turned(new(0, 0, 90), new(x, y, 0), Drum(new(x, y - half, 0), half * 2, radius, radius, 0.2f, colour));
}
