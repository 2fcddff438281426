/*
 * Tests how a purchase passes through the game's own pay hooks before it reaches the phone's page.
 * The class registers itself as both listeners and keeps the callbacks it is handed, so a test
 * gives the player's answer by invoking them. Setup in the base class clears both hooks, which is
 * why this constructor sets them afterwards. The codes list shows in which order the orders
 * closed.
 */
using Scamper.Game.Platform;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

public sealed class PayOfferTests : PlatformGame, OnStartPayListener, OnCostCurrencyListener
{
    readonly List<string> asked = [];
    readonly List<int> codes = [];
    CallBack_Void_B? confirm;
    Action<bool, bool>? start;

    public PayOfferTests()
    {
        PaymentManager.keepSpecialFunc = true;
        Payments.SetPaymentListener(this);
        Payments.RegisterCostCurrencyCallback(this);
        Payments.onPayResult += (_, code, _, _) => codes.Add(code);
    }

    bool OnStartPayListener.OnStart(int chargeId, Action<bool, bool> callback) => (start = callback) is not null;

    bool OnStartPayListener.OnShowGift(int chargeId, string title, string message, Action<bool> callback)
    {
        asked.Add(message);
        // Both kinds of question end in this one field, so a test answers the latest one whichever
        // hook raised it.
        confirm = yes => callback(yes);
        return true;
    }

    void OnStartPayListener.ShowLittleChargeGift() => asked.Add("small gift");

    void OnCostCurrencyListener.OnCost(int reqCode, ItemID itemId, int requestCount, string message, CallBack_Void_B onResult)
    {
        asked.Add(message);
        confirm = onResult;
    }

    [Fact]
    public void NothingIsAskedWhileTheHooksAreOff()
    {
        PaymentManager.keepSpecialFunc = false;
        Payments.StartBuyItem(-1, ItemID.Diamond, 70);
        Game.ClosePage();
        Assert.Empty(asked);
        Assert.Null(start);
    }

    [Fact]
    public void CurrencyIsConfirmedFirstAndADeclinedOrderStaysClosed()
    {
        Payments.StartBuyItem(-1, ItemID.Diamond, 50);
        confirm!(false);
        // The order has already closed with -9, so this late yes must neither add a code nor reach
        // OnStart.
        confirm(true);
        Assert.Equal(["钻石不足，是否花费6元购买70钻石"], asked);
        Assert.Equal([-9], codes);
        Assert.Null(start);

        Payments.StartBuyItem(-1, ItemID.Diamond, 50);
        confirm(true);
        start!(true, false);
        start(true, false);
        Game.ConfirmPage();
        Assert.Null(Game.Page);
        Assert.Equal(70, CountOf(ItemID.Diamond));
    }

    [Fact]
    public void AResultOfTheGamesOwnClosesItsOwnOrderAndNotTheOneAtTheSdk()
    {
        Payments.StartBuyItem(-999, ItemID.Diamond, 600);
        start!(true, false);
        Game.Run(3.1f);
        Payments.StartBuyItem(-999, ItemID.Coin, 1);
        // After 3.1 seconds a second order is accepted, and start now holds its callback. It
        // closes with 1 and brings 5000 coins; closing the page then gives the first order its 4.
        start(false, true);
        Game.ClosePage();
        Assert.Equal([1, 4], codes);
        Assert.Equal("2_5000_1,", Items.GetItemDataString());
    }

    [Fact]
    public void ACancelledChargeOffersTheSmallGiftOnlyToWhoNeverPaid()
    {
        ServerData.Dynamicparams["issamllpaypush"] = "1";
        // Close, pay, close: the last cancellation brings no offer because the charge before it
        // was paid.
        foreach (var press in (Action[])[Game.ClosePage, Game.ConfirmPage, Game.ClosePage])
        {
            Payments.StartPayment(37, -1);
            start!(true, false);
            press();
        }
        Assert.Equal(["small gift"], asked);
    }

    [Fact]
    public void ASpecialUserConfirmsAllButGiftCharges()
    {
        Restart(Game.Phone.Profile with { Editor = true });
        (PaymentManager.keepSpecialFunc, Payments.paymentSdk.mIsSpecialUserPC) = (true, true);
        // Restart cleared both hooks and just this one is put back, so the question comes through
        // OnShowGift.
        Payments.SetPaymentListener(this);
        Payments.StartBuyItem(-1, ItemID.Diamond, 20);
        confirm!(false);
        Payments.StartPayment(33, -1);
        Assert.Equal(["点击即为二次确认,花费2元购买购买20钻石"], asked);
        Assert.NotNull(start);
    }
}
