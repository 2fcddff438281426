using Scamper.Game.Platform;
using Scamper.Game.Progression;

namespace Scamper.Studio;

/// <summary>What the catalogues ask of the price rows that they name. Each rule answers what is wrong, or null.</summary>
sealed class PriceRules
{
    public Table<PayConfigItem> Prices { get; } = new("pay_config", row => row.id);

    /// <summary>Labels show coins first and the screens take diamonds first, so a row must have exactly one of the two.</summary>
    public string? CoinsOrDiamonds(int id, bool moneyToo = false) => Judge(id, row =>
        row.priceInCoin > 0 == row.priceInDiamond > 0 ? "must be in either coins or diamonds"
        : row.priceInMoney > 0 && !moneyToo ? "must not cost money" : null);

    public string? Diamonds(int id) => Judge(id, row =>
        row is { priceInDiamond: > 0, priceInLess: > 0, priceInCoin: 0, priceInMoney: 0 } ? null : "must be in diamonds only, with priceInLess");

    /// <param name="amount">The exact number, where it matters.</param>
    public string? Fragments(int id, ItemID item, int? amount = null) => Judge(id, row =>
        row.buyInFragmentId == (int)item && row.priceInFragment > 0 && row.priceInFragment == (amount ?? row.priceInFragment)
            ? null
            : $"must take {(object?)amount ?? "some"} of item {(int)item}");

    public string? Levels(PricedByLevel thing, bool moneyToo) => thing.m_UpgradePayIdList.Count != thing.maxLevel
        ? "upgradePayId needs an entry for each level"
        : thing.m_UpgradePayIdList.Skip(1).Select(id => CoinsOrDiamonds(id, moneyToo)).FirstOrDefault(fault => fault is not null);

    public string? Judge(int id, Func<PayConfigItem, string?> faultOf) =>
        (Prices.Find(id) is { } row ? faultOf(row) : "is missing") is { } fault ? $"the price row {id} {fault}" : null;
}
