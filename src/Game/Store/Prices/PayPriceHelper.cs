using Scamper.Game.App;
using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>The kinds of price that a row carries: none, coins or diamonds, money, fragments, and each pair of these.</summary>
public enum PayPriceType { 免费, 金币钻石, 人民币, 碎片, 人民币或碎片, 金币钻石或碎片, 人民币或金币钻石 }

/// <summary>Shows a price row: money as a text, coins, diamonds or fragments with their icon, and a second price where there is room for one.</summary>
public sealed class PayPriceHelper : Component
{
    public Label textMoney = null!;
    public SceneObject objCoinOrDiamond = null!;
    public Label textCoinOrDiamond = null!;
    public Image imgCoinOrDiamond = null!;

    public SceneObject? objSecondPrice;
    public Label? textSecondPrice;
    public Image? imgSecondPrice;

    public string CoinSpriteName = "Coin", DiamondSpriteName = "Diamond";

    /// <summary>The caption of the button that the price stands on, if this widget is to set it.</summary>
    public Label? textBuyButton;

    public DealReason m_DealReson;

    /// <summary>Whether a price in money replaces the caption.</summary>
    public bool Is_BuyAndPrice;

    public static PayPriceType GetPriceType(int payConfigId) => PayConfigManager.getPayConfig(payConfigId) switch
    {
        { priceInMoney: > 0 } and ({ priceInCoin: > 0 } or { priceInDiamond: > 0 }) => PayPriceType.人民币或金币钻石,
        { priceInMoney: > 0 } row => row.priceInFragment > 0 ? PayPriceType.人民币或碎片 : PayPriceType.人民币,
        { priceInCoin: <= 0, priceInDiamond: <= 0 } row => row.buyInFragmentId > 0 ? PayPriceType.碎片 : PayPriceType.免费,
        { } row => row.priceInFragment > 0 ? PayPriceType.金币钻石或碎片 : PayPriceType.金币钻石,
        null => PayPriceType.免费,
    };

    protected override void OnCreated() => RefreshBuyButtonText();

    public void RefreshBuyButtonText()
    {
        if (m_DealReson == DealReason.QuickUpgrade) textBuyButton?.Text = "一键满级";
        else if (m_DealReson == DealReason.Unlock) textBuyButton?.Text = DataController.instance!.UseValidateUI() ? "购买" : "领取";
    }

    void HideAll()
    {
        textMoney.Owner.Active = objCoinOrDiamond.Active = false;
        objSecondPrice?.Active = false;
    }

    /// <summary>A row that is missing shows nothing, so that it never reads as free.</summary>
    public void SetPrice(int payConfigId, bool isShowSecondPrice)
    {
        Owner.Active = true;
        HideAll();
        if (PayConfigManager.getPayConfig(payConfigId) is not { } row) return;
        if (textBuyButton is not null && Is_BuyAndPrice && row.priceInMoney > 0)
        {
            textBuyButton.Text = $"{row.priceInMoney}元购买";
            return;
        }
        var kind = GetPriceType(payConfigId);
        if (kind is PayPriceType.金币钻石 or PayPriceType.金币钻石或碎片) Show(objCoinOrDiamond, textCoinOrDiamond, imgCoinOrDiamond, Currency(row));
        else if (kind == PayPriceType.碎片) Show(objCoinOrDiamond, textCoinOrDiamond, imgCoinOrDiamond, Fragments(row));
        else ShowMoney(kind == PayPriceType.免费 ? "免费" : $"{row.priceInMoney}元");
        if (isShowSecondPrice && objSecondPrice is not null && kind >= PayPriceType.人民币或碎片)
            Show(objSecondPrice, textSecondPrice!, imgSecondPrice!, kind == PayPriceType.人民币或金币钻石 ? Currency(row) : Fragments(row));
    }

    /// <summary>Shows only the price that a purchase asks for now.</summary>
    public void SetDuePrice(PayConfigItem row)
    {
        HideAll();
        if (row.DuePrice is var (item, amount))
            Show(objCoinOrDiamond, textCoinOrDiamond, imgCoinOrDiamond, ($"{amount}", ItemManager.instance!.GetItem(item).spriteName));
        else ShowMoney($"{row.priceInMoney}元");
    }

    (string Text, string Sprite) Currency(PayConfigItem row) => row.priceInCoin > 0
        ? ($"{row.priceInCoin}", CoinSpriteName)
        : ($"{row.priceInDiamond}", DiamondSpriteName);

    static (string Text, string Sprite) Fragments(PayConfigItem row)
    {
        var fragments = ItemManager.instance!.GetItem(row.buyInFragmentId);
        return ($"{fragments.Count}/{row.priceInFragment}", fragments.spriteName);
    }

    void ShowMoney(string text)
    {
        textMoney.Owner.Active = true;
        textMoney.Text = text;
    }

    static void Show(SceneObject group, Label text, Image icon, (string Text, string Sprite) price)
    {
        group.Active = true;
        text.Text = price.Text;
        ImageUtil.SetSprite(icon, price.Sprite);
    }
}
