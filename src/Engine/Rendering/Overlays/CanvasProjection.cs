using Raylib_cs;

namespace Scamper.Engine;

/// <summary>An orthographic projection in canvas units for the window library's 2D drawing: origin in the centre, y up. Colours are premultiplied by
/// alpha.</summary>
internal static class CanvasProjection
{
    /// <param name="area">The part of the picture that the canvas fills: left, bottom, width and height, each from 0 to 1.</param>
    public static void Begin(Vector4 area)
    {
        Viewport.Enter(area);
        Rlgl.MatrixMode(MatrixMode.Projection);
        Rlgl.PushMatrix();
        Rlgl.LoadIdentity();
        var half = Canvas.ScreenSize / 2;
        Rlgl.Ortho(-half.X, half.X, -half.Y, half.Y, -1, 1);
        Rlgl.MatrixMode(MatrixMode.ModelView);
        Rlgl.DisableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
    }

    public static void End()
    {
        Viewport.Leave();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.EnableBackfaceCulling();
        Rlgl.MatrixMode(MatrixMode.Projection);
        Rlgl.PopMatrix();
        Rlgl.MatrixMode(MatrixMode.ModelView);
    }

    /// <summary>Paints a rectangle with a picture, or with a plain colour where there is none.</summary>
    public static void Paint(Texture? texture, Vector2 low, Vector2 high, Colour tint)
    {
        Rlgl.SetTexture(texture?.Id ?? Rlgl.GetTextureIdDefault());
        Rlgl.Begin(DrawMode.Quads);
        Rlgl.Color4f(tint.R * tint.A, tint.G * tint.A, tint.B * tint.A, tint.A);
        Corner(low.X, low.Y, 0, 1);
        Corner(high.X, low.Y, 1, 1);
        Corner(high.X, high.Y, 1, 0);
        Corner(low.X, high.Y, 0, 0);
        Rlgl.End();
        Rlgl.SetTexture(0);

        static void Corner(float x, float y, float u, float v)
        {
            Rlgl.TexCoord2f(u, v);
            Rlgl.Vertex2f(x, y);
        }
    }
}
