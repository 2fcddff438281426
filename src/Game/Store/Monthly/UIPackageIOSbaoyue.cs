using Scamper.Game.App;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>Sells the iOS subscription, and hands out its daily reward.</summary>
public sealed class UIPackageIOSbaoyue : IptvPanel
{
    public const string c_name = "UIPackageIOSbaoyue";

    const string BuildWithoutSubscription = "100001";

    public static UIPackageIOSbaoyue? instance;

    /// <summary>The daily reward: item_count, joined by commas.</summary>
    public string rewardStr = "";

    /// <summary>The addresses of the two legal pages.</summary>
    public string Useragreement = "", Privacypolicy = "";

    public SceneObject buyButton = null!;
    public Button collectButton = null!;
    public Label textCollect = null!, textPrice = null!, textTermsPrice = null!;
    public PackContents daily = null!;

    /// <summary>The parent of the stage, and the picture that stands there while the stage does not.</summary>
    public SceneObject frame = null!, portrait = null!;

    bool isStageShown;

    (int Id, int Count)[] DailyReward => NumberText.Pairs(rewardStr, fallback: -1);

    static GiftAttr? Pack => GiftManager.PackOf(IosSubscription.Pack);

    public static void Show(CallBack_Void_B? callback)
    {
        if (DataController.instance!.AppidForGift != BuildWithoutSubscription)
            Panels.OpenAbove<UIPackageIOSbaoyue>(UIPanelNames.UIPackageBaoyue, 100)?.Init();
    }

    public void Init()
    {
        var isActive = IosSubscription.IsActive;
        buyButton.Active = !isActive;
        collectButton.Owner.Active = isActive;
        textTermsPrice.Text = PayConfigManager.getPayConfig(Pack?.unlockPayID ?? -1)?.priceInMoney + "元/月";
        textPrice.Text = isActive ? "" : textTermsPrice.Text;
        textCollect.Text = IosSubscription.isLingqu ? "已领取" : "领取";
        collectButton.LooksDisabled = IosSubscription.isLingqu;
        daily.Show(DailyReward);
    }

    public void OnlickBuy()
    {
        GameHelper.PlayClick();
        if (Pack is { } pack) GameHelper.dealPay(pack, DealReason.Unlock, PayPosCustom.商店界面, SubscribeSucceed, PayCodes.PAY_SHOP);
    }

    public void OnclickCollect()
    {
        GameHelper.PlayClick();
        if (IosSubscription.isLingqu) Panels.Tip("今日已领取，明天再来吧!");
        else IosSubscription.Collect(DailyReward);
        Init();
    }

    public void OnClickURL1() => Device.OpenPage(Useragreement);

    public void OnClickURL2() => Device.OpenPage(Privacypolicy);

    public void OnClose() => Panels.ClickAndHide(UIPanelNames.UIPackageBaoyue);

    protected override void OnCreated()
    {
        instance = this;
        UIPackageScene.Instance?.Owner.SetParent(frame, keepWorldPose: false);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        IosSubscription.BeginDay();
        ShowStage(true);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        ShowStage(false);
    }

    protected override void OnUpdate()
    {
        var isTop = UIManager.instance!.GetTopPanel() == Owner;
        if (isTop != isStageShown) ShowStage(isTop);
    }

    void ShowStage(bool show)
    {
        isStageShown = show;
        var stage = frame.GetBelow<UIPackageScene>(inactiveToo: true);
        if (show) stage?.Show();
        else stage?.Hides();
        portrait.Active = stage is null || !show;
    }

    void SubscribeSucceed()
    {
        IosSubscription.Subscribe();
        IosSubscription.Collect(DailyReward);
        Init();
    }
}
