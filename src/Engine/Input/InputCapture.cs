namespace Scamper.Engine;

/// <summary>Gives pointer and keys to one modal object. While it is active, <see cref="Pointer"/> and <see cref="Keys"/> report nothing, and a key
/// or finger that was down meanwhile stays hidden until it is released. Widgets still get touches, so the object must cover the screen.</summary>
public static class InputCapture
{
    /// <summary>The object that has the input. The capture ends when it is deactivated or destroyed.</summary>
    public static SceneObject? Holder { get; set; }

    public static bool IsActive => Holder.Alive() && Holder.ActiveInTree;

    /// <summary>Whether a key went down in this frame, as the holder sees it.</summary>
    public static bool KeyDown(Key key) => Keys.DownForCapture(key);

    [GameStart]
    internal static void Reset() => Holder = null;
}
