namespace Scamper.Phone;

/// <summary>The Java classes that the phone offers.</summary>
public static class JavaNames
{
    public const string Operations = "com.vntr.gamecenter.sdk.offline.api.SdkAPI";
    public const string Records = "com.vntr.gamecenter.sdk.offline.api.LogAPI";
    public const string Payments = "com.vntr.PaymentSdkV2.PaymentQov";
    public const string Sharing = "com.vntr.wxsdk.api.WXApi";
    public const string Adverts = "zod.odiza.du.rora.DeZUZI2";
    public const string ChargeVideo = "com.vntr.adcharage.ui.ShowInfoDialog";
    public const string OverseasAccount = "com.games.gp.sdks.account.GPSDK";

    /// <summary>The iOS host is native, but is reached over the same bridge.</summary>
    public const string IosHost = "com.vntr.ios.Host";

    public static IEnumerable<string> All => typeof(JavaNames).GetFields().Select(name => (string)name.GetRawConstantValue()!);
}
