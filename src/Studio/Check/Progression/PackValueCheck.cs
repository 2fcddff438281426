/*
 * Compares what packs cost with what they hold, with all of it expressed in yuan. Run works in a
 * fixed order, because unitPrices is filled on the way: first the coins and diamonds from the shop
 * tables, then single goods, whose prices are often in those currencies, and then the packs are
 * judged. InYuan and Worth call each other to turn a currency price into yuan. The monthly packs
 * and the refund have rules of their own.
 */
using Scamper.Game.App;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.Store;

namespace Scamper.Studio;

/// <summary>Holds the packs to their value: a larger one is never the worse buy, and a mixed one costs less than its contents.
/// Goods are valued in yuan, at the price of the smallest offer that sells them alone.</summary>
public sealed class PackValueCheck
{
    const int Subscription = 327;

    readonly Table<PayConfigItem> prices = new PriceRules().Prices;
    readonly Table<GiftAttr> packs = new(GiftManager.GIFTCONFIGNAME, row => row.itemID);
    /// <summary>
    /// Yuan for one piece, by item id. Entries are added with TryAdd, so the first price found
    /// stays and the order of the sources decides.
    /// </summary>
    readonly Dictionary<int, double> unitPrices = [];

    public void Run()
    {
        // This must precede the rest, since m_GiftContents is read from here on.
        packs.Rows.ForEach(pack => pack.init());
        CheckCurrency(new("ShopConfig", row => row.id));
        CheckCurrency(new("ShopConfig-vios", row => row.id));
        PriceSingleGoods();
        packs.Each(pack => IsMonthly(pack) ? FirstDayFault(pack) : MixedFault(pack) ?? RankFault(pack));
        var monthly = Content.Load<Template>("Store/Managers")!.Prototype.Get<MonthGiftMgr>()!;
        // Ids that name no pack are dropped. These tiers are then compared among themselves alone,
        // each with the cheaper ones.
        var tiers = monthly.m_CUDesc.m_ItemId.Select(packs.Find).OfType<GiftAttr>().ToList();
        packs.Each(pack => tiers.Contains(pack) ? WorseThan(tiers.Where(tier => PriceOf(tier) < PriceOf(pack)), pack) : null);
        CheckRefund(Content.Load<Template>("UI/currentUI/MainUI")!.Prototype.Get<WorldCupRefund>()!);
    }

    /// <summary>Also notes what a coin and a diamond cost.</summary>
    void CheckCurrency(Table<DiamondShopAttr> shop)
    {
        var charges = new Table<chargeConfig>(ChargeTables.ChargesName, row => row.chargeId);
        // Sorting by count makes the smallest heap set the price of its currency. Gifts and rows
        // without a known charge take no part.
        var heaps = shop.Rows.Where(row => row.isGift != 1 && charges.Find(row.chargeId) is not null).OrderBy(row => row.itemCount).ToList();
        foreach (var heap in heaps) unitPrices.TryAdd(heap.itemId, UnitPrice(heap));
        shop.Each(row => heaps.Contains(row) && heaps.Find(other => IsSmallerAndCheaper(other, row)) is { } better
            ? $"it is worse value than the smaller row {better.id}"
            : null);

        // A heap of 60 for 6 yuan costs 0.1 each, and one of 280 for 30 about 0.107, so the larger
        // is reported. The cast keeps the fraction.
        double UnitPrice(DiamondShopAttr heap) => (double)charges.Find(heap.chargeId)!.money / heap.itemCount;

        bool IsSmallerAndCheaper(DiamondShopAttr heap, DiamondShopAttr than) =>
            heap.itemId == than.itemId && heap.itemCount < than.itemCount && UnitPrice(heap) < UnitPrice(than);
    }

    void PriceSingleGoods()
    {
        foreach (var offer in Content.Load<Template>("Store/Shop/Stall")!.Prototype.GetAllBelow<PropOffer>(inactiveToo: true))
            unitPrices.TryAdd((int)offer.item, Worth([((int)offer.currency, offer.price)]));
        foreach (var role in new Table<RoleAttr>(RoleManager.ROLECONFIGNAME, row => row.itemId).Rows)
            unitPrices.TryAdd(role.itemId, InYuan(role.unlockPayconfigId));
        foreach (var pair in new Table<ShoesAttr>(ShoesManager.SHOESCONFIGNAME, row => row.itemId).Rows)
            unitPrices.TryAdd(pair.itemId, InYuan(pair.unlockPayconfigId));
        // The cheapest pack with a single kind of goods sets its price, unless an earlier source
        // did: 4 pieces for 12 yuan make 3 each. OrderBy works out all prices before the first one
        // is added.
        foreach (var pack in packs.Rows.OrderBy(PriceOf))
            if (pack.m_GiftContents is [var (item, count)]) unitPrices.TryAdd(item, PriceOf(pack) / count);
    }

