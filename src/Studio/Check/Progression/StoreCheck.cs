/*
 * Compares every place that shows or names a price in money with the charge that item_charge leads
 * to, and logs what differs. Run first loads the charges and initialises the packs, since the
 * later steps look things up in both. It then goes through packs, roles, shoes, charges, both
 * shops, VIP and the monthly tiers. Most rules are functions that return the text of a fault, or
 * null if there is none, which Table turns into a log entry with the row's id.
 */
using System.Text.RegularExpressions;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Studio;

/// <summary>Holds the shop, the packs, VIP and the monthly tiers to their charges: whatever names a price must name the one that is charged.</summary>
public sealed class StoreCheck
{
    const int VipRewards = 4, VipTexts = 5;

    /// <summary>The charges whose panels have a monthly look. With isGift, the game orders the monthly pack without asking.</summary>
    static readonly int[] WithMonthlyLook = [29, 33, 51];

    /// <summary>The charges of the shop's rows, in their order.</summary>
    static readonly int[] Shelves = [0, 15, 17, 18, 19, 26, 32, 16, 41, 39, 40, 22, 51, 29, 53, 99, 101];

    /// <summary>
    /// Exactly these goods must have isBuyOnce 1 in the shop; RowFault describes them in words, so
    /// its message has to follow a change here.
    /// </summary>
    static readonly ItemID[] SoldOnce = [ItemID.ShoesGift, ItemID.RoleGift, ItemID.SuperFavorableGift];

    readonly PriceRules prices = new();
    readonly ChargeTables charges = new();
    readonly Table<GiftAttr> packs = new(GiftManager.GIFTCONFIGNAME, row => row.itemID);

    public void Run()
    {
        charges.Load("");
        // Has to come before the rules that read m_GiftContents, here and in CheckSet and
        // RowFault.
        packs.Rows.ForEach(row => row.init());
        packs.Each(row => row.m_GiftContents.Length > 0, "its contents are empty");
        packs.Each(row => MoneyFault(row.itemID, row.unlockPayID));
        var roles = new Table<RoleAttr>(RoleManager.ROLECONFIGNAME, row => row.itemId);
        CheckSet(ItemID.RoleGift, roles.Rows);
        CheckSet(ItemID.ShoesGift, new Table<ShoesAttr>(ShoesManager.SHOESCONFIGNAME, row => row.itemId).Rows);
        roles.Each(RoleFault);
        // The comparison with 0 binds tighter than the equality, so a listed charge without isGift
        // fails, and so does an unlisted charge with it.
        new Table<chargeConfig>(ChargeTables.ChargesName, row => row.chargeId)
            .Each(row => row.isGift > 0 == WithMonthlyLook.Contains(row.chargeId),
                "isGift belongs on exactly the charges " + string.Join(", ", WithMonthlyLook));
        CheckShop(new("ShopConfig", row => row.id));
        CheckIosShop(new("ShopConfig-vios", row => row.id));
        CheckVip(new(VipManager.VIPXMLFILENAME, row => row.level));
        var monthly = Content.Load<Template>("Store/Managers")!.Prototype.Get<MonthGiftMgr>()!;
        CheckTiers("m_CUDesc", monthly.m_CUDesc, 3);
        CheckTiers("m_CMDesc", monthly.m_CMDesc, 1);
    }

    string? RoleFault(RoleAttr role)
    {
        // MoneyFault accepts a price row without money, so the two special roles still need the
        // stricter test below, which wants both prices above 0.
        if (MoneyFault(role.itemId, role.unlockPayconfigId) is { } fault) return fault;
        if ((SpecialRoleID)role.itemId is not (SpecialRoleID.SRK or SpecialRoleID.DynamicMobbleGift)) return null;
        return prices.Prices.Find(role.unlockPayconfigId) is { priceInCoin: > 0, priceInMoney: > 0 } ? null : "it must cost coins or money";
    }

    /// <summary>
    /// Rows of other packs pass at once. For the named one, each thing of the catalogue must be
    /// among the contents: with things 1, 2 and 3, contents of 1 and 2 fail. A new role or pair of
    /// shoes therefore has to be added to its pack as well.
    /// </summary>
    void CheckSet(ItemID pack, IEnumerable<Upgradable> catalogue) => packs.Each(
        row => row.itemID != (int)pack || row.isGiftItemOnce == 1 && catalogue.All(thing => row.m_GiftContents.Any(part => part.Id == thing.itemId)),
        "it must hold its whole catalogue, with isGiftItemOnce");

    void CheckShop(Table<DiamondShopAttr> shop)
    {
        shop.Demand(shop.Rows is [{ id: DiamondShopAttr.VideoRowId, chargeId: 0, IsFree: true }, ..],
            $"the free row {DiamondShopAttr.VideoRowId} must stand first");
        // The free row is left out because RowFault refuses its id and its charge of 0.
        shop.Each(row => row == shop.Rows[0] ? null : RowFault(row));
        // A surplus row fails on the length, before Shelves is indexed out of range. A row missing
        // at the end leaves all others in place, so only the count below can reveal it.
        shop.Each(row => shop.Rows.IndexOf(row) is var place && place < Shelves.Length && row.chargeId == Shelves[place],
            "the rows must have the charges " + string.Join(", ", Shelves));
        shop.Demand(shop.Rows.Count >= Shelves.Length, "a row is missing");
    }

