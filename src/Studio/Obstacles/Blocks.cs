/*
 * Builds the models of the tall obstacles that a runner must go round. Each method picks its
 * colours, nests calls that round, colour and place simple solids, and returns the one Shape that
 * Join makes of them. The nesting is the order of work: Paint, Faded and Turned act on what stands
 * inside their brackets, and parts beside them in Join keep their own look. Pair adds the mirror
 * image in x, so what is one-sided or off centre is written without it. No state passes between
 * the methods.
 */
using Scamper.Studio.Scenery;
using static Scamper.Studio.Obstacles.Paints;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Obstacles;

/// <summary>Things to go round: tall and broad, without a gap above or below. Their fronts look along +z.</summary>
static class Blocks
{
    /// <summary>A bear of stone, too high to jump over and fast asleep: go round.</summary>
    [Model(Triangles = 1450)]
    public static Shape StoneBear()
    {
        Vector3 stone = Rgb(0x6F7F9C), pale = Rgb(0xA9B6CB), dark = Rgb(0x333B4D), moss = Rgb(0x6DB33F);
        // Blend melts the arms into the trunk over a width of 1.6, where Join would leave a sharp
        // crease.
        var body = Blend(1.6f,
            Box(new(0, 10, 0), new(6.7f, 10.6f, 5.2f), 4.6f, stone),
            Pair(Ball(new(6.1f, 7.2f, 1.8f), new(1.9f, 4.4f, 2.4f), stone)));
        // The moss ball is a brush: it recolours the rock from y 18.6 up and adds no bulk. Ears
        // and face join after the painting and so stay free of moss.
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

    /// <summary>What is left of an old oak, and who lives there.</summary>
    [Model(Triangles = 1300, Far = 420)]
    public static Shape OwlStump()
    {
        Vector3 bark = Rgb(0x94603C), pale = Rgb(0xE9C08A), owl = Rgb(0xB98A5E), moss = Rgb(0x7CC044);
        // No hole is cut for the owl. The dark ball reaches z 6.1 where the bark ends near 5.5, so
        // it shows as a dark mouth, and the owl, reaching 6.8, stands out before it. The pale disc
        // tops the bark by 0.4, or the two would share one surface.
        return Join(
            Faded(Blend(1.6f, Drum(new(0, 0, 0), 20, 6, 5.2f, 1, bark), Pair(Limb(new(4, 2.4f, 2.6f), new(6.6f, 0.4f, 4), 1.8f, 0.9f, bark)),
                Limb(new(4.6f, 14, 0), new(7.6f, 18, 0.4f), 1.5f, 1, bark)),
                Rgb(0x6E4229), Rgb(0xAF764B)),
            Drum(new(0, 19.4f, 0), 1, 4.4f, 4.3f, 0.3f, pale),
            Blend(0.6f, Ball(new(-3, 20, 1), new(2.6f, 1, 2.4f), moss), Ball(new(-4.8f, 18.4f, 2), new(1.4f, 2, 1.4f), moss)),
            Ball(new(0, 12, 4.7f), new(3.8f, 4.2f, 1.4f), Dark),
            Paint(Ball(new(0, 11.2f, 4.6f), new(3, 3.8f, 2.2f), owl), Ball(new(0, 9.6f, 6.4f), new(1.9f, 2, 1.6f), pale)),
            Pair(Limb(new(1.6f, 14, 5.4f), new(2.6f, 15.8f, 5.6f), 0.8f, 0.2f, owl)),
            Pair(Ball(new(1.35f, 12.9f, 6.2f), new(1.4f, 1.4f, 0.6f), White)), Pair(Ball(new(1.2f, 12.9f, 6.7f), new(0.65f, 0.7f, 0.3f), Dark)),
            Limb(new(0, 12.2f, 6.7f), new(0, 11.2f, 7.1f), 0.5f, 0.15f, Yellow),
            Drum(new(4.4f, 3.4f, 4.8f), 1.6f, 0.5f, 0.5f, 0.1f, White), Ball(new(4.4f, 5.2f, 4.8f), new(1.5f, 0.9f, 1.5f), Rgb(0xE5484D)));
    }

    /// <summary>Three bales, and a hen who has found the best place.</summary>
    [Model(Triangles = 1300)]
    public static Shape HayBales()
    {
        Vector3 straw = Rgb(0xF7CE62), twine = Rgb(0xC4762F);
        // The bales overlap slightly, so no light shows between them: the first ends at 3.4 + 3.4
        // = 6.8, the second begins at 10 - 3.4 = 6.6. The hen's head is at x -1.5, so her eyes are
        // placed singly; Pair would mirror them about x 0.
        return Join(
            Bale(3.4f, 0), Bale(10, 9), Bale(16.5f, -7),
            Blend(0.8f, Ball(new(0, 22.4f, 0), new(2.6f, 2.5f, 2.5f), White), Limb(new(1.8f, 22.8f, -0.6f), new(3.4f, 25, -1), 1.3f, 0.6f, White),
                Sphere(new(-1.5f, 25, 0.8f), 1.5f, White)),
            Ball(new(-1.5f, 26.6f, 0.8f), new(0.5f, 0.8f, 1), Red),
            Limb(new(-1.6f, 24.8f, 2), new(-1.7f, 24.5f, 3.2f), 0.5f, 0.12f, Yellow),
            Sphere(new(-2.2f, 25.4f, 2), 0.27f, Dark), Sphere(new(-0.9f, 25.4f, 2.1f), 0.27f, Dark));

        // Straw and twine turn together, so the bands stay on their bale. The twine box is 0.35
        // larger in height and depth, and just that rim shows.
        Shape Bale(float y, float turn) => Turned(new(0, turn, 0), Vector3.Zero, Join(
            Faded(Box(new(0, y, 0), new(6.9f, 3.4f, 4.8f), 1, straw), Rgb(0xDB9F3B), straw),
            Pair(Box(new(3.6f, y, 0), new(0.55f, 3.75f, 5.15f), 0.5f, twine))));
    }

    /// <summary>A cow who was here first.</summary>
    [Model(Triangles = 1450, Far = 450)]
    public static Shape Cow()
    {
        Vector3 patch = Rgb(0x4A3F4F), horn = Rgb(0xF0DCA8);
        // The legs are blended in before the painting, so that patches can run over the joins. The
        // last brush is a slab around y 0: it darkens what lies below y 1.1, which makes the
        // hooves.
        var body = Paint(
            Blend(1.2f, Box(new(0, 9.5f, -1), new(6.6f, 7, 5), 4.2f, White), Pair(Limb(new(3.9f, 5, 1.4f), new(4.1f, 1, 1.8f), 2.1f, 1.9f, White))),
            Ball(new(6, 12.5f, 2), new(3.6f, 4, 5), patch), Ball(new(-6.6f, 6.8f, 1), new(3, 3, 4), patch), Box(new(0, 0, 0), new(9, 1.1f, 9), 0, patch));
        // The ear is tilted about its root inside Pair, so that its mirror image leans the other
        // way and both hang alike.
        return Join(
            body,
            Paint(Ball(new(0, 16, 4), new(4.6f, 4.6f, 3.4f), White), Ball(new(-3, 17.8f, 6), new(2.9f, 3.4f, 4), patch)),
            Ball(new(0, 13.3f, 6), new(4.1f, 2.5f, 2.3f), Pink),
            Pair(Ball(new(1.5f, 13.8f, 8.1f), new(0.5f, 0.7f, 0.4f), Rgb(0xC75E78))),
            Pair(Ball(new(1.8f, 17.2f, 7), new(1, 1.25f, 0.5f), White)), Pair(Ball(new(1.55f, 17, 7.4f), new(0.55f, 0.75f, 0.3f), Dark)),
            Pair(Turned(new(0, 0, -14), new(4.4f, 18, 3), Ball(new(6.2f, 18, 3), new(2.3f, 1.2f, 0.8f), patch))),
            Pair(Limb(new(2.6f, 19.8f, 3.4f), new(3.9f, 22.6f, 3.4f), 0.9f, 0.3f, horn)),
            Rope(0.18f, Rgb(0x4E9A3A), new(1, 12, 8), new(3.4f, 11.2f, 8.8f), new(5, 11.8f, 8.6f)), Ball(new(5.4f, 12, 8.6f), new(1.2f, 1.2f, 0.5f), Yellow),
            Drum(new(0, 7.6f, 4.6f), 2.6f, 1.7f, 1.1f, 0.4f, Yellow));
    }

    /// <summary>A piano whose movers have given up. It smiles.</summary>
    [Model(Triangles = 1300, Far = 450)]
    public static Shape Piano()
    {
        Vector3 teal = Rgb(0x2F8F86), deep = Rgb(0x1F6B66), cat = Rgb(0xF5A04A), stripe = Rgb(0xD97B28);
        // These follow the gaps between the white keys but leave out the ones at -2.24 and 2.24,
        // which gives groups of two, three and two as on a real keyboard. The cast is needed
        // because a bare collection expression has no type to call Select on.
        Shape[] black = [.. ((float[])[-4.4f, -3.2f, -1, 0.1f, 1.2f, 3.4f, 4.5f]).Select(x => Box(new(x, 8.9f, 4), new(0.36f, 1.4f, 1.1f), 0, Dark))];
        // Nine brushes, from -4 * 1.12 = -4.48 to 4.48, divide the white slab into ten keys. They
        // are taller than the slab and reach past its front, so the edge is marked too.
        Shape[] gaps = [.. Enumerable.Range(-4, 9).Select(i => Box(new(i * 1.12f, 8, 6), new(0.07f, 2, 3), 0, Rgb(0xB8AFA4)))];
        // The panel brushes span z 2 to 4 and so cross the front of the case at 2.6. The black
        // keys are joined as solids beside the painted slab; they end at 10.3, which is 1.4 above
        // it.
        return Join([
            Paint(Box(new(0, 9.2f, -0.8f), new(6.8f, 9.2f, 3.4f), 0.7f, teal), Box(new(0, 13.4f, 3), new(4.9f, 2.6f, 1), 0, deep),
                Box(new(0, 3.9f, 3), new(5.2f, 2.6f, 1), 0, deep)),
            Box(new(0, 7, 3.6f), new(6.8f, 0.9f, 3), 0.4f, teal), Pair(Box(new(6.1f, 8.4f, 3.8f), new(0.7f, 1.2f, 2.7f), 0.4f, teal)),
            Pair(Limb(new(5.9f, 0.4f, 5.6f), new(5.9f, 6.6f, 5.6f), 0.8f, 0.6f, deep)),
            Paint(Box(new(0, 8.2f, 4), new(5.4f, 0.7f, 2.4f), 0.1f, White), gaps), .. black,
            Box(new(0, 18.6f, -0.6f), new(7.3f, 0.7f, 4), 0.4f, deep),
            // Two candles look along the keys.
            Pair(Ball(new(2.6f, 13.8f, 2.8f), new(1.35f, 1.5f, 0.5f), White)), Pair(Ball(new(2.3f, 13.6f, 3.2f), new(0.65f, 0.8f, 0.4f), Dark)),
            Blend(1, Ball(new(0.8f, 20.8f, -0.6f), new(4, 2, 2.4f), cat), Sphere(new(-3.2f, 21, 0.4f), 1.9f, cat)),
            Limb(new(4.4f, 20.4f, 1.6f), new(5.2f, 16.6f, 4), 0.9f, 0.7f, stripe),
            Limb(new(-4.3f, 22.2f, 0.4f), new(-4.6f, 23.6f, 0.4f), 0.75f, 0.15f, cat),
            Limb(new(-2.2f, 22.4f, 0.4f), new(-1.9f, 23.8f, 0.4f), 0.75f, 0.15f, cat)]);
    }

    /// <summary>Barrels on their way to a ship, and their captain.</summary>
    [Model(Triangles = 1300)]
    public static Shape Barrels()
    {
        Vector3 hoop = Rgb(0x5B6478), duck = Rgb(0xFFD83D), beak = Rgb(0xFF8A2B);
        // The third barrel starts at 9.6, just where the lower two are cut off. Its top is at 19.2
        // and the duck begins at 18.7, so she sits a little way in. If the barrel's height
        // changes, these numbers must follow.
        return Join(
            Barrel(3.5f, 0), Barrel(-3.5f, 0), Barrel(0, 9.6f),
            Ball(new(0, 20.6f, -0.2f), new(2.6f, 1.9f, 2.9f), duck), Sphere(new(0, 23.4f, 0.9f), 1.9f, duck), Ball(new(0, 23, 2.9f), new(1, 0.45f, 0.9f), beak),
            Pair(Sphere(new(0.75f, 24, 2.5f), 0.3f, Dark)),
            Drum(new(0, 24.9f, 0.7f), 0.9f, 1.7f, 1.9f, 0.2f, White), Drum(new(0, 24.6f, 1), 0.4f, 2, 2, 0.15f, Rgb(0x27406E)));

        // An egg with both ends sliced off: the ball alone would reach from y - 2.6 to y + 12.2,
        // and the boxes remove all below y and above y + 9.6. The hoops sit 1.3 from either end,
        // wider side towards the belly.
        Shape Barrel(float x, float y) => Join(
            Faded(Cut(Ball(new(x, y + 4.8f, 0), new(3.6f, 7.4f, 3.6f), Wood),
                Join(Box(new(x, y - 5, 0), new(9, 5, 9), 0, Wood), Box(new(x, y + 14.6f, 0), new(9, 5, 9), 0, Wood))),
                Rgb(0x8A5433), Rgb(0xC98A50)),
            Drum(new(x, y + 1.3f, 0), 1.2f, 3.75f, 3.9f, 0.25f, hoop), Drum(new(x, y + 7.1f, 0), 1.2f, 3.9f, 3.75f, 0.25f, hoop));
    }

    /// <summary>The chaser, as he sees himself. He has paid for it, too.</summary>
    [Model(Triangles = 1400, Far = 420)]
    public static Shape VainBust()
    {
        Vector3 marble = Rgb(0xE9E4F2), shade = Rgb(0xB4A8CF), plinth = Rgb(0x7C62B8);
        // A drum is made upright, so the goggle rims are turned 66 degrees about x to face
        // forward, and the lenses are placed to match. The shoulders begin at 7.8, inside the slab
        // that ends at 9.2.
        return Join(
            Box(new(0, 4, 0), new(5.4f, 4.2f, 4.6f), 0.4f, plinth), Box(new(0, 0.9f, 0), new(6.7f, 1.1f, 5.6f), 0.4f, shade),
            Box(new(0, 8.4f, 0), new(6.3f, 0.8f, 5.2f), 0.4f, shade),
            Box(new(0, 4.4f, 4.6f), new(3.4f, 1.6f, 0.5f), 0.3f, Yellow),
            Faded(Blend(1, Ball(new(0, 10.6f, 0), new(5.4f, 2.8f, 3.4f), marble), Limb(new(0, 11, 0), new(0, 15, 0.4f), 2.2f, 2, marble),
                Ball(new(0, 18, 0.8f), new(4, 3.6f, 3.6f), marble), Ball(new(0, 17, 3.8f), new(1.9f, 1.4f, 1.6f), marble)),
                shade, marble),
            Pair(Ball(new(3.3f, 21, 0.2f), new(1.6f, 1.6f, 0.9f), marble)), Sphere(new(0, 17.6f, 5.3f), 0.75f, shade),
            // Goggles on the brow, as he wears them.
            Pair(Turned(new(66, 0, 0), new(1.8f, 20.4f, 2.9f), Drum(new(1.8f, 20, 2.9f), 1.1f, 1.6f, 1.6f, 0.3f, Yellow))),
            Pair(Ball(new(1.8f, 21, 3.9f), new(1.1f, 1, 0.5f), Rgb(0x6FD3F2))),
            Pair(Ball(new(1.7f, 18.2f, 4), new(0.8f, 0.9f, 0.7f), Dark)),
            Pair(Ball(new(1.5f, 13, 2.8f), new(1.4f, 1, 0.7f), Red)), Sphere(new(0, 13, 3.1f), 0.7f, Red));
    }

    /// <summary>A king of the pond who has not been kissed yet.</summary>
    [Model(Triangles = 1300, Far = 420)]
    public static Shape FrogKing()
    {
        Vector3 green = Rgb(0x4DBB4A), pale = Rgb(0xE6F3B0), deep = Rgb(0x2C8A3C);
        // The belly is painted over the fade, so it stays one pale colour. The crown's five points
        // lean outwards, from 2.3 to 2.53 off the middle, and start at 19, inside the band that
        // ends at 19.4.
        return Join(
            Paint(Faded(Blend(1.6f, Ball(new(0, 6.6f, 0), new(6.4f, 6.8f, 5), green), Ball(new(0, 13.6f, 0.8f), new(6.4f, 4, 4.6f), green),
                Pair(Ball(new(6, 3, 0.6f), new(2.4f, 3.2f, 4), green)), Pair(Sphere(new(3.6f, 17, 1.4f), 2.2f, green))),
                deep, Rgb(0x6FD057)),
                Ball(new(0, 6, 5), new(4.2f, 5.2f, 3.4f), pale)),
            Pair(Ball(new(3.6f, 17.4f, 2.9f), new(1.5f, 1.6f, 0.9f), White)), Pair(Ball(new(3.3f, 17.2f, 3.6f), new(0.75f, 0.85f, 0.4f), Dark)),
            Rope(0.4f, Dark, new(-4.4f, 13.4f, 4.2f), new(-2, 12.2f, 5.2f), new(2, 12.2f, 5.2f), new(4.4f, 13.4f, 4.2f)),
            Pair(Ball(new(4.6f, 0.9f, 4.4f), new(2.5f, 0.9f, 2.4f), deep)), Pair(Limb(new(3.2f, 7, 4.2f), new(2.4f, 2, 5.6f), 1.1f, 0.9f, green)),
            Drum(new(0, 17.2f, 0), 2.2f, 2.3f, 2.5f, 0.2f, Yellow),
            Join([.. Circle(5, 2.3f).Select(way => Limb(way + new Vector3(0, 19, 0), way * 1.1f + new Vector3(0, 21.4f, 0), 0.9f, 0.25f, Yellow))]));
    }
}
