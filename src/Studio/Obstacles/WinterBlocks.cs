/*
 * Builds the tall figures and blocks of the snow country, all facing positive z. A builder names
 * its colours first, makes the large body with Blend or Faded, and joins the small features to it
 * afterwards, so that the fade of the body does not touch them. Features come in two kinds: solids
 * that stand out of the surface, and brushes handed to Paint, which only change the colour where
 * they cross it. Depth is what to watch when something is moved, since a feature shows only if it
 * reaches past what lies behind it. The builders hold no state and do not call one another.
 */
using static Scamper.Studio.Obstacles.Paints;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Obstacles;

/// <summary>The blocks of the snow country.</summary>
static class WinterBlocks
{
    /// <summary>Somebody gave him a grin, and he has not stopped since.</summary>
    [Model(Triangles = 1450, Far = 450)]
    public static Shape GrinningSnowman()
    {
        // The shade and the snow are the two ends of the fade on the belly; the head stays plain
        // snow.
        Vector3 snow = Rgb(0xFFFFFF), shade = Rgb(0xBCD8F2), hat = Rgb(0x6A3FB5), scarf = Rgb(0x2FA36B);
        // Kept apart from the other parts because Paint draws the mouth on it. It reaches down to
        // 12, into the belly that ends at 12.9, and the scarf at 12.4 covers the joint.
        var head = Ball(new(0, 16.6f, 0), new(4.9f, 4.6f, 4.6f), snow);
        // The grin is a dark ball from 13 to 18.2 with its upper part cut off by a box that begins
        // at 15.7. What is left, round below and straight above, is the brush for the mouth. The
        // teeth reach up to 15.82 and so hang from the straight edge. Brim, crown and band are
        // joined before they are turned, so the hat tilts as one piece; the band is slightly wider
        // than the crown, or it would vanish inside it.
        return Join(
            Faded(Ball(new(0, 6, 0), new(7, 6.9f, 5.8f), snow), shade, snow),
            Paint(head, Cut(Ball(new(0, 15.6f, 4), new(3.5f, 2.6f, 3), Dark), Box(new(0, 18.3f, 4), new(5, 2.6f, 4), 0, Dark))),
            Box(new(-1.1f, 15.2f, 4.5f), new(0.75f, 0.62f, 0.5f), 0.15f, Yellow), Box(new(0.9f, 15.2f, 4.5f), new(0.75f, 0.62f, 0.5f), 0.15f, Yellow),
            Limb(new(0, 17.2f, 4.2f), new(0.6f, 16.8f, 8), 0.85f, 0.18f, Rgb(0xFF7A1F)),
            Pair(Sphere(new(1.8f, 18.7f, 3.7f), 0.65f, Dark)), Pair(Limb(new(1, 20.2f, 3.4f), new(2.7f, 20, 3.1f), 0.25f, 0.25f, Dark)),
            Ring(new(0, 12.4f, 0), 3.9f, 1.1f, scarf), Limb(new(2.6f, 12, 3.2f), new(3.4f, 7.4f, 6), 1.1f, 1, scarf),
            Sphere(new(0, 8.6f, 5.6f), 0.6f, Dark), Sphere(new(0, 5.6f, 5.9f), 0.6f, Dark),
            Pair(Limb(new(5.8f, 8.6f, 0.6f), new(7.2f, 14.6f, 2), 0.8f, 0.65f, Rgb(0x7A5238))),
            Turned(new(0, 0, -9), new(0, 20, 0),
                Join(Drum(new(0, 20, 0), 0.9f, 4.8f, 4.8f, 0.3f, hat), Drum(new(0, 20.6f, 0), 4, 3, 3.4f, 0.4f, hat),
                    Drum(new(0, 20.8f, 0), 1.1f, 3.2f, 3.3f, 0.1f, Yellow))));
    }

