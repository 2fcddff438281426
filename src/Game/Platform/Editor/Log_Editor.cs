using System.Text.Json.Nodes;

namespace Scamper.Game.Platform;

/// <summary>Prints analytics records instead of sending them.</summary>
public sealed class Log_Editor : ILog
{
    JsonObject? logData;

    public override void InitLog(LogType type) => logData = [];

    public override void SendLog(LogType type) => EngineLog.Info(logData is null ? "日志信息为空?" : "sendLog : " + logData.ToJson());

    public override void CallMethod(string method, float param) => CallMethod(method, $"{param}");

    public override void CallMethod(string method, int param) => CallMethod(method, $"{param}");

    public override void CallMethod(string method, string param) => logData?[method] = param;
}
