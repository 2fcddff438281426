using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

/// <summary>What is seen far off.</summary>
static class Distance
{
    static readonly Vector3 White = Rgb(0xFFFFFF), Grass = Rgb(0x7CC96A);

    [Model(Triangles = 400)]
    public static Shape Cloud() => Puffs(
        Ball(new(-26, 6, 0), new(16, 10, 12), White),
        Ball(new(-6, 13, 0), new(18, 15, 14), White),
        Ball(new(17, 9, 0), new(17, 12, 13), White),
        Ball(new(33, 4, 0), new(11, 7, 9), White));

    [Model(Triangles = 400)]
    public static Shape LongCloud() => Puffs(
        Ball(new(-38, 4, 0), new(16, 7, 10), White),
        Ball(new(-14, 8, 0), new(19, 10, 12), White),
        Ball(new(12, 6, 0), new(20, 9, 12), White),
        Ball(new(38, 3, 0), new(15, 6, 9), White));

    /// <summary>A soft back with another behind it.</summary>
    [Model(Triangles = 300)]
    public static Shape Hill() => Faded(Blend(30,
        Ball(new(-60, -30, 0), new(190, 105, 120), Grass),
        Ball(new(110, -30, 20), new(150, 75, 110), Grass)), Rgb(0x4FAE62), Rgb(0xA6E07C));

    [Model(Triangles = 300)]
    public static Shape SteepHill() => Faded(Blend(30,
        Ball(new(0, -40, 0), new(110, 170, 100), Grass),
        Ball(new(85, -40, 10), new(100, 110, 90), Grass)), Rgb(0x3F9C6A), Rgb(0x93D68A));

    static Shape Puffs(params Shape[] balls) => Faded(Blend(4, balls), Rgb(0xDCEBFA), White);
}
