using System.Runtime.CompilerServices;
using Scamper.Game.Platform.KRVSDKPAY;

namespace Scamper.Game.Platform;

public enum UPlatType { GP, IOS, CN }

/// <summary>Picks the editor or the device implementation of each overseas service at its first use, and keeps it.</summary>
public static class KRVControl
{
    public const UPlatType mPlat = UPlatType.CN;

    static IUser? mUser;
    static IPayment? mPayment;
    static KRVSDKLOG.ILog? mLog;
    static IAnaly? mAnaly;

    public static IUser getUserImpl() => mUser ??= Device.IsEditor ? new User_Editor() : new User_CN();

    public static IPayment getPayImpl() => mPayment ??= Device.IsEditor ? new Payment_Editor() : new Payment_CN();

    public static KRVSDKLOG.ILog getLogImpl() => mLog ??= Device.IsEditor ? new KRVSDKLOG.Log_Editor() : new KRVSDKLOG.Log_CN();

    public static IAnaly getAnalyImpl() => mAnaly ??= Device.IsEditor ? new Analy_Editor() : new Analy_Not();

    /// <summary>Logs on a device that this edition lacks an operation, and returns the value that stands in for its result.</summary>
    internal static T printNotImpl<T>(T result, [CallerMemberName] string name = "")
    {
        printNotImpl(name: name);
        return result;
    }

    internal static void printNotImpl([CallerMemberName] string name = "")
    {
        if (!Device.IsEditor) EngineLog.Info($"{name}方法在平台({mPlat})没有实现");
    }

    [GameStart]
    internal static void Reset()
    {
        mUser = null;
        mPayment = null;
        mLog = null;
        mAnaly = null;
    }
}
