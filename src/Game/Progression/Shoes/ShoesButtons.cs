using Scamper.Game.App;
using Scamper.Game.Store;

namespace Scamper.Game.Progression;

/// <summary>One of the two places for a button on the shoes screen. It holds every kind of button and shows one.</summary>
public sealed class ShoesButtons : Component
{
    public SceneObject objBuyBtn = null!, objUpgradeBtn = null!, objOneKeyUpgradeBtn = null!, objMaxLevelBtn = null!;
    public PayPriceHelper m_BuyPrice = null!, m_UpgradePrice = null!, m_OneKeyPrice = null!;

    /// <summary>Offers the pair itself, or its next level.</summary>
    public void ShowNextStep(ShoesAttr pair)
    {
        if (!pair.isGet()) Show(objBuyBtn, m_BuyPrice, pair.unlockPayconfigId);
        else if (!pair.IsAtMaxLevel) Show(objUpgradeBtn, m_UpgradePrice, pair.getPayConfigIDUpgradeByLevel(pair.Level));
        else Show(objMaxLevelBtn);
    }

    /// <summary>Offers all levels at once, also for a pair that is not owned.</summary>
    public void ShowAllLevels(ShoesAttr pair)
    {
        if (pair.IsAtMaxLevel) Show(objMaxLevelBtn);
        else Show(objOneKeyUpgradeBtn, m_OneKeyPrice, pair.onekeyUpgradePayId);
        if (objOneKeyUpgradeBtn.Active && !pair.isGet() && DataController.instance!.UseValidateUI()) m_OneKeyPrice.textCoinOrDiamond.Text += "购买";
    }

    void Show(SceneObject button, PayPriceHelper? price = null, int payId = 0)
    {
        foreach (var other in (SceneObject[])[objBuyBtn, objUpgradeBtn, objOneKeyUpgradeBtn, objMaxLevelBtn]) other.Active = other == button;
        price?.SetPrice(payId, true);
    }
}
