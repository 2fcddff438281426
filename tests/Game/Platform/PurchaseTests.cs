/*
 * Follows a purchase from PaymentManager through the phone's page to the callback, the inventory,
 * the totals and the analytics record. Answer collects the callbacks as paid flag, charge and
 * count, to be compared with the goods that arrived. Timing matters: an order that is waiting
 * blocks a new one for three seconds. Game.Answer sets how the phone replies and is therefore
 * called before the press it concerns. Cashier.PaidOrders holds the charges that were confirmed
 * but have no usable answer yet.
 */
using Scamper.Game.Platform;
using Scamper.Phone;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

public sealed class PurchaseTests : PlatformGame
{
    readonly List<(bool Paid, int Charge, int Count)> answers = [];

    void Answer(bool paid, int charge, int count) => answers.Add((paid, charge, count));

    void Buy(ItemID item, int count) => Payments.StartBuyItem(-1, (int)item, count, Answer);

    /// <summary>
    /// The wanted count picks the pack: 21 diamonds need the pack of 70, 5000 are more than it can
    /// bring and get 600, and 0 coins still buy 5000.
    /// </summary>
    [Theory]
    [InlineData(ItemID.Diamond, 21, 17, 70)]
    [InlineData(ItemID.Diamond, 5000, 19, 600)]
    [InlineData(ItemID.Coin, 0, 26, 5000)]
    [InlineData(ItemID.Role2, 1, 27, 1)]
    public void APressOnTheDialogBringsGoodsTotalsAndOneRecordAtThePriceShown(ItemID item, int wanted, int chargeId, int goods)
    {
        List<(int, int, int, bool)> events = [];
        Payments.onPayResult += (request, code, charge, granted) => events.Add((request, code, charge, granted));
        Buy(item, wanted);
        // Read before the press, because confirming closes the page.
        var (shown, charge) = (Game.Page!.Words, Payments.getChargeItem(chargeId)!);
        Assert.Contains($"¥{charge.money}\n{charge.desc}\n", shown);
        Game.ConfirmPage();

        Assert.Equal([(true, chargeId, goods)], answers);
        Assert.Equal([(-1, 1, chargeId, true)], events);
        Assert.Equal(goods, CountOf(item));
        Assert.All([Payments.totalPay, Payments.curDayPayTotal, Payments.curGamePayTotal], total => Assert.Equal(charge.money, total));
        Assert.Equal(1, Payments.GetPaySuccessTimes(chargeId));
        Assert.Equal($"{charge.money}", Assert.Single(Records, record => record.optInt("type") == 3).optString("setChargeMoney"));
        Assert.Empty(Cashier.PaidOrders);
    }

    [Fact]
    public void UpgradesAndDirectChargesAreBookedAndLeaveTheGoodsToTheCaller()
    {
        Assert.True(Payments.StartUpgrade(-1, 4, 103, Answer));
        Game.ConfirmPage();
        Assert.True(Payments.StartOneUpgrade(-1, 32, Answer));
        Game.ConfirmPage();
        Payments.StartPayment(15, -1, Answer);
        Game.ConfirmPage();
        // The last value is the level 4 for StartUpgrade, 1 for a single upgrade and 0 for a
        // direct charge. The inventory stays empty, so whoever passes the callback has to hand out
        // the goods.
        Assert.Equal([(true, 24, 4), (true, 44, 1), (true, 15, 0)], answers);
        Assert.Equal("", Items.GetItemDataString());
        Assert.Equal(((int[])[24, 44, 15]).Sum(id => Payments.getChargeItem(id)!.money), Payments.totalPay);
    }

    [Fact]
    public void ATagDeliversTheRowThatWasChargedAndABundleWhole()
    {
        // 1_20_15 reads as item 1, count 20, charge 15. In the bundle 3_2 and 20_1 name no charge
        // and come along with the 300 coins of charge 16.
        WriteTable<ChargeItemTmp>("item_charge",
            new() { id = 1, itemId = 1, type = 1, tag = "gems", content = "1_20_15,1_600_19" },
            new() { id = 2, type = 4, tag = "bundle", content = "2_300_16,3_2,20_1" });
        FileUtil.ReloadConfig("item_charge");
        Payments.StartPayByTag(-1, "gems", 1, Answer);
        Game.ConfirmPage();
        // The 5 does not multiply the bundle: it is delivered once, and the answer names its
        // charged entry.
        Payments.StartPayByTag(-1, "bundle", 5, Answer);
        Game.ConfirmPage();
        Assert.Equal([(true, 15, 20), (true, 16, 300)], answers);
        Assert.Equal([20, 300, 2, 1], ((ItemID[])[ItemID.Diamond, ItemID.Coin, ItemID.Shield, ItemID.Magnet]).Select(CountOf));
        Assert.Equal(PaymentManager.FindGiftMoney("gems") + PaymentManager.FindGiftMoney("bundle"), Payments.totalPay);
    }

    [Fact]
    public void WhatNothingSellsIsRefusedOnceAndHasNoPrice()
    {
        Buy(ItemID.Magnet, 1);
        Payments.StartUpgrade(-1, 6, 100, Answer);
        Payments.StartOneUpgrade(-1, (int)ItemID.Magnet, Answer);
        Payments.StartPayByTag(-1, "none", 1, Answer);
        Payments.StartPayment(9999, -1, Answer);
        // Running on for a second would expose a repeated refusal or a page that opens late.
        Game.Run(1);
        Assert.Equal(Enumerable.Repeat((false, -1, -1), 5), answers);
        Assert.Null(Game.Page);
        Assert.True(Payments.CheckCanPay());
        Assert.Equal(-1, PaymentManager.FindItemBuyMoney((int)ItemID.Magnet, 1));
    }

