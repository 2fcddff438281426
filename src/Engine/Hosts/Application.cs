namespace Scamper.Engine;

/// <summary>Lets the game end the program.</summary>
public static class Application
{
    /// <summary>While it is set, the window fits several frames between two pictures, so that work that is spread over frames ends sooner.</summary>
    public static bool IsLoading { get; set; }

    /// <summary>Set once the game has asked to end: the window closes after this frame.</summary>
    public static int? ExitCode { get; private set; }

    public static void Quit(int exitCode = 0) => ExitCode ??= exitCode;

    [GameStart]
    internal static void Reset()
    {
        ExitCode = null;
        IsLoading = false;
    }
}
