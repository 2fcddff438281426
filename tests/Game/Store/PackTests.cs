using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.Store;
using Scamper.Game.UIKit;
using Scamper.Studio.Playing;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

public sealed class PackTests
{
    const string Buy = nameof(GiftPackUI.OnClickBuyBtn), Close = nameof(GiftPackUI.OnClose);

    static readonly Dictionary<string, Action<CallBack_Void_B?>> Openers = new()
    {
        ["roles"] = GiftRoleUI.Show,
        ["shoes"] = GiftShoesUI.Show,
        ["vip"] = GiftVipUI.Show,
        ["108"] = closed => GiftSpecialRoleUI.Show(108, closed),
        ["109"] = closed => GiftSpecialRoleUI.Show(109, closed),
    };

    readonly List<bool> closes = [];

    [Theory]
    [InlineData("roles", "30元", 114)]
    [InlineData("shoes", "25元", 1514)]
    [InlineData("vip", "20元", 803)]
    [InlineData("108", "8元", 108)]
    [InlineData("109", "10元", 109)]
    public void APackPanelSellsAtItsPriceAndReportsOnlyItsOwnPurchase(string pack, string price, int item)
    {
        foreach (var phone in (string[])["default", "ios", "tv", "carrier", "mobile"])
        {
            using var store = new StoreGame(phone, ("IsShowCMMonthlyGift", "0"));
            closes.Clear();
            Openers[pack](closes.Add);
            Assert.True(Shows(price));
            store.Hands.Press(Buy);
            store.Game.ClosePage();
            Assert.Equal(("", 0), (store.Gained(), closes.Count));
            store.Hands.Press(Buy);
            store.Pay(price);
            Assert.Equal((true, null), (CountOf((ItemID)item) > 0, Top));

            Openers[pack](closes.Add);
            store.Hands.Press(Close);
            Assert.Equal([true, false], closes);
            Assert.Empty(store.Game.Errors);
        }
    }

    [Theory]
    [InlineData("roles", "全部角色", 114)]
    [InlineData("shoes", "全部跑鞋", 1514)]
    [InlineData("vip", "黄金特权", 803)]
    [InlineData("108", "萨瑞克", 108)]
    public void APanelThatShowsTheMonthlyOfferOrdersBothWithoutASecondQuestion(string pack, string present, int item)
    {
        foreach (var phone in (string[])["carrier", "mobile"])
        {
            using var store = new StoreGame(phone);
            Openers[pack](null);
            Assert.Contains(present, PanelHands.TextOf("MonthlyText"));
            store.Hands.Press(Buy);
            store.Pay("10元");
            Assert.Equal((true, MonthGiftStatusType.已领取, null), (CountOf((ItemID)item) > 0, MonthGiftManager.MonthGiftStatus, Top));

            // Whoever has the monthly pack pays the plain price.
            GiftRoleUI.Show(null);
            store.Hands.Press(Buy);
            store.Pay("30元");
        }
    }

    [Theory]
    [InlineData("shoes", 1514)]
    [InlineData("108", 108)]
    public void APaymentThatIsAnsweredAfterTheCloseOnlyGrants(string pack, int item)
    {
        using var store = new StoreGame("default");
        store.Game.Answer(new() { Delay = 5, ResultCode = "1", Twice = true });
        Openers[pack](closes.Add);
        store.Hands.Press(Buy).Press(Close);
        Openers["109"](closes.Add);
        store.Game.Run(5, 0.1f);
        Assert.Equal((1, "GiftSpecialRoleUI"), (CountOf((ItemID)item), Top));
        Assert.Equal([false], closes);
    }

    [Fact]
    public void TheSmallPackCostsMoneyAndTheFootballPackDiamonds()
    {
        using var store = new StoreGame("default");
        GiftLimitUI.Show();
        store.Hands.Press(Buy);
        store.Pay("1元");
        Assert.Equal("1_3,2_2000,3_2", store.Gained());

        SetCount(ItemID.Diamond, 990);
        store.Gained();
        GiftWorldCupRoleUI.Show();
        store.Hands.Press(nameof(GiftWorldCupRoleUI.OnClickBuyRoleGiftBtn));
        if (DialogUI.instance is not null) store.Hands.Answer(true);
        Assert.Equal("1_-980,112_1,113_1,114_1,1512_1,1513_1,1514_1", store.Gained());
    }

