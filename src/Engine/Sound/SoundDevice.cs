using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Scamper.Engine;

/// <summary>Where the mixer is heard. The device asks for more from a thread of its own, so sound goes on while the game is busy.</summary>
internal static unsafe class SoundDevice
{
    public static bool IsOpen { get; private set; }

    /// <summary>Without a device everything plays silently.</summary>
    public static void Open()
    {
        Raylib.InitAudioDevice();
        IsOpen = Raylib.IsAudioDeviceReady();
        if (!IsOpen)
        {
            EngineLog.Info("There is no sound device; the game is silent.");
            return;
        }
        var stream = Raylib.LoadAudioStream(Mixer.Rate, 32, 2);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
    }

    public static void Close()
    {
        if (IsOpen) Raylib.CloseAudioDevice();
        IsOpen = false;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* buffer, uint frames) => Mixer.Render(new((Vector2*)buffer, (int)frames));
}
