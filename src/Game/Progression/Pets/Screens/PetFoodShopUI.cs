using Scamper.Game.Ads;
using Scamper.Game.Platform;
using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>Sells the honey pack and the apple pack.</summary>
public sealed class PetFoodShopUI : IptvPanel
{
    public static PetFoodShopUI? instance;

    public PayPriceHelper m_HoneyGiftPrice = null!, m_AppleGiftPrice = null!;
    public Label honeyCount = null!, appleCount = null!;

    /// <summary>The buy buttons. Where a video gives the food, it takes their place.</summary>
    public SceneObject objHoneyBtnAdr = null!, objAppleBtnAdr = null!;

    public SceneObject honeyVideoBtn = null!, appleVideoBtn = null!;

    /// <summary>How much food a video gives.</summary>
    public int videoCount = 5;

    public static void Show() => Panels.Open<PetFoodShopUI>(UIPanelNames.PETFOODSHOPUI, 1800)?.Refresh();

    protected override void OnCreated() => instance = this;

    public void Refresh()
    {
        ShowPack(ItemID.HoneyGift, m_HoneyGiftPrice, honeyCount, objHoneyBtnAdr);
        ShowVideo(VideoPos.Honey, honeyVideoBtn, honeyCount, objHoneyBtnAdr);
        ShowPack(ItemID.AppleGift, m_AppleGiftPrice, appleCount, objAppleBtnAdr);
        ShowVideo(VideoPos.Apples, appleVideoBtn, appleCount, objAppleBtnAdr);
    }

    public void OnClickBuyHoneyGift() => Buy(ItemID.HoneyGift);

    public void OnClickBuyAppleGift() => Buy(ItemID.AppleGift);

    public void OnClickPlayVideoBtnHoney() => Watch(VideoPos.Honey, ItemID.Honey, "蜂蜜礼包");

    public void OnClickPlayVideoBtnApple() => Watch(VideoPos.Apples, ItemID.Apple, "苹果礼包");

    public void OnClose() => Panels.Hide(UIPanelNames.PETFOODSHOPUI);

    static void ShowPack(ItemID id, PayPriceHelper price, Label count, SceneObject button)
    {
        var pack = GiftManager.PackOf(id);
        button.Active = pack is not null;
        if (pack is null) return;
        price.SetPrice(pack.getPayConfigIDUnlock(), true);
        count.Text = "x" + pack.m_GiftContents.Sum(entry => entry.Count);
    }

    void ShowVideo(int position, SceneObject video, Label count, SceneObject buy)
    {
        video.Active = AdGate.Offers(position);
        if (video.Active)
        {
            buy.Active = false;
            count.Text = "x" + videoCount;
        }
    }

    void Watch(int position, ItemID food, string pack)
    {
        Panels.Record("宠物食品商店界面", (SDKManager.IsIos ? "iOS视频按钮" : "KRV视频按钮") + pack);
        AdGate.Video(position, food, videoCount);
    }

    static void Buy(ItemID id)
    {
        GameHelper.PlayClick();
        if (GiftManager.PackOf(id) is { } pack) GameHelper.dealPay(pack, DealReason.Unlock, PayPosCustom.宠物食品界面, null, PayCodes.PAY_SHOP);
    }
}
