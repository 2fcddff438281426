using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.App;

/// <summary>What is switched on in this build, channel and server configuration. Nothing is cached: a later server list counts at the next read.</summary>
public sealed partial class DataController
{
    const string ClickResurrectionKey = "isOpenClickResurrection", ClickLimitKey = "ClickLimitCounts";
    const int DefaultClickLimit = 60;

    public GameType _gameType;

    /// <summary>Allows the lottery pop-up and the offers that follow a refused purchase.</summary>
    public bool showEgg = true;

    /// <summary>The build id that the subscription screens compare.</summary>
    public string AppidForGift = "10000";

    public bool Is_CanTrial;

    /// <summary>Replaces purchases for money by a dialog.</summary>
    public bool Is_NoCharge;

    /// <summary>Test mode: the three fields below take the place of the server's values.</summary>
    public bool isForceSetServerValue;
    public int m_isShowCostCurrencyConfirm = 1, m_IsAdPushTestData;
    public string m_GetSmallChargeDate = "";

    public bool Show_Egg_Lottery_Red_Card => showEgg;

    /// <summary>Whether the tap game may follow a death.</summary>
    public bool isOpenClickResurrection => Settings.GetInt(ClickResurrectionKey, 1) == 1;

    /// <summary>The taps that win the tap game.</summary>
    public int ClickLimitCounts => Math.Max(1, Settings.GetInt(ClickLimitKey, DefaultClickLimit));

    public GameType getCurType() => _gameType;

    public bool UseValidateUI() => !PaymentManager.instance.paymentSdk.isHaveInternet || VantoroManager.instance.vantoroSDK.UseValidateUI();

    public string GetCompetitionCondition() => ServerData.GetStringParam("competitionCon", "");

    /// <summary>1 while a competition can be joined, 2 while its prizes can be collected.</summary>
    public int IsShowCompeteBtn() => ServerData.GetIntParam("competitionData", 0);

    public bool IsShowShare() => ServerData.GetIntParam("isshare", 0) == 1;

    /// <summary>Whether playing again opens the hub on a role that the player does not own.</summary>
    public bool IsOpenSwitchRole() => ServerData.GetIntParam("isOpenSwitchRole", 0) == 1;

    public bool IsShowCodeBtn() => ServerData.GetIntParam("iscode", 0) == 1;

    public bool IsShowCostCurrencyConfirm() =>
        (isForceSetServerValue ? m_isShowCostCurrencyConfirm : ServerData.GetIntParam("isShowCostConfirm", m_isShowCostCurrencyConfirm)) == 1;

    public string GetShowGiftsBox()
    {
        if (!isForceSetServerValue || !Device.IsEditor) return GameHelper.isCTChaneel ? ServerData.GetStringParam("ShowGiftsbox", "") : "";
        Log.d("ignore");
        return m_GetSmallChargeDate;
    }

    public int GetAndroidADPush()
    {
        if (isForceSetServerValue) return m_IsAdPushTestData;
        return VantoroManager.instance.vantoroSDK.getChannelID() is "0002391" or "0002000" ? ServerData.GetIntParam("IsAdPush", 0) : 0;
    }

    /// <summary>Asks an iOS player for a rating, if the server wants that.</summary>
    public void ShowCommentView()
    {
        if (!SDKManager.IsIos) return;
        var count = ServerData.GetStringParam("commentCount", "0");
        if (count != "0") GameHelper.BridgeIOSSDK_ShowCommentView?.Invoke(count);
    }

    /// <summary>The switches of the tap game are stored, so that they hold offline too.</summary>
    static void StoreServerSwitches()
    {
        Settings.SetInt(ClickResurrectionKey, ServerData.GetIntParam(ClickResurrectionKey, 1) == 1 ? 1 : 0);
        Settings.SetInt(ClickLimitKey, ServerData.GetIntParam(ClickLimitKey, DefaultClickLimit));
    }
}
