namespace Scamper.Game.Platform.KRVSDKLOG;

/// <summary>The overseas layer's seam to the log SDK. A record is opened, filled by named setters and sent.</summary>
public abstract class ILog
{
    public virtual void Init() { }

    public virtual void InitLog(int logType) { }

    public virtual void SendLog(int logType) { }

    /// <param name="setter">The Java method, such as "setDeathScore".</param>
    public virtual void Set(string setter, object value) { }
}

public sealed class Log_Editor : ILog;

/// <summary>Without the Java log class every step is skipped.</summary>
public sealed class Log_CN : ILog
{
    JavaClass? mJava;

    public override void Init() => mJava = JavaBridge.GetClass(Constants.LogApi);

    public override void InitLog(int logType) => mJava?.Call("initLogT", logType);

    public override void SendLog(int logType) => mJava?.Call("sendLog", logType);

    public override void Set(string setter, object value) => mJava?.Call(setter, value);
}
