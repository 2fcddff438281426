using static Scamper.Studio.Cast.Dyes;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Cast;

/// <summary>What makes a ball of clay look at you.</summary>
static class Faces
{
    /// <summary>Two eyes that lie on a head, with their colour, a dark middle and a spark of light.</summary>
    /// <param name="lids">Half-closed lids in this colour, for one who looks down on others.</param>
    public static Shape Eyes(Shape head, float x, float y, float size, Vector3 iris, Vector3? lids = null)
    {
        var at = Front(head, x, y) - new Vector3(0, 0, 0.16f * size);
        var look = new Vector3(at.X - 0.1f * size, at.Y - 0.03f * size, at.Z + 0.3f * size);
        var open = Paint(
            Ball(at, new Vector3(0.5f, 0.7f, 0.38f) * size, White),
            Ball(look, new Vector3(0.34f, 0.5f, 0.5f) * size, iris),
            Ball(look + new Vector3(0, 0.02f, 0) * size, new Vector3(0.25f, 0.38f, 0.5f) * size, Ink),
            Ball(look + new Vector3(-0.12f, 0.2f, 0) * size, new Vector3(0.12f, 0.15f, 0.5f) * size, White));
        return Pair(lids is not { } colour ? open : Paint(open,
            Turned(new(0, 0, 12), at, Box(at + new Vector3(0, 1.2f, 0) * size, new Vector3(1, 0.95f, 1) * size, 0.1f, colour))));
    }

    /// <summary>A brow over each eye: raised in the middle it looks glad, lower at its inner end cross.</summary>
    public static Shape Brows(Shape head, float x, float y, float width, float inner, float middle, float outer, Vector3 colour) =>
        Pair(Rope(0.13f, colour, [.. Enumerable.Range(-3, 7).Select(i => i / 3f).Select(t =>
            Front(head, x + t * width, y + middle + t * (outer - inner) / 2 + t * t * ((outer + inner) / 2 - middle)))]));

    /// <summary>A mouth drawn on a head; its corners go up by the lift.</summary>
    public static Shape Smile(Shape head, float x, float y, float width, float lift) => Rope(0.07f, Ink,
        [.. Enumerable.Range(-4, 9).Select(i => i / 4f).Select(t => Front(head, x + t * width, y + t * t * lift))]);
}