    static string? FirstDayFault(GiftAttr pack)
    {
        if (pack.itemID == Subscription) return null;
        var (first, daily) = (NumberText.Pairs(pack.GiftFirstBuy, fallback: -1), pack.m_GiftContents);
        // The first day must hold at least the daily count of every part, and more in total. With
        // 10 and 1 daily, 10 and 2 passes, while 10 and 1 fails.
        var holdsAll = daily.All(part => first.Any(other => other.Id == part.Id && other.Value >= part.Count));
        return holdsAll && first.Sum(part => part.Value) > daily.Sum(part => part.Count) ? null : "its GiftFirstBuy must be larger than its GiftContent";
    }

    /// <summary>
    /// An equal price is a fault too, since the mix must be cheaper. Packs of one kind are left to
    /// RankFault.
    /// </summary>
    string? MixedFault(GiftAttr pack) => pack.m_GiftContents.Length > 1 && PriceOf(pack) >= Worth(pack.m_GiftContents)
        ? $"it costs {PriceOf(pack):0.##}元, and its contents only {Worth(pack.m_GiftContents):0.##}元"
        : null;

    /// <summary>A pack is compared with the cheaper ones of the same main goods, and the bargain with all. Sets of roles and shoes have no rivals.</summary>
    string? RankFault(GiftAttr pack)
    {
        if (!IsRanked(pack)) return null;
        // The bargain is no rival, so other packs are not measured against it, while it must hold
        // up against all of them.
        var rivals = packs.Rows.Where(other => IsRanked(other) && !IsBargain(other));
        return WorseThan(IsBargain(pack) ? rivals : rivals.Where(other => MainGoods(other) == MainGoods(pack) && PriceOf(other) < PriceOf(pack)), pack);

        static bool IsRanked(GiftAttr pack) => pack is { isGiftItemOnce: not 1, m_GiftContents.Length: > 0 } && !IsMonthly(pack);

        static bool IsBargain(GiftAttr pack) => pack.itemID == (int)ItemID.SuperFavorableGift;
    }

    string? WorseThan(IEnumerable<GiftAttr> rivals, GiftAttr pack) =>
        rivals.FirstOrDefault(rival => ValueOf(rival) > ValueOf(pack)) is { } better ? $"it is worse value than pack {better.itemID}" : null;

    /// <summary>Buying the football pack and taking the refund must gain no diamonds, at any level of its roles and shoes.</summary>
    void CheckRefund(WorldCupRefund refund)
    {
        // The largest refund is every role and pair at its best level, less the deduction. Two
        // roles at 100 and two pairs at 50, less 40, make 260, so the pack must cost 261 or more.
        var most = refund.roles.Length * refund.roleRefund.Max() + refund.shoes.Length * refund.shoesRefund.Max() - refund.packDeduction;
        packs.Each(pack => pack.itemID != refund.pack || prices.Find(pack.unlockPayID)?.priceInDiamond > most,
            $"it must cost more than the {most} diamonds that the refund can return");
    }

    static bool IsMonthly(GiftAttr pack) => pack.GiftFirstBuy.Length > 0 || pack.itemID == Subscription;

    /// <summary>
    /// The goods with the highest total worth, not the highest count. It needs contents that aren't
    /// empty, which IsRanked ensures.
    /// </summary>
    int MainGoods(GiftAttr pack) => pack.m_GiftContents.MaxBy(part => Worth([part])).Id;

    /// <summary>The worth for each yuan, rounded so that equal values compare as equal.</summary>
    double ValueOf(GiftAttr pack) => Math.Round(Worth(pack.m_GiftContents) / PriceOf(pack), 6);

    /// <summary>
    /// Goods without a known price count as 0.
    /// </summary>
    double Worth((int Id, int Count)[] goods) => goods.Sum(part => unitPrices.GetValueOrDefault(part.Id) * part.Count);

    double PriceOf(GiftAttr pack) => InYuan(pack.unlockPayID);

    /// <summary>
    /// Money goes first if a row has both. Otherwise the coins or diamonds are valued at their unit
    /// price, so 100 diamonds at 0.1 make 10 yuan; CheckCurrency must have run by then. A missing
    /// row or one without either price gives 0.
    /// </summary>
    double InYuan(int payId) => prices.Find(payId) switch
    {
        { priceInMoney: > 0 } row => row.priceInMoney,
        { CurrencyPrice: var (currency, amount) } => Worth([((int)currency, amount)]),
        _ => 0,
    };
}
