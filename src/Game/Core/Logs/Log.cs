/*
 * Passes messages to EngineLog when the flag of their level is on. Start sets the three static
 * flags from app data through SetPrintLogTypes, and d, w and e test them on each call.
 */
namespace Scamper.Game.Core;

/// <summary>The log of the meta-game. It is silent unless the build turns it on, as in <c>-p:LogLevels=7</c>,
/// or <see cref="SetPrintLogTypes"/> is called.</summary>
public sealed class Log : Component
{
    public static bool isShownDebug, isShownWarning, isShowError;

    /// <summary>
    /// Replaces all three flags at once: 5 (4 + 1) turns errors and debug on and warnings off.
    /// </summary>
    public static void SetPrintLogTypes(PrintLogLevel type)
    {
        isShownDebug = type.HasFlag(PrintLogLevel.Debug);
        isShownWarning = type.HasFlag(PrintLogLevel.Warining);
        isShowError = type.HasFlag(PrintLogLevel.Error);
    }

    public static void d(string message)
    {
        if (isShownDebug) EngineLog.Info(message);
    }

    public static void w(string message)
    {
        if (isShownWarning) EngineLog.Warning(message);
    }

    public static void e(string message)
    {
        if (isShowError) EngineLog.Error(message);
    }

    public static void e(Exception? exception)
    {
        if (isShowError && exception is not null) EngineLog.Error(exception.ToString());
    }

    protected override void OnCreated() => Owner.Survives = true;

    [GameStart]
    internal static void Start()
    {
        // A missing or unreadable value leaves levels at 0, so all three flags go off.
        _ = int.TryParse(AppContext.GetData("Scamper.LogLevels") as string, out var levels);
        SetPrintLogTypes((PrintLogLevel)levels);
    }
}

[Flags]
public enum PrintLogLevel { NONE = 0, Debug = 1, Warining = 2, Error = 4, ALL = 7 }
