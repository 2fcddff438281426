namespace Scamper.Game.Platform;

/// <summary>A row of the price table "pay_config". A price of 0 does not apply; a row without any price is free.</summary>
public sealed class PayConfigItem
{
    public int id;
    public string desc = "desc";
    public int priceInCoin, priceInDiamond;

    /// <summary>In yuan.</summary>
    public float priceInMoney;

    /// <summary>The item whose fragments can pay instead, and how many it takes.</summary>
    public int buyInFragmentId, priceInFragment;

    /// <summary>The coins or diamonds to buy with money when the player has too few.</summary>
    public int priceInLess;

    public bool IsFree => CurrencyPrice is null && priceInMoney <= 0 && (priceInFragment <= 0 || buyInFragmentId <= 0);

    /// <summary>The price in coins, else the one in diamonds, else null.</summary>
    public (ItemID Currency, int Amount)? CurrencyPrice =>
        priceInCoin > 0 ? (ItemID.Coin, priceInCoin) : priceInDiamond > 0 ? (ItemID.Diamond, priceInDiamond) : null;

    /// <summary>What a purchase would take from the inventory now: the fragments, or else the <see cref="CurrencyPrice"/>. Null if the player has
    /// too few of both.</summary>
    public (ItemID Item, int Amount)? PriceInInventory
    {
        get
        {
            if (buyInFragmentId > 0 && priceInFragment > 0 && ItemManager.CountOf(buyInFragmentId) >= priceInFragment)
                return ((ItemID)buyInFragmentId, priceInFragment);
            return CurrencyPrice is var (currency, amount) && ItemManager.CountOf(currency) >= amount ? (currency, amount) : null;
        }
    }

    /// <summary>What a purchase asks for now. A player who has too little of everything is asked for money, and where the row has no such price, for
    /// the <see cref="CurrencyPrice"/>. Null stands for money.</summary>
    public (ItemID Item, int Amount)? DuePrice => PriceInInventory ?? (priceInMoney > 0 ? null : CurrencyPrice);

    /// <summary>Takes the <see cref="PriceInInventory"/>. False if there is none.</summary>
    public bool TryPayFromInventory()
    {
        if (PriceInInventory is not var (item, amount)) return false;
        EngineLog.Info("UseItemid" + item + "price" + amount);
        return Inventory.Items.UseItem(item, amount);
    }
}
