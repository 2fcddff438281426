using Scamper.Game.Platform;

namespace Scamper.Game.UIKit;

public delegate bool CallBack_Bool_V();

/// <summary>Shows a price row on a button: the currency with its price, and the fragments owned of those needed.</summary>
public sealed class ButtonPayConfig : Component
{
    public Label m_labelButton = null!, m_labelPay = null!, m_labelNumber = null!, m_labelFragment = null!;
    public Image m_spritePay = null!, m_spriteFragment = null!;
    public SceneObject m_objectNumber = null!, m_objectFragment = null!;

    string m_stringPrice = "";

    public PayConfigItem? m_payConfig { get; private set; }

    /// <summary>These three are only kept for the owning screen.</summary>
    public string m_stringPriceNot { get; private set; } = "";

    public int m_number { get; private set; }
    public CallBack_Bool_V? m_callback { get; private set; }

    /// <param name="stringPrice">The button's text; an empty one hides the button.</param>
    public void InitPayConfig(int id, CallBack_Bool_V? callbackPrice, string stringPrice, string stringPriceNot, int number) =>
        InitPayConfig(id == -1 ? null : PayConfigManager.getPayConfig(id), callbackPrice, stringPrice, stringPriceNot, number);

    public void InitPayConfig(PayConfigItem? payItem, CallBack_Bool_V? callbackPrice, string stringPrice, string stringPriceNot, int number)
    {
        m_callback = callbackPrice;
        m_stringPrice = stringPrice;
        m_stringPriceNot = stringPriceNot;
        m_number = number;
        InitPayConfig(payItem);
    }

    public void InitPayConfig(PayConfigItem? payItem)
    {
        m_payConfig = payItem;
        Refresh();
    }

    public void Refresh()
    {
        var items = ItemManager.instance!;
        if (m_payConfig is null or { CurrencyPrice: null, priceInMoney: > 0 })
        {
            if (m_payConfig is not null) Log.d("ButtonPayConfig   人民币:" + m_payConfig.priceInMoney + "  name: " + Owner.Name);
            RefreshPay("", "", m_stringPrice);
        }
        else
        {
            var (currency, price) = m_payConfig.CurrencyPrice ?? (ItemID.Coin, 0);
            RefreshPay(items.GetItem(currency).spriteName, "X" + price, m_stringPrice);
        }
        if (m_payConfig is { buyInFragmentId: > 0 } row && items.GetItem(row.buyInFragmentId) is var fragment)
            RefreshFragment(fragment.Count + "/" + row.priceInFragment, fragment.spriteName, true);
        else RefreshFragment("", "", false);
    }

    public void RefreshPay(string payKind, string price, string button)
    {
        Owner.Active = button.Length > 0;
        GameHelper.SetSpriteCustom(m_spritePay, payKind);
        m_labelPay.Text = price;
        m_labelButton.Text = button;
    }

    public void RefreshFragment(string label, string spriteName, bool isShow)
    {
        m_objectFragment.Active = isShow;
        m_labelFragment.Text = label;
        GameHelper.SetSpriteCustom(m_spriteFragment, spriteName);
    }

    public void RefreshNumber(int number)
    {
        m_labelNumber.Text = $"{number}";
        m_objectNumber.Active = number > 0;
    }
}