    /// <summary>A fish who should have swum on in autumn.</summary>
    [Model(Triangles = 1200, Far = 450)]
    public static Shape FishInIce()
    {
        // The fin is darker than the fish because it is painted right on top of its body and would
        // not be seen otherwise.
        Vector3 ice = Rgb(0xA9E6F8), fish = Rgb(0xFF8A2B), fin = Rgb(0xE2601C);
        // The ice is faded before anything is painted on it, so the fade belongs to the ice alone.
        // Its front face lies at z = 4.6, the depth to which the fish is fitted.
        var block = Faded(Box(new(0, 9.8f, 0), new(6.9f, 10.4f, 4.6f), 1.3f, ice), Rgb(0x5FBCE6), Rgb(0xD8F6FF));
        // The fish is a picture on the front of the ice. Its balls are centred on the face at 4.6,
        // so each leaves its full outline there. Order matters: the side fin lies wholly within
        // the body and must come after it. The eye is solid, and its layers step forward, from 4.6
        // for the ice to 4.8 for the white and 4.95 for the pupil. A thicker block would swallow
        // it.
        return Join(
            Paint(block,
                Box(new(-3.5f, 17, 5), new(0.5f, 2.2f, 1.4f), 0, White), Box(new(-5, 16, 5), new(0.4f, 1.2f, 1.4f), 0, White),
                Ball(new(0.8f, 10, 4.6f), new(4.3f, 3.5f, 2), fish), Ball(new(-4.4f, 11.8f, 4.6f), new(1.7f, 2, 2), fish),
                Ball(new(-4.4f, 8.4f, 4.6f), new(1.7f, 2, 2), fish),
                Ball(new(-0.2f, 9.4f, 4.6f), new(1.3f, 0.9f, 2), fin), Ball(new(0.4f, 13.8f, 4.6f), new(2, 1, 2), fin),
                Ball(new(4.4f, 8.7f, 4.6f), new(0.7f, 0.8f, 2), Dark)),
            Ball(new(2.9f, 11.2f, 4.5f), new(1.2f, 1.3f, 0.3f), White), Ball(new(3.2f, 11, 4.7f), new(0.55f, 0.65f, 0.25f), Dark),
            Blend(1.2f, Ball(new(-2.8f, 20, 0), new(4.4f, 1.9f, 4.2f), White), Ball(new(3.2f, 19.9f, 0), new(4, 1.6f, 4), White)),
            Limb(new(6.2f, 18.6f, 3.6f), new(6.2f, 14.6f, 3.9f), 0.7f, 0.1f, White), Limb(new(-5.8f, 18.8f, 3.9f), new(-5.8f, 13.4f, 4.2f), 0.8f, 0.1f, White),
            Limb(new(1.4f, 18.8f, 4), new(1.4f, 16.2f, 4.3f), 0.6f, 0.1f, White));
    }

    /// <summary>Nobody believes in him. He does not mind, as long as there is ice cream.</summary>
    [Model(Triangles = 1450, Far = 450)]
    public static Shape Yeti()
    {
        // The tip colour is the far end of the fade on the fur; the face colour serves the feet
        // too.
        Vector3 fur = Rgb(0x8FA6EE), tip = Rgb(0xC9D6FF), face = Rgb(0x55639F);
        // The arms are written out one by one because they differ: one hangs down, the other bends
        // forward to the ice cream. That hand ends at 4.6 + 1.6 = 6.2, where the cone stands, so
        // hand, cone, scoops and cherry have to move together. The face is built up in layers,
        // from 5.2 for the skin to 5.4 for the whites and 5.6 for the pupils.
        return Join(
            Faded(Blend(1.8f,
                Ball(new(0, 9, 0), new(6.4f, 8, 4.8f), fur), Ball(new(0, 17, 0.4f), new(5.2f, 4.8f, 4.4f), fur),
                Limb(new(0, 21, 0), new(1.2f, 24, 0), 1.6f, 0.4f, fur),
                Pair(Limb(new(3.4f, 4, 0.6f), new(3.6f, 1.4f, 1.4f), 2.4f, 2.2f, fur)), Limb(new(5, 13, 0), new(7, 6.4f, 1.6f), 2, 1.7f, fur),
                Limb(new(-5, 13, 0), new(-5.6f, 10.4f, 4.6f), 2, 1.6f, fur)),
                    Rgb(0x6C83D6), tip),
            Ball(new(0, 16.4f, 3.4f), new(3.9f, 3.4f, 1.8f), face), Pair(Ball(new(1.5f, 17.8f, 4.9f), new(1.2f, 1.3f, 0.5f), White)),
            Pair(Ball(new(1.3f, 17.6f, 5.3f), new(0.55f, 0.6f, 0.3f), Dark)),
            Ball(new(0, 15, 5), new(1.9f, 0.9f, 0.6f), Dark), Pair(Box(new(0.9f, 15.5f, 5.4f), new(0.4f, 0.45f, 0.3f), 0.1f, White)),
            Pair(Ball(new(3.6f, 0.8f, 3.6f), new(2.6f, 1, 2.2f), face)),
            Limb(new(-5.6f, 8.6f, 6.6f), new(-5.6f, 12.6f, 6.2f), 0.3f, 1.3f, Rgb(0xE8A04A)), Sphere(new(-5.6f, 14, 6.2f), 1.8f, Pink),
            Sphere(new(-5.5f, 16.2f, 6.2f), 1.4f, White), Sphere(new(-5.4f, 17.8f, 6.2f), 0.6f, Red));
    }

