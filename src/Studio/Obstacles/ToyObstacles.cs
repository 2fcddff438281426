/*
 * Builds the road obstacles as solid shapes, put together from the primitives in Shapes and
 * coloured partly from Paints. A public builder takes no arguments, works out its parts from fixed
 * coordinates and returns them joined as one Shape; the Model attribute above it holds its
 * Triangles and Far numbers. Where a part recurs, a local function makes it from a place, a turn
 * or a colour. The coordinates have y upwards from the road at 0 and the face of a figure towards
 * positive z. The builders share nothing but readonly colours, so they can be called in any order.
 */
using static Scamper.Studio.Obstacles.Paints;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Obstacles;

/// <summary>What toymakers, bakers and children of the snow country have left on the road.</summary>
static class ToyObstacles
{
    /// <summary>
    /// Shared by several builders, so a new shade here recolours more than one model: Green is a
    /// brick, a button, a scarf and the tree in the globe. Snow and Shade go together, as the two
    /// ends of the fade on snow that lies on the ground.
    /// </summary>
    static readonly Vector3 Green = Rgb(0x2FA36B), Violet = Rgb(0x7A4FC9), Orange = Rgb(0xFF8A2B), Snow = Rgb(0xFFFFFF), Shade = Rgb(0xBCD8F2);

    /// <summary>A castle of building bricks, nearly finished.</summary>
    [Model(Triangles = 1100, Far = 460)]
    public static Shape BrickTower()
    {
        // Boxes are given by their centre and half their size. The lower bricks end at 3.4 + 3.5 =
        // 6.9 and the upper one begins at 10.3 - 3.5 = 6.8, so they overlap by 0.1 and no gap
        // shows. The turret starts at 13.8, exactly on top of the upper brick, and its roof at
        // 19.2, a little below the turret's end at 19.4. Move one level and those above must
        // follow.
        return Join(
            Brick(new(-3.6f, 3.4f, 0), 4, Violet), Brick(new(3.8f, 3.4f, 0), -6, Green), Brick(new(0.2f, 10.3f, 0), 9, Yellow),
            Turned(new(0, 20, 0), Vector3.Zero, Join(Drum(new(0, 13.8f, 0), 5.6f, 3.2f, 3.2f, 0.3f, Orange), Drum(new(0, 19.2f, 0), 5, 4, 0.4f, 0.2f, Green))));

        // The brick is turned about its own centre, so the angle does not shift it. The white ball
        // is a brush rather than a part: it lies across the front face at 3.5, from 2.7 to 4.5,
        // and Paint colours the brick where the two meet.
        static Shape Brick(Vector3 at, float turn, Vector3 colour) => Turned(new(0, turn, 0), at,
            Paint(Box(at, new(3.5f), 0.5f, colour), Ball(at + new Vector3(0, 0, 3.6f), new(2.1f, 2.1f, 0.9f), White)));
    }

    /// <summary>He ran as fast as he could, until the icing set.</summary>
    [Model(Triangles = 1400, Far = 500)]
    public static Shape GingerbreadMan()
    {
        // One colour for the head, body, arms and legs, which Blend melts into a single piece of
        // dough.
        var dough = Rgb(0xB9733A);
        // The dough is about 2 deep, so icing, eyes and buttons are centred near z = 2 and half
        // sunk in it. Pupils must reach further than the whites: 2.4 + 0.4 = 2.8 against 1.8 +
        // 0.75 = 2.55. The lowest button sits at 1.8 because the belly curves back there. The feet
        // reach down to about -0.1 and stand in the flat heap of snow.
        return Join(
            Faded(Blend(1,
                Ball(new(0, 16.6f, 0), new(5, 4.8f, 2), dough), Ball(new(0, 8.8f, 0), new(4.2f, 5, 2), dough),
                Pair(Limb(new(2.6f, 10.6f, 0), new(6.2f, 12.4f, 0), 1.9f, 1.8f, dough)), Pair(Limb(new(2, 5.4f, 0), new(3.6f, 1.8f, 0), 2, 1.9f, dough))),
                Rgb(0x9C5C2B), Rgb(0xD18C4C)),
            Pair(Sphere(new(1.8f, 17.8f, 1.8f), 0.75f, Snow)), Pair(Sphere(new(1.8f, 17.8f, 2.4f), 0.4f, Dark)),
            Rope(0.4f, Snow, new(-2.2f, 15.6f, 1.9f), new(-0.9f, 14.8f, 2), new(0.9f, 14.8f, 2), new(2.2f, 15.6f, 1.9f)),
            Pair(Rope(0.4f, Snow, new(5, 13.6f, 1.5f), new(5.7f, 12.4f, 1.8f), new(5.4f, 10.8f, 1.5f))),
            Pair(Rope(0.4f, Snow, new(1.8f, 3.4f, 1.6f), new(3, 3.8f, 1.8f), new(4.6f, 3.2f, 1.5f))),
            Sphere(new(0, 11.4f, 2), 0.8f, Green), Sphere(new(0, 8.6f, 2), 0.8f, Violet), Sphere(new(0, 5.8f, 1.8f), 0.8f, Green),
            Blend(0.8f, Ball(new(0, 21.2f, 0), new(3.6f, 1, 1.9f), Snow)), Faded(Ball(new(0, 0.4f, 0), new(6.4f, 1.3f, 3.4f), Snow), Shade, Snow));
    }

