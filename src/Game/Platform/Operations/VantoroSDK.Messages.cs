/*
 * Receives what the operations SDK sends by method name and passes it on to whatever handles it:
 * PackageList, Rewards, Discounts, PageJump, the logo, or a callback kept from an earlier request.
 * Method names are therefore part of the contract with the SDK and must stay as they are. Replies
 * carry no mark of the request they answer, so each goes to the callback that is held when it
 * arrives.
 */
namespace Scamper.Game.Platform;

/// <summary>The messages of the operations SDK: replies, and requests of its own. Each arrives by name, with one text.</summary>
public sealed partial class VantoroSDK
{
    readonly Discounts discounts = new();

    /// <summary>Raised when a server package list has been applied in full.</summary>
    public static event CallBack_Void? OnGotPackageListData;

    public static event Action<bool>? OnChannelLoginListener;

    /// <summary>Whether a valid server package list has arrived.</summary>
    public bool isSDKInitialized { get; private set; }

    public void onGotPackageListData(string data)
    {
        Log.d("onGotPackageListData:" + data);
        if (JsonExtension.ParseObject(data) is not { } list) return;
        SDKUtils.Print(list);
        // A list without a status counts as -1 and is dropped, before it can replace the stored
        // one.
        if (SDKUtils.GetVal(list, "status", -1) < 1) return;
        // Set before the list is applied, so it can be true even if Apply fails and the event is
        // not raised.
        isSDKInitialized = true;
        // Stores the text as received; the test value set next changes only the parsed list and is
        // not saved.
        GameDataManager.setVal(G_DataType.PackageList_Data, data);
        if (Device.IsEditor && testParamKey.Length > 0) list.optJson("param")?[testParamKey] = testParamValue;
        if (PackageList.Apply(list)) OnGotPackageListData?.Invoke();
    }

    /// <summary>The server's verdict on a running monthly pack: 2 ends it.</summary>
    public void OnGotValidateVIPStatusData(string data)
    {
        const int Ended = 2;
        EngineLog.Info("OnGotValidateVIPStatusData:" + data);
        // An unreadable reply or one without a status gives -1 and leaves the pack running.
        if (JsonExtension.ParseObject(data).optInt("status", -1) != Ended) return;
        MonthGiftManager.AlreadyBuyMontyGiftPriceType = -1;
        MonthGiftManager.VIPStatusFromServer = Ended;
    }

    public void onGotRankInfo(string data) => getRankDataCallBack?.Invoke(data);

    public void onGotBeatRat(string data)
    {
        if (data.Length == 0) return;
        Log.d("onGotBeatRat:" + data);
        RankManager.instance?.onGotBeatOver(data);
    }

    public void IsNameOK(string res)
    {
        Log.d("IsNameOK___" + res);
        // Without a waiting callback the reply is ignored entirely, including the tip.
        if (mUpdateNicknameCallback is null) return;
        var status = JsonExtension.ParseObject(res).optInt("status", -1);
        if (status == 0) UI?.ShowAlertTip(getLangugae().getSensitivewordTip());
        // Only status 1 accepts the name. 0 shows the tip and reports false; anything else, such
        // as a missing status, reports false without a tip.
        mUpdateNicknameCallback(status == 1);
    }

    public void onGotCDKeyData(string data)
    {
        EngineLog.Info($"onGotCDKeyData>{data}, {mGetCDKeyCallback}");
        // The callback gets the raw reply before the reward is granted, so it still sees the old
        // inventory.
        mGetCDKeyCallback?.Invoke(data);
        Log.d("onGotCDKeyData:" + data);
        Rewards.GrantReply(data, getLangugae().getWrongCodeTip());
    }

    public void ShareoWXCallback(string data) => mOnShareResult?.Invoke(NumberText.ToInt(data) == 1);

    public void giveUserReward(string data) => Rewards.GrantReply(data, getLangugae().getInvalidTip());

    /// <summary>
    /// Another message name for the same grant, as is addUserItem.
    /// </summary>
    public void AddItem(string data) => giveUserReward(data);

    public void addUserItem(string data) => giveUserReward(data);

    public void ParseReward(string data) => Rewards.GrantText(data);

    public void reduceUserItems(string value) => Rewards.Take(value);

    public void IsCanDoCharge(string data) => Qov.IsCanDoCharge(data);

    public void discount(string data) => CallDiscount(data, null);

    /// <summary>
    /// The lottery page opens again after the purchase is answered, whether it was paid or not.
    /// </summary>
    public void discountForLottery(string data) => discounts.DealDiscount(data, _ => ShowLotteryPage());

    public void CallDiscount(string data, CallBack_Void_B? callback) => discounts.DealDiscount(data, callback);

    /// <summary>
    /// Uses up the callback: if the payment succeeds later, the goods are still granted, but the
    /// caller is not told again.
    /// </summary>
    public void FeedBackPayResult(bool result) => discounts.FeedBackPayResult(result);

    public void JumpIntoGameType(string data) => PageJump.Follow(data);

    /// <summary>
    /// The image may be registered before or after this message; the logo keeps whichever comes
    /// first.
    /// </summary>
    public void activityIconPath(string imgPath) => logo.Load(imgPath);

    public void LeShiLoginStatus(string status) => OnChannelLoginListener?.Invoke(NumberText.ToInt(status) == 1);

    public void LoginQHSuccess() => OnChannelLoginListener?.Invoke(true);

    public void LoginAZSuccess() => OnChannelLoginListener?.Invoke(true);

    /// <summary>
    /// Static events outlive the component, so handlers left from before would otherwise still be
    /// called.
    /// </summary>
    [GameStart]
    internal static void Reset() => (OnGotPackageListData, OnChannelLoginListener) = (null, null);
}
