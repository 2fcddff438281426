/*
 * Checks how prices are shown and what happens when a purchase falls short. Each test starts from
 * a game booted with empty pockets, so every count it asserts comes from its own steps. Purchases
 * are pressed through the handlers of the panels, and PayLate confirms the phone's payment page
 * with a chosen delay. The later tests follow the answers that a confirmation gives to its
 * callback.
 */
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.Store;
using Scamper.Game.UIKit;
using Scamper.Studio.Playing;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

/// <summary>The price widget, and the prompts that take a price themselves.</summary>
public sealed class PriceWidgetTests : ProgressionGame
{
    public PriceWidgetTests() => Boot();

    [Theory]
    [InlineData(0, 0, 0, 0, "免费")]
    [InlineData(0, 15, 0, 0, "15")]
    [InlineData(500, 15, 0, 0, "500")]
    [InlineData(0, 0, 0.5f, 0, "0.5元")]
    [InlineData(0, 0, 0, 10, "3/10")]
    [InlineData(0, 0, 6, 10, "6元 或 3/10")]
    [InlineData(500, 0, 0, 10, "500 或 3/10")]
    [InlineData(0, 60, 6, 0, "6元 或 60")]
    public void ThePriceWidgetShowsEachKindOfRow(int coins, int diamonds, float money, int melons, string shown)
    {
        // Three melons are owned, so a fragment price shows as owned/needed: 3 of 10 gives "3/10".
        // The rows also show that coins hide a diamond price (500 and 15 give "500"), while money
        // is joined to the other price with 或.
        SetCount(ItemID.Melon, 3);
        PayConfigManager.configs[9000] = new()
        {
            priceInCoin = coins, priceInDiamond = diamonds, priceInMoney = money,
            buyInFragmentId = melons > 0 ? (int)ItemID.Melon : 0, priceInFragment = melons,
        };
        var widget = Content.Load<Template>("Store/Price")!.Copy();
        widget.Get<PayPriceHelper>()!.SetPrice(9000, true);
        Assert.Equal(shown, string.Join(' ', widget.GetAllBelow<Label>().Select(label => label.Text)));
    }

    [Fact]
    public void AShortfallBuysOnlyTheCurrencyAndThePackThenNeedsAnotherPress()
    {
        ChooseBuyTipUI.Show(new((int)ItemID.Hammer, "没有锤子了", 120, 3, 121, 8));
        Round.Press(nameof(ChooseBuyTipUI.OnClickBuyCheap));
        PayLate(0);
        // The first press found no diamonds and led to the payment. That brings 20 diamonds but no
        // hammer, and the tip stays open for the second press, which spends them.
        Assert.Equal((0, "20"), (CountOf(ItemID.Hammer), ChooseBuyTipUI.instance!.Owner.GetBelow<PlayerAssetUI>()!.textDiamond.Text));
        Assert.True(Shows("没有锤子了"));
        Round.Press(nameof(ChooseBuyTipUI.OnClickBuyCheap));
        Assert.Equal((3, 20 - PayConfigManager.getPayConfig(120)!.priceInDiamond), (CountOf(ItemID.Hammer), CountOf(ItemID.Diamond)));
        Assert.False(Shows("没有锤子了"));
    }

    [Fact]
    public void ALatePaymentBuysTheFragmentsThatItWasAskedFor()
    {
        FragmentBuyTipUI.Show(new((int)ItemID.SnowMan, 107, 7));
        Round.Press(nameof(FragmentBuyTipUI.OnClickBuy));
        PayLate(2);
        // The tip is shown again for 2 while the payment for 7 still waits for its answer. The
        // purchase has to keep its own request: 7 arrive, and the newer tip stays open.
        FragmentBuyTipUI.Show(new((int)ItemID.SnowMan, 107, 2));
        Game.Run(3);
        Assert.Equal((7, true), (CountOf(ItemID.SnowMan), Panels.IsOpen(UIPanelNames.FRAGMENTBUYTIPUI)));
    }

    [Fact]
    public void TheSecondConfirmationNamesTheShortfallOnce()
    {
        var (listener, answers) = (new OnStartPayListenerImp(), new List<bool>());
        OnStartPayListenerImp.SetShowSpecialUserBuyItem(101, DealReason.Unlock);
        listener.OnShowGift(17, "", "", answers.Add);
        Assert.Equal("兑换托宾钻石不足\n花费六元购买70钻石", DialogUISpecial.instance!.textDescribe.Text);
        Round.Press(nameof(DialogUISpecial.OnClickBuyBtn));
        // The shortfall was set once and used up by the first dialog, so the same gift now shows
        // just its price line.
        listener.OnShowGift(17, "", "", answers.Add);
        Assert.Equal("花费六元购买70钻石", DialogUISpecial.instance.textDescribe.Text);
        Game.Run(0.4f);
        Game.Player.Key(Key.Escape);
        Assert.Equal([true, false], answers);
    }

    [Fact]
    public void AConfirmationThatIsReplacedIsDeclinedAndNoneIsAnsweredTwice()
    {
        var answers = new List<string>();
        DialogUISpecial.Show("", "", yes => answers.Add($"first {yes}"));
        DialogUISpecial.Show("", "", yes => answers.Add($"second {yes}"));
        Round.Press(nameof(DialogUISpecial.OnClickBuyBtn));
        // With no callback, a press must neither throw nor reach the second dialog's callback
        // again.
        DialogUISpecial.Show("", "", null);
        Round.Press(nameof(DialogUISpecial.OnClickBuyBtn));
        Assert.Equal(["first False", "second True"], answers);
    }
}
