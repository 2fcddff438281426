/*
 * A fence and a signpost, made by placing three small builders: Picket and Rail for the fence,
 * Arrow for the boards.
 */
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

/// <summary>What somebody has put up beside the road.</summary>
static class Woodwork
{
    static readonly Vector3 Wood = Rgb(0xB97A48), PaleWood = Rgb(0xE0AC6E), White = Rgb(0xFFFDF6);

    /// <summary>One length of a fence along the road. Lengths of 30 join without a gap.</summary>
    [Model(Triangles = 380)]
    public static Shape Fence() => Join(
        Picket(-7.5f, 2), Picket(7.5f, -3),
        Rail(6.2f, 0.6f), Rail(3, -0.4f));

    /// <summary>Two boards that disagree.</summary>
    [Model(Triangles = 640)]
    public static Shape Signpost() => Join(
        Turned(new(0, 0, -3), Vector3.Zero, Limb(new(0, 0, 0), new(0, 15, 0), 0.95f, 0.8f, Wood)),
        Turned(new(0, 12, 4), new(0, 12.5f, 0), Arrow(new(0.6f, 12.5f, -1), 1, Rgb(0xFFCB3D))),
        Turned(new(0, -8, -5), new(0, 8.2f, 0), Arrow(new(0.2f, 8.2f, -1), -1, Rgb(0x58B8F0))));

    /// <summary>
    /// The post turns about its own foot, so a lean along the road never lifts it off its place.
    /// </summary>
    static Shape Picket(float z, float lean) =>
        Turned(new(lean, 0, 0), new(0, 0, z), Blend(0.4f, Limb(new(0, 0, z), new(0, 7.4f, z), 0.95f, 0.85f, White), Sphere(new(0, 8.6f, z), 1.1f, White)));

    /// <summary>
    /// Two halves, the rear one moved by half the sag: Rail(6.2, 0.6) has them at 6.5 and 6.2. Each
    /// reaches 7.6 from its middle, so lengths set 30 apart overlap by 0.2.
    /// </summary>
    static Shape Rail(float y, float sag) => Blend(0.5f,
        Box(new(0.9f, y + sag * 0.5f, -7.5f), new(0.35f, 0.75f, 7.6f), 0.3f, White),
        Box(new(0.9f, y, 7.5f), new(0.35f, 0.75f, 7.6f), 0.3f, White));

    /// <summary>
    /// Way is 1 or -1 and mirrors the board. The tip is a square stood on its corner, and the
    /// stripe colours just the face towards -z.
    /// </summary>
    static Shape Arrow(Vector3 middle, float way, Vector3 colour) => Paint(
        Blend(0.15f,
            Box(middle - new Vector3(way, 0, 0), new(4.2f, 1.5f, 0.5f), 0.4f, PaleWood),
            Turned(new(0, 0, 45), middle + new Vector3(way * 3, 0, 0), Box(middle + new Vector3(way * 3, 0, 0), new(1.65f, 1.65f, 0.5f), 0.4f, PaleWood))),
        Box(middle - new Vector3(way * 0.6f, 0, 0.5f), new(3, 0.5f, 0.6f), 0, colour));
}
