/*
 * Builds a mushroom as a figure of two named parts with one motion. Hat also serves as a shape
 * builder of its own for other callers, taking foot, size and colour.
 */
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

static class Mushrooms
{
    static readonly Vector3 Stalk = Rgb(0xFFF3DC), White = Rgb(0xFFFFFF);

    /// <summary>It shakes its hat at whoever runs by.</summary>
    [Model(Triangles = 560)]
    public static Figure Mushroom() => new(
        new Part("Stalk", Vector3.Zero, Limb(new(0, 0.6f, 0), new(0, 4.4f, 0), 1.9f, 1.3f, Stalk),
            new Part("Hat", new(0, 4.4f, 0), Hat(new(0, 4.6f, 0), 4.4f, 3.6f, Rgb(0xF0483E)))))
    {
        // Poses find parts by name, so "Stalk" and "Hat" must match the names given above. The
        // first and last poses are empty, so the motion starts and ends at rest, and the tilts
        // shrink from 16 to -4 as the shaking dies away.
        Motions =
        [
            new("Shake", 0.9f,
                (0, new Pose()),
                (0.12f, new Pose().Stretch("Stalk", -0.25f)),
                (0.28f, new Pose().Stretch("Stalk", 0.15f).Tilt("Hat", 16)),
                (0.44f, new Pose().Tilt("Hat", -13)),
                (0.6f, new Pose().Tilt("Hat", 8)),
                (0.74f, new Pose().Tilt("Hat", -4)),
                (0.9f, new Pose())),
        ],
    };

    /// <summary>Half a ball with a rolled-in brim and white spots.</summary>
    public static Shape Hat(Vector3 foot, float radius, float height, Vector3 colour)
    {
        // The cutting box has its top 0.2 below the foot and is twice as wide as the ball, so only
        // the upper half is left; the ring then covers the cut edge.
        var hat = Blend(radius * 0.15f,
            Cut(Ball(foot, new(radius, height, radius), colour), Box(foot - new Vector3(0, height + 0.2f, 0), new(radius * 2, height, radius * 2), 0, Stalk)),
            Ring(foot + new Vector3(0, 0.3f, 0), radius * 0.92f, radius * 0.1f, colour));
        return Paint(hat,
            [.. new[] { (0, 0.1f), (20f, 1f), (95, 0.85f), (160, 1.05f), (232, 0.9f), (300, 1.05f) }.Select(spot => Spot(spot.Item1, spot.Item2))]);

        Shape Spot(float around, float down)
        {
            // Here around is in degrees and down in radians, measured from the top. The unit
            // direction is scaled by the hat's radii to land on its surface: for down 1 and height
            // 3.6 the spot sits 1.9 above the foot.
            var way = Maths.Euler(0, around, 0).Turn(new(0, MathF.Cos(down), -MathF.Sin(down)));
            return Sphere(foot + way * new Vector3(radius, height, radius), radius * 0.24f, White);
        }
    }
}
