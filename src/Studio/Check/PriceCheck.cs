/*
 * Cross-checks the payment tables, so that a row naming an item, price or charge finds a matching
 * one. Run loads the charge tables, walks the rows of the price, charge and VIP tables, and hands
 * each row to the FaultsOf overload for its type. Report enumerates the answers and logs them with
 * the row's place. The overseas stores are checked apart from this, on a temporary copy of their
 * template.
 */
using Scamper.Game.Platform;
using Scamper.Game.Platform.KRVSDKPAY;

namespace Scamper.Studio;

/// <summary>Checks the price table, the two charge tables and the VIP table against each other and against the items.</summary>
public static class PriceCheck
{
    public static void Run()
    {
        CheckOverseasStores();
        var items = ItemManager.ReadTable().Select(item => item.itemId).ToHashSet();
        var tables = new ChargeTables();
        tables.Load("");
        var prices = PaymentTables.Read<PayConfigItem>("pay_config", row => row.id);
        foreach (var row in prices) Report($"pay_config: row {row.id}", FaultsOf(row, items, tables));
        foreach (var entry in tables.Entries) Report($"item_charge: entry {entry.id}", FaultsOf(entry, items, tables));
        // Find gives null for an unknown price row, and FaultsOf reports that.
        foreach (var level in PaymentTables.Read<VipData>("VipConfig", row => row.level))
            Report($"VipConfig: level {level.level}", FaultsOf(level, items, tables, prices.Find(row => row.id == level.unlockPayID)));
    }

    /// <summary>The charge of the smallest amount in which an item is sold.</summary>
    internal static chargeConfig? FirstChargeOf(int item, ChargeTables tables) =>
        tables.ChargeOf(tables.EntryFor(ChargeType.ITEM, item)?.content.FirstOrDefault());

    /// <summary>
    /// The overloads of FaultsOf are iterators, so their checks run here and not where Run calls
    /// them.
    /// </summary>
    static void Report(string place, IEnumerable<string> faults)
    {
        foreach (var fault in faults) EngineLog.Error($"data/{place} {fault}");
    }

    static IEnumerable<string> FaultsOf(PayConfigItem row, HashSet<int> items, ChargeTables tables)
    {
        if (row.buyInFragmentId > 0 && !items.Contains(row.buyInFragmentId)) yield return $"names the unknown item {row.buyInFragmentId}";
        if (row.CurrencyPrice is not null && row.priceInLess <= 0) yield return "costs coins or diamonds and has no priceInLess";
        // The amount alone is compared: a charge of the same money is enough, whatever it sells.
        if (row.priceInMoney > 0 && tables.Charges.Values.All(charge => charge.money != row.priceInMoney))
            yield return "has a price in money that no charge has";
    }

    static IEnumerable<string> FaultsOf(ChargeItem entry, HashSet<int> items, ChargeTables tables)
    {
        // Looking an entry up by its own type and item must lead back to it; a different id means
        // that the game would get the other entry. Bundles are exempt from this test.
        if (entry.type is <= ChargeType.NONE or >= ChargeType.ALL) yield return $"has the unknown type {(int)entry.type}";
        else if (entry.type != ChargeType.MULTIPLE && tables.EntryFor(entry.type, entry.itemId)!.id != entry.id)
            yield return "is never read: an earlier entry hides it";
        foreach (var row in entry.content)
        {
            if (!items.Contains(row.itemId)) yield return $"names the unknown item {row.itemId}";
            if (entry.type == ChargeType.ITEM && row.itemId != entry.itemId) yield return $"sells item {entry.itemId} but has a row of item {row.itemId}";
            // A bundle is paid by the charge of its first row alone.
            if (entry.type == ChargeType.MULTIPLE && row != entry.content[0]) continue;
            if (tables.ChargeOf(row) is null) yield return $"names the unknown charge {row.chargeId}";
            // The row's own amount is looked up under the row's item, and the same row must come
            // back. The "with" makes a copy, so the table's entry keeps its itemId.
            if (ChargeTables.RowFor(entry with { itemId = row.itemId }, row.nums) != row) yield return $"has rows of item {row.itemId} that don't rise";
        }
    }

    static IEnumerable<string> FaultsOf(VipData level, HashSet<int> items, ChargeTables tables, PayConfigItem? price)
    {
        // Init comes before the daily rewards are read.
        level.Init();
        foreach (var reward in level.m_DicDailyReward.Values.Where(reward => !items.Contains(reward.itemID)))
            yield return $"names the unknown item {reward.itemID}";
        // An item without a charge leaves this null. The comparison below then differs from
        // whatever the price is, so the level is reported as well.
        var charge = FirstChargeOf(level.itemID, tables);
        if (price is null) yield return $"names the unknown price row {level.unlockPayID}";
        else if (price.priceInMoney != charge?.money) yield return "has a price that differs from its charge's";
    }

    static void CheckOverseasStores()
    {
        // The calls below work on a copy, which is destroyed at the end, and their results are not
        // used here. Without the template there is nothing to check.
        if (Content.Load<Template>("Platform/OverseasStores")?.Copy() is not { } stores) return;
        stores.Get<GP_OppoChargeConfig>()!.validCharges();
        stores.Get<GP_OppoChargeConfig>()!.validToGP();
        stores.DestroyNow();
    }
}
