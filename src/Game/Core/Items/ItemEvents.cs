namespace Scamper.Game.Core;

/// <summary>The count of an item has changed and is saved.</summary>
public sealed class ItemCountChangeEvent(ItemID itemId, int nums, bool isConsume) : GameEvent(ITEM_COUNT_CHAGE_EVENT_TAG)
{
    public const string ITEM_COUNT_CHAGE_EVENT_TAG = "ItemCountChangeEvent";

    public readonly ItemID itemId = itemId;

    /// <summary>The change: below 0 when items were used, and 0 when the player sees what he has won before.</summary>
    public readonly int nums = nums;

    public readonly bool isConsume = isConsume;

    /// <summary>Whether analytics are to hear of it.</summary>
    public bool needSendLog = true;
}

/// <summary>An item has been given a level, which may be the one that it had.</summary>
public sealed class ItemUpgradeEvent(ItemID itemId) : GameEvent(ITEM_UPGRADE_EVENT_TAG)
{
    public const string ITEM_UPGRADE_EVENT_TAG = "ItemUpgradeEvent";

    public readonly ItemID itemId = itemId;
}
