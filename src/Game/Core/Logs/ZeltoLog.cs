/*
 * Joins any objects into one line of text and hands it to EngineLog. Log and Error both go through
 * Write, which fills the one static builder and adds the time. Append and AppendArray call each
 * other to unfold nested arrays. Because the builder is shared, calls must come one at a time.
 */
using System.Collections;
using System.Text;

namespace Scamper.Game.Core;

/// <summary>The log of the gameplay code: any objects, followed by the game time.</summary>
public static class ZeltoLog
{
    static readonly StringBuilder strBuild = new();

    /// <summary>On unless the build turns it off with <c>-p:RoadLog=false</c>.</summary>
    public static bool isOpen;

    public static void Log(params object?[] args) => Write(ZeltoLogLevel.Log, args);

    public static void Error(params object?[] args) => Write(ZeltoLogLevel.Error, args);

    static void Write(ZeltoLogLevel level, object?[] args)
    {
        if (!isOpen || args.Length == 0) return;
        strBuild.Clear();
        foreach (var arg in args) Append(arg, 1);
        var message = strBuild.Append("[时间: ").Append(Clock.Time).Append(']').ToString();
        switch (level)
        {
            case ZeltoLogLevel.Log: EngineLog.Info(message); break;
            case ZeltoLogLevel.Warning: EngineLog.Warning(message); break;
            case ZeltoLogLevel.Error: EngineLog.Error(message); break;
        }
    }

    static void Append(object? item, int depth)
    {
        strBuild.Append(" [");
        if (item is Array array) AppendArray(array, depth);
        else strBuild.Append(item ?? "Null");
        strBuild.Append("] ");
    }

    /// <summary>
    /// Depth counts the nesting from 1: new[] { 1, 2 } as an argument gives " [Array1[ [1] , [2] ]]
    /// ", and an array inside it would begin with Array2.
    /// </summary>
    static void AppendArray(IList array, int depth)
    {
        strBuild.Append("Array").Append(depth).Append('[');
        for (var i = 0; i < array.Count; i++)
        {
            if (i > 0) strBuild.Append(',');
            Append(array[i], depth + 1);
        }
        strBuild.Append(']');
    }

    /// <summary>
    /// TryGetSwitch returns false for a switch that is not set, which counts as on.
    /// </summary>
    [GameStart]
    internal static void Start() => isOpen = !AppContext.TryGetSwitch("Scamper.RoadLog", out var on) || on;
}

public enum ZeltoLogLevel { Log, Warning, Error }
