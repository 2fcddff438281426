namespace Scamper.Game.UIKit;

/// <summary>The rules for screens whose shape is not the canvas's.</summary>
public static class ScreenShape
{
    /// <summary>Whether a screen with this ratio of its long side to its short one is a tablet.</summary>
    public static bool IsTablet(float ratio) => ratio is >= 1.3f and < 1.7f;

    /// <summary>The scale that stretches a panel along the direction in which a screen exceeds the canvas.</summary>
    public static Vector3 StretchFor(Vector2 screen)
    {
        float across = Canvas.ScreenSize.X / screen.X, down = Canvas.ScreenSize.Y / screen.Y;
        var scale = across > down ? new Vector3(1, across / down, 1) : new Vector3(down / across, 1, 1);
        EngineLog.Info($"UI缩放比例为：{scale}({across}/{down})");
        return scale;
    }
}
