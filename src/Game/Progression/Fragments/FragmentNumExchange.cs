namespace Scamper.Game.Progression;

/// <summary>Shows how many fragments the player owns.</summary>
public sealed class FragmentNumExchange : Component
{
    public int m_FragmentItemID = (int)ItemID.SnowMan;
    public Label textFragmentNum = null!;

    protected override void OnEnabled()
    {
        GameEventDispatcher.addListener(ItemCountChangeEvent.ITEM_COUNT_CHAGE_EVENT_TAG, OnItemCountChangeEvent);
        RefreshPage();
    }

    protected override void OnDisabled() => GameEventDispatcher.removeListener(ItemCountChangeEvent.ITEM_COUNT_CHAGE_EVENT_TAG, OnItemCountChangeEvent);

    public void RefreshPage() => textFragmentNum.Text = ItemManager.CountOf(m_FragmentItemID).ToString();

    public void OnItemCountChangeEvent(object? sender, GameEvent evt)
    {
        if ((int)((ItemCountChangeEvent)evt).itemId == m_FragmentItemID) RefreshPage();
    }
}
