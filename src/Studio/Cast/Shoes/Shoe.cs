using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Cast;

/// <summary>The last that all running shoes are made on. A shoe stands on the origin with its ankle above it, and is the same on both
/// sides, so that one model serves both feet.</summary>
sealed record Shoe(Vector3 Upper, Vector3 Sole)
{
    /// <summary>A boot has a shaft with a cuff of this colour.</summary>
    public Vector3? Cuff { get; init; }

    public Vector3? Toe { get; init; }
    public Vector3? Laces { get; init; }

    /// <summary>How far the sole is above the ground, to leave room for what <see cref="Build"/> puts below it.</summary>
    public float Lift { get; init; }

    /// <summary>Areas that colour the upper.</summary>
    public Shape[] Print { get; init; } = [];

    /// <summary>A sign, described at the origin facing forward, on both sides of the shoe.</summary>
    public static Shape OnSides(float y, float z, Shape sign) => Pair(Moved(new(0.78f, y, z), Turned(new(0, -90, 0), Vector3.Zero, sign)));

    /// <summary>Six studs below a sole that is lifted by 0.25.</summary>
    public static Shape Studs(Vector3 colour) =>
        Pair(Join([.. new[] { -0.4f, 0.5f, 1.15f }.Select(z => Limb(new(0.48f, 0.05f, z), new(0.48f, -0.12f, z), 0.2f, 0.15f, colour))]));

    /// <param name="extras">What is added, measured from the underside of the sole.</param>
    public Figure Build(params Shape[] extras)
    {
        var top = Cuff is null ? 1.35f : 1.85f - Lift * 0.5f;
        var upper = Blend(0.3f, Ball(new(0, 0.55f, 0.5f), new(0.82f, 0.62f, 1.25f), Upper), Drum(new(0, 0.2f, -0.05f), top - 0.2f, 0.78f, 0.68f, 0.2f, Upper));
        List<Shape> pieces =
        [
            Paint(upper, Toe is { } toe ? [.. Print, Sphere(new(0, 0.3f, 1.9f), 0.9f, toe)] : Print),
            Stretched(new(1, 1, 1.5f), new(0, 0, 0.45f), Drum(new(0, 0, 0.45f), 0.38f, 0.94f, 0.92f, 0.15f, Sole)),
            Ring(new(0, top - 0.08f, -0.05f), 0.6f, Cuff is null ? 0.14f : 0.22f, Cuff ?? Laces ?? Sole),
            Drum(new(0, top - 0.15f, -0.05f), 0.18f, 0.52f, 0.52f, 0.05f, Upper * 0.35f),
            .. extras,
        ];
        if (Laces is { } laces) pieces.AddRange(new[] { 0.72f,
            1.02f }.Select(z => Limb(new(-0.3f, 1.42f - z * 0.3f, z), new(0.3f, 1.42f - z * 0.3f, z), 0.1f, 0.1f, laces)));
        return new(new Part("Boot", Vector3.Zero, Moved(new(0, Lift, 0), Join([.. pieces]))));
    }
}
