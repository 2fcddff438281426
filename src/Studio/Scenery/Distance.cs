/*
 * Builds clouds and hills as signed, coloured shapes, each centred near its own origin with the
 * ground at y 0. The bare hills are joined balls; the snowy ones repeat the same balls, tint them
 * through Snowy and add firs from Firs, which needs the very centre and size of the ball it plants
 * on. Clouds go through Puffs, which trims each ball before blending. Nothing here changes state,
 * so the methods can be called in any order.
 */
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

/// <summary>What is seen far off.</summary>
static class Distance
{
    static readonly Vector3 White = Rgb(0xFFFFFF), Grass = Rgb(0x7CC96A);

    [Model(Triangles = 450, Far = ModelAttribute.None)]
    public static Shape Cloud() => Puffs(
        Ball(new(-27, 5, 0), new(13, 9, 10), White),
        Ball(new(-9, 13, 0), new(17, 16, 14), White),
        Ball(new(13, 10, 0), new(15, 13, 13), White),
        Ball(new(30, 4, 0), new(12, 8, 10), White));

    /// <summary>
    /// The row reaches from x -55 to 55, inside the 90 to either side that Puffs trims; a ball
    /// beyond that would keep its round underside.
    /// </summary>
    [Model(Triangles = 450, Far = ModelAttribute.None)]
    public static Shape LongCloud() => Puffs(
        Ball(new(-42, 3, 0), new(13, 7, 9), White),
        Ball(new(-22, 9, 0), new(15, 11, 12), White),
        Ball(new(4, 6, 0), new(19, 9, 12), White),
        Ball(new(24, 10, 0), new(13, 10, 11), White),
        Ball(new(43, 3, 0), new(12, 6, 9), White));

    /// <summary>Two soft backs, one behind the other.</summary>
    [Model(Triangles = 350)]
    public static Shape Hill() => Faded(Join(
        Ball(new(-70, 0, -20), new(200, 75, 90), Grass),
        Ball(new(130, 0, 30), new(150, 48, 90), Grass)), Rgb(0x2F8F55), Rgb(0x7CC860));

    [Model(Triangles = 350)]
    public static Shape SteepHill() => Faded(Join(
        Ball(new(0, 0, 30), new(105, 125, 70), Grass),
        Ball(new(90, 0, 0), new(110, 75, 80), Grass),
        Ball(new(-100, 0, -10), new(95, 50, 70), Grass)), Rgb(0x2A7F66), Rgb(0x6FBE7C));

    /// <summary>The same under snow, with firs on their backs.</summary>
    [Model(Triangles = 600)]
    public static Shape WhiteHill()
    {
        // Centres and sizes repeat those in Hill, so a change of outline has to be made in both.
        Vector3 near = new(-70, 0, -20), nearSize = new(200, 75, 90), far = new(130, 0, 30), farSize = new(150, 48, 90);
        return Join([
            Snowy(Ball(near, nearSize, White)), Snowy(Ball(far, farSize, White)),
            .. Firs(near, nearSize, (-0.66f, 0), (-0.6f, -0.1f), (-0.54f, 0), (-0.47f, -0.08f), (-0.3f, -0.4f), (-0.22f, -0.34f), (-0.15f, -0.45f), (0.06f, 0),
                (0.12f, -0.05f), (0.3f, 0.1f)),
            .. Firs(far, farSize, (0.3f, 0), (0.38f, -0.1f), (0.46f, 0), (0.55f, 0))]);
    }

    [Model(Triangles = 600)]
    public static Shape WhitePeak()
    {
        Vector3 peak = new(0, 0, 30), peakSize = new(105, 125, 70), right = new(90, 0, 0), rightSize = new(110, 75, 80), left = new(-100, 0, -10),
        leftSize = new(95, 50, 70);
        // The peak stays bare; only the two lower shoulders are handed to Firs.
        return Join([
            Snowy(Ball(peak, peakSize, White)), Snowy(Ball(right, rightSize, White)), Snowy(Ball(left, leftSize, White)),
            .. Firs(right, rightSize, (0.1f, -0.2f), (0.24f, 0), (0.35f, -0.15f), (0.6f, 0), (0.1f, -0.6f)),
            .. Firs(left, leftSize, (-0.6f, 0), (-0.5f, -0.2f), (-0.3f, 0), (-0.1f, -0.3f), (0.1f, -0.5f))]);
    }

    static Shape Snowy(Shape hill) => Faded(hill, Rgb(0x88A9DA), White);

    /// <summary>Firs on a hill, each at a share of its size to the right and forward. No two neighbours are alike.</summary>
    static IEnumerable<Shape> Firs(Vector3 hill, Vector3 size, params (float Right, float Forward)[] places) => places.Select((place, i) =>
    {
        // Puts the place on the unit ball, so that scaling by size lands on the hill's surface.
        // The squares of right and forward must not sum above 1, or the root is NaN. For (-0.3,
        // -0.4) the height is 0.87, which on a hill 75 high gives y 65.
        var height = MathF.Sqrt(1 - place.Right * place.Right - place.Forward * place.Forward);
        // Runs through 22, 40, 34, 28 and then repeats, since i * 7 % 4 gives 0, 3, 2, 1.
        var tall = 22 + i * 7 % 4 * 6;
        // The foot is sunk 6 into the hill, or the downhill side of its wide base would hang in
        // the air.
        return Drum(hill + size * new Vector3(place.Right, height, place.Forward) - new Vector3(0, 6, 0), tall, 4 + tall * 0.2f, 0.5f, 0.4f, Rgb(0x3F8C86));
    });

    /// <summary>Clouds are flat below.</summary>
    static Shape Puffs(params Shape[] balls) =>
        Faded(Blend(2, [.. balls.Select(ball => Cut(ball, Box(new(0, -20, 0), new(90, 20, 40), 0, White)))]), Rgb(0xC9DDF5), White);
}
