namespace Scamper.Studio.Playing;

public static class InventoryCases
{
    const int Trades = 5, Price = 100;

    static ItemManager Items => ItemManager.instance!;

    public static IEnumerable<KillCase> Kills =>
    [
        new("A change of the inventory is there whole or not at all")
        {
            WayIn = host =>
            {
                // The first frames give a new player his presents.
                host.Step(2);
                Wallet.Set(ItemID.Coin, Trades * Price);
                Wallet.Set(ItemID.Magnet, 0);
                host.Step();
            },
            Scene = host =>
            {
                for (var trade = 0; trade < Trades; trade++, host.Step(2))
                    if (Items.UseItem(ItemID.Coin, Price)) Items.AddItem(ItemID.Magnet, 1);
            },
            MustHold = _ => (ItemManager.CountOf(ItemID.Coin), ItemManager.CountOf(ItemID.Magnet)) is var (coins, magnets)
                && coins + magnets * Price == Trades * Price ? null : $"{coins} coins and {magnets} magnets",
        },
    ];
}
