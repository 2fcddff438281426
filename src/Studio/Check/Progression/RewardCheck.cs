/*
 * Tests four reward tables and logs each breach through Table, then goes on, so one fault does not
 * hide the next. Run loads a table, hands it to the method that judges it and moves on. Item ids
 * are looked up in the items, and costs in the price rules, that the caller passes in.
 */
using Scamper.Game.Progression;
using Scamper.Game.Store;

namespace Scamper.Studio;

/// <summary>Checks the tables of what the player wins or trades: achievements, flip cards, gift packs and the fragment exchange.</summary>
sealed class RewardCheck(PriceRules prices, Table<Item> items)
{
    const int TakeAllRow = 101, FragmentRow = 107, CardsTaken = 8, CardRows = 12;

    /// <summary>The exchanges that are shown first, each of which can be made once.</summary>
    static readonly int[] FirstExchanges = [7, 6, 3];

    public void Run()
    {
        CheckAchievements(new(AchievementManager.ACHIEVEMENTCONFIGNAME, row => row.id));
        CheckCards(new(CardManager.CFG_NAME, row => row.id));
        CheckGifts(new(GiftManager.GIFTCONFIGNAME, row => row.itemID));
        CheckExchanges(new(FragmentExchangeManager.FRAGMENTCONFIGNAME, row => row.id));
    }

    static void CheckAchievements(Table<AchievementAttr> table)
    {
        table.NumberedFrom(0);
        table.Each(row => KindOf(row) is not null && row is { requireCount: > 0, achievementScore: > 0 }, "it needs the type of an achievement, a count and points");
        // A type without a kind passes here, because the rule above has already reported it.
        table.Each(row => KindOf(row)?.IsTotal != true || row.isTotal == 1, "its type needs isTotal 1");
        table.Each(row => row.type != (int)AchievementType.拥有角色个数 || row.requireCount >= 2, "roles count from 2, since the first is a gift");

        static AchievementKind? KindOf(AchievementAttr row) => AchievementKind.Of((AchievementType)row.type);
    }

    void CheckCards(Table<CardItem> table)
    {
        // Find returns the first row with an id, so of two rows that share one, the later is
        // reported.
        table.Each(row => table.Find(row.id) == row, "its id occurs twice");
        table.Each(row => IsItem(row.itemId) && row.count > 0, "its prize is no item");
        table.Each(row => row.rate >= 1 && float.IsInteger(row.rate), "its rate must be a whole number");
        table.Demand(table.Rows.Count >= CardRows, $"it needs at least {CardRows} rows");
        // The exact comparison works because whole rates, which the rule above demands, add up
        // without rounding.
        table.Demand(table.Rows.Sum(row => row.rate) == 100, "the rates must add up to 100");
        // Takes the player's best case, the eight largest diamond prizes, or all if there are
        // fewer. Prizes of 50, 30 and 20 make 100, so the price must be above 100. If the price
        // row is missing, the comparison with null is false and the fault is reported.
        var diamonds = table.Rows.Where(row => row.itemId == (int)ItemID.Diamond).Select(row => row.count).OrderDescending().Take(CardsTaken).Sum();
        table.Demand(diamonds < prices.Prices.Find(TakeAllRow)?.priceInDiamond, $"{CardsTaken} cards can pay back the price row {TakeAllRow}");
    }

    void CheckGifts(Table<GiftAttr> table)
    {
        table.Rows.ForEach(row => row.init());
        table.Each(row => table.Find(row.itemID) == row && IsItem(row.itemID), "its id is no item, or occurs twice");
        // An empty list passes here; StoreCheck is what reports a pack without contents.
        table.Each(row => row.m_GiftContents.All(entry => IsItem(entry.Id) && entry.Count > 0), "its contents name something that is no item");
        table.Each(row => prices.Judge(row.unlockPayID, _ => null));
        // Both prices must be above 0, so that the buyer has the choice. A missing pack or price
        // row fails too.
        foreach (var food in (ItemID[])[ItemID.AppleGift, ItemID.HoneyGift])
            table.Demand(
                table.Find((int)food) is { } pack && prices.Prices.Find(pack.unlockPayID) is { priceInCoin: > 0, priceInMoney: > 0 },
                $"row {(int)food}: the pack must be sold for coins or money");
    }

    void CheckExchanges(Table<FragmentExchangeData> table)
    {
        table.NumberedFrom(0);
        table.Each(row => IsItem(row.itemID) && row.rewardCount > 0, "its reward is no item");
        table.Each(row => row.fragmentID == (int)ItemID.SnowMan, $"it must be paid in item {(int)ItemID.SnowMan}");
        table.Each(row => prices.Fragments(row.unlockPayconfigId, (ItemID)row.fragmentID, row.exchangePrice));
        // Works both ways: a listed row without isOnce 1 fails, and so does an unlisted row with
        // it. The message spells out the ids, so change it together with FirstExchanges.
        table.Each(row => (row.isOnce == 1) == FirstExchanges.Contains(row.id), "exactly the rows 7, 6 and 3 are exchanged once");
        table.Each(row => Content.Find<Picture>("Icons/" + row.rewardIcon) is not null, "its picture is missing");
        table.Demand(prices.Diamonds(FragmentRow) is null, $"single fragments need the price row {FragmentRow}, in diamonds only");
    }

    bool IsItem(int id) => items.Find(id) is not null;
}
