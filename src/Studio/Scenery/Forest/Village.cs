/*
 * Builds the houses and street furniture of the village, standing on y 0 except for the sails,
 * which are centred on the origin so they can be turned around it. Walls are boxes whose beams and
 * bands are laid on by Paint; the painting boxes reach far past the wall, and only where they meet
 * its surface do they count. Roof is the one shape here written as its own distance function, and
 * the gabled buildings and the Well tint its result with Faded. Window is joined on afterwards at
 * the wall's front.
 */
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

/// <summary>Where the people of the forest live and work. All fronts look along +z.</summary>
static class Village
{
    static readonly Vector3 Cream = Rgb(0xFFF1D6), Timber = Rgb(0x8A5433), Straw = Rgb(0xE3B04B), PaleStraw = Rgb(0xF6D57E);
    static readonly Vector3 Tile = Rgb(0xE0603E), Stone = Rgb(0xB9B3A8), PaleStone = Rgb(0xD9D4C8), Glass = Rgb(0x8FD3F2), White = Rgb(0xFFFDF6),
        Red = Rgb(0xD9483B);

    /// <summary>A thatched cottage with a round door.</summary>
    [Model(Triangles = 1300)]
    public static Shape Cottage() => Join(
        Paint(Box(new(0, 9, 0), new(15, 10, 11), 1.6f, Cream),
            Box(new(0, 0, 0), new(20, 2.4f, 20), 0, Stone),
            Box(new(-14.4f, 9, 11), new(1.2f, 20, 3), 0, Timber), Box(new(14.4f, 9, 11), new(1.2f, 20, 3), 0, Timber)),
        Faded(Roof(new(0, 17, 0), new(19, 15, 14.5f), 2.6f, Straw), Rgb(0xC98F33), PaleStraw),
        Blend(0.6f, Box(new(9.5f, 29, -3), new(2.3f, 7, 2.3f), 0.5f, Stone), Box(new(9.5f, 35.6f, -3), new(2.9f, 1, 2.9f), 0.5f, PaleStone)),
        Join(Turned(new(90, 0, 0), new(0, 7, 11), Drum(new(0, 6.4f, 11), 1.2f, 4.6f, 4.6f, 0.3f, Rgb(0x3E8FC4))),
            Box(new(0, 3.6f, 11), new(4.4f, 3.6f, 0.7f), 0.3f, Rgb(0x3E8FC4)), Sphere(new(2.4f, 6, 12.2f), 0.6f, PaleStraw)),
        Window(new(-9.3f, 10, 11)), Window(new(9.3f, 10, 11)));

    /// <summary>Flags across the street. There is always something to celebrate.</summary>
    [Model(Triangles = 1100, Far = 520)]
    public static Shape Bunting()
    {
        // Thirteen points, 5 apart, form a sagging line: y is 55 at both ends, 48.25 at i 3 and 46
        // in the middle. The 6f matters, as whole-number division would give 0 for all but the two
        // ends.
        Vector3[] line = [.. Enumerable.Range(0, 13).Select(i => new Vector3(-30 + i * 5, 46 + MathF.Pow((i - 6) / 6f, 2) * 9, 0))];
        // The flags pick from these with i % 4, so the 4 must follow any change in their number;
        // with fewer colours the index would run out of range.
        Vector3[] colours = [Rgb(0xFFC93C), Rgb(0x3E8FC4), Rgb(0x58B368), Rgb(0xFF7FB2)];
        // Pairing the line with itself shifted by one gives 12 pieces of string. The range 1..^1
        // drops both ends, so 11 flags hang and none sits at a post. Each flag is a tapering limb
        // pressed to 0.3 of its depth around its own point, which keeps it in line with the
        // string.
        return Join([
            Pair(Limb(new(30, 0, 0), new(30, 56, 0), 1.3f, 1, Timber)), Pair(Sphere(new(30, 57.4f, 0), 1.9f, Rgb(0xFFC93C))),
            .. line.Zip(line.Skip(1), (from, to) => Limb(from, to, 0.5f, 0.5f, White)),
            .. line[1..^1].Select((at, i) => Stretched(new(1, 1, 0.3f), at,
                Limb(at - new Vector3(0, 1, 0), at - new Vector3(0, 5.5f, 0), 2, 0.3f, colours[i % 4])))]);
    }

