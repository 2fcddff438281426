using Scamper.Game.Activities;
using Scamper.Game.Ads;
using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>Tells a player who cannot pay money that coins or diamonds are short.</summary>
public sealed class DialogUI_NoCharge : IptvPanel, IQuestion
{
    public static DialogUI_NoCharge? instance;

    public Label textDescribe = null!;
    public Image imgCurrency = null!;

    /// <summary>The buttons of iOS, and those of all other platforms.</summary>
    public List<SceneObject> IOSButton = [], NormalButton = [];

    /// <summary>What a video gives.</summary>
    public int videoDiamonds = 10, videoCoins = 2000;

    ItemID m_BuyItemId = ItemID.Diamond;
    CallBack_Void_B? m_CallBack;
    bool Is_LookVideo;

    /// <param name="callback">Told at the close whether the player chose the video.</param>
    public static void Show(ItemID buyItemId, CallBack_Void_B? callback) =>
        Panels.OpenAbove<DialogUI_NoCharge>(UIPanelNames.DIALOGUI_NOCHARGE, 1000)?.Refresh(buyItemId, callback);

    protected override void OnCreated() => instance = this;

    void Refresh(ItemID buyItemId, CallBack_Void_B? callback)
    {
        m_BuyItemId = buyItemId;
        m_CallBack = callback;
        Is_LookVideo = false;
        var item = ItemManager.instance!.GetItem(buyItemId);
        textDescribe.Text = $"哎呀，{item.name}不够咧...";
        ImageUtil.SetSprite(imgCurrency, item.spriteName);
        foreach (var button in IOSButton) button.Active = SDKManager.IsIos;
        foreach (var button in NormalButton) button.Active = !SDKManager.IsIos;
    }

    public void OnClickFreeVideoBtn()
    {
        Is_LookVideo = true;
        var reward = m_BuyItemId switch { ItemID.Diamond => videoDiamonds, ItemID.Coin => videoCoins, _ => 0 };
        if (Device.IsEditor)
        {
            if (reward > 0) ItemManager.instance!.AddItem(m_BuyItemId, reward);
        }
        else if (reward == 0) Panels.Tip("今天视频已看完，明天再来!");
        else IosFreeVideoManager.PlayVideo(VideoPos.Shortage, (int)m_BuyItemId, reward, watched =>
        {
            if (this.Alive() && (watched || m_BuyItemId == ItemID.Coin)) OnClose();
        });
    }

    public void OnClickShopBtn() => ShopUI.Show(null, true);

    public void OnClose()
    {
        Panels.Close(UIPanelNames.DIALOGUI_NOCHARGE);
        m_CallBack?.Invoke(Is_LookVideo);
        if (!Is_LookVideo && PaymentManager.instance.paymentSdk.isHaveInternet && !ShopUI_NoCharge.isActivie) LotteryUI.Offer();
    }
}
