using System.Collections.Concurrent;

namespace Scamper.Game.Platform;

/// <summary>Copies the engine's errors into a file, in the editor and on the test channel, and forwards the severe ones to a sender.</summary>
public sealed class UILogCollect : Component
{
    const string RotatedKey = "log_version_iiiii", Separator = "--------------";

    static readonly string[] listeners = ["stackoverflowexception", "outofmemoryexception", "platformnotsupportedexception", "androidjavaexception"];
    static readonly string[] SuspectTraces = ["Null", "Miss", "Exception"];

    public static UILogCollect? Instance;

    // Log lines can come from any thread; they are handled on the main one.
    readonly ConcurrentQueue<(string Text, string Stack, LogKind Kind)> lines = new();
    Action<string>? Send;
    bool needCollect;

    /// <summary>The folder of "log.txt" and its backups.</summary>
    public static string Folder => Path.Combine(BaseFolder, $"{GameDataManager.getVali(G_DataType.GAME_APP_ID)}");

    static string BaseFolder => Device.IsEditor
        ? PathConfig.getDirPath(ConfigType.IMAGE)
        : Path.Combine(Folders.Data, Device.Platform == DevicePlatform.Android ? "mnt/sdcard/apxLog/" : "");

    public void SetSender(Action<string>? __Send) => Send = __Send;

    public void ParseLog(string condition, string stackTrace, LogKind type)
    {
        var message = condition + "=>" + stackTrace;
        if (Array.Exists(listeners, keyword => message.Contains(keyword, StringComparison.OrdinalIgnoreCase))) Send?.Invoke(message);
        if (needCollect && (type == LogKind.Error || Array.Exists(SuspectTraces, stackTrace.Contains)))
            WriteToFile(condition + Separator + stackTrace + Separator);
    }

    public void WriteToFile(string message)
    {
        if (message.Length == 0) return;
        try
        {
            var file = Path.Combine(Directory.CreateDirectory(Folder).FullName, "log.txt");
            if (PlayerUtils.GetInt(RotatedKey, 0) == 0) Rotate(file);
            File.AppendAllText(file, $"{message}{Clock.Now}\n\n");
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // Logging this failure would only bring it back here.
        }
    }

    protected override void OnCreated() => Instance = this;

    protected override void OnStarted()
    {
        needCollect = Device.IsEditor || GameDataManager.getValstr(G_DataType.Channel_ID) == Constants.TestChannel;
        EngineLog.Written += Enqueue;
    }

    protected override void OnLateUpdate()
    {
        // Lines that are logged during this loop wait for the next frame.
        for (var left = lines.Count; left > 0 && lines.TryDequeue(out var line); left--) ParseLog(line.Text, line.Stack, line.Kind);
    }

    protected override void OnDestroyed() => EngineLog.Written -= Enqueue;

    void Enqueue(string text, string stack, LogKind kind)
    {
        if (needCollect || Send is not null) lines.Enqueue((text, stack, kind));
    }

    static void Rotate(string file)
    {
        var backups = Enumerable.Range(0, int.MaxValue).Select(number => Path.Combine(Folder, $"log_back_{number}.txt"));
        if (File.Exists(file)) File.Move(file, backups.First(backup => !File.Exists(backup)));
        PlayerUtils.Save(RotatedKey, 1);
    }
}
