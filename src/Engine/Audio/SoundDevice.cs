using System.Runtime.InteropServices;
using Raylib_cs;

namespace Scamper.Engine;

/// <summary>Where the mixer is heard. A thread of its own keeps up to two blocks ahead of the device, so that sound goes on while the game is busy,
/// and also while memory is cleaned up, which stops every thread of ours.</summary>
internal static unsafe class SoundDevice
{
    /// <summary>Frames in a block, 32 ms. More would be heard as a delay, fewer would run out in a long pause.</summary>
    const int Block = 1536;

    static Thread? feeder;

    public static bool IsOpen { get; private set; }

    /// <summary>Without a device everything plays silently.</summary>
    public static void Open()
    {
        if (OperatingSystem.IsLinux()) Hush();
        Raylib.InitAudioDevice();
        IsOpen = Raylib.IsAudioDeviceReady();
        if (!IsOpen)
        {
            EngineLog.Info("There is no sound device; the game is silent.");
            return;
        }
        feeder = new(Feed) { IsBackground = true, Name = "sound", Priority = ThreadPriority.Highest };
        feeder.Start();
    }

    public static void Close()
    {
        if (!IsOpen) return;
        IsOpen = false;
        feeder?.Join();
        Raylib.CloseAudioDevice();
    }

    /// <summary>Where there is no device, the system's library would write pages of complaints.</summary>
    static void Hush()
    {
        if (NativeLibrary.TryLoad("libasound.so.2", out var library) && NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var address))
            _ = ((delegate* unmanaged<delegate* unmanaged<void>, int>)address)(&Ignore);
    }

    [UnmanagedCallersOnly]
    static void Ignore() { }

    static void Feed()
    {
        Raylib.SetAudioStreamBufferSizeDefault(Block);
        var stream = Raylib.LoadAudioStream(Mixer.Rate, 32, 2);
        // What stands in the middle is played at eleven sixteenths of its loudness.
        Raylib.SetAudioStreamVolume(stream, 16 / 11f);
        Raylib.PlayAudioStream(stream);
        var frames = new Vector2[Block];
        while (IsOpen)
        {
            if (!Raylib.IsAudioStreamProcessed(stream))
            {
                Thread.Sleep(2);
                continue;
            }
            Mixer.Render(frames);
            fixed (Vector2* block = frames) Raylib.UpdateAudioStream(stream, block, Block);
        }
        Raylib.UnloadAudioStream(stream);
    }
}