    /// <summary>Two floors under red tiles, the upper one a little wider.</summary>
    [Model(Triangles = 1400)]
    public static Shape Townhouse() => Join(
        Box(new(0, 9, 0), new(12, 10, 11), 1.2f, Stone),
        Paint(Box(new(0, 27, 0.6f), new(13.5f, 9.4f, 12.2f), 1.2f, Cream),
            Box(new(0, 19, 12), new(20, 1.3f, 3), 0, Timber), Box(new(0, 35, 12), new(20, 1.4f, 3), 0, Timber),
            Box(new(-12.6f, 27, 12), new(1.1f, 20, 3), 0, Timber), Box(new(12.6f, 27, 12), new(1.1f, 20, 3), 0, Timber),
            Box(new(0, 27, 12), new(1, 20, 3), 0, Timber)),
        Faded(Roof(new(0, 35.5f, 0), new(16.5f, 17, 15), 1.2f, Tile), Rgb(0xB8402C), Rgb(0xF48A5B)),
        Box(new(0, 6.5f, 11), new(3.6f, 6.5f, 0.8f), 0.4f, Rgb(0x4E9E54)), Sphere(new(2, 6.5f, 12), 0.6f, PaleStraw),
        Window(new(-7, 28, 12.8f)), Window(new(7, 28, 12.8f)),
        Box(new(-7, 23.6f, 14), new(3.6f, 1, 1.2f), 0.4f, Timber), Rope(1.1f, Rgb(0xFF6F91), new(-9.6f, 25, 14.2f), new(-4.4f, 25, 14.2f)),
        Box(new(7, 23.6f, 14), new(3.6f, 1, 1.2f), 0.4f, Timber), Rope(1.1f, Rgb(0xFFD24D), new(4.4f, 25, 14.2f), new(9.6f, 25, 14.2f)));

    /// <summary>A red barn with its white cross.</summary>
    [Model(Triangles = 1000)]
    public static Shape Barn() => Join(
        Box(new(0, 12, 0), new(18, 13, 17), 1.2f, Red),
        Faded(Roof(new(0, 23.5f, 0), new(21.5f, 17, 19.5f), 1.2f, Rgb(0x6E5A60)), Rgb(0x57474F), Rgb(0x8C7A80)),
        Box(new(0, 9, 17), new(8.6f, 10, 0.9f), 0.3f, White), Box(new(0, 8.6f, 17.4f), new(7.2f, 8.6f, 0.9f), 0.2f, Rgb(0xB93A30)),
        Turned(new(0, 0, 50), new(0, 8.6f, 18), Box(new(0, 8.6f, 18), new(10.6f, 0.8f, 0.7f), 0.2f, White)),
        Turned(new(0, 0, -50), new(0, 8.6f, 18), Box(new(0, 8.6f, 18), new(10.6f, 0.8f, 0.7f), 0.2f, White)),
        Box(new(0, 27, 17.4f), new(3.4f, 3.4f, 1.2f), 0.4f, White), Box(new(0, 27, 18), new(2.4f, 2.4f, 1), 0.3f, Rgb(0x5A3328)));

