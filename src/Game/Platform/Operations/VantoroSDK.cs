namespace Scamper.Game.Platform;

public delegate void OnGetServiceData(string data);

/// <summary>The facade of the operations SDK. This file holds the game's requests; each goes to one operation of <see cref="IQov"/>.
/// A stored callback is replaced by the next request of its kind and is not cleared by a reply.</summary>
public sealed partial class VantoroSDK : Component
{
    /// <summary>The game's id at the operations SDK.</summary>
    public int appId;

    /// <summary>For the editor: its channel id, one server parameter to try out, and the addresses of the test servers.</summary>
    public string chanelId = "", testParamKey = "", testParamValue = "", testUsersServer = "", testResourceServer = "";

    readonly ActivityLogo logo = new();
    readonly OnMailCountChangeEvent mMailCountEvent = new(-1);
    OnGetServiceData? getRankDataCallBack;
    CallBack_Void_B? mUpdateNicknameCallback, mOnShareResult;
    Action<string>? mGetCDKeyCallback;

    public bool IsHaveInternet => Device.HasNetwork();

    static IQov Qov => ServerLibControl.getQov();
    static UIInf? UI => VantoroManager.UI;

    public void initSDK()
    {
        GameDataManager.setVal(G_DataType.GAME_APP_ID, appId);
        initAPI();
        getPackageListData();
    }

    public void initAPI()
    {
        Log.d("initAPI-V2");
        Log.d("VantoroSDK InitAPI");
        if (!Device.IsEditor) chanelId = "";
        Qov.doInitQov(appId);
        SDKManager.Instance.Initialize();
        GameDataManager.setCurrentChannel(CarrierChannel);
        GameDataManager.setVal(G_DataType.Channel_ID, getChannelID());
        GameDataManager.setVal(G_DataType.Need_Confirm_Currency, 1);
        ValidateVIPStatus();
    }

    public void getPackageListData() => Qov.getPackageListData();

    public void ValidateVIPStatus() => Qov.ValidateVIPStatus();

    public JavaClass? GetSDKJavaClass() => Qov.GetSDKJavaClass();

    public LanguageInf getLangugae() => VantoroManager.mLanguageInf;

    public string getUid() => Qov.getUid();

    public string? getNickName() => Qov.getNickName();

    /// <summary>True if the request was sent. Offline, the callback is not called.</summary>
    public bool UpdateNickName(string nickName, string phoneNum, CallBack_Void_B? callback)
    {
        if (TipIfOffline()) return false;
        mUpdateNicknameCallback = callback;
        return Qov.UpdateNickName(nickName, phoneNum, IsNameOK);
    }

    /// <summary>Redeems a code. The facade grants the reward itself; the callback gets the raw reply. False if there is no network to send it.</summary>
    public bool getCDKeyData(string cdKey, Action<string>? callback = null)
    {
        // An unused code is worth something, so it stays out of the log.
        EngineLog.Info("getCDKeyData>" + callback);
        if (TipIfOffline()) return false;
        mGetCDKeyCallback = callback;
        Qov.getCDKeyData(cdKey, onGotCDKeyData);
        return true;
    }

    public void getGameRank(OnGetServiceData callBack)
    {
        if (NoteIfOffline(NOTE_FROM.GET_RANK_DATA)) return;
        getRankDataCallBack = callBack;
        Qov.getGameRank(text => callBack(text));
    }

    public void getBeatRat(int score) => Qov.getBeatRat(score, onGotBeatRat);

    public void addRankData(int score)
    {
        if (IsHaveInternet) Qov.addRankData(PlayerParameters.RankRecord(score, getNickName()));
    }

    public void SetParamJson() => PlayerParameters.Push(Qov);

    public string getParamJson(string linkType) => PlayerParameters.ForWebPage(linkType);

    public void openOldRank(string data, string linkType)
    {
        if (!NoteIfOffline(NOTE_FROM.OPEN_RANK)) WithParameters().openOldRank(data, linkType, getParamJson(linkType));
    }

