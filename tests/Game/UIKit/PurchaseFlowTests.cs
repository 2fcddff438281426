using Scamper.Game.Platform;
using Scamper.Game.Tools;
using Scamper.Game.UIKit;
using static Scamper.Tests.PanelHands;

namespace Scamper.Tests;

public sealed class PurchaseFlowTests : IDisposable
{
    const string Busy = "上个支付订单进行中";

    readonly TestGame game = Bare("ios");
    readonly FakeMetaGame meta = new();
    readonly WidgetSample sample;

    sealed class Thing(ItemID item) : IPayData
    {
        public List<string> Grants { get; } = [];
        public Item Iitem => ItemManager.instance!.GetItem(item);

        public void dealSuccess(DealReason reason, int toLevel) => Grants.Add($"{reason} {toLevel}");

        public int getPayConfigIDUnlock() => 9000;

        public int getPayConfigIDUpgradeByLevel(int level) => 9000 + level;

        public int getPayConfigIDQuickUpgrade() => 9009;

        public int getMaxLevel() => 5;

        public int getMinLevel() => 1;

        public bool isGet() => false;
    }

    public PurchaseFlowTests()
    {
        AppGame.SetCount(ItemID.Melon, 12);
        AppGame.SetCount(ItemID.Coin, 6000);
        AppGame.SetCount(ItemID.Diamond, 140);
        WidgetSample.Show();
        sample = Manager.GetTopPanel()!.Get<WidgetSample>()!;
    }

