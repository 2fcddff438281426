/*
 * Sends the module's log lines to the platform's SDK when useSDKLog is set, and to the engine's
 * log otherwise.
 */
namespace Scamper.Game.Ads;

/// <summary>The module's log. Only formatted errors are written while it is closed.</summary>
public static class LogHelper
{
    public static bool openLog, useSDKLog;

    public static void logI(string text)
    {
        if (openLog) Write(text, EngineLog.Info);
    }

    public static void logE(string text)
    {
        if (openLog) Write(text, EngineLog.Error);
    }

    /// <summary>
    /// A call with the text alone binds to the overload above, so it stays silent while openLog is
    /// false.
    /// </summary>
    public static void logE(string format, params object[] args) => Write(string.Format(format, args), EngineLog.Error);

    static void Write(string text, Action<string> engineLog) => (useSDKLog ? PlatManager.CurrentPlat.log : engineLog)(text);

    [GameStart]
    internal static void Reset() => openLog = useSDKLog = false;
}
