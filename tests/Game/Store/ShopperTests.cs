using Scamper.Game.Store;
using Scamper.Game.Tools;
using Scamper.Studio.Playing;

namespace Scamper.Tests;

/// <summary>The shopper on a view of each way to pay. <c>./bench soak</c> lets him visit all views on all phones.</summary>
public sealed class ShopperTests
{
    [Theory]
    [InlineData("ChallengeUI")]
    [InlineData("FragmentBuyTipUI")]
    [InlineData("GiftSpecialRoleUI-monthly")]
    [InlineData("GiftWorldCupRoleUI")]
    [InlineData("PetFoodShopUI")]
    [InlineData("PlantingBuyUI")]
    [InlineData("RedPacketUI-role")]
    [InlineData("RoleUI-fruit")]
    [InlineData("RoleUpgradeUI")]
    [InlineData("ShopUI-props-default")]
    [InlineData("VipUI", "carrier")]
    public void EachButtonTakesAndBringsWhatItNames(string name, string? phone = null)
    {
        var view = PanelView.All.Single(view => view.Name == name);
        Assert.Empty(Shopper.Visit(view, phone ?? view.Phone));
    }

    [Theory]
    [InlineData("5", "x1", "takes another price")]
    [InlineData("4", "x2", "does not bring 2锤子")]
    public void TheShopperComplainsAboutAWrongPriceAndAMissingGood(string price, string count, string complaint)
    {
        var view = new PanelView("ChooseBuyTipUI", () =>
        {
            PanelView.All.Single(view => view.Name == "ChooseBuyTipUI").Show();
            var hammer = ChooseBuyTipUI.instance!.m_CheapItem;
            hammer.m_BuyPrice.textCoinOrDiamond.Text = price;
            hammer.textBuyCount.Text = count;
        });
        Assert.Contains(Shopper.Visit(view, "default"), found => found.Contains(complaint));
    }
}
