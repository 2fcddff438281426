using Scamper.Game.App;
using Scamper.Game.Platform;

namespace Scamper.Game.Store;

/// <summary>The lower part of a pack's panel: its price and buy button, or in their place the offer of the monthly pack.</summary>
public sealed class PackLook : Component
{
    public Label textBuyButton = null!, textDescribe = null!, textMonthGift = null!, textInfoButton = null!;
    public PayPriceHelper price = null!;

    /// <summary>What is shown only in the normal look, and only in the monthly one.</summary>
    public List<SceneObject> m_NormalShowList = [], m_MonthGiftShowList = [];

    public bool IsMonthly { get; private set; }

    /// <param name="isPlain">Shows the price without the sentence about it.</param>
    public void ShowPrice(int payId, bool isPlain)
    {
        var showsPrice = isPlain || DataController.instance!.UseValidateUI();
        Choose(isMonthly: false);
        textDescribe.Owner.Active = !isPlain;
        textDescribe.Text = PriceTexts.GetAnnotateText(PayConfigManager.getPayConfig(payId));
        textBuyButton.Text = showsPrice ? "购买" : "立即领取";
        price.SetPrice(payId, true);
        price.Owner.Active = showsPrice;
    }

    /// <param name="present">What comes free with the monthly pack.</param>
    public void ShowMonthly(MonthlyTier tier, string present)
    {
        Choose(isMonthly: true);
        price.Owner.Active = textDescribe.Owner.Active = false;
        textMonthGift.Text = tier.OfferWith(present);
        textInfoButton.Text = tier.InfoCaption;
        textBuyButton.Text = DataController.instance!.UseValidateUI() ? "立即购买" : "立即订购";
    }

    void Choose(bool isMonthly)
    {
        IsMonthly = isMonthly;
        foreach (var part in m_NormalShowList) part.Active = !isMonthly;
        foreach (var part in m_MonthGiftShowList) part.Active = isMonthly;
    }
}