    /// <summary>The tower of a windmill; its sails turn by themselves.</summary>
    [Model(Triangles = 1100)]
    public static Shape Windmill() => Join(
        Paint(Drum(new(0, 0, 0), 58, 15, 9.5f, 1.2f, Cream), Drum(new(0, -1, 0), 7, 30, 30, 0, PaleStone), Drum(new(0, 34, 0), 2.2f, 30, 30, 0, Timber)),
        Faded(Blend(1, Drum(new(0, 56, 0), 3, 11.5f, 11.5f, 1, Tile), Ball(new(0, 59, 0), new(10.6f, 11, 10.6f), Tile)), Rgb(0xB8402C), Rgb(0xF48A5B)),
        Turned(new(90, 0, 0), new(0, 61, 8), Drum(new(0, 57, 8), 9, 2, 1.6f, 0.4f, Timber)),
        Box(new(0, 7, 14), new(4, 7, 1.4f), 0.5f, Rgb(0x3E8FC4)),
        Window(new(0, 25, 12.7f)), Window(new(0, 46, 10.7f)));

    /// <summary>Four sails around the origin.</summary>
    [Model(Triangles = 700, Far = 400)]
    public static Shape WindmillSails() => Join([Sphere(Vector3.Zero, 2.6f, Timber), .. Enumerable.Range(0, 4).SelectMany(i => new[]
    {
        Turned(new(0, 0, i * 90), Vector3.Zero, Box(new(0, 19, 0), new(0.8f, 19, 0.8f), 0.3f, Timber)),
        Turned(new(0, 0, i * 90), Vector3.Zero,
            Turned(new(0, 12, 0), new(0, 22, 0), Box(new(4.2f, 22, 0), new(3.8f, 14.5f, 0.5f), 0.3f, i % 2 == 0 ? White : Rgb(0xFF9E6B)))),
    })]);

    /// <summary>
    /// The cutting drum runs from y 4 to 13, past the rim at 8, so it opens the top and leaves a
    /// floor at 4. The axle is built upright from 9 to 21 and turned around its middle at 15, so it
    /// spans x -6 to 6 and ends inside the posts. The rope ends at 10, just inside the bucket,
    /// whose rim is at 10.4.
    /// </summary>
    [Model(Triangles = 900)]
    public static Shape Well() => Join(
        Cut(Drum(Vector3.Zero, 8, 6.4f, 6.2f, 0.8f, PaleStone), Drum(new(0, 4, 0), 9, 4.6f, 4.6f, 0, Rgb(0x49677A))),
        Pair(Box(new(5.6f, 12, 0), new(0.8f, 9, 0.8f), 0.3f, Timber)),
        Turned(new(0, 0, 90), new(0, 15, 0), Drum(new(0, 9, 0), 12, 1, 1, 0.2f, Timber)),
        Limb(new(0, 15, 0), new(0, 10, 0), 0.3f, 0.3f, PaleStraw), Drum(new(0, 7.4f, 0), 3, 1.7f, 2.1f, 0.3f, Rgb(0xB97A48)),
        Faded(Roof(new(0, 19.5f, 0), new(9.6f, 6.5f, 7.4f), 0.8f, Tile), Rgb(0xB8402C), Rgb(0xF48A5B)));

    [Model(Triangles = 1000, Far = 600)]
    public static Shape MarketStall()
    {
        // The awning tips 16 degrees down towards the front, which is why the front posts end at y
        // 18 and the back ones at 21; a new angle needs new posts. Strips are 3.32 wide at a
        // spacing of 3.3, so no gap shows between them. Comparing i % 2 with 0 also works for the
        // negative i, where an odd one gives -1.
        return Join([
            Pair(Box(new(9.6f, 9, 5), new(0.7f, 9, 0.7f), 0.3f, Timber)), Pair(Box(new(9.6f, 10.5f, -5), new(0.7f, 10.5f, 0.7f), 0.3f, Timber)),
            Box(new(0, 4, 3), new(9.4f, 4, 3.4f), 0.6f, Rgb(0xC98A54)),
            .. Enumerable.Range(-3, 7).Select(i =>
                Turned(new(16, 0, 0), new(0, 20, 0), Box(new(i * 3.3f, 20, 0), new(1.66f, 0.7f, 8.6f), 0.3f, i % 2 == 0 ? Red : White))),
            .. Fruit(-5.6f, 0xFF7A2F), .. Fruit(0, 0x8BC934), .. Fruit(5.6f, 0xE8392F),
        ]);

        // Three fruits lie at y 9, sunk 0.5 into the counter whose top is at 8, and the fourth
        // rests above the hollow between them.
        static IEnumerable<Shape> Fruit(float x, uint colour) => new[] { (-1.4f, 0f, 2.2f), (1.4f, 0, 2.2f), (0, 0, 4.4f), (0, 1.6f, 3) }.Select(place =>
            Sphere(new(x + place.Item1, 9 + place.Item2, place.Item3), 1.5f, Rgb(colour)));
    }

