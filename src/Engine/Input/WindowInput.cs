using Raylib_cs;

namespace Scamper.Engine;

/// <summary>Reports what happened at the window since the last frame.</summary>
internal static class WindowInput
{
    static readonly (Key Key, KeyboardKey Code)[] Codes =
        [.. Enum.GetValues<Key>().Select(key => (key, Enum.Parse<KeyboardKey>(key.ToString())))];

    public static void Read()
    {
        var position = PictureArea.ToCanvas(Raylib.GetMousePosition(), Raylib.GetScreenHeight());
        if (Raylib.GetMouseDelta() != Vector2.Zero) Inputs.Report(InputReport.Kind.Move, 0, position);
        if (Raylib.IsMouseButtonPressed(MouseButton.Left)) Inputs.Report(InputReport.Kind.Press, 0, position);
        if (Raylib.IsMouseButtonReleased(MouseButton.Left)) Inputs.Report(InputReport.Kind.Release, 0, position);
        if (Raylib.GetMouseWheelMove() is var notches and not 0) Inputs.Report(InputReport.Kind.Wheel, 0, new(0, notches));
        foreach (var (key, code) in Codes)
        {
            // A held key types again and again, but goes down once.
            if (Raylib.IsKeyPressed(code)) Inputs.Report(InputReport.Kind.KeyDown, (int)key);
            if (Raylib.IsKeyReleased(code)) Inputs.Report(InputReport.Kind.KeyUp, (int)key);
        }
        if (Raylib.IsKeyPressed(KeyboardKey.Backspace) || Raylib.IsKeyPressedRepeat(KeyboardKey.Backspace)) Inputs.Report(InputReport.Kind.Type, '\b');
        while (Raylib.GetCharPressed() is var letter and > 0) Inputs.Report(InputReport.Kind.Type, letter);
    }
}
