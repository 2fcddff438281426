using Scamper.Game.App;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.Ads;

/// <summary>The hub's entries that lead to videos, and the offers that open over it by themselves.</summary>
public sealed class HubVideos : Component
{
    const string IosDailyKey = "IOS_FREEVIDEO_DAILY", DailyKey = "KRV_FREEVIDEO_DAILY";
    const int VisitsBeforeLightUp = 2;

    /// <summary>Diamonds at any time, more diamonds once a day, and the diamonds of the Android channels.</summary>
    public SceneObject objFreeVideoBtn = null!, objDailyVideoBtn = null!, objAndroidVideoBtn = null!;

    public SceneObject objLightMobble = null!, objVideoGiftBtn = null!;
    public int diamonds = 10, dailyDiamonds = 30;
    public float superGiftDelay = 0.2f;

    static string TodaysKey => SDKManager.IsIos ? IosDailyKey : DailyKey;
    static bool HasRoleToWin => LightUpRoles.instance!.IsIOSVideoGetRole();

    /// <summary>The shoes that the player put off are offered again.</summary>
    public static void RepeatFreeShoes()
    {
        if (!UIFreeShoespanel.isClickLaterGetFreeShoes || !KRVSDKAssist.isAdsOpen(VideoPos.FreeShoes)) return;
        UIFreeShoespanel.isClickLaterGetFreeShoes = false;
        UIFreeShoespanel.Show();
    }

    /// <summary>The daily video comes first; the light-up puzzle takes its place.</summary>
    public void Refresh()
    {
        var isIos = SDKManager.IsIos;
        var hasDaily = PlayerUtils.GetInt(TodaysKey, 0) != 0;
        var skipsDaily = isIos && !CommonDefine.ClickThirtyDiamondsCount && CommonDefine.EnterRoleUICount >= VisitsBeforeLightUp;
        objDailyVideoBtn.Active = !hasDaily && !skipsDaily && AdGate.Offers(VideoPos.DailyDiamonds);
        objFreeVideoBtn.Active = (isIos || hasDaily) && AdGate.Offers(VideoPos.HubDiamonds);
        objLightMobble.Active = skipsDaily || hasDaily && HasRoleToWin && AdGate.Offers(VideoPos.LightUp);
        objAndroidVideoBtn.Active = !isIos && AndroidFreeVideoManager.IsCanPlayVideo((int)AndroidVideoPos.选人界面的钻石礼包按钮);
        objVideoGiftBtn.Active = isIos && !IosVideoGiftUI.GetIsTodayBuy();
    }

    public void OnClickPlayVideoBtn()
    {
        Panels.Record(RoleUI.Page, SDKManager.IsIos ? "iOS视频按钮" : "krv视频按钮");
        if (SDKManager.IsIos) Log.d("选人界面iOS视频按钮");
        AdGate.Video(VideoPos.HubDiamonds, ItemID.Diamond, diamonds);
    }

    public void OnClickPlayDailyVideoBtn()
    {
        if (SDKManager.IsIos) Panels.Record(RoleUI.Page, "iOS视频按钮（30钻）");
        AdGate.Video(VideoPos.DailyDiamonds, ItemID.Diamond, dailyDiamonds, DailyVideoResult);
    }

    public void OnClickAndroidVideoBtn()
    {
        Panels.Record(RoleUI.Page, "小米视频按钮");
        AndroidFreeVideoManager.PlayVideo((int)AndroidVideoPos.选人界面的钻石礼包按钮, _ =>
        {
            ItemManager.instance!.AddItem(ItemID.Diamond, diamonds);
            Panels.Tip($"恭喜获得{diamonds}钻石");
        });
    }

    public void OnClickVideoGiftBtn() => IosVideoGiftUI.Show(VideoPos.DailyDiamonds, Refresh);

    public void OnClickLightMobble() => LightMobblePanel.Show();

    protected override void OnEnabled() => AdGate.Interstitial(AdSite.Hub);

    protected override void OnStarted()
    {
        if (KRVSDKAssist.isAdsOpen(VideoPos.SuperGift) && !SuperGiftPanel.IsTakenToday) this.StartRoutine(ShowSuperGift());
    }

    IEnumerator<Wait> ShowSuperGift()
    {
        Log.d("视频礼包");
        yield return Wait.Seconds(superGiftDelay);
        SuperGiftPanel.Show();
    }

    void DailyVideoResult()
    {
        PlayerUtils.Save(TodaysKey, 1);
        objDailyVideoBtn.Active = false;
        objLightMobble.Active = HasRoleToWin;
        objFreeVideoBtn.Active = SDKManager.IsIos || HasRoleToWin;
    }
}
