/*
 * Collects world-space line segments during a frame and draws them together as a flat overlay.
 * Boxes and spheres are broken down into single segments that all pass through Line into one
 * shared list. Draw then cuts each segment at the camera's near distance, projects it to canvas
 * units and empties the list, so a shape must be added again for each frame. The points it emits
 * suit the centred projection of CanvasProjection.
 */
using Raylib_cs;

namespace Scamper.Engine;

/// <summary>Lines for developers' views, drawn over the next frame and then forgotten.</summary>
public static class DebugLines
{
    static readonly List<(Vector3 From, Vector3 To, Colour Colour)> Lines = [];

    public static void Line(Vector3 from, Vector3 to, Colour colour)
    {
        if (GpuResources.Ready) Lines.Add((from, to, colour));
    }

    public static void Box(Bounds box, Colour colour) => Box(Matrix4x4.CreateScale(box.Half) * Matrix4x4.CreateTranslation(box.Centre), colour);

    /// <summary>The box from -1 to 1 along each axis, after a transformation.</summary>
    public static void Box(in Matrix4x4 place, Colour colour)
    {
        // Corners are numbered by bits, one for each axis. Joining only from a clear bit to a set
        // one gives each of the 12 edges once: corner 1 leads to 3 and 5.
        for (var corner = 0; corner < 8; corner++)
            for (var axis = 1; axis < 8; axis <<= 1)
                if ((corner & axis) == 0) Line(Vector3.Transform(Corner(corner), place), Vector3.Transform(Corner(corner | axis), place), colour);

        // Bits 5 give (1, -1, 1).
        static Vector3 Corner(int bits) => new((bits & 1) * 2 - 1, (bits & 2) - 1, (bits & 4) / 2 - 1);
    }

    public static void Sphere(Vector3 centre, float radius, Colour colour)
    {
        Circle(centre, Maths.Right * radius, Maths.Up * radius, colour);
        Circle(centre, Maths.Up * radius, Maths.Forward * radius, colour);
        Circle(centre, Maths.Forward * radius, Maths.Right * radius, colour);
    }

    /// <summary>
    /// The axes a and b must be perpendicular and equally long, or an ellipse results.
    /// </summary>
    static void Circle(Vector3 centre, Vector3 a, Vector3 b, Colour colour)
    {
        const int Sides = 24;
        var from = centre + a;
        for (var side = 1; side <= Sides; side++)
        {
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / Sides);
            var to = centre + a * cos + b * sin;
            Line(from, to, colour);
            from = to;
        }
    }

    /// <summary>Draws all lines flat, as a camera sees them.</summary>
    internal static void Draw(Camera? camera)
    {
        if (Lines.Count == 0) return;
        if (camera is not null)
        {
            Rlgl.Begin(DrawMode.Lines);
            foreach (var (from, to, colour) in Lines) Draw(camera, from, to, colour);
            Rlgl.End();
        }
        // Also runs without a camera, so that undrawn lines do not pile up.
        Lines.Clear();
    }

    static void Draw(Camera camera, Vector3 from, Vector3 to, Colour colour)
    {
        // Depths relative to the near distance; negative ones are cut. With -1 and 3, the cut lies
        // at 0.25 of the way, plus a sliver to land beyond it.
        float start = camera.ToViewport(from).Z - camera.Near, end = camera.ToViewport(to).Z - camera.Near;
        if (start < 0 && end < 0) return;
        // What lies behind the camera is cut off.
        if (start < 0) from = Maths.Lerp(from, to, start / (start - end) + 1e-4f);
        if (end < 0) to = Maths.Lerp(to, from, end / (end - start) + 1e-4f);
        Rlgl.Color4f(colour.R, colour.G, colour.B, colour.A);
        foreach (var point in (ReadOnlySpan<Vector3>)[from, to])
        {
            // Moves the origin to the centre of the canvas.
            var place = Canvas.FromWorld(point, camera) - Canvas.ScreenSize / 2;
            Rlgl.Vertex2f(place.X, place.Y);
        }
    }

    [GameStart]
    internal static void Clear() => Lines.Clear();
}
