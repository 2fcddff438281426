namespace Scamper.Game.Platform;

/// <summary>Short reads of the inventory for the platform services.</summary>
static class Inventory
{
    public static ItemManager Items => ItemManager.instance!;

    /// <summary>Everything owned, as "id_count_level," one after another.</summary>
    public static string Text => ItemManager.instance?.GetItemDataString() ?? "";

    public static int LevelOf(ItemID item) => ItemManager.instance?.GetItem(item).Level ?? 0;
}
