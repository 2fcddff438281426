using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>One of the two offers of <see cref="ChooseBuyTipUI"/>.</summary>
public sealed class ChooseBuyTipUIItem
{
    public Image imgBuyItem = null!;
    public Label textBuyCount = null!;
    public PayPriceHelper m_BuyPrice = null!;

    public void Refresh(int itemId, int count, int payId)
    {
        ImageUtil.SetIcon(imgBuyItem, itemId);
        textBuyCount.Text = "x" + count;
        m_BuyPrice.SetPrice(payId, true);
    }
}

/// <summary>Offers a small and a large pack of an item. It stays open after a purchase.</summary>
public sealed class ChooseBuyTipUI : IptvPanel
{
    const string Page = "选择购买提示界面";

    public static ChooseBuyTipUI? instance;

    public Label textDescribe = null!;
    public ChooseBuyTipUIItem m_CheapItem = new(), m_ExpensiveItem = new();

    ChooseBuyData m_BuyData = null!;

    public static void Show(ChooseBuyData buyData) => Panels.Open<ChooseBuyTipUI>(UIPanelNames.CHOOSEBUYTIPUI)?.Refresh(buyData);

    public void Refresh(ChooseBuyData buyData)
    {
        m_BuyData = buyData;
        textDescribe.Text = buyData.describe;
        m_CheapItem.Refresh(buyData.buyItemId, buyData.cheapCount, buyData.cheapPayconfigId);
        m_ExpensiveItem.Refresh(buyData.buyItemId, buyData.expensiveCount, buyData.expensivePayconfigId);
    }

    protected override void OnCreated() => instance = this;

    public void OnClickBuyCheap()
    {
        Panels.Record(Page, "少量购买按钮");
        Buy(m_BuyData.cheapPayconfigId, true);
    }

    public void OnClickBuyExpensive()
    {
        Panels.Record(Page, "大量购买按钮");
        Buy(m_BuyData.expensivePayconfigId, false);
    }

    public void OnClose() => Panels.Hide(UIPanelNames.CHOOSEBUYTIPUI);

    /// <summary>The description says what the player lacks, which a purchase makes untrue.</summary>
    void Buy(int payId, bool isCheap)
    {
        if (!m_BuyData.DoBuy(payId, isCheap)) return;
        var item = ItemManager.instance!.GetItem(m_BuyData.buyItemId);
        textDescribe.Text = $"现有{item.name} x{item.Count}，\n还要再买一些吗？";
    }
}
