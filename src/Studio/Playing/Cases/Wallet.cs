namespace Scamper.Studio.Playing;

/// <summary>What the cases do with the player's inventory.</summary>
static class Wallet
{
    const string NotedKey = "stockBeforeTheKill";

    public static void Set(ItemID item, int count) => ItemManager.instance!.AddItem(item, count - ItemManager.CountOf(item));

    /// <summary>Stores an item's count in the settings, where it outlasts a kill once a frame has passed.</summary>
    public static void Note(ItemID item) => Settings.SetInt(NotedKey, ItemManager.CountOf(item));

    /// <summary>How much of an item has come since <see cref="Note"/>.</summary>
    public static int Gained(ItemID item) => ItemManager.CountOf(item) - Settings.GetInt(NotedKey);

    /// <summary>The fault of an inventory in which a count is below 0, or null.</summary>
    public static string? FindDebt() =>
        ItemManager.instance!.getItems().Values.FirstOrDefault(item => item.Count < 0) is { } debt ? $"the stock of {debt.name} is {debt.Count}" : null;
}
