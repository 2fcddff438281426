using Scamper.Game.Activities;
using Scamper.Game.Ads;
using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.Store;
using Scamper.Game.UIKit;
using Scamper.Studio.Playing;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

public sealed class EggAndWheelTests : ProgressionGame
{
    static WheelPanel Wheel => Scenes.FindComponent<WheelPanel>()!;

    [Fact]
    public void EggsAreSmashedWithFreeBoughtAndWatchedForHammersUpToTheDaysLimit()
    {
        Boot("adverts");
        Game.Run(3);
        var prizes = 0;
        PoundEggUI.Show();
        GameEventDispatcher.addListener(ItemCountChangeEvent.ITEM_COUNT_CHAGE_EVENT_TAG, (_, evt) =>
            prizes += evt is ItemCountChangeEvent { nums: > 0, itemId: not ItemID.Hammer } ? 1 : 0);
        Round.Press(nameof(PoundEggUI.OnClickEggLeft)).Press(nameof(PoundEggUI.OnClickEggRight)).Press(nameof(PoundEggUI.OnClose));
        Round.WaitFor("the egg", () => PoundEggUI.instance!.Is_CanClick).Smash(isLeft: false).Press(nameof(PoundEggUI.OnClose));
        PoundEggUI.Show();
        Assert.Equal((0, 2, true), (CountOf(ItemID.Hammer), prizes, Shows("今天使用次数 2/20")));

        SetCount(ItemID.Diamond, 18);
        Round.Smash(isLeft: true).Press(nameof(ChooseBuyTipUI.OnClickBuyExpensive)).CloseAllAbove(UIPanelNames.POUNDEGGUI);
        LoginManager.instance!.m_TodayPoundTotalTimes = 19;
        Round.Smash(isLeft: true).Smash(isLeft: true);
        Assert.Equal((4, true, true), (CountOf(ItemID.Hammer), Shows("今天使用次数已用完"), Tips.Contains("请明天再来！")));
        Round.Watch(nameof(PoundEggUI.OnclickAddPoundTimes));
        Assert.Equal((5, true), (CountOf(ItemID.Hammer), Shows("今天使用次数 20/21")));

        RestartTomorrow();
        PoundEggUI.Show();
        Assert.Equal((7, true), (CountOf(ItemID.Hammer), Shows("今天使用次数 0/20")));
    }

    [Theory]
    [InlineData("default", 60)]
    [InlineData("default", 15)]
    [InlineData("ios", 60)]
    [InlineData("ios", 15)]
    public void TheNeedleStopsOnThePictureOfThePrizeThatIsGiven(string phone, int framesPerSecond)
    {
        Boot(phone);
        LotteryUI.Show();
        foreach (var (slot, (id, count)) in Wheel.wheel.prizes.Select(prize => prize.Goods).Index())
        {
            var before = CountOf((ItemID)id);
            Wheel.SpinTo(slot);
            Game.Player.Key(Key.Escape);
            Round.WaitFor("the needle to stop", () => !Wheel.needle.IsTurning, 1f / framesPerSecond);
            var tip = Wheel.needle.objNeedle.ToWorld(new(0, 200, 0));
            var under = Wheel.sectors.GetAllBelow<RewardItemUI>().MinBy(prize => Vector3.Distance(prize.m_icon.Owner.Position, tip))!;
            Assert.Equal((Items.GetItem(id).spriteName, $"×{count}", count),
                (ImageUtil.NameOf(under.m_icon.Picture!), under.m_labNum.Text, CountOf((ItemID)id) - before));
        }
    }

    [Fact]
    public void ASpinCostsCoinsAndAnOwnedPetBecomesCoinsWhichAreShownWhenTheNeedleStops()
    {
        Boot();
        LotteryUI.Show();
        Round.Press(nameof(LotteryUI.OnClickStartBtn)).WaitFor("the payment", () => Game.Page is not null).ClosePage();
        Assert.False(Wheel.needle.IsTurning);
        SetCount(ItemID.Coin, 4000);
        foreach (var prize in Wheel.wheel.prizes) prize.entry = "35_1";
        foreach (var (spinning, coins) in ((int, int)[])[(2000, 2000), (0, 10000)])
        {
            Round.Press(nameof(LotteryUI.OnClickStartBtn)).Press(nameof(LotteryUI.OnClickStartBtn));
            Assert.Equal((coins, $"{spinning}"), (CountOf(ItemID.Coin), Balance()));
            Round.WaitFor("the needle", () => !Wheel.needle.IsTurning);
            Assert.Equal((coins, 1, HatchState.BoughtNotHatching), (CountOf(ItemID.Coin), CountOf((ItemID)35), Pets.GetPetHatchState(35)));
            Assert.Equal($"{coins}", Balance());
        }
        Assert.Contains("您已获得该宠物，所以获得10000金币。", Tips);

        static string Balance() => Wheel.Owner.GetBelow<PlayerAssetUI>()!.textCoin.Text;
    }

