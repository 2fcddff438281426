namespace Scamper.Game.Platform;

/// <summary>Picks the editor or the device implementation of each SDK interface at its first use, and keeps it.</summary>
public static class ServerLibControl
{
    static IPay? mPayImpl;
    static ICompetition? mCompetitionImpl;
    static IServerData? mServerDataImpl;
    static ILog? mLogImpl;
    static IQov? mQovImpl;

    public static IPay getPay() => mPayImpl ??= Device.IsEditor ? new PAY_Editor() : new PAY_CN();

    public static ICompetition getCompetition() => mCompetitionImpl ??= Device.IsEditor ? new Competition_Editor() : new Competition_CN();

    public static IServerData getServerData() => mServerDataImpl ??= Device.IsEditor ? new ServerData_Editor() : new ServerData_CN_IOS();

    public static ILog getLog() => mLogImpl ??= Device.IsEditor ? new Log_Editor() : new Log_CN();

    public static IQov getQov() => mQovImpl ??= Device.IsEditor ? new Qov_Editor() : new Qov_CN();

    [GameStart]
    internal static void Reset()
    {
        mPayImpl = null;
        mCompetitionImpl = null;
        mServerDataImpl = null;
        mLogImpl = null;
        mQovImpl = null;
    }
}