    /// <summary>A walrus who likes it here.</summary>
    [Model(Triangles = 1400)]
    public static Shape Walrus()
    {
        // The hide colour is given to all the parts that melt together, flippers included. This
        // model sets no Far and so takes the attribute's default.
        Vector3 hide = Rgb(0xA8705A), muzzle = Rgb(0xF0CDB0), tusk = Rgb(0xFFF8E4);
        // The two cheeks are paired inside Blend, not outside it, so that they melt into one
        // muzzle: each is centred at 1.9 and 2.5 wide, and so crosses the middle by 0.6. Tusks and
        // whiskers begin inside the muzzle, which hides their ends. The yellow ring covers the
        // edge where the cap meets the head.
        return Join(
            Faded(Blend(2, Ball(new(0, 7, -0.6f), new(6.9f, 7.6f, 5.6f), hide), Ball(new(0, 15.6f, 0.4f), new(5.4f, 5.6f, 4.8f), hide),
                Pair(Ball(new(6, 2, 2.6f), new(3, 1.5f, 2.6f), hide))),
                Rgb(0x7C4C42), Rgb(0xB98068)),
            Blend(0.6f, Pair(Ball(new(1.9f, 14, 4.6f), new(2.5f, 2.1f, 1.9f), muzzle))), Ball(new(0, 16, 5.6f), new(1.3f, 0.9f, 0.8f), Dark),
            Pair(Limb(new(1.8f, 12.8f, 5.2f), new(2.2f, 7.6f, 6.2f), 0.85f, 0.25f, tusk)),
            Pair(Limb(new(2.9f, 13.8f, 6.2f), new(6, 13.2f, 6), 0.17f, 0.1f, Dark)), Pair(Limb(new(2.9f, 14.4f, 6.2f), new(6, 15, 5.8f), 0.17f, 0.1f, Dark)),
            Pair(Rope(0.36f, Dark, new(1.6f, 18.2f, 4.4f), new(2.3f, 17.7f, 4.5f), new(3.1f, 18.2f, 4))),
            Blend(0.8f, Ball(new(0, 21, 0), new(4.3f, 2.4f, 4), Rgb(0x2FA36B))), Ring(new(0, 20, 0), 4.1f, 0.9f, Yellow),
            Sphere(new(0, 23.8f, 0), 1.3f, Yellow));
    }

    /// <summary>It heats the mine, and has opinions.</summary>
    [Model(Triangles = 1450, Far = 560)]
    public static Shape Boiler()
    {
        // Iron is used for whatever is bolted on, so bands, legs, door and chimney change
        // together.
        Vector3 copper = Rgb(0xE08A4A), iron = Rgb(0x4C5468), fire = Rgb(0xFFB52E);
        // The face is stacked by depth. The iron dials fill 6 to 6.6, the white ones 6.6 to 7.2,
        // and the needles lie half sunk at 7.3. On the door, iron ends at 6.8, the fire at 7 and
        // the bars at 7.2. The fire is 0.7 smaller than its door on every side, which leaves the
        // frame.
        return Join(
            Faded(Drum(new(0, 2.4f, 0), 16, 6.3f, 6.3f, 2.6f, copper), Rgb(0xB0602F), Rgb(0xF2A566)),
            Drum(new(0, 4.4f, 0), 1.3f, 6.9f, 6.9f, 0.3f, iron), Drum(new(0, 15.4f, 0), 1.3f, 6.9f, 6.9f, 0.3f, iron),
            Pair(Limb(new(4, 0, 2), new(4, 3, 2), 1.2f, 1.2f, iron)), Pair(Limb(new(4, 0, -3), new(4, 3, -3), 1.2f, 1.2f, iron)),
            // The gauges are its eyes, the fire door its mouth.
            Pair(Dial(2.4f, 12.6f, 6, 1.9f, iron)), Pair(Dial(2.4f, 12.6f, 6.6f, 1.5f, White)),
            Limb(new(2.4f, 12.6f, 7.3f), new(1.7f, 11.8f, 7.3f), 0.28f, 0.28f, Dark),
            Limb(new(-2.4f, 12.6f, 7.3f), new(-1.7f, 11.8f, 7.3f), 0.28f, 0.28f, Dark),
            Pair(Limb(new(0.9f, 14.6f, 6.9f), new(3.6f, 15.7f, 6), 0.4f, 0.4f, iron)),
            Box(new(0, 8.2f, 5), new(3.8f, 1.8f, 1.8f), 0.5f, iron), Box(new(0, 8.2f, 6.5f), new(3.1f, 1.1f, 0.5f), 0, fire),
            Box(new(0, 8.2f, 6.8f), new(0.25f, 1.2f, 0.4f), 0, iron), Pair(Box(new(1.6f, 8.2f, 6.8f), new(0.25f, 1.2f, 0.4f), 0, iron)),
            Drum(new(0, 17.6f, -1), 4.4f, 1.7f, 1.5f, 0.2f, iron), Drum(new(0, 21.4f, -1), 1.2f, 2.4f, 2.4f, 0.3f, copper),
            Rope(0.8f, copper, new(6, 10, 0), new(8, 10.4f, 0), new(8, 16, 0), new(5, 17, 0)));

        // A drum grows upwards from its foot, so a quarter turn about that foot makes it grow
        // forwards instead: front is the back of the dial, and its face lies 0.6 further on.
        static Shape Dial(float x, float y, float front, float radius, Vector3 colour) => Turned(new(90, 0, 0), new(x, y, front),
            Drum(new(x, y, front), 0.6f, radius, radius, 0.1f, colour));
    }
}
