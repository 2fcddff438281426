using System.Runtime.InteropServices;
using Raylib_cs;

namespace Scamper.Engine;

/// <summary>The input method of Windows. One for Chinese takes the letter keys for itself, so that the game would not hear of them.</summary>
static partial class InputMethod
{
    /// <summary>Windows' flag that gives a window the input method of the user's choice.</summary>
    const uint Default = 0x10;

    static (nint Window, bool IsOn) set;

    /// <summary>Call it before each frame. The input method is on only while the player types into a field.</summary>
    public static unsafe void Switch(bool on)
    {
        if (!OperatingSystem.IsWindows()) return;
        var wanted = ((nint)Raylib.GetWindowHandle(), on);
        if (set == wanted) return;
        set = wanted;
        _ = AssociateContext(set.Window, 0, on ? Default : 0);
    }

    [LibraryImport("imm32.dll", EntryPoint = "ImmAssociateContextEx")]
    private static partial int AssociateContext(nint window, nint context, uint flags);
}