    /// <summary>Three penguins who want to see what is going on.</summary>
    [Model(Triangles = 1450, Far = 560)]
    public static Shape PenguinTower()
    {
        // The lower two are 3.5 wide to either side and stand at 3.4 from the middle, so they just
        // touch. Their heads end at 9.4 + 2.5 = 11.9, and the third stands at 10.8, sunk between
        // them.
        return Join(
            Penguin(new(-3.4f, 0, 0), -12, Orange), Penguin(new(3.4f, 0, 0), 12, Green), Penguin(new(0, 10.8f, 0.4f), 0, Violet));

        // Built around the origin, turned there and moved last. Moved first, the penguin would
        // swing around the middle of the road instead of turning on the spot. The white belly and
        // face are brushes for Paint, so they add no bulk.
        static Shape Penguin(Vector3 at, float turn, Vector3 scarf) => Moved(at, Turned(new(0, turn, 0), Vector3.Zero, Join(
            Paint(Blend(0.8f, Ball(new(0, 4.6f, 0), new(3.5f, 4.6f, 3.1f), Dark), Sphere(new(0, 9.4f, 0.2f), 2.5f, Dark)),
                Ball(new(0, 4.2f, 3), new(2.4f, 3.6f, 2), Snow), Pair(Ball(new(0.9f, 9.6f, 2.4f), new(1, 1.2f, 1.2f), Snow))),
            Pair(Sphere(new(0.8f, 9.8f, 2.5f), 0.35f, Dark)), Limb(new(0, 8.8f, 2.2f), new(0, 8.6f, 4), 0.7f, 0.2f, Yellow), Ring(new(0, 7.6f, 0.1f), 2.3f, 0.8f, scarf),
            Pair(Ball(new(1.4f, 0.5f, 2), new(1.3f, 0.6f, 1.6f), Yellow)))));
    }

    /// <summary>Somebody has shaken it, and it still snows inside.</summary>
    [Model(Triangles = 1200, Far = 460)]
    public static Shape SnowGlobe() => Join(
        Drum(new(0, 0, 0), 4.4f, 6.6f, 5.6f, 0.6f, Rgb(0x8A4B2A)), Drum(new(0, 1.4f, 0), 1.2f, 6.8f, 6.6f, 0.2f, Yellow),
        Paint(Sphere(new(0, 12.2f, 0), 7.2f, Rgb(0xA9DDF6)),
            Ball(new(0, 6, 0), new(9, 3, 9), Snow), Ball(new(0, 17.6f, 5), new(0.6f, 0.6f, 2), Snow), Ball(new(-3.6f, 14.4f, 6), new(0.6f, 0.6f, 2), Snow),
            Ball(new(3.8f, 15.2f, 6), new(0.6f, 0.6f, 2), Snow), Ball(new(4.4f, 11.2f, 6), new(0.6f, 0.6f, 2), Snow)),
        Drum(new(0, 9, 6.2f), 3.2f, 2.4f, 0.6f, 0.1f, Green), Drum(new(0, 11.4f, 6.4f), 3, 1.8f, 0.2f, 0.1f, Green), Sphere(new(0, 14.8f, 6.6f), 0.6f, Yellow));

