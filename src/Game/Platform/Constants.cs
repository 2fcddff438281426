/*
 * Collects fixed names and version values; SdkApi and LogApi are the Java classes that
 * AndroidHelperInner and Log_CN look up through JavaBridge, so they must match the Java side
 * exactly.
 */
namespace Scamper.Game.Platform;

/// <summary>Names that the game shares with the SDKs.</summary>
public static class Constants
{
    /// <summary>
    /// Prefix of the four class names below; changing it moves them all.
    /// </summary>
    public const string PKG_PATH = "com.vntr.";

    public const string SdkApi = PKG_PATH + "gamecenter.sdk.offline.api.SdkAPI";
    public const string LogApi = PKG_PATH + "gamecenter.sdk.offline.api.LogAPI";
    public const string PaymentApi = PKG_PATH + "PaymentSdkV2.PaymentQov";
    public const string ShareApi = PKG_PATH + "wxsdk.api.WXApi";

    /// <summary>The channel id of test builds.</summary>
    public const string TestChannel = "9999999";
}

public static class PanelType
{
    public const string Rank_UI = "RankUI";
}

public static class ServerLib_Version
{
    public const int version = 18, revision = 2;
    public const string channel = "CN", desc = "和UILib/CommonLib配套的";
}