    [Fact]
    public void ASecondPurchaseIsRefusedForThreeSecondsAndThenKeepsItsOwnGoods()
    {
        // The diamonds are answered about 10 seconds after their press and the cancelled coins at
        // about 13, so the 3 + 11 seconds run below cover both.
        Game.Answer(new() { Delay = 10, Twice = true });
        Buy(ItemID.Diamond, 20);
        Game.ConfirmPage();
        Buy(ItemID.Coin, 1);
        Assert.Equal([(false, -1, -1)], answers);
        Game.Run(3);
        Buy(ItemID.Coin, 50000);
        Game.ClosePage();
        Assert.Equal([15], Cashier.PaidOrders);
        Game.Run(11);
        Assert.Equal([(false, -1, -1), (true, 15, 20), (false, 32, 50000)], answers);
        Assert.Equal("1_20_1,", Items.GetItemDataString());
    }

    [Fact]
    public void ARepeatedAnswerPaysNeitherTwiceNorForAPurchaseThatItsCallbackBegan()
    {
        // The callback starts a larger order while the first answer is still being handled. The
        // second "1" must not pay for it, so 20 diamonds arrive and not 620.
        Payments.StartBuyItem(-1, (int)ItemID.Diamond, 20, (_, _, _) => Buy(ItemID.Diamond, 600));
        Game.Step();
        JavaInterface.self.handleResult("1");
        JavaInterface.self.handleResult("1");
        // Empty means that the inner order was accepted and is still open; a refusal would have
        // added (false, -1, -1).
        Assert.Empty(answers);
        Assert.Equal(20, CountOf(ItemID.Diamond));
    }

    [Fact]
    public void APhoneThatAnswersTwiceGrantsOnce()
    {
        Game.Answer(new() { Twice = true });
        Buy(ItemID.Diamond, 20);
        Game.ConfirmPage();
        Game.Run(1);
        Assert.Equal([(true, 15, 20)], answers);
        Assert.Equal(20, CountOf(ItemID.Diamond));
    }

    [Theory]
    [InlineData(null), InlineData(""), InlineData("{\"status\":1}"), InlineData("1.0")]
    public void AnOrderWithoutAUsableAnswerStaysNotedAndTheNextOneIsNotConfusedWithIt(string? nonsense)
    {
        // With null the phone stays silent. The other texts do arrive, but none of them reads as a
        // result code, not even 1.0.
        Game.Answer(new() { Never = nonsense is null, Text = nonsense });
        Buy(ItemID.Diamond, 600);
        Game.ConfirmPage();
        Game.Run(3);
        Game.Answer(new() { Twice = true });
        Buy(ItemID.Coin, 1);
        Game.ConfirmPage();
        // The diamond order is closed as unpaid, and the doubled answer for the coins must not
        // settle it.
        Assert.Equal([(false, 19, 600), (true, 26, 5000)], answers);
        Assert.Equal("2_5000_1,", Items.GetItemDataString());
        Restart();
        // The note of charge 19 outlives the restart, while the settled 26 has left none.
        Assert.Equal([19], Cashier.PaidOrders);
    }

    [Fact]
    public void TheTotalsSurviveARestartAndTodaysBeginsAnewOnTheNextDate()
    {
        Game.Answer(new() { ResultCode = "1" });
        Buy(ItemID.Diamond, 70);
        Game.Step();
        var price = Payments.totalPay;
        Restart();
        Assert.Equal((price, price, 0), (Payments.getChargeCount(), Payments.getChargePriceCountForToday(), Payments.getChargeCountForGame()));
        // A month later the day number is the same, so comparing days alone would wrongly keep
        // today's total.
        Clock.Calendar = () => HeadlessHost.FirstDay.AddMonths(1);
        Assert.Equal((price, 0), (Payments.getChargeCount(), Payments.getChargePriceCountForToday()));
    }

    [Fact]
    public void EachDiscountKeepsItsOwnRewardAndCallback()
    {
        List<string> told = [];
        Sdk.CallDiscount("""{"chargeId":15,"data":"1_2_100"}""", paid => told.Add($"first {paid}"));
        // The first order is still open, so this one is refused at once. That is why its False is
        // told first.
        Sdk.CallDiscount("""{"chargeId":17,"data":"1_1_999"}""", paid => told.Add($"second {paid}"));
        Game.ConfirmPage();
        // Without data the charge brings its own 20 diamonds, where the first order brought the
        // 100 coins of 1_2_100. The earlier callback is not told again.
        Sdk.discount("""{"chargeId":15}""");
        Game.ConfirmPage();
        Assert.Equal(["second False", "first True"], told);
        Assert.Equal("1_20_1,2_100_1,", Items.GetItemDataString());
    }

    [Fact]
    public void TheCarriersActivityPageSellsItsDiscount()
    {
        Restart(PhoneFiles.Packaged.Load("carrier"));
        var before = CountOf(ItemID.Diamond);
        Assert.True(Sdk.showActivityPage(true));
        // The first press accepts the activity page, the second the payment that follows from it.
        Game.ConfirmPage();
        Game.ConfirmPage();
        Assert.Equal((before + 20, 2), (CountOf(ItemID.Diamond), Payments.totalPay));
    }

    [Fact]
    public void TheEditorAsksOnItsOwnPage()
    {
        Restart(PhoneProfile.Default with { Editor = true });
        foreach (var button in (string[])["Cancel", "Confirm"])
        {
            Buy(ItemID.Diamond, 20);
            Game.Step();
            Game.Player.Tap(Scenes.Find("计费确认框")!.FindBelow(button)!);
        }
        Assert.Equal([(false, 15, 20), (true, 15, 20)], answers);
        Assert.Null(Game.Page);
    }
}
