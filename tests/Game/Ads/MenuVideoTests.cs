/*
 * Walks through the menus of the whole game and checks where videos, interstitials and banners
 * appear and what they pay. Boot or BootToHub brings a packaged phone to its starting screen with
 * adverts loaded, and the tests then press the same buttons a player would. AssertPays leaves a
 * clip early and then watches it through, so each reward is tested both unpaid and paid. Phones
 * differ in the buttons they offer, which is why several tests branch on the phone's name.
 */
using Scamper.Game;
using Scamper.Game.Ads;
using Scamper.Game.App;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.Store;
using Scamper.Game.UIKit;
using Scamper.Phone;
using Scamper.Studio.Playing;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

/// <summary>The videos, interstitials and banners of the menus.</summary>
public sealed class MenuVideoTests : AdvertGame
{
    /// <summary>
    /// Looked up at each use, and valid only while the hub exists.
    /// </summary>
    static HubVideos Hub => RoleUI.instance!.Owner.Get<HubVideos>()!;

    public static TheoryData<string> Phones => ["adverts", "overseas", "ios"];

    [Theory]
    [MemberData(nameof(Phones))]
    public void TheHubsVideosPayOnceAndTheDailyOnesComeBackTomorrow(string phone)
    {
        // BootToHub would mark today's super gift as taken, and this test needs to take it.
        Boot(phone);
        Round.Agree().Press(nameof(MainUI.OnClickStartGameEndLess));
        AssertPays(3, ItemID.Magnet, phone == "ios" ? nameof(SuperGiftPanel.OnClickIosVideoBtn) : nameof(SuperGiftPanel.OnClickAndroidVideoBtn));
        Assert.True(SuperGiftPanel.IsTakenToday);
        // Still off at this point; it is pressed further down, after two more videos have been
        // watched.
        Assert.False(Hub.objLightMobble.Active);
        AssertPays(30, ItemID.Diamond, nameof(HubVideos.OnClickPlayDailyVideoBtn));
        Assert.False(Hub.objDailyVideoBtn.Active);
        AssertPays(10, ItemID.Diamond, nameof(HubVideos.OnClickPlayVideoBtn));
        Round.Press(nameof(HubVideos.OnClickLightMobble)).Watch(nameof(LightMobblePanel.OnClikcViDeoBtn)).CloseAllAbove(UIPanelNames.ROLEUI);
        Assert.Equal(1, CommonDefine.CurrentUnlockRoleCount);
        if (phone == "ios")
        {
            Round.Press(nameof(HubVideos.OnClickVideoGiftBtn));
            AssertPays(30, ItemID.Diamond, nameof(IosVideoGiftUI.OnClickPlayVideoBtn));
        }
        // The gift button is gone on all three phones, on ios because its video was just watched.
        // The Android button belongs to the "adverts" phone alone.
        Assert.Equal((false, phone == "adverts"), (Hub.objVideoGiftBtn.Active, Hub.objAndroidVideoBtn.Active));

        LoginManager.instance!.OnNewDay();
        // The hub is already open, so it has to be refreshed before its buttons can show the new
        // day.
        Hub.Refresh();
        Assert.Equal((true, phone == "ios"), (Hub.objDailyVideoBtn.Active, Hub.objVideoGiftBtn.Active));
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void TheServersSwitchCountsWhenTheGameStartsBehindItsFilm()
    {
        // Needs a host of its own, because Boot has no way to start the game with its film.
        var host = new HeadlessHost(Launch.Setup(Game.DataFolder, phone: "adverts").WithFilm());
        new Round(host).WaitFor("the menu", () => MainUI.instance.Alive());
        Assert.Equal(AndroidPushType.视频和插屏, AndroidFreeVideoManager.Cur_PushType);
    }

    [Theory]
    [InlineData("ios", false)]
    [InlineData("ios", true)]
    [InlineData("adverts", false)]
    public void OneInterstitialAtMostComesBetweenTwoRunsAndNoneToAVip(string name, bool isVip)
    {
        // At a rate of 100 for every site, a missing interstitial cannot be put down to chance.
        Boot(WithInterstitialsEverywhere(name));
        SuperGiftPanel.MarkTaken();
        SetCount(ItemID.VIP, isVip ? 1 : 0);
        Round.ToHub();
        // Counting begins here, so an interstitial on the way to the hub does not matter.
        var seen = NoteInterstitials();
        // The run's number is also the expected total: one interstitial after the first run, two
        // after the second, and none at all for a VIP.
        foreach (var run in (int[])[1, 2])
        {
            Round.Start().Die().GiveUp().CloseAllAbove(UIPanelNames.RESULTUI);
            // No interstitial could come in the first seconds after another.
            Game.Run(3.1f, Clock.LongestFrame);
            Round.Again();
            Assert.Equal(isVip ? 0 : run, seen.Count);
        }
    }

    [Theory]
    [InlineData("ios")]
    [InlineData("adverts")]
    public void NoInterstitialComesBeforeTheFirstRun(string name)
    {
        // The order matters: the first pass ends by starting a run, and that saved run is what
        // makes hasRun true for the second pass after its restart.
        foreach (var hasRun in (bool[])[false, true])
        {
            Game.Restart(WithInterstitialsEverywhere(name));
            var seen = NoteInterstitials();
            var round = Game.StartRound().ToMenu();
            Game.Run(3.1f, Clock.LongestFrame);
            // Opening the pets and coming back gives an interstitial its chance to appear.
            round.ToHub().Press(nameof(HubEntries.OnClickPetBtn)).CloseAllAbove(UIPanelNames.ROLEUI);
            Assert.Equal(hasRun ? 1 : 0, seen.Count);
            round.Start();
        }
    }

    [Fact]
    public void TheChannelsButtonPlaysAnInterstitialAndPaysForItEvenAVip()
    {
        BootToHub("adverts");
        SetCount(ItemID.VIP, 1);
        Round.Press(nameof(HubEntries.OnClickShoesBtn)).CloseAllAbove(UIPanelNames.ROLEUI);
        // Lets the pause after any interstitial from the visit to the shoes run out, so that the
        // button's own one can play.
        Game.Run(3.1f, Clock.LongestFrame);
        var diamonds = CountOf(ItemID.Diamond);
        // Waiting for a page that is no video tells an interstitial from a clip.
        Round.Press(nameof(HubVideos.OnClickAndroidVideoBtn)).WaitFor("the interstitial",
            () => Game.Phone.Screen.Page is AdvertPage { IsVideo: false }).ClosePage();
        Game.Step(2);
        // Ten diamonds are paid and one play is counted for the day, although a VIP sees no
        // interstitials between runs.
        Assert.Equal((diamonds + 10, 1), (CountOf(ItemID.Diamond), AndroidFreeVideoManager.GetPlayVideoDayCount()));
    }

    [Theory]
    [MemberData(nameof(Phones))]
    public void ThePetsVideosGiveTheGiftAHatchAndFood(string phone)
    {
        BootToHub(phone);
        // Enough coins that the price of a hatch cannot be what stops it.
        SetCount(ItemID.Coin, 100_000);
        Round.Press(nameof(HubEntries.OnClickPetBtn));
        Skip(nameof(PetGiftUI.OnFreeVideoButtonClick));
        // After the skipped clip the close button appears only when the countdown is over, so
        // waiting for it shows that the gift can still be had by watching.
        Round.WaitFor("the countdown's end", () => PetGiftUI.instance!.btnClose.Active).Watch(nameof(PetGiftUI.OnFreeVideoButtonClick));
        Assert.True(PetGiftUI.Pet!.isGet());

        var pet = new PetCare(PetManager.instance!.Find(PetManager.FirstPet)!);
        // Unlocks the pet directly, which spares the test from buying it.
        pet.Pet.dealSuccess(DealReason.Unlock, 1);
        // Presses on the card count only once it accepts clicks.
        Round.CloseAllAbove(UIPanelNames.PETUI).WaitFor("the card", () => PetUI.instance!.Is_CanClick).Press(nameof(PetUIItem.OnClickStartHatch));
        Round.Watch(nameof(PetUIItem.OnClickHatchVideoBtn));
        Assert.Equal(HatchState.StageOneDone, pet.State);

        PetFoodShopUI.Show();
        AssertPays(5, ItemID.Honey, nameof(PetFoodShopUI.OnClickPlayVideoBtnHoney));
        AssertPays(5, ItemID.Apple, nameof(PetFoodShopUI.OnClickPlayVideoBtnApple));
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void WhereIosTakesNoMoneyTheQuickHatchCostsAVideo()
    {
        BootToHub("ios");
        // Set before the pets are opened, so that the card already offers the video in place of a
        // price.
        DataController.instance!.Is_NoCharge = true;
        SetCount(ItemID.Coin, 100_000);
        var pet = new PetCare(PetManager.instance!.Find(PetManager.FirstPet)!);
        pet.Pet.dealSuccess(DealReason.Unlock, 1);
        Round.Press(nameof(HubEntries.OnClickPetBtn)).CloseAllAbove(UIPanelNames.PETUI).WaitFor("the card", () => PetUI.instance!.Is_CanClick);
        var diamonds = CountOf(ItemID.Diamond);
        Round.Press(nameof(PetUIItem.OnClickStartHatch)).Watch(nameof(PetUIItem.OnClickOneKeyHatchFirst));
        // The stage is done and the diamonds are unchanged, so the video was the whole price.
        Assert.Equal((HatchState.StageOneDone, diamonds), (pet.State, CountOf(ItemID.Diamond)));
    }

    [Fact]
    public void ShoesThatWerePutOffAreOfferedAgainInTheHubButNotForTheNextPair()
    {
        BootToHub("overseas");
        // Putting the gift off and moving to the next pair must leave the shoes on top, with no
        // new offer over them.
        Round.Press(nameof(HubEntries.OnClickShoesBtn)).Press(nameof(UIFreeShoespanel.onclickLaterGetBtn)).Press(nameof(ShoesUI.OnClickNextBtn));
        Assert.Equal(nameof(ShoesUI), Top);
        // Going back to the main menu and entering the hub again is what brings the offer back.
        Round.CloseAllAbove(UIPanelNames.MAINUI);
        Round.Press(nameof(MainUI.OnClickStartGameEndLess));
        AssertPays(1, ItemID.ShoesStart, nameof(UIFreeShoespanel.OnclickGetShoes));
        // Once the shoes are taken, the button leads straight to them without the offer.
        Round.Press(nameof(HubEntries.OnClickShoesBtn));
        Assert.Equal(nameof(ShoesUI), Top);
    }

    [Fact]
    public void TheShopTheDialogAndTheCardsPayOnAndroid()
    {
        BootToHub("overseas");
        ShopUI.Show(null, true);
        // Every shop row has a button with this operation, so the press needs an object name that
        // singles out the free one.
        AssertPays(10, ItemID.Diamond, nameof(ShopItemUI.OnClickBuyButton), RenameVideoRowsButton());
        GameHelper.ShowDialogPanel(UIManager.instance, "钻石不足", null, false, -1, "确定", true, ItemID.None);
        AssertPays(10, ItemID.Diamond, nameof(DialogUI.OnClickAndroidVideoBtn));

        CardUI.Show(null, 0);
        Round.Press(nameof(CardItemUI.OnClickCard), "Card1").Watch(nameof(CardUI.OnClickPlayVideoBtn));
        // After the video both the video button and the button that collects all cards are gone.
        Assert.False(CardUI.instance!.objVideoBtn.Active || CardUI.instance.objCollectAllBtn.Active);
        Assert.Empty(Game.Errors);

        // The assignment's value is the new name, so the button is renamed and its name returned
        // in one expression. Single fails if the shop has no free row or more than one.
        static string RenameVideoRowsButton() => Scenes.FindAll<ShopItemUI>().Single(row => row.cur_ItemAttr.IsFree).m_BuyButton.Owner.Name = "Watch";
    }

    [Fact]
    public void TheShopAndTheShortageDialogPayOnIos()
    {
        BootToHub("ios");
        DialogUI_NoCharge.Show(ItemID.Diamond, null);
        AssertPays(10, ItemID.Diamond, nameof(DialogUI_NoCharge.OnClickFreeVideoBtn));
        // Paying out has also closed the dialog, leaving the hub on top.
        Assert.Equal(nameof(RoleUI), Top);
        // Set before the shop opens, for the coin and diamond videos pressed next.
        DataController.instance!.Is_NoCharge = true;
        ShopUI.Show(null, true);
        AssertPays(5000, ItemID.Coin, nameof(ShopUI.OnClickCoinVedio));
        AssertPays(20, ItemID.Diamond, nameof(ShopUI.OnClickDiamondVedio));
    }

    [Theory]
    [InlineData("adverts", true)]
    [InlineData("ios", false)]
    public void NoWidgetLiesUnderTheBannerAndNoneStaysIntoTheRun(string phone, bool atBottom)
    {
        BootToHub(phone);
        var banner = Scenes.FindComponent<AdvertBanner>()!;
        // The banner's centre in pointer coordinates, where Y grows upwards from the bottom of the
        // screen.
        var middle = Canvas.PointerOn(banner.strip.Owner).Y;
        Assert.Equal(atBottom, middle < Canvas.ScreenSize.Y / 2);
        // The canvas is centred on 0, so its edges lie at plus and minus half the height. Each
        // must map to a point at least half a banner from the banner's centre: a strip 100 high
        // centred at 50 needs the lower edge at 100. The 0.01 absorbs rounding.
        foreach (var edge in (float[])[Canvas.ScreenSize.Y / 2, Canvas.ScreenSize.Y / -2])
            Assert.True(MathF.Abs(Canvas.ToPointer(new(0, edge, 0)).Y - middle) >= banner.Height / 2 - 0.01f);

        Round.Start();
        Assert.Null(Scenes.FindComponent<AdvertBanner>());
        // With the banner gone, the canvas's upper right corner maps to the full screen size
        // again.
        Assert.Equal(Canvas.ScreenSize, Canvas.ToPointer(new Vector3(Canvas.ScreenSize / 2, 0)));
    }

    static PhoneProfile WithInterstitialsEverywhere(string name)
    {
        var phone = PhoneFiles.Packaged.Load(name);
        // Only the rate changes; the limits of the sites stay as the phone sets them.
        foreach (var site in phone.Adverts.Document["coverParam"]!.AsArray()) site!["rate"] = 100;
        return phone;
    }

    /// <summary>Collects the interstitials from now on.</summary>
    HashSet<PhonePage> NoteInterstitials()
    {
        HashSet<PhonePage> seen = [];
        Game.Player.Stepped += () =>
        {
            // A page stays up for many steps, and the set keeps it once, so its count is the
            // number of interstitials shown.
            if (Game.Phone.Screen.Page is AdvertPage { IsVideo: false } page) seen.Add(page);
        };
        return seen;
    }
}
