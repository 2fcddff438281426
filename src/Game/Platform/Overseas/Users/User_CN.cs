/*
 * Starts the account SDK and the common API through the Java bridge, and takes country and
 * language from the activity's locale.
 */
namespace Scamper.Game.Platform;

/// <summary>On a device this edition only starts the SDKs and reads the locale.</summary>
public sealed class User_CN : IUser
{
    const int AppId = 100100;

    public override void doInit(SDKCallbackInf inf)
    {
        // Without the account class the method ends here, so the common API is not started either.
        if (JavaBridge.GetClass("com.games.gp.sdks.account.GPSDK") is not { } account) return;
        Log.d("cid=" + account.Call<string>("getChannelId"));
        AndroidHelperInner.CommonAPI?.Call("initAPIT", JavaBridge.Activity, AppId, "");
        AndroidHelperInner.CommonAPI?.Call("doInit", 1, "");
    }

    public override string getCountry() => JavaBridge.Activity.Locale.Country;

    public override string getLanguage() => JavaBridge.Activity.Locale.Language;
}