    [Fact]
    public void OnIosASpinCostsATicketAndTwentyMakeADay()
    {
        Boot("ios");
        Game.Run(3);
        (LoginManager.instance!.m_TodayLottertTimes, CommonDefine.LotteryCount) = (18, 1);
        LotteryUI.Show();
        Spin();
        Assert.Equal((0, 10), (CountOf(ItemID.LotteryTicket), CountOf(ItemID.Diamond)));
        Spin();
        Assert.True(Shows("是否花费10钻石购买1抽奖券"));
        Round.Press(nameof(IosBuyLotteryTicketUI.OnClickBuyBtn)).Watch(nameof(IosBuyLotteryTicketUI.OnClickIosVideoBtn));
        Assert.Equal((2, 0, "LotteryUI_IOS"), (CountOf(ItemID.LotteryTicket), CountOf(ItemID.Diamond), Top));
        Spin();
        Spin();
        Assert.Equal((1, true), (CountOf(ItemID.LotteryTicket), Tips.Contains("今日次数已经用完，请明天再来")));
        RestartTomorrow();
        LotteryUI.Show();
        Assert.True(Shows("今天使用次数 0/20"));

        void Spin() => Round.Press(nameof(LotteryUI_IOS.OnClickStartBtn)).WaitFor("the needle", () => !Wheel.needle.IsTurning);
    }

    [Theory]
    [InlineData("default", false, "1 5 11 15 5 40 5 18")]
    [InlineData("default", true, "2 4 10 0 5 20 39 20 0 0")]
    [InlineData("ios", true, "0 0 0 4 16 16 16 16 16 16")]
    public void ThePagesOfOddsTellWhatTheDrawsGiveAndTheBackKeyClosesThemFirst(string phone, bool isWheel, string percents)
    {
        Boot(phone);
        if (isWheel) LotteryUI.Show();
        else PoundEggUI.Show();
        Round.Press(isWheel ? nameof(LotteryUI.OnClickShowProbabilityPanel) : nameof(PoundEggUI.OnClickProbabilityDescriptionButton));
        var told = Scenes.FindComponent<OddsPage>()!.Owner.GetAllBelow<Label>().Where(label => label.Text.EndsWith('%')).Select(label => label.Text[..^1]);
        Assert.Equal(percents, string.Join(' ', told));
        var activity = Top;
        Game.Player.Key(Key.Escape);
        Assert.Equal((activity, 0), (Top, Scenes.FindAll<OddsPage>().Count));
        Game.Player.Key(Key.Escape);
        Assert.NotEqual(activity, Top);
    }

    [Theory]
    [InlineData("1", 15, 45)]
    [InlineData("0", 0, 0)]
    public void TheWheelIsOfferedNowAndThenWhereTheServerAllowsIt(string serverSwitch, int least, int most)
    {
        Boot(Phone.PhoneProfile.Default.Serving(("ShowCjGifts", serverSwitch)));
        Game.Run(1);
        Assert.InRange(OffersAfter(new GameHelpImp().ShowLotteryUI), least, most);
        Assert.InRange(OffersAfter(() =>
        {
            DialogUI_NoCharge.Show(ItemID.Coin, null);
            DialogUI_NoCharge.instance!.OnClose();
        }), least, most);
        ShopUI.Show(null, true);
        Assert.Equal(0, OffersAfter(new GameHelpImp().ShowLotteryUI));
        ShopUI.instance!.OnClose();
        Assert.True(RunState.MakeReady());
        Assert.Equal(0, OffersAfter(new GameHelpImp().ShowLotteryUI));

        int OffersAfter(Action occasion) => Enumerable.Range(0, 100).Count(_ =>
        {
            occasion();
            var isOffered = Top == "LotteryUI";
            Panels.Hide(UIPanelNames.LOTTERYUI);
            Game.Step();
            return isOffered;
        });
    }

    [Fact]
    public void OnIosTheEggsFollowTheBannersOverTheMenu()
    {
        Boot(Phone.PhoneFiles.Packaged.Load("ios"), loadsGame: true);
        var banner = new LInnerPushModel { mType = LInnerPushType.Banner, dayPushTimes = 1 };
        PushMgr.instance!.pushList.Add(new(banner) { iconTexture = Content.Load<Picture>("Ads/SnailsPoster") });
        Round.WaitFor("the banners", () => Top == "PanelBannerPushUI").Host.Key(Key.Escape);
        Assert.Equal("PoundEggUI", Top);
    }

    [Fact]
    public void TheEggsFollowThePrivacyPanel()
    {
        Boot();
        UserPrivacyUI.Show();
        Round.Press(nameof(UserPrivacyUI.OnclickAgreement));
        Assert.Equal("PoundEggUI", Top);
    }
}
