using System.Runtime.InteropServices;
using Raylib_cs;

namespace Scamper.Engine;

/// <summary>The audio output. A thread of its own mixes up to two blocks ahead, so that sound survives a long frame or a garbage collection.</summary>
internal static unsafe class SoundDevice
{
    /// <summary>Sample frames in a block, 32 ms. More would add audible latency; fewer would underrun in a long pause.</summary>
    const int Block = 1536;

    static Thread? feeder;

    public static bool IsOpen { get; private set; }

    /// <summary>Without a device everything plays silently.</summary>
    public static void Open()
    {
        if (OperatingSystem.IsLinux()) SilenceAlsaErrors();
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

    /// <summary>Silences ALSA's error output, which runs to pages where there is no device.</summary>
    static void SilenceAlsaErrors()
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
        // Undoes the library's pan law, which plays the centre at 11/16.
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
