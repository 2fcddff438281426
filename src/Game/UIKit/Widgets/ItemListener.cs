namespace Scamper.Game.UIKit;

/// <summary>Keeps a label showing how many of an item the player owns.</summary>
public sealed class ItemListener : Component
{
    public ItemID m_itmeID;
    public Label? m_labelNumber;

    /// <summary>The prefix of the number, such as "x".</summary>
    public string prefix = "";

    public void Init(ItemID id, Label label)
    {
        (m_itmeID, m_labelNumber) = (id, label);
        Refresh();
    }

    protected override void OnEnabled()
    {
        GameEventDispatcher.addListener(ItemCountChangeEvent.ITEM_COUNT_CHAGE_EVENT_TAG, OnCountChanged);
        Refresh();
    }

    protected override void OnDisabled() => GameEventDispatcher.removeListener(ItemCountChangeEvent.ITEM_COUNT_CHAGE_EVENT_TAG, OnCountChanged);

    void OnCountChanged(object? sender, GameEvent evt)
    {
        if (evt is ItemCountChangeEvent change && change.itemId == m_itmeID) Refresh();
    }

    void Refresh()
    {
        if (m_labelNumber.Alive() && ItemManager.instance is not null) m_labelNumber.Write($"{prefix}{ItemManager.ShownCountOf(m_itmeID)}");
    }
}
