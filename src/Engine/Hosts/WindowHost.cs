using Raylib_cs;

namespace Scamper.Engine;

/// <summary>Runs a game in a window: at most 60 frames a second, each stepped and then drawn.</summary>
public static class WindowHost
{
    /// <summary>Returns when the window has been closed.</summary>
    public static void Run(GameSetup setup)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.Msaa4xHint);
        Raylib.InitWindow(540, 960, setup.Title);
        if (!Raylib.IsWindowReady()) throw new InvalidOperationException("There is no screen to open a window on.");
        // Escape is the back key of the game.
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetTargetFPS(60);
        SoundDevice.Open();
        setup.Begin();
        while (!Raylib.WindowShouldClose())
        {
            Frame.Step(Raylib.GetFrameTime());
            Raylib.BeginDrawing();
            Raylib.ClearBackground(Color.SkyBlue);
            Raylib.EndDrawing();
        }
        Settings.Save();
        SoundDevice.Close();
        Raylib.CloseWindow();
    }
}
