namespace Scamper.Game.Store;

/// <summary>A bar that shows how much of two items the player owns, and follows the inventory.</summary>
public abstract class ItemCountBar(ItemID first, ItemID second) : Component
{
    bool isHeld;

    protected abstract (Label First, Label Second) Texts { get; }

    protected override void OnCreated() => GameEventDispatcher.addListener(ItemCountChangeEvent.ITEM_COUNT_CHAGE_EVENT_TAG, OnItemCountChangeEvent);

    protected override void OnEnabled() => Release();

    protected override void OnDestroyed() => GameEventDispatcher.removeListener(ItemCountChangeEvent.ITEM_COUNT_CHAGE_EVENT_TAG, OnItemCountChangeEvent);

    /// <summary>Keeps the counts as they stand, so that they don't give away a prize that is still to be revealed.</summary>
    public void Hold() => isHeld = true;

    public void Release()
    {
        isHeld = false;
        Refresh();
    }

    public void Refresh()
    {
        Texts.First.Write($"{ItemManager.CountOf(first)}");
        Texts.Second.Write($"{ItemManager.CountOf(second)}");
    }

    public void OnItemCountChangeEvent(object? sender, GameEvent evt)
    {
        var changed = ((ItemCountChangeEvent)evt).itemId;
        if (!isHeld && (changed == first || changed == second)) Refresh();
    }
}
