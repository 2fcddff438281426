/*
 * Builds the obstacles of the mine, each as one still Shape joined from simple solids around x = 0
 * with the road at y = 0. The cart and the cluster get their crystals from Crystal, and the sunken
 * beam hangs between the posts of HighBars. Heights follow the limits told in Roadblocks: the
 * buffer stop ends at 7.5, under a jump of 9, and the beam's lamp hangs down to 9 - 1.3 = 7.7,
 * over a slide of 7.
 */
using static Scamper.Studio.Obstacles.Paints;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Obstacles;

/// <summary>What the miners have left under the mountain.</summary>
static class MineObstacles
{
    /// <summary>
    /// Deep and Shine are the two ends of the fade in Crystal. Rock has the same value as Granite
    /// in MountainObstacles, so a change to one alone makes the two stones differ.
    /// </summary>
    static readonly Vector3 Iron = Rgb(0x5B566B), Amethyst = Rgb(0xB061F0), Deep = Rgb(0x5A2FA8), Shine = Rgb(0xF3C9FF), Rock = Rgb(0x8C84A8);

    /// <summary>A cart that is far too full.</summary>
    [Model(Triangles = 1400, Far = 450)]
    public static Shape MineCart() => Join(
        Faded(Box(new(0, 7.4f, 0), new(6, 4.6f, 4.2f), 0.8f, Wood), Rgb(0x7E4A2C), Rgb(0xC98A50)), Box(new(0, 11.8f, 0), new(6.5f, 0.9f, 4.7f), 0.5f, Yellow),
        Pair(Box(new(4.4f, 7.4f, 4.1f), new(0.7f, 4.2f, 0.5f), 0.3f, Iron)), Pair(Disc(new(4, 2.2f, 4), 2.2f, 1.2f, Iron)),
        Pair(Disc(new(4, 2.2f, 4.6f), 0.9f, 1, Yellow)),
        Sphere(new(0, 7.6f, 4.8f), 1.7f, Rgb(0xFFE48A)), Hoop(new(0, 7.6f, 4.6f), 1.8f, 0.5f, Iron),
        Crystal(new(-2.8f, 11, 0.6f), 7, 2.3f, 16), Crystal(new(0.4f, 11, 0), 9.4f, 2.7f, -3), Crystal(new(3.3f, 11, 0.8f), 6, 2.1f, -20));

    /// <summary>It has grown here since the last runner came by.</summary>
    [Model(Triangles = 900, Far = 400)]
    public static Shape CrystalCluster() => Join(
        Ball(new(0, 0.6f, 0), new(6.6f, 2.6f, 4.6f), Rock), Crystal(new(0, 0, 0), 20, 3.7f, 3), Crystal(new(-2.6f, 0, 1.2f), 14, 2.9f, 21),
        Crystal(new(2.8f, 0, 1), 12.6f, 2.8f, -24), Crystal(new(0.8f, 0, 2.8f), 8, 2.2f, -8), Crystal(new(-1.6f, 0, 3), 5.6f, 1.7f, 24));

    /// <summary>The rails end here, and so do the carts.</summary>
    [Model(Triangles = 1200, Far = 420)]
    public static Shape BufferStop() => Join([
        .. Enumerable.Range(-3, 7).Select(i => Box(new(i * 1.95f, 6, 0), new(1, 1.5f, 1.1f), 0.15f, i % 2 == 0 ? Red : White)),
        Pair(Limb(new(4.2f, 0, -2.6f), new(4.2f, 6, 0), 0.9f, 0.9f, Iron)), Pair(Limb(new(4.2f, 0, 0.6f), new(4.2f, 6, 0.4f), 0.9f, 0.9f, Iron)),
        Pair(Disc(new(4.2f, 5.8f, 1.8f), 1.7f, 1.2f, Yellow)), Box(new(0, 2, 0), new(6.4f, 0.8f, 0.8f), 0.3f, White)]);

    /// <summary>A beam that has sunk a little, and a lamp to see it by.</summary>
    [Model(Triangles = 1200, Far = 460)]
    public static Shape SunkenBeam() => Join(
        HighBars.Posts(), Box(new(0, 21.6f, 0), new(8.4f, 1.8f, 1.6f), 0.5f, Blue),
        Turned(new(0, 0, 5), new(0, 12, 0), Box(new(0, 12, 0), new(6.5f, 2.1f, 1.5f), 0.5f, Blue)),
        Pair(Limb(new(5.4f, 20.4f, 0), new(1.4f, 13.4f, 0), 0.9f, 0.9f, PaleBlue)),
        Pair(Box(new(4.4f, 12, 0), new(0.7f, 2.8f, 2), 0.3f, White)), Limb(new(0, 12, 0), new(0, 10.4f, 0.4f), 0.3f, 0.3f, Dark),
        Sphere(new(0, 9, 0.6f), 1.3f, Rgb(0xFFE48A)), Ring(new(0, 10, 0.6f), 1, 0.35f, Dark));

    /// <summary>
    /// Two drums make the crystal: a shaft that widens upwards and a tip that narrows to 0.15. The
    /// shaft is 0.72 of the height and the tip starts at 0.7, so they overlap and leave no gap: at
    /// height 20 the shaft ends at 14.4 and the tip runs from 14 to 20. The lean is in degrees
    /// around the foot, which therefore stays where it was put. The fade comes before the turn and
    /// so leans with the crystal.
    /// </summary>
    static Shape Crystal(Vector3 foot, float height, float radius, float lean) => Turned(new(0, 0, lean), foot, Faded(
        Join(Drum(foot, height * 0.72f, radius * 0.8f, radius, 0.1f, Amethyst),
            Drum(foot + new Vector3(0, height * 0.7f, 0), height * 0.3f, radius, 0.15f, 0.1f, Amethyst)),
        Deep, Shine));
}