    static (int Melons, int Coins, int Diamonds) Purse =>
        (ItemManager.CountOf(ItemID.Melon), ItemManager.CountOf(ItemID.Coin), ItemManager.CountOf(ItemID.Diamond));

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("Fragments", false, 2, 6000, 140)]
    [InlineData("Coins", false, 12, 1000, 140)]
    [InlineData("Diamonds", false, 12, 6000, 100)]
    [InlineData("Money", true, 12, 6000, 140)]
    [InlineData("TopUp", true, 12, 6000, 30)]
    public void EachKindOfPriceIsPaidOnceAlsoWhenThePhoneAnswersLateAndTwice(string button, bool asksPhone, int melons, int coins, int diamonds)
    {
        game.Answer(new() { Delay = 5, Twice = true });
        game.Tap(button);
        if (asksPhone) game.ConfirmPage();
        Assert.Equal(asksPhone ? 0 : 1, sample.Granted);
        game.Run(6);
        Assert.Equal((1, (melons, coins, diamonds), false), (sample.Granted, Purse, meta.IsLoading));
        Assert.Empty(game.Errors);
    }

    [Theory]
    [InlineData("Money", "cancel"), InlineData("TopUp", "cancel"), InlineData("Money", "never"), InlineData("TopUp", "never"), InlineData("Money", "unsold")]
    public void AFailedPaymentTakesNothingAndBuyingWorksAgain(string button, string failure)
    {
        var sold = sample.soldForMoney;
        if (failure == "unsold") sample.soldForMoney = (int)ItemID.Hammer;
        game.Answer(new() { Never = failure == "never" });
        game.Tap(button);
        if (failure != "unsold") game.ClosePage();
        if (failure == "never") game.Run(31, 0.1f);
        Assert.Equal((0, (12, 6000, 140), false), (sample.Granted, Purse, meta.IsLoading));
        Assert.Equal(failure != "never", meta.Calls.Contains("lottery"));

        sample.soldForMoney = sold;
        game.Answer(new());
        game.Tap(button);
        game.ConfirmPage();
        Assert.Equal(1, sample.Granted);
    }

    [Fact]
    public void AMoneyOrderBlocksEveryPurchaseForThirtySecondsAndALaterAnswerStillGrantsIt()
    {
        game.Answer(new() { Delay = 40 });
        game.Tap("Money");
        game.ConfirmPage();
        game.Tap("Coins");
        Assert.Equal((Busy, 0, true), (Tips.Single(), sample.Granted, meta.IsLoading));
        game.Run(30, 0.1f);
        game.Tap("Coins");
        Assert.Equal((1, false), (sample.Granted, meta.IsLoading));
        game.Run(10, 0.1f);
        Assert.Equal(2, sample.Granted);
    }

    [Fact]
    public void DuringATopUpWhatIsAffordableGoesThroughAndTheTopUpKeepsItsOwnGoods()
    {
        List<string> granted = [];
        game.Answer(new() { Delay = 10 });
        Buy(new() { priceInDiamond = 180 }, () => granted.Add("diamonds"));
        game.ConfirmPage();
        game.Run(4);
        Buy(new() { priceInCoin = 1000 }, () => granted.Add("coins"));
        Buy(new() { priceInMoney = 2 }, () => granted.Add("money"));
        Assert.Equal([Busy], Tips);
        game.Run(7);
        Assert.Equal(["coins", "diamonds"], granted);
        Assert.Equal((12, 5000, 30), Purse);
    }

    [Fact]
    public void APurchaseStartedInACallbackKeepsItsOwnCallback()
    {
        var granted = false;
        Buy(new() { priceInCoin = 1 }, () => Buy(new() { priceInMoney = 2 }, () => granted = true));
        game.ConfirmPage();
        Assert.True(granted);
    }

    [Fact]
    public void WhatMoneyHasPaidForCostsNothingElseThoughThePlayerCouldAffordItByThen()
    {
        var granted = 0;
        Buy(new() { priceInCoin = 9000, priceInMoney = 2, buyInFragmentId = (int)ItemID.Melon, priceInFragment = 20 }, () => granted++);
        AppGame.SetCount(ItemID.Coin, 9000);
        AppGame.SetCount(ItemID.Melon, 20);
        game.ConfirmPage();
        Assert.Equal((1, (20, 9000, 140)), (granted, Purse));
    }

    [Theory]
    [InlineData(0, 0, 0, true, 6000, 140)]
    [InlineData(0, 100, 0, true, 5900, 140)]
    [InlineData(0, 100, 50, true, 5900, 140)]
    [InlineData(13, 100, 0, true, 5900, 140)]
    [InlineData(13, 0, 0, false, 6000, 140)]
    public void FragmentsCountOnlyWithAPriceAndCoinsGoBeforeDiamonds(int fragments, int coins, int diamonds, bool isGranted, int coinsLeft, int diamondsLeft)
    {
        var granted = false;
        Buy(new() { buyInFragmentId = (int)ItemID.Melon, priceInFragment = fragments, priceInCoin = coins, priceInDiamond = diamonds }, () => granted = true);
        Assert.Equal((isGranted, (12, coinsLeft, diamondsLeft)), (granted, Purse));
        Assert.Equal(!isGranted, Tips.Contains("碎片不足!"));
    }

    [Theory]
    [InlineData(DealReason.Unlock, 9000, "Unlock 1", 6)]
    [InlineData(DealReason.Upgrade, 9003, "Upgrade 4", 4)]
    [InlineData(DealReason.QuickUpgrade, 9009, "QuickUpgrade 5", 10)]
    public void TheReasonChoosesThePriceRowTheLevelAndTheCharge(DealReason reason, int row, string grant, float yuan)
    {
        var thing = new Thing(ItemID.Role2);
        ItemManager.instance!.UpgradeItemTo(ItemID.Role2, 3);
        PayConfigManager.configs[row] = new() { id = row, priceInMoney = yuan };
        GameHelper.dealPay(thing, reason, PayPosCustom.选人界面, null);
        game.ConfirmPage();
        Assert.Equal((grant, yuan), (thing.Grants.Single(), PaymentManager.instance.totalPay));
    }

    static void Buy(PayConfigItem row, CallBack_Void granted) => GameHelper.dealPay(row, null, (int)ItemID.AppleGift, DealReason.Other, granted, false);
}
