using System.Diagnostics;
using System.Runtime;
using Raylib_cs;
using SkiaSharp;

namespace Scamper.Engine;

/// <summary>Runs a game in a window: at most 60 frames a second, each stepped and then drawn. One window can be open at a time.</summary>
public sealed class WindowHost : IDisposable
{
    /// <summary>How long a game that is loading works between two pictures.</summary>
    static readonly TimeSpan LoadingSlice = TimeSpan.FromMilliseconds(35);

    readonly HashSet<string> wantedPictures = [];
    bool hadFocus;
    double skipped;

    /// <param name="height">In pixels; the width follows. 0 takes what the screen has room for.</param>
    public WindowHost(GameSetup setup, int height = 0)
    {
        // The runtime records which methods a start compiles, and at the next start compiles them ahead on another core.
        ProfileOptimization.SetProfileRoot(AppContext.BaseDirectory);
        ProfileOptimization.StartProfile("start.jit");
        Screen.Open(setup.Title, height);
        MouseClicks.Listen();
        // Escape is the back key of the game.
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetTargetFPS(60);
        SoundDevice.Open();
        GpuResources.Open();
        Viewport.Fit(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        Restart(setup);
        if (setup.Icon is { } path && Content.Load<Picture>(path) is { } icon) Screen.SetIcon(icon);
    }

    /// <summary>Raised after every frame that is drawn, with its seconds.</summary>
    internal static event Action<float>? Drawn;

    /// <summary>Starts a fresh game in the same window.</summary>
    public void Restart(GameSetup setup)
    {
        skipped = 0;
        GpuResources.Clear();
        setup.Begin();
        var steady = Clock.Steady;
        Clock.Steady = () => steady() + skipped;
    }

    /// <summary>Steps one frame without input, drawing or waiting. Real time passes with it.</summary>
    public void Skip()
    {
        skipped += HeadlessHost.FrameTime;
        Scenes.FinishReading();
        Frame.Step(HeadlessHost.FrameTime);
        DiskQueue.Finish();
    }

    /// <summary>Steps and draws one frame; false once the player has closed the window or the game has quit.</summary>
    public bool Step() => Step(Raylib.GetFrameTime());

    /// <summary>The same, for a frame of that many seconds.</summary>
    public bool Step(float seconds)
    {
        if (Raylib.WindowShouldClose() || Application.ExitCode is not null) return false;
        AppFocus.Set(IsAway());
        // A game that nobody sees stands still and is silent, whatever it is doing.
        Mixer.IsPaused = Raylib.IsWindowMinimized();
        if (Mixer.IsPaused)
        {
            Raylib.WaitTime(0.05);
            Raylib.PollInputEvents();
            return true;
        }
        WindowInput.Read();
        var start = Stopwatch.GetTimestamp();
        Frame.Step(seconds);
        while (Application.IsLoading && Stopwatch.GetElapsedTime(start) < LoadingSlice) Frame.Step(0);
        Draw();
        Drawn?.Invoke(seconds);
        return true;
    }

    /// <summary>Writes the next frame to a .png file, which appears there whole.</summary>
    public void SavePicture(string file) => wantedPictures.Add(file);

    public void Dispose()
    {
        AppFocus.Set(true);
        Settings.FlushAsync();
        Settings.Save();
        SoundDevice.Close();
        GpuResources.Close();
        Raylib.CloseWindow();
        DiskQueue.Finish();
    }

    internal void Draw()
    {
        Viewport.Fit(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        GpuResources.Tidy();
        DrawList.Calls = 0;
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Color.Black);
        SceneDrawer.Draw();
        PanelPainter.Paint();
        CanvasProjection.Begin(new(0, 0, 1, 1));
        DebugLines.Draw(Camera.Main);
        ScreenTint.DrawAll();
        CanvasProjection.End();
        // The first picture takes long to draw, so the window appears only once it is ready.
        if (Raylib.IsWindowHidden()) Screen.Show();
        foreach (var file in wantedPictures) Save(file);
        wantedPictures.Clear();
        Raylib.EndDrawing();
    }

    /// <summary>Some screens, virtual ones above all, never give a window the focus: only one that had it can lose it.</summary>
    bool IsAway()
    {
        var focused = (bool)Raylib.IsWindowFocused();
        hadFocus |= focused;
        return Raylib.IsWindowMinimized() || hadFocus && !focused;
    }

    static unsafe void Save(string file)
    {
        Rlgl.DrawRenderBatchActive();
        int width = Raylib.GetRenderWidth(), height = Raylib.GetRenderHeight();
        var pixels = Rlgl.ReadScreenPixels(width, height);
        using var picture = SKImage.FromPixels(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque), (nint)pixels);
        using var encoded = picture.Encode(SKEncodedImageFormat.Png, 100);
        Raylib.MemFree(pixels);
        try
        {
            SafeFile.Write(file, encoded.ToArray());
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException && File.Exists(file))
        {
            // On Windows a viewer can hold the last picture open.
            EngineLog.ErrorOnce($"{file} stays as it is, since another program uses it: {failure.Message}");
        }
    }
}
