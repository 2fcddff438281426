namespace Scamper.Game;

static class Program
{
    const int FramesPerPicture = 30;

    static int Main(string[] arguments)
    {
        try
        {
            return Play(new Options(arguments));
        }
        catch (Exception failure) when (failure is UsageException or PlatformNotSupportedException or IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine(failure.Message);
            return failure is UsageException ? 2 : 1;
        }
    }

    static int Play(Options options)
    {
        EngineLog.IsVerbose = options.IsVerbose;
        using var host = new WindowHost(Launch.Setup(scene: options.Scene, run: options.Run, phone: options.Phone));
        for (var frame = 0; host.Step(); frame++)
            if (options.Picture is { } file && frame % FramesPerPicture == 0) host.SavePicture(file);
        return Application.ExitCode ?? 0;
    }
}