    /// <summary>
    /// The arm, the light and its hood share z 4. The arm ends at y 20.6, inside the hood, and the
    /// hood starts at 19.4, just below the top of the light, so nothing hangs loose.
    /// </summary>
    [Model(Triangles = 600)]
    public static Shape Lantern() => Join(
        Drum(Vector3.Zero, 1.6f, 2.2f, 1.8f, 0.4f, PaleStone),
        Limb(new(0, 1, 0), new(0, 19, 0), 0.8f, 0.6f, Rgb(0x3C5A66)), Rope(0.5f, Rgb(0x3C5A66), new(0, 18.6f, 0), new(0, 20.6f, 1.6f), new(0, 20.6f, 4)),
        Box(new(0, 17.6f, 4), new(1.7f, 2, 1.7f), 0.5f, Rgb(0xFFE58A)), Drum(new(0, 19.4f, 4), 1.4f, 2.5f, 0.6f, 0.3f, Rgb(0x3C5A66)));

    /// <summary>A gable roof along x, whose foot is as wide as deep as <paramref name="size"/> says.</summary>
    static Shape Roof(Vector3 foot, Vector3 size, float edge, Vector3 colour)
    {
        // The unit normal of the slope, as its parts along z and y. The slope falls size.Y over a
        // depth of size.Z, so the two swap places: 15 high and 14.5 deep gives about (0.72, 0.70).
        // Height and depth must not both be zero, or this divides by zero.
        var side = new Vector2(size.Y, size.Z) / new Vector2(size.Y, size.Z).Length();
        return new(new(foot - new Vector3(size.X, edge, size.Z), foot + new Vector3(size.X, size.Y, size.Z)), p =>
        {
            // Folding x and z around the foot lets one slope and one gable stand for both sides.
            // Height is taken from p itself below, since the roof is not mirrored downwards.
            var q = Vector3.Abs(p - foot);
            // Distance to the slope's plane, negative beneath it. It is 0 at the eaves, where q.Z
            // is size.Z at foot height, and again at the ridge, where q.Z is 0 and the height is
            // size.Y.
            var slope = (q.Z - size.Z) * side.X + (p.Y - foot.Y) * side.Y;
            // Distances to slope, gable and underside, with each plane moved inwards by edge to
            // make room for the rounding.
            var distances = new Vector3(slope, q.X - size.X, foot.Y - p.Y) + new Vector3(edge);
            // Outside, the positive distances combine into a length, which rounds the corners;
            // inside, the nearest plane counts as a negative value. Taking edge off again puts the
            // flat faces back in place: 2 below the foot, with edge 1.2, gives 3.2 - 1.2 = 2.
            return new(Vector3.Max(distances, Vector3.Zero).Length() + MathF.Min(MathF.Max(distances.X, MathF.Max(distances.Y, distances.Z)), 0) - edge,
                colour);
        });
    }

    /// <summary>
    /// The point is the window's middle on the wall's front, so the caller has to work out z: the
    /// Townhouse wall ends at 0.6 + 12.2 = 12.8. The glass is pushed forward to stand 0.4 in front
    /// of the frame; level with it, the two faces would coincide.
    /// </summary>
    static Shape Window(Vector3 at) => Join(Box(at, new(2.9f, 3.1f, 0.8f), 0.4f, White), Box(at + new Vector3(0, 0, 0.5f), new(2, 2.2f, 0.7f), 0.3f, Glass));
}
