using Scamper.Game;
using Scamper.Studio.Playing;

namespace Scamper.Studio.Editing;

/// <summary>Runs a command of the studio in an empty game.</summary>
public static class Command
{
    /// <param name="dataFolder">Where the command's files are to stay; without one, in a temporary folder.</param>
    /// <returns>The exit status: 1 after a refusal or an error line.</returns>
    public static int Run(Action command, string? dataFolder = null)
    {
        using var sandbox = new Sandbox();
        sandbox.Start(folder => Launch.Empty(dataFolder ?? folder));
        try
        {
            command();
        }
        catch (Exception failure) when (failure is UsageException or IOException or UnauthorizedAccessException)
        {
            EngineLog.Error(failure.Message);
        }
        return sandbox.Errors.Count == 0 ? 0 : 1;
    }
}
