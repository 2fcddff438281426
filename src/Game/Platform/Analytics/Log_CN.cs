/*
 * Calls the Java log class by method name, so a setter name given to CallMethod must exist there.
 * The typed operations of ILog stay empty here. Until doInitLog has set mLogJavaCls, the other
 * calls do nothing.
 */
namespace Scamper.Game.Platform;

/// <summary>Forwards analytics records to the Java log API. Without the operations SDK it drops them.</summary>
public sealed class Log_CN : ILog
{
    JavaClass? mLogJavaCls;

    public override void doInitLog()
    {
        if (VantoroManager.instance.vantoroSDK.GetSDKJavaClass() is null) return;
        mLogJavaCls = JavaBridge.GetClass(Constants.LogApi);
        Log.d("mLogJavaCls:" + mLogJavaCls);
    }

    /// <summary>
    /// Java receives the enum's number, 8 for a page jump, so renumbering LogType changes what is
    /// sent.
    /// </summary>
    public override void InitLog(LogType type) => mLogJavaCls?.Call("initLogT", (int)type);

    public override void SendLog(LogType type) => mLogJavaCls?.Call("sendLogT", (int)type, "OnSendLogResult");

    public override void CallMethod(string method, float param) => mLogJavaCls?.Call(method, param);

    public override void CallMethod(string method, int param) => mLogJavaCls?.Call(method, param);

    public override void CallMethod(string method, string param) => mLogJavaCls?.Call(method, [param]);
}