    [Fact]
    public void VipIsBoughtOnceAndPaysOnceADay()
    {
        using var store = new StoreGame("default");
        VipUI.Show("");
        store.Hands.Press(nameof(VipUI.OnClickBuyVipBtn));
        store.Pay("20元");
        foreach (var day in (int[])[0, 1, 40])
        {
            store.StartOnDay(day);
            store.Gained();
            VipUI.Show("");
            store.Hands.Press(nameof(VipUI.GetTodayVIPReward));
            Assert.Equal("1_5,2_1000,3_1,20_1", store.Gained());
            store.StartOnDay(day);
            VipUI.Show("");
            store.Hands.Press(nameof(VipUI.OnClickAlreadyBtn));
            Assert.Equal("", store.Gained());
        }
    }

    [Fact]
    public void TheVipCardSellsVipAndThenTurns()
    {
        using var store = new StoreGame("default");
        CardUI.Show(null, 0);
        var card = PanelHands.Manager.GetTopPanel()!.GetAllBelow<CardItemUI>().First(card => card.isVipItem);
        store.Game.Run(3, 0.1f);
        store.Hands.Press(card.Owner.GetBelow<Button>()!).Press(nameof(VipPurchaseUI.OnClickBuy));
        store.Pay("20元");
        store.Hands.CloseAllAbove(UIPanelNames.CARDUI).Press(card.Owner.GetBelow<Button>()!);
        Assert.True(card.IsTurned);
    }

