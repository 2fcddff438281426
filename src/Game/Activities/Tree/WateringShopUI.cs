using Scamper.Game.Ads;
using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Game.Activities;

/// <summary>Sells cans and fertiliser: for videos where the phone has any, and otherwise for diamonds.</summary>
public sealed class WateringShopUI : IptvPanel
{
    const int Priority = 1800;

    public static WateringShopUI? instance;

    /// <summary>Each stands directly on its button.</summary>
    public PayPriceHelper m_WaterGiftPrice = null!, m_FertilizerGiftPrice = null!;

    public SceneObject waterVideoBtn = null!, fertilizerVideobtn = null!;
    public Label textVideoWater = null!, textVideoFertilize = null!, waterCount = null!, fertilizerCount = null!;

    /// <summary>The videos that earn a reward, and the cans or bags in that reward.</summary>
    public int videosNeeded = 3, videoReward = 5;

    public static void Show() => Panels.Open<WateringShopUI>(UIPanelNames.WATERINGSHOPUI, Priority)?.Refresh();

    protected override void OnCreated() => instance = this;

    public void OnclickWaterVideoBtn() => Watch(TreeSupply.Water);

    public void OnclickFertilizeVideoBtn() => Watch(TreeSupply.Fertilizer);

    public void OnClickBuyWaterGift() => TreeSupply.Water.BuyInShop(OnClose);

    public void OnClickBuyFertilizeGift() => TreeSupply.Fertilizer.BuyInShop(OnClose);

    public void OnClose() => Panels.Hide(UIPanelNames.WATERINGSHOPUI);

    void Refresh()
    {
        var hasVideo = KRVSDKAssist.isCanShowAdEnter(VideoPos.Watering);
        Offer(TreeSupply.Water, m_WaterGiftPrice, waterVideoBtn, textVideoWater, waterCount);
        Offer(TreeSupply.Fertilizer, m_FertilizerGiftPrice, fertilizerVideobtn, textVideoFertilize, fertilizerCount);

        void Offer(TreeSupply supply, PayPriceHelper price, SceneObject videoButton, Label progress, Label count)
        {
            var pack = supply.Pack;
            if (pack is not null) price.SetPrice(pack.getPayConfigIDUnlock(), true);
            videoButton.Active = hasVideo;
            price.Owner.Parent!.Active = !hasVideo && pack is not null;
            progress.Text = $"{supply.VideosWatched}/{videosNeeded}";
            count.Text = $"{supply.Name} x{(hasVideo ? videoReward : pack?.m_GiftContents.Sum(part => part.Count))}";
        }
    }

    void Watch(TreeSupply supply) => KRVSDKAssist.AndroidPlayVideo(VideoPos.Watering, 0, 0, _ =>
    {
        supply.CountVideo(videosNeeded, videoReward);
        if (Running) Refresh();
    });
}