    void CheckIosShop(Table<DiamondShopAttr> shop)
    {
        shop.Demand(shop.Rows.Count is 5 or 6, "it must have five or six rows");
        shop.Each(row => row.IsMonthGift ? "iOS has no monthly rows" : RowFault(row));
    }

    /// <summary>
    /// Returns the first fault only. The order matters: the charge must be found before the price
    /// text is compared with it, and the pack before its price and contents are read.
    /// </summary>
    string? RowFault(DiamondShopAttr row)
    {
        if (row.id == DiamondShopAttr.VideoRowId || row.chargeId <= 0) return "its id or its charge would play a video";
        // Goes from the goods to the charge: the item gives the entry, the count picks the sale in
        // it, and the sale gives the charge, which must be the one the row names.
        var sale = charges.EntryFor(ChargeType.ITEM, row.itemId)?.content.Find(sale => sale.nums == row.itemCount);
        if (charges.ChargeOf(sale) is not { } charge || charge.chargeId != row.chargeId)
            return "its charge is not the one that item_charge gives for its goods";
        // A charge of 6 must read 6元, or 6元/月 in a monthly row.
        if (row.price != charge.money + (row.IsMonthGift ? "元/月" : "元")) return $"its price is not the {charge.money}元 of its charge";
        // Reads from left to right: whether isBuyOnce is 1 is compared with whether the item is in
        // SoldOnce.
        if (row.isBuyOnce == 1 != SoldOnce.Contains((ItemID)row.itemId)) return "isBuyOnce belongs on the packs of all shoes, all roles and the bargain";
        if (row.isGift != 1) return NumbersIn(row.title).SequenceEqual([row.itemCount]) ? null : "its title does not name its count";
        if (packs.Find(row.itemId) is not { } pack) return "it is no pack of the gift catalogue";
        if (prices.Prices.Find(pack.unlockPayID) is not { priceInMoney: > 0, priceInCoin: 0, priceInDiamond: 0 }) return "its pack must cost money only";
        // With isGiftItemOnce the text names only how many things there are, so a pack of three
        // needs a single 3. Otherwise it names each count in the order of the contents, such as 3,
        // 5, 2.
        var counts = pack.isGiftItemOnce == 1 ? [pack.m_GiftContents.Length] : pack.m_GiftContents.Select(part => part.Count);
        return NumbersIn(row.content).SequenceEqual(counts) ? null : "the numbers of its content are not those of its pack";
    }

    void CheckVip(Table<VipData> vip)
    {
        vip.Rows.ForEach(row => row.Init());
        vip.Demand(vip.Rows.Count == 1, "it must have one level");
        vip.Each(row => MoneyFault(row.itemID, row.unlockPayID));
        vip.Each(row => row.m_DicDailyReward.Values.Any(reward => reward.itemID == (int)ItemID.Diamond), "its daily rewards need diamonds");
        vip.Each(row => row.m_DicDailyReward.Count == VipRewards && row.m_ShowAttribute.Count == VipTexts,
            $"it needs {VipRewards} rewards and {VipTexts} texts");
    }

    void CheckTiers(string name, MonthGiftDescribe tiers, int count)
    {
        // The three lists run in parallel, so their lengths are tested before one index is used
        // for them all.
        if (tiers.m_ItemId.Length != count
            || new[] { tiers.m_MonthGiftPrice, tiers.m_MonthGiftName, tiers.m_MonthGiftInfoButton }.Any(texts => texts.Length != count))
            EngineLog.Error($"Store/Managers: each list of {name} must have {count} tiers");
        else
            foreach (var (tier, item) in tiers.m_ItemId.Index())
                if (packs.Find(item) is not { GiftFirstBuy.Length: > 0 } || tiers.m_MonthGiftPrice[tier] != $"{ChargeOf(item)?.money}")
                    EngineLog.Error($"Store/Managers: tier {tier} of {name} needs a pack with GiftFirstBuy, and the price of its charge");
    }

    /// <summary>
    /// Gives null if the price row is missing or has no price in money, as there is nothing to
    /// compare then. An item without a charge is a fault once its price row names money.
    /// </summary>
    string? MoneyFault(int item, int payId)
    {
        if (prices.Prices.Find(payId) is not { priceInMoney: > 0 } price) return null;
        return ChargeOf(item)?.money == price.priceInMoney
            ? null
            : $"item_charge has no charge of the {price.priceInMoney}元 that the price row {payId} names";
    }

    chargeConfig? ChargeOf(int item) => PriceCheck.FirstChargeOf(item, charges);

    /// <summary>
    /// Each unbroken run of digits is a number of its own, so 1,000 would be read as 1 and 0.
    /// </summary>
    static IEnumerable<int> NumbersIn(string text) => Regex.Matches(text, @"\d+").Select(number => int.Parse(number.Value));
}
