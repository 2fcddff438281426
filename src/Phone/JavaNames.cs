namespace Scamper.Phone;

/// <summary>The Java classes that the phone offers.</summary>
public static class JavaNames
{
    public const string Operations = "com.vntr.gamecenter.sdk.offline.api.SdkAPI";
    public const string Records = "com.vntr.gamecenter.sdk.offline.api.LogAPI";
    public const string Payments = "com.vntr.PaymentSdkV2.PaymentQov";
    public const string Sharing = "com.vntr.wxsdk.api.WXApi";

    public static IEnumerable<string> All => typeof(JavaNames).GetFields().Select(name => (string)name.GetRawConstantValue()!);
}
