using System.Globalization;

namespace Scamper.Game.Store;

/// <summary>Shows the tier of the monthly pack that is in use: its price, its first day's goods and its daily ones.</summary>
public sealed class MonthlyTerms : Component
{
    public Label textName = null!, textPrice = null!;
    public PackContents firstDay = null!, eachDay = null!;

    /// <summary>The price text, with {0} for the yuan.</summary>
    public string m_InfoPriceDesc = "{0}元/月";

    protected override void OnEnabled()
    {
        if (MonthGiftMgr.instance!.CurrentTier is not { } tier) return;
        textName.Text = tier.Name;
        textPrice.Text = string.Format(CultureInfo.InvariantCulture, m_InfoPriceDesc, tier.Price);
        firstDay.Show(tier.FirstGoods);
        eachDay.Show(tier.Pack.m_GiftContents);
    }
}
