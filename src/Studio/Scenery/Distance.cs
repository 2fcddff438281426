using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

/// <summary>What is seen far off.</summary>
static class Distance
{
    static readonly Vector3 White = Rgb(0xFFFFFF), Grass = Rgb(0x7CC96A);

    [Model(Triangles = 450)]
    public static Shape Cloud() => Puffs(
        Ball(new(-27, 5, 0), new(13, 9, 10), White),
        Ball(new(-9, 13, 0), new(17, 16, 14), White),
        Ball(new(13, 10, 0), new(15, 13, 13), White),
        Ball(new(30, 4, 0), new(12, 8, 10), White));

    [Model(Triangles = 450)]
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

    /// <summary>Clouds are flat below.</summary>
    static Shape Puffs(params Shape[] balls) =>
        Faded(Blend(2, [.. balls.Select(ball => Cut(ball, Box(new(0, -20, 0), new(90, 20, 40), 0, White)))]), Rgb(0xC9DDF5), White);
}
