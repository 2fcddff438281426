namespace Scamper.Game.Store;

/// <summary>A bar that shows how much of two items the player owns, and follows the inventory.</summary>
public abstract class ItemCountBar(ItemID first, ItemID second) : Component
{
    protected abstract (Label First, Label Second) Texts { get; }

    protected override void OnCreated() => GameEventDispatcher.addListener(ItemCountChangeEvent.ITEM_COUNT_CHAGE_EVENT_TAG, OnItemCountChangeEvent);

    protected override void OnEnabled() => Refresh();

    protected override void OnDestroyed() => GameEventDispatcher.removeListener(ItemCountChangeEvent.ITEM_COUNT_CHAGE_EVENT_TAG, OnItemCountChangeEvent);

    public void Refresh()
    {
        Texts.First.Write($"{ItemManager.ShownCountOf(first)}");
        Texts.Second.Write($"{ItemManager.ShownCountOf(second)}");
    }

    public void OnItemCountChangeEvent(object? sender, GameEvent evt)
    {
        var changed = ((ItemCountChangeEvent)evt).itemId;
        if (changed == first || changed == second) Refresh();
    }
}