    public void showInitAd() => WithParameters().showInitAd();

    public void showMailDialogT(string linkType) => WithParameters().showMailDialogT();

    /// <summary>True if the page was opened.</summary>
    public bool showActivityPage(bool autoAlertTip)
    {
        var opened = WithParameters().showActivityPage();
        if (!opened && autoAlertTip) UI?.ShowAlertTip(IsHaveInternet ? "活动暂未开启，敬请期待" : "数据异常，请检查你的网络");
        return opened;
    }

    public void ShowLotteryPage() => Qov.ShowLotteryPage();

    public int getUnReadMailNum() => Qov.getUnReadMailNum();

    /// <summary>Announces the number of unread mails with an <see cref="OnMailCountChangeEvent"/>.</summary>
    public void GetNeverReadMailNum()
    {
        mMailCountEvent.curCount = getUnReadMailNum();
        GameEventDispatcher.dispatcherEvent(OnMailCountChangeEvent.EVT_TAG, mMailCountEvent);
    }

    public void openKefu() => Qov.openKefu();

    public void jumpUserprivacyPage() => Qov.jumpUserprivacyPage();

    public void jumpUserServerPage() => Qov.jumpUserServerPage();

    public void initLogFlag(OnGetServiceData callback) => Qov.initLogFlag(text => callback(text));

    public void shareWeiXin(int score, CallBack_Void_B? OnShareResult)
    {
        mOnShareResult = OnShareResult;
        Qov.shareWeiXin(score, ShareoWXCallback);
    }

    public bool IsCanShareWX() => Qov.IsCanShareWX();

    public void ShareToWechat(bool isShareFriend, string title, string desc, string iconUrl, string shareUrl, CallBack_Void? successBack,
        CallBack_Void? failBack) =>
        Qov.ShareToWechat(isShareFriend, title, desc, iconUrl, shareUrl, successBack, failBack);

    public void RegisterActLogo(Image? image, bool autoFit, CallBack_Void_B? onLoadResult) => logo.Register(image, autoFit, onLoadResult);

    /// <summary>Whether a charge point may still be bought.</summary>
    public bool CanDoCharge(int chargeId) => ChargeRules.Allow(PaymentManager.instance.getChargeItem(chargeId)?.validateMessage, chargeId);

    public float[]? getLotteryProbebility() => ServerData.lotteryProperties;

    /// <summary>Draws the revive gift to offer: its type, or -1 for none.</summary>
    public int ShowBuyTipUI() => Dice.Chance(ServerData.showResurrectGiftRate) ? ServerData.showResurrectGiftType : -1;

    public bool IsShowLottery() => ServerData.GetBoolParam("ShowCjGifts", false);

    /// <summary>Whether purchases show a confirmation screen.</summary>
    public bool UseValidateUI(bool isGift = false) =>
        IsForceValidateUIChannel || isGift && PaymentManager.instance.paymentSdk.IsSpecialUser || ServerData.GetBoolParam("ShowBtUI", true);

    /// <summary>This SDK keeps no sign-in calendar.</summary>
    public int GetSignedDay() => -1;

    /// <summary>This SDK needs no list of the player's goods.</summary>
    public void myGoods() { }

    IQov WithParameters()
    {
        SetParamJson();
        return Qov;
    }

    bool TipIfOffline()
    {
        if (!IsHaveInternet) UI?.ShowAlertTip(getLangugae().getNetErrorTip());
        return !IsHaveInternet;
    }

    bool NoteIfOffline(NOTE_FROM from)
    {
        if (!IsHaveInternet) UI?.showNotePanel(from, NOTE_REASON.NO_NET, "");
        return !IsHaveInternet;
    }
}

/// <summary>Reports the number of unread mails.</summary>
public sealed class OnMailCountChangeEvent(int count) : GameEvent(EVT_TAG)
{
    public const string EVT_TAG = "OnMailCountChangeEvent";

    public int curCount = count;
}