    [Fact]
    public void TheResultsKeySellsVipOnlyToOthersAndTheMenuShowsItsButtonOnlyToVips()
    {
        using var game = TestGame.On("default");
        var round = game.StartRound().ToMenu();
        Assert.False(MainUI.instance!.objVipButton.Active);
        round.ToHub().Start().Die().GiveUp().CloseAllAbove(UIPanelNames.RESULTUI);
        game.Player.Key(Key.A);
        round.Press(Buy);
        game.ConfirmPage();
        game.Run(0.4f);
        game.Player.Key(Key.A);
        game.Player.Key(Key.A);
        Assert.Equal("VipUI", Top);
        round.Again().Press(nameof(RoleUI.OnClose)).Press(nameof(MainUI.OnClickVipBtn));
        Assert.Equal("VipUI", Top);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void PushesComeOneAfterAnotherUpToTheirCapsUntilTheNextStart()
    {
        using var store = new StoreGame("carrier", ("ShowGiftsbox", "1_1_101_1,x,2_1_101_2,3_2_101_9,5_1_0_9,4_3_101_9,1_3_101_9"));
        Assert.Equal("GiftRoleUI GiftShoesUI", Pushed(PushUIDesPos.MainUI));
        Assert.Equal("GiftShoesUI", Pushed(PushUIDesPos.MainUI));
        Assert.Equal("", Pushed(PushUIDesPos.MainUI));
        // The small pack's panel takes no callback, and so ends the queue.
        Assert.Equal("GiftLimitUI", Pushed(PushUIDesPos.ShoesUI));

        store.StartOnDay(0);
        GiftPushManager.instance!.IsShowGiftUI(PushUIDesPos.MainUI);
        store.Game.Step(2);
        Assert.Equal("GiftRoleUI", Pushed(PushUIDesPos.PetUI));

        // A gift that is owned gives way to one that is not.
        VipManager.instance.GetVipDataByLevel(1)!.dealSuccess(DealReason.Unlock, 1);
        Assert.Matches("^Gift(Role|Shoes|SpecialRole)UI$", Pushed(PushUIDesPos.RoleUI));

        // The hub can be left for a run within the frame that a push waits.
        Assert.True(RunState.MakeReady());
        Assert.Equal("", Pushed(PushUIDesPos.RoleUI));
        Assert.Empty(store.Game.Errors);

        string Pushed(PushUIDesPos screen)
        {
            List<string> shown = [];
            GiftPushManager.instance!.IsShowGiftUI(screen);
            for (store.Game.Step(2); Top is { } panel; store.Hands.Press(Close)) shown.Add(Assert.Single(PanelHands.Stack).Split('/')[^1]);
            return string.Join(' ', shown);
        }
    }

    [Fact]
    public void APushIsSkippedWhenThePackBeforeItHasBroughtItsGoods()
    {
        using var store = new StoreGame("carrier", ("ShowGiftsbox", "1_1_101_1,3_1_101_1,2_1_101_1"));
        GiftPushManager.instance!.IsShowGiftUI(PushUIDesPos.MainUI);
        store.Game.Step(2);
        VipManager.instance.GetVipDataByLevel(1)!.dealSuccess(DealReason.Unlock, 1);
        store.Hands.Press(Close);
        Assert.Equal("GiftShoesUI", Top);
    }

    [Theory]
    [InlineData("carrier", "GiftVipUI")]
    [InlineData("default", null)]
    public void EachOfTheFiveScreensAsksForItsPushesButOnlyWithATelecomCard(string phone, string? pushed)
    {
        var rules = string.Join(',', Enumerable.Range(1, 5).Select(screen => $"3_{screen}_101_1"));
        using var game = TestGame.On(Phone.PhoneFiles.Packaged.Load(phone).Serving(("ShowGiftsbox", rules)));
        var round = game.StartRound();
        GameUI.is_Guide = UIGuideManager.UI_IsGuide = false;
        round.WaitFor("the menu", () => MainUI.instance is not null);
        Expect(UIPanelNames.MAINUI).ToMenu().Agree().Press(nameof(MainUI.OnClickStartGameEndLess));
        Expect(UIPanelNames.ROLEUI).Press(nameof(HubEntries.OnClickShoesBtn));
        Expect(UIPanelNames.SHOESUI).CloseAllAbove(UIPanelNames.ROLEUI).Press(nameof(HubEntries.OnClickPetBtn));
        Expect(UIPanelNames.PETUI).CloseAllAbove(UIPanelNames.ROLEUI).Start().Die().GiveUp();
        Expect(UIPanelNames.RESULTUI);

        Round Expect(string screen)
        {
            game.Step(3);
            Assert.Equal(pushed, PanelHands.Stack.SingleOrDefault(panel => panel.Contains("Gift"))?.Split('/')[^1]);
            return round.CloseAllAbove(screen);
        }
    }

    [Theory]
    [InlineData("""{"15":"2","26":1,"31":"3"}""", "1_40,2_5000,9_30")]
    [InlineData("""{"39":"5","45":"0"}""", "9_22,10_7,108_1")]
    [InlineData("""{"15":"-3","17":"1001","30":"2147483647","32":"99999999999","18":"1"}""", "1_140")]
    [InlineData("""{"x":"1","15":"many","17":null,"18":[1],"9999":"1","19":"1"}""", "1_600")]
    [InlineData("""{"23":"1","21":"2","44":"1","52":"1"}""", "")]
    [InlineData("""{"20":"1","100":"1"}""", "1_60,2_6000,105_1")]
    [InlineData("""{"15":""", "")]
    [InlineData("[15]", "")]
    [InlineData("", "")]
    public void ALateOrderDeliversItsSoundEntries(string order, string goods)
    {
        using var store = new StoreGame("default");
        Scenes.Find("SDKLinkUI")!.Send("MissionOrders", order);
        Assert.Equal(goods, store.Gained());
        Assert.DoesNotContain(store.Game.Errors, error => error.Contains("Exception"));
    }

    [Theory]
    [InlineData(21, 101), InlineData(44, 32), InlineData(52, 1500)]
    public void ALateQuickUpgradeGoesToTheNewestThingThatCanStillRise(int charge, int older)
    {
        using var store = new StoreGame("default");
        var (newer, newest) = (older + 1, older + 2);
        foreach (var item in (int[])[older, newer, newest]) UpgradeRecord.SaveUpgradeItemId(DealReason.QuickUpgrade, item, 0);
        ItemManager.instance!.UpgradeItemTo(newest, 99);
        var before = LevelOf(older);
        Scenes.Find("SDKLinkUI")!.Send("MissionOrders", $$"""{"{{charge}}":"1"}""");
        Assert.Equal((before, 99), (LevelOf(older), LevelOf(newest)));
        Assert.True(LevelOf(newer) > before);

        static int LevelOf(int item) => ItemManager.instance!.GetItem(item).Level;
    }

    [Fact]
    public void ALateUpgradeGoesToTheRoleItWasBoughtForAndAPackWithoutARowHoldsNothingUp()
    {
        using var store = new StoreGame("default");
        FileUtil.writeConfigToFile(GiftManager.GIFTCONFIGNAME, new List<GiftAttr> { new() { itemID = 301, GiftContent = "9_1" } }, false);
        store.StartOnDay(0);
        ItemManager.instance!.UpgradeItemTo(ItemID.Role1, 2);
        UpgradeRecord.SaveUpgradeItemId(DealReason.Upgrade, (int)ItemID.Role1, 3);
        Scenes.Find("SDKLinkUI")!.Send("MissionOrders", """{"16":"1","23":"1","31":"1"}""");
        Assert.Equal(("9_1", 3), (store.Gained(), ItemManager.instance.GetItem(ItemID.Role1).Level));
        Assert.Contains("303", Assert.Single(store.Game.Errors));
    }
}
