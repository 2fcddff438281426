using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.Store;
using Scamper.Game.UIKit;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

public sealed class LateAnswerTests
{
    const string Discount = """{"chargeId":15,"data":"1_2_100"}""", Discounted = "2_100", Plain = "1_20";

    static readonly Dictionary<string, Action> Orders = new()
    {
        ["role"] = static () => Deal(RoleManager.instance!.Find(104)!),
        ["roles"] = static () => Deal(GiftManager.PackOf(ItemID.RoleGift)!),
        ["VIP"] = static () => Deal(VipManager.instance.GetVipDataByLevel(1)!),
        ["subscription"] = static () => Deal(GiftManager.PackOf(327)!),
        ["monthly"] = static () => MonthGiftManager.OnBuyMonthGiftButtonClick(),
        ["upgrade"] = static () => PaymentManager.instance.StartUpgrade(-1, 3, 101),
        ["feed"] = static () => Deal(GiftManager.PackOf(ItemID.FeedPetGift)!),
    };

    [Theory]
    [InlineData("default", "role", 28, 1, "4")]
    [InlineData("default", "roles", 29, 1, "2")]
    [InlineData("overseas", "VIP", 33, 1, "0")]
    [InlineData("default", "upgrade", 23, 1, "-9")]
    [InlineData("ios", "subscription", 100, 1, "4")]
    [InlineData("carrier", "monthly", 99, 1, "2")]
    [InlineData("mobile", "monthly", 101, 1, "4")]
    [InlineData("default", "feed", 39, 2, "4")]
    public void OneOffGoodsAreOrderedAgainOnlyAfterAnAnswer(string phone, string goods, int charge, int payments, string refusal)
    {
        using var store = new StoreGame(phone);
        // The first order is not paid, which the game learns late.
        OrderTwice(refusal);
        Assert.Equal(0, PaymentManager.instance.GetPaySuccessTimes(charge));
        OrderTwice("1");
        Assert.Equal(payments, PaymentManager.instance.GetPaySuccessTimes(charge));
        Assert.Empty(store.Game.Errors);

        void OrderTwice(string code)
        {
            store.Game.Answer(new() { Delay = 40, ResultCode = code });
            Orders[goods]();
            store.Game.Run(35, 0.1f);
            Orders[goods]();
            Assert.Equal(payments == 1, Tips.Contains(PaymentManager.OrderInProgress));
            store.Game.Run(45, 0.1f);
        }
    }

    [Fact]
    public void AnUpgradeOnOrderHoldsUpNoOtherRole()
    {
        using var store = new StoreGame("default");
        store.Game.Answer(new() { Delay = 10, ResultCode = "1" });
        foreach (var role in (int[])[101, 102, 101])
        {
            PaymentManager.instance.StartUpgrade(-1, 3, role);
            store.Game.Run(3.1f, 0.1f);
        }
        store.Game.Run(10, 0.1f);
        Assert.Equal(2, PaymentManager.instance.GetPaySuccessTimes(23));
    }

    [Fact]
    public void WhatMayHaveBeenPaidIsNotOrderedAgainBeforeTheNextStart()
    {
        using var store = new StoreGame("default");
        store.Game.Answer(new() { Never = true, ResultCode = "1" });
        Orders["role"]();
        store.Game.Run(31, 0.1f);
        store.Game.Answer(new() { ResultCode = "1" });
        Orders["feed"]();
        store.Game.Step(2);
        Orders["role"]();
        store.Game.Step(2);
        Assert.Equal("9_22,10_7", store.Gained());
        store.StartOnDay(0);
        Assert.Equal("104_1", store.Gained());
    }

    [Fact]
    public void TheLastAppleOfALevelNeedsNoPaymentToEnd()
    {
        using var store = new StoreGame("default");
        store.Game.Answer(new() { Never = true });
        var pet = PetManager.instance!.Find(31)!;
        var care = new PetCare(pet);
        pet.dealSuccess(DealReason.Unlock, 1);
        SetCount(ItemID.Apple, care.Meals(PetFeedType.LevelUp).Need);
        Orders["VIP"]();
        var raised = 0;
        while (care.FeedApple(() => raised++)) { }
        Assert.Equal((2, 1), (pet.Iitem.Level, raised));
    }

    [Theory]
    [InlineData("1", "4", Discounted)]
    [InlineData("4", "1", Plain)]
    [InlineData("1", "1", Plain + "," + Discounted)]
    public void AnUnansweredOrderBringsItsOwnGoodsAtTheNextStart(string discount, string plain, string goods)
    {
        using var store = new StoreGame("default");
        store.Game.Answer(new() { Never = true, ResultCode = discount });
        VantoroManager.instance.vantoroSDK.discount(Discount);
        store.Game.Run(3.1f);
        store.Game.Answer(new() { Never = true, ResultCode = plain });
        PaymentManager.instance.StartBuyItem(-1, ItemID.Diamond, 20);
        store.Game.Answer(new());
        foreach (var expected in (string[])[goods, ""])
        {
            store.StartOnDay(0);
            Assert.Equal(expected, store.Gained());
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    public void APowerCutTakesBackNoPaymentThatWasConfirmed(float delay)
    {
        using var store = new StoreGame("default");
        store.Game.Answer(new() { Delay = delay });
        PaymentManager.instance.StartBuyItem(-1, ItemID.Diamond, 70);
        store.Game.ConfirmPage();
        Assert.Equal(delay == 0 ? "1_70" : "", store.Gained());
        store.Game.CutPower();
        store.StartOnDay(0);
        Assert.Equal(delay == 0 ? "" : "1_70", store.Gained());
    }

    [Fact]
    public void ADiscountThatWasCutOffUnpaidChangesNoLaterOrder()
    {
        using var store = new StoreGame("default");
        VantoroManager.instance.vantoroSDK.discount(Discount);
        Assert.NotNull(store.Game.Page);
        store.StartOnDay(0);
        store.Game.Answer(new() { Never = true, ResultCode = "1" });
        PaymentManager.instance.StartBuyItem(-1, ItemID.Diamond, 20);
        store.Game.Answer(new());
        store.StartOnDay(0);
        Assert.Equal(Plain, store.Gained());
    }

    [Fact]
    public void TheGoodsThatAnOlderVersionStoredForAPaidOrderStillArrive()
    {
        using var store = new StoreGame("default");
        PlayerUtils.Save("promised_goods_15", "1_2_100|1_2_300");
        Settings.SetText("phone.paidOrders", "15,17");
        store.StartOnDay(0);
        Assert.Equal("1_70," + Discounted, store.Gained());
    }

    [Fact]
    public void CurrencyThatArrivesLatePaysForNothingThatThePlayerHasByThen()
    {
        using var store = new StoreGame("default");
        store.Game.Answer(new() { Delay = 5, ResultCode = "1" });
        var role = RoleManager.instance!.Find(101)!;
        Deal(role);
        SetCount(ItemID.Coin, CountOf(ItemID.Coin) + 6000);
        Deal(role);
        Assert.Equal("101_1", store.Gained());
        store.Game.Run(6, 0.1f);
        Assert.Equal("2_5000", store.Gained());
    }

    static void Deal(IPayData goods) => GameHelper.dealPay(goods, DealReason.Unlock, PayPosCustom.商店界面, null, PayCodes.PAY_SHOP);
}
