using Scamper.Game.Store;

namespace Scamper.Game.Activities;

/// <summary>The small and the large pack in which an activity sells the item that it spends.</summary>
public sealed class RefillOffer
{
    public ItemID item;

    /// <summary>The price rows of the two packs. Left at 0 they sell nothing.</summary>
    public int m_BuyCheapPayConfigId, m_BuyExpensiveConfigId;

    public int m_BuyCheapCount = 1, m_BuyExpensiveCount = 5;

    public void Show(string question) =>
        ChooseBuyTipUI.Show(new((int)item, question, m_BuyCheapPayConfigId, m_BuyCheapCount, m_BuyExpensiveConfigId, m_BuyExpensiveCount));
}
