using Raylib_cs;

namespace Scamper.Engine;

/// <summary>The part of the window that the game fills: portrait, as large as fits, in the middle.</summary>
internal static class Viewport
{
    // In pixels of the window: left, bottom, width and height of the part that is drawn in.
    static (int Left, int Bottom, int Width, int Height) entered;

    /// <summary>Pixels of the window for one canvas unit.</summary>
    public static float Scale { get; private set; } = 1;

    /// <summary>In pixels of the window, from its lower left corner.</summary>
    public static int Left { get; private set; }

    public static int Bottom { get; private set; }
    public static int Width { get; private set; }
    public static int Height { get; private set; }

    public static void Fit(int windowWidth, int windowHeight)
    {
        Scale = MathF.Max(0.01f, MathF.Min(windowWidth / Canvas.ScreenSize.X, windowHeight / Canvas.ScreenSize.Y));
        Width = (int)MathF.Round(Canvas.ScreenSize.X * Scale);
        Height = (int)MathF.Round(Canvas.ScreenSize.Y * Scale);
        (Left, Bottom) = ((windowWidth - Width) / 2, (windowHeight - Height) / 2);
    }

    /// <summary>Sets viewport and scissor to a part of the picture: left, bottom, width and height, each from 0 to 1.</summary>
    public static void Enter(Vector4 part)
    {
        Rlgl.DrawRenderBatchActive();
        int left = Left + (int)(part.X * Width), bottom = Bottom + (int)(part.Y * Height);
        int width = (int)(part.Z * Width), height = (int)(part.W * Height);
        entered = (left, bottom, width, height);
        Rlgl.Viewport(left, bottom, width, height);
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(left, bottom, width, height);
    }

    /// <summary>Sets the scissor to a rectangle of the canvas, within the current viewport.</summary>
    public static void Clip(Vector2 low, Vector2 high)
    {
        Rlgl.DrawRenderBatchActive();
        var (from, to) = (Pixel(low), Pixel(Vector2.Max(low, high)));
        Rlgl.Scissor((int)from.X, (int)from.Y, (int)(to.X - from.X), (int)(to.Y - from.Y));

        static Vector2 Pixel(Vector2 place)
        {
            var share = Vector2.Clamp(place / Canvas.ScreenSize + new Vector2(0.5f), Vector2.Zero, Vector2.One);
            return new(entered.Left + MathF.Round(share.X * entered.Width), entered.Bottom + MathF.Round(share.Y * entered.Height));
        }
    }

    public static void Leave()
    {
        Rlgl.DrawRenderBatchActive();
        Rlgl.DisableScissorTest();
        Rlgl.Viewport(0, 0, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
    }

    /// <summary>From a pixel of the window, counted from its upper left corner, to canvas units from the lower left corner of the picture.</summary>
    public static Vector2 ToCanvas(Vector2 pixel, int windowHeight) => new Vector2(pixel.X - Left, windowHeight - pixel.Y - Bottom) / Scale;
}
