/*
 * Forwards each operation to the SDK's Java class by method name. doInitQov has to run first, as
 * it obtains that class. Calls with an immediate result return it; the others pass the name of a
 * message, and the SDK later sends its reply to the method of that name in VantoroSDK. Those names
 * are plain strings, so renaming a receiver there without changing it here loses the reply.
 */
namespace Scamper.Game.Platform;

/// <summary>The operations SDK on a device. Without its Java class every operation does nothing and returns its empty value.</summary>
public sealed class Qov_CN : IQov
{
    JavaClass? mJavaClass;

    /// <summary>
    /// Looked up on each use and independent of doInitQov, unlike mJavaClass.
    /// </summary>
    static JavaClass? ShareClass => JavaBridge.GetClass(Constants.ShareApi);

    public override void doInitQov(int appId)
    {
        // A second call does nothing once the class was found; if it was not, the call tries
        // again.
        if (mJavaClass is not null) return;
        mJavaClass = JavaBridge.GetClass(Constants.SdkApi);
        Log.d("mJavaClass:" + mJavaClass);
        Log.d("initAPIT start--V2");
        CallMethod("initAPIT", JavaBridge.Activity, appId, "");
        Log.d("InitSDK Successed-V2");
        KRVSDK.Init(null);
    }

    public override JavaClass? GetSDKJavaClass() => mJavaClass;

    public override void getPackageListData() => CallMethod("getPacksListT", "onGotPackageListData");

    public override void ValidateVIPStatus()
    {
        // Asks only when the pack counts as bought locally and there is a network. The reply can
        // end the pack in OnGotValidateVIPStatusData.
        if (!MonthGiftManager.GetIsMonthGiftHasBuy() || !Device.HasNetwork()) return;
        EngineLog.Info("本地获取当前是VIP状态，前往服务器验证");
        CallMethod("getMonthpaycodeT", "OnGotValidateVIPStatusData");
    }

    public override void openKefu() => CallMethod("showKefu");

    public override string getUid() => mJavaClass?.Call<string>("getUid") ?? "";

    /// <summary>
    /// callBack is not used here: the reply arrives as onGotRankInfo, which calls the callback that
    /// the facade keeps.
    /// </summary>
    public override void getGameRank(Action<string> callBack) => CallMethod("getAddRankT", "0", "onGotRankInfo");

    public override void addRankData(string data) => CallMethod("addRankDataT", data, "");

    public override void getBeatRat(int score, Action<string> callBack) => CallMethod("getRateT", $"{score}", "onGotBeatRat");

    public override string getChannelID() => mJavaClass?.Call<string>("getChannelId") ?? "";

    public override string? getNickName() => mJavaClass?.Call<string>("getNickNameT");

    public override bool UpdateNickName(string nickName, string phoneNum, Action<string> callback)
    {
        // The verdict on the name comes later as the message "IsNameOK"; the value returned below
        // says nothing about it.
        CallMethod("updateUserT", nickName, phoneNum, "IsNameOK");
        return mJavaClass is not null;
    }

    public override void getCDKeyData(string cdKey, Action<string> callback) => CallMethod("getCDKeyT", cdKey, "onGotCDKeyData");

    public override void shareWeiXin(int score, Action<string> callback) => ShareClass?.Call("shareWeiXin", JavaBridge.Activity, score, "ShareoWXCallback");

    /// <summary>
    /// Needs both Java classes; a missing share class gives null, which the comparison turns into
    /// false.
    /// </summary>
    public override bool IsCanShareWX() => mJavaClass is not null && ShareClass?.Call<bool>("checkWXShare", JavaBridge.Activity) == true;

    /// <summary>Answers the SDK's question "rules|item|method" by calling that method with the item and the verdict.</summary>
    public override void IsCanDoCharge(string data)
    {
        // For "1_5_0|12|m" the rule asks that the player own none of item 5, and the SDK's method
        // m is called with "12" and the verdict. Fewer than three parts are ignored.
        if (data.Split('|') is [var rules, var item, var method, ..]) CallMethod(method, item, CheckChargeValidate(rules));
    }

    /// <summary>
    /// With null for the charge, a rule of type 3 counts the payments of the id it names: "3_8_0"
    /// holds while charge 8 has never been paid.
    /// </summary>
    public bool CheckChargeValidate(string? validateStr) => ChargeRules.Allow(validateStr, null);

    public override void showInitAd() => CallMethod("getAdPage");

    public override void SetParamJson(int score, int todayPay, int totlaPay, int maxLv, string items)
    {
        CallMethod("setPlayerScore", score);
        CallMethod("setPlayerDayCharge", todayPay);
        CallMethod("setPlayerTotalPrice", totlaPay);
        CallMethod("setPlayerLevel", maxLv);
        CallMethod("setPlayerDropCount", items);
    }

    public override void openOldRank(string data, string linkType, string paramJson)
    {
        // The data goes first, so that it is in place when the page opens.
        CallMethod("setPlayerData", data);
        CallMethod("showWebPage", linkType);
    }

    public override int getUnReadMailNum() => mJavaClass?.Call<int>("getNeverReadMailNum") ?? 0;

    public override void showMailDialogT() => CallMethod("getMailPage");

    public override bool showActivityPage() => mJavaClass?.Call<bool>("getActivityPage") ?? false;

    /// <summary>
    /// The counts are those at the moment of opening.
    /// </summary>
    public override void ShowLotteryPage() => CallMethod("showLotteryPage", ItemManager.CountOf(ItemID.Coin), ItemManager.CountOf(ItemID.Diamond));

    public override void jumpUserServerPage() => CallMethod("jumpUserServerPage");

    public override void jumpUserprivacyPage() => CallMethod("jumpUserprivacyPage");

    /// <summary>
    /// Serves calls without a result; those that need one use mJavaClass directly and choose their
    /// own fallback.
    /// </summary>
    void CallMethod(string method, params object?[] arguments) => mJavaClass?.Call(method, arguments);
}