    /// <summary>Drums. Nobody may beat them before breakfast.</summary>
    [Model(Triangles = 1100, Far = 460)]
    public static Shape ToyDrums()
    {
        // The stick lies at about 7.5 across the middle drum, whose upper rim ends at 6.8 + 0.6 =
        // 7.4. Its ends are fixed numbers, so a change to that drum's height must be made to the
        // stick as well.
        return Join(Beaten(-4.4f, 5.6f), Beaten(0.4f, 6.8f), Beaten(4.9f, 5.2f), Limb(new(-1.6f, 7.4f, 1.6f), new(2.6f, 7.6f, -0.6f), 0.4f, 0.7f, PaleWood));

        // The rims are 0.3 wider than the red barrel and hide both its ends. With a height of 5.6
        // the barrel runs from 0.3 to 5.9 and the upper rim from 5.2 to 6.2.
        static Shape Beaten(float x, float height) => Join(
            Drum(new(x, 0.3f, 0), height, 2.3f, 2.3f, 0.2f, Red), Drum(new(x, 0, 0), 1, 2.6f, 2.6f, 0.2f, White), Drum(new(x, height - 0.4f, 0), 1, 2.6f, 2.6f, 0.2f, White));
    }

    /// <summary>The wall of a snow fort, with ammunition.</summary>
    [Model(Triangles = 1100, Far = 460)]
    public static Shape SnowFort() => Join(
        Faded(Blend(0.8f, Box(new(0, 2.4f, 0), new(7, 2.4f, 1.8f), 0.8f, Snow), Box(new(-5.4f, 5.2f, 0), new(1.4f, 1.4f, 1.7f), 0.5f, Snow),
            Box(new(0, 5.2f, 0), new(1.4f, 1.4f, 1.7f), 0.5f, Snow), Box(new(5.4f, 5.2f, 0), new(1.4f, 1.4f, 1.7f), 0.5f, Snow)), Shade, Snow),
        Box(new(0, 2.6f, 1.9f), new(6.6f, 0.7f, 0.3f), 0.2f, Red),
        Pair(Sphere(new(2.8f, 5.6f, 0), 1.1f, Snow)), Pair(Sphere(new(4.6f, 1, 2.8f), 1, Snow)), Sphere(new(2.8f, 0.9f, 3), 0.9f, Snow));

    /// <summary>Blue lanterns across the street, hung for people who are not very tall.</summary>
    [Model(Triangles = 1350, Far = 500)]
    public static Shape StreetLanterns()
    {
        // The rope sags to 21 in the middle, and the middle lantern hangs 2.4 lower than its
        // neighbours.
        return Join(
            HighBars.Posts(), Rope(0.35f, Dark, new(-7.4f, 23.4f, 0), new(-3.6f, 21.6f, 0), new(0, 21, 0), new(3.6f, 21.6f, 0), new(7.4f, 23.4f, 0)),
            Lantern(-4.6f, 15.4f), Lantern(0, 13), Lantern(4.6f, 15.4f));

        // The cord runs up to 21.8 whatever y is, so y sets its length: 3.4 for a lantern at 15.4,
        // and 5.8 for one at 13. It has to stay below 18.8, or the cord would point downwards. The
        // pale ball is wider than the lantern but very flat, and so paints a thin belt around it.
        static Shape Lantern(float x, float y) => Join(
            Limb(new(x, y + 3, 0), new(x, 21.8f, 0), 0.25f, 0.25f, Dark), Paint(Ball(new(x, y, 0), new(2.3f, 3.4f, 2.3f), Blue), Ball(new(x, y, 0), new(3, 0.6f, 3), PaleBlue)),
            Drum(new(x, y + 2.8f, 0), 0.9f, 1.3f, 1.1f, 0.1f, Yellow), Limb(new(x, y - 3.2f, 0), new(x, y - 5, 0), 0.5f, 0.2f, Yellow));
    }

    /// <summary>A scarf for a giraffe. There are no giraffes here.</summary>
    [Model(Triangles = 1100, Far = 460)]
    public static Shape LongScarf() => Join([
        HighBars.Posts(), Limb(new(-7.4f, 22.8f, 0), new(7.4f, 22.8f, 0), 0.5f, 0.5f, White),
        Paint(Blend(0.6f, Box(new(-2.6f, 16.4f, 0.3f), new(2.7f, 6.8f, 0.8f), 0.6f, Blue), Box(new(3, 17.8f, -0.2f), new(2.7f, 5.4f, 0.8f), 0.6f, Blue)),
            [.. Enumerable.Range(0, 4).Select(i => Box(new(0, 11.6f + i * 3.4f, 0), new(8, 0.75f, 3), 0, PaleBlue))]),
        .. Enumerable.Range(0, 4).Select(i => Limb(new(-4.6f + i * 1.35f, 9.8f, 0.3f), new(-4.6f + i * 1.35f, 8.2f, 0.3f), 0.4f, 0.35f, White))]);
}
