using Scamper.Game.Ads;
using Scamper.Game.App;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Game.Tools;

sealed class AdsViews : IPanelViews
{
    static readonly string[] Phones = ["adverts", "ios"];

    public IEnumerable<PanelView> Views =>
    [
        new("UIGetBoxPanel", () => UIGetBoxShowPanel.Show(null, true)),
        new("UIGetBoxPanel-magnet", () => UIGetBoxShowPanel.Show(null, false)),
        new("UIGetStartFly", () => UIGetStartFly.Show(null)),
        new("SuperGiftPanel", SuperGiftPanel.Show),
        new("SuperGiftPanel-helmet", SuperGiftPanel.Show) { Rest = 3 },
        new("SuperGiftPanel-ios", SuperGiftPanel.Show) { Phone = "ios", Rest = 4.5f },
        new("UIFreeShoes", ShowFreeShoes),
        new("IosVideoGiftUI", () => IosVideoGiftUI.Show(VideoPos.DailyDiamonds)) { Phone = "ios" },
        new("PanelBannerPushUI", () => Panels.Open<PanelBannerPush>(UIPanelNames.PanelBannerPushUI)!.Init(Samples().ConvertAll(AsBanner), null)),
        new("PromotionDetailUI", () => PromotionDetailUI.OpenUI(PromotionPos.选人界面, Samples()[0])),

        .. Phones.Select(phone => new PanelView("RoleUI-" + phone, ShowHub) { Phone = phone, Stage = ViewStage.Menu, Rest = 3 }),
        .. Phones.Select(phone => new PanelView("ResurrectionUI-" + phone, ShowReviveOffer) { Phone = phone, Stage = ViewStage.Run }),
        new("PetFoodShopUI-adverts", PetFoodShopUI.Show) { Phone = "adverts" },
        new("ShopUI-adverts", () => ShopUI.Show(null, true)) { Phone = "adverts" },
    ];

    static void ShowFreeShoes()
    {
        LoginManager.instance!.m_todayShowFreeShoes = 0;
        UIFreeShoespanel.Show();
    }

    static void ShowHub()
    {
        SuperGiftPanel.MarkTaken();
        Panels.Hide(UIPanelNames.MAINUI);
        RoleUI.Show((int)SpecialRoleID.SRK);
    }

    static void ShowReviveOffer() => AppViews.ShowOffer(isLesson: false);

    /// <summary>The editor's test list, with the pictures that its addresses name.</summary>
    static List<PromotionDataVO> Samples() => PromotionManager.Parse(PromotionManager.instance!.testData!.Text).ConvertAll(entry =>
        new PromotionDataVO(entry) { imgTexture = PictureAt(entry.img), bannerTexture = PictureAt(entry.banner) });

    static Picture? PictureAt(string address) => Content.Load<Picture>("Ads/" + Path.GetFileName(address));

    static InnerPushCombine AsBanner(PromotionDataVO sample) =>
        new(new() { mType = LInnerPushType.Banner, jumpAddress = sample.download_link })
            { iconTexture = sample.imgTexture, jumpIconTexutur = sample.bannerTexture };
}
