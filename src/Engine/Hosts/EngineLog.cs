using System.Runtime.InteropServices;

namespace Scamper.Engine;

public enum LogKind { Information, Warning, Error }

/// <summary>The developer's log. It goes to standard error and to the listeners of <see cref="Written"/>.</summary>
public static partial class EngineLog
{
    /// <summary>Windows' number for a message box with an error icon.</summary>
    const uint ErrorIcon = 0x10;

    static readonly Lock Gate = new();
    static readonly HashSet<string> Told = [];
    [ThreadStatic] static bool telling;

    /// <summary>Raised for every line, with its text, stack trace and kind. Lines written by a listener are not raised again. Lines can come from loader
    /// threads, but only one at a time.</summary>
    public static event Action<string, string, LogKind>? Written;

    /// <summary>Whether the console shows information too, and not only warnings and errors.</summary>
    public static bool IsVerbose { get; set; }

    /// <summary>Lets the console show Chinese, which Windows would write as question marks. A console that refuses stays as it is.</summary>
    public static void UseUtf8()
    {
        try
        {
            if (OperatingSystem.IsWindows()) Console.OutputEncoding = System.Text.Encoding.UTF8;
        }
        catch (IOException)
        {
        }
    }

    public static void Info(string text) => Write(text, "", LogKind.Information);

    public static void Warning(string text) => Write(text, "", LogKind.Warning);

    public static void Error(string text) => Write(text, "", LogKind.Error);

    /// <summary>Why the program ends. Windows also shows it in a message box, since a published game has no console there.</summary>
    public static void Fatal(string text)
    {
        Error(text);
        if (OperatingSystem.IsWindows()) _ = ShowMessage(0, text, null, ErrorIcon);
    }

    /// <summary>An error that the game would meet again and again, such as missing content: it is written only the first time.</summary>
    public static void ErrorOnce(string text)
    {
        if (IsNew(text)) Error(text);
    }

    /// <summary>The same for a warning.</summary>
    public static void WarningOnce(string text)
    {
        if (IsNew(text)) Warning(text);
    }

    /// <summary>A callback of an object has failed; the game goes on.</summary>
    public static void Failure(object where, Exception failure)
    {
        // Reflection wraps the real exception.
        var cause = failure is System.Reflection.TargetInvocationException { InnerException: { } inner } ? inner : failure;
        Write($"{where}: {cause.GetType().Name}: {cause.Message}", cause.StackTrace ?? "", LogKind.Error);
    }

    static bool IsNew(string text)
    {
        lock (Gate) return Told.Add(text);
    }

    static void Write(string text, string stack, LogKind kind)
    {
        if (IsVerbose || kind != LogKind.Information) Console.Error.WriteLine(stack.Length == 0 ? text : $"{text}\n{stack}");
        if (telling) return;
        telling = true;
        try
        {
            lock (Gate) Written?.Invoke(text, stack, kind);
        }
        catch (Exception failure)
        {
            Console.Error.WriteLine($"A listener to the log has failed: {failure}");
        }
        finally
        {
            telling = false;
        }
    }

    [LibraryImport("user32.dll", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int ShowMessage(nint owner, string text, string? title, uint kind);

    [GameStart]
    internal static void Reset()
    {
        Written = null;
        Told.Clear();
    }
}
