using Scamper.Game.Tools;

namespace Scamper.Game;

static class Program
{
    const int FramesPerPicture = 30;

    static int Main(string[] arguments)
    {
        EngineLog.UseUtf8();
        try
        {
            return Play(new Options(arguments));
        }
        catch (UsageException failure)
        {
            Console.Error.WriteLine(failure.Message);
            return 2;
        }
        catch (DataFolderInUseException)
        {
            EngineLog.Fatal("游戏已经在运行，请回到它的窗口继续玩。");
            return 1;
        }
        catch (Exception failure) when (failure is PlatformNotSupportedException or IOException or UnauthorizedAccessException)
        {
            EngineLog.Fatal(failure.Message);
            return 1;
        }
    }

    static int Play(Options options)
    {
        EngineLog.IsVerbose = options.IsVerbose;
        if (options.Album is { } album) PanelCommands.WriteAlbum(options.Views, options.Phone, album);
        else if (options.Views is [var view]) PanelCommands.Show(view, options.Phone, host => Run(host, options.Picture));
        else if (options.Road is { } road) TemporaryFolder.Use(folder =>
        {
            using var host = new WindowHost(Launch.Empty(folder) with { Start = () => RoadView.Show(road) });
            Run(host, options.Picture);
        });
        else
        {
            if (options.Scene is null) Launch.ParseClipsEarly();
            var setup = Launch.Setup(scene: options.Scene, run: options.Run, phone: options.Phone);
            using var host = new WindowHost(options is { Scene: null, Run: null } ? setup.WithFilm() : setup);
            if (options.HasOverlay) Content.Load<Template>("Tools/Overlay")?.Copy();
            Run(host, options.Picture);
        }
        return Application.ExitCode ?? 0;
    }

    static void Run(WindowHost host, string? picture)
    {
        for (var frame = 0; host.Step(); frame++)
            if (picture is not null && frame % FramesPerPicture == 0) host.SavePicture(picture);
    }
}
