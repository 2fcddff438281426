/*
 * Tests the tables and panel templates of four activities, and logs each broken rule without
 * stopping. Run fetches the panels and builds the tables, then passes them to one method for each
 * subject: the tree, the visits, the supplies, the packets and the refill offers. Faults in a
 * table go through Table's Demand and Each, and faults in a panel through Demand here, which puts
 * the panel's name in front. The item and price tables are shared by all the checks.
 */
using Scamper.Game.Activities;
using Scamper.Game.Progression;
using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Studio;

/// <summary>Checks what would fail silently in the tables and templates of the tree, the red packets, the eggs and the wheels.</summary>
public sealed class ActivityCheck
{
    /// <summary>
    /// Both harvest limits count things and are inclusive. Hour is in seconds, like the cool-downs
    /// that are compared with it.
    /// </summary>
    const int TreeLevels = 3, SmallestHarvest = 12, LargestHarvest = 20, SmallestPool = 6, SmallestWeight = 2, MostRewards = 5, Hour = 3600;

    readonly PriceRules prices = new();
    readonly Table<Item> items = new("items", row => row.itemId);

    public void Run()
    {
        CheckTree(Panel<PlantingTreePanel>(UIPanelNames.PLANTINGTREEPANEL), new(PlantingTreeRewardItemManager.Table, row => row.ID));
        CheckVisits(Panel<VisitCoolDown>(UIPanelNames.PLANTINGTREEPANEL), Panel<VisitOtherPlayerHomePanel>(UIPanelNames.VISITOTHERPLAYERHOMEPANEL));
        CheckSupplies(new(GiftManager.GIFTCONFIGNAME, row => row.itemID));
        CheckPackets(new(RedPacketLevels.LevelTable, row => row.lv), new(RedPacketLevels.RewardTable, row => row.id));
        var packets = Panel<RedPacketUI>(UIPanelNames.REDPACKETUI);
        // The count matters as well as the names: two clips are too few even if the thrower has
        // both.
        Demand(packets, packets.thrower.allAni.Length >= 3 && packets.thrower.allAni.All(packets.thrower.myAni.Has),
            "allAni needs three clips or more that the thrower has");
        CheckOffers(packets, packets.whiteCards, packets.redCards);
        var eggs = Panel<PoundEggUI>(UIPanelNames.POUNDEGGUI);
        CheckOffers(eggs, eggs.hammers);
        // Both versions of the lottery panel must pass the same test.
        foreach (var wheel in ((string[])[UIPanelNames.LOTTERYUI, UIPanelNames.LOTTERYUI_IOS]).Select(Panel<PrizeWheel>))
            Demand(wheel, wheel.prizes.Count == WheelNeedle.Sectors && wheel.prizes.TrueForAll(prize => IsGoods(prize.Goods)),
                "each of the ten sectors needs an item");
    }

    void CheckTree(PlantingTreePanel panel, Table<PlantingTreeRewardItem> table)
    {
        Demand(panel, panel.treeAnimationNames.Length == Enum.GetValues<TreeStage>().Length, "treeAnimationNames needs a clip for each stage");
        CheckClips(panel, panel.treeAnimation, panel.treeAnimationNames);
        var thrown = Array.ConvertAll(panel.rewardItemPrefab, template => template.Prototype.Get<ThrowItem>()!);
        // The template at index n must carry ID n. Together with NumberedFrom below, this ties a
        // row to the thrown template at the same position, which the Zip further down relies on.
        Demand(panel, thrown.Length == table.Rows.Count && thrown.Index().All(each => each.Item.ID == each.Index && each.Item.AddNums.Length > 0),
            "each row of the reward table needs a thrown template with its ID and with amounts");
        table.NumberedFrom(0);
        // The 1 stands in for a count, as the table row has none here and IsGoods refuses zero.
        table.Each(row => IsGoods((row.itemID, 1)), "its reward is no item");
        // A number that can't be read becomes -1, so a broken count fails here too.
        table.Each(row => Entries(row) is { Length: TreeLevels } entries && entries.All(entry => entry.Value >= 0),
            "RateInLevel needs three entries of rate_count");
        // The last entry is the one of the highest level. A row without entries gives 0 and 0, and
        // adds nothing to the sums.
        var harvest = table.Rows.ConvertAll(row => Entries(row).LastOrDefault());
        // A rate of 100 or more counts as certain. With counts of 8 and 5 at rate 100 and 6 at
        // rate 50, 13 are certain and 19 possible, which passes; 2 more at any rate make 21
        // possible, which fails.
        table.Demand(
            harvest.Where(entry => entry.Id >= 100).Sum(entry => entry.Value) >= SmallestHarvest && harvest.Sum(entry => entry.Value) <= LargestHarvest,
            $"a harvest must be sure to hold {SmallestHarvest} to {LargestHarvest} things");
        // This is the most that one tree can give: the counts of all three levels, times the
        // largest amount of the thrown template. Counts of 1, 2 and 3 with a largest amount of 5
        // make 30 diamonds.
        var diamonds = table.Rows.Zip(thrown).Where(pair => pair.First.itemID == (int)ItemID.Diamond)
            .Sum(pair => Entries(pair.First).Sum(entry => entry.Value) * pair.Second.AddNums.DefaultIfEmpty().Max());
        var packs = new Table<GiftAttr>(GiftManager.GIFTCONFIGNAME, row => row.itemID);
        // The rule is that diamonds times count, divided by the three levels, stays below the
        // pack's price; multiplying instead keeps the numbers whole. With 30 diamonds and a pack
        // of 6, the price must be above 60. A missing price row fails, as a comparison with null
        // is false.
        foreach (var supply in TreeSupply.Both)
            if (packs.Find((int)supply.PackItem) is { } pack && NumberText.Pairs(pack.GiftContent, fallback: -1) is [var (_, count)])
                table.Demand(diamonds * count < TreeLevels * prices.Prices.Find(pack.unlockPayID)?.priceInDiamond,
                    $"a tree can pay back the pack {pack.itemID}");

        static (int Id, int Value)[] Entries(PlantingTreeRewardItem row) => NumberText.Pairs(row.RateInLevel, fallback: -1);
    }

    void CheckVisits(VisitCoolDown coolDown, VisitOtherPlayerHomePanel home)
    {
        Demand(coolDown, coolDown.coolDownTime.Length > 0 && coolDown.coolDownTime.All(wait => wait is > 0 and < Hour),
            "each cool-down must be shorter than an hour");
        Demand(home, home.treeAnimName.Length == home.rateArray.Length && home.rewardItems.Length == home.rateArray.Length,
            "each stage needs a clip and a reward");
        CheckClips(home, home.treeAnimation, home.treeAnimName);
        // The ids come from the thrown templates themselves, so a changed template shows up as a
        // wrong reward text.
        var (can, bag) = (home.waterImage.Prototype.Get<ThrowItem>()!.ID, home.fertilizeImage.Prototype.Get<ThrowItem>()!.ID);
        // A reward is four numbers: id, count, id, count. The order counts: if the templates have
        // the ids 7 and 8, then 7, 2, 8, 1 passes and 8, 1, 7, 2 fails.
        foreach (var reward in home.rewardItems)
            Demand(home,
                NumberText.ReadFields(reward) is [{ } first, >= 0, { } second, >= 0] && (first, second) == (can, bag) && IsGoods((can, 1)) && IsGoods((bag, 1)),
                $"the reward {reward} must name the items of the two thrown templates, each with a count");
    }

    /// <summary>The shop holds the player's diamonds against one price row and pays by the pack's, so the two must agree.</summary>
    void CheckSupplies(Table<GiftAttr> packs)
    {
        // A pack that is missing fails the first comparison, and so gets the same message.
        foreach (var supply in TreeSupply.Both)
            packs.Demand(packs.Find((int)supply.PackItem)?.unlockPayID == supply.ShopPriceRow && prices.Diamonds(supply.ShopPriceRow) is null,
                $"row {(int)supply.PackItem}: the pack must be sold by the price row {supply.ShopPriceRow}, in diamonds");
    }

    void CheckPackets(Table<RedPacketItem> levels, Table<RedPacketRewardItem> rewards)
    {
        // Find gives one row for an id, so of two rows with the same id one gets the other back
        // and is reported.
        rewards.Each(row => rewards.Find(row.id) == row && IsGoods(row.Goods), "its id occurs twice, or its reward is no item");
        // Guide levels and normal levels are counted apart, each from 0. Normal levels 0, 1 and 3
        // fail at the 3, whose position is 2.
        levels.Each(row => row.lv == levels.Rows.FindAll(other => other.isGuide != 0 == (row.isGuide != 0)).IndexOf(row),
            "the levels must rise from 0 without gaps");
        levels.Demand(levels.Rows.Exists(row => row.isGuide == 0), "it needs a normal level");
        // A row describes two packets; the second is judged if the first has no fault.
        levels.Each(row => FaultOf(row.Packet(true)) ?? FaultOf(row.Packet(false)));
        levels.Each(row => row.pushId <= 0 || items.Find(row.pushId)?.tag is TagString.Role or TagString.Shoes, "it offers neither a role nor shoes");
        // A role's model number is its distance from the first role plus 1. The model must have
        // the pose that the result screen asks for; shoes need no such test.
        levels.Each(row => items.Find(row.pushId)?.tag != TagString.Role ? null
            : CatalogueCheck.Lacks($"Player/UIModel/Player_{row.pushId - RoleManager.FirstRole + 1}", RedPacketResult.PoseOf(row.pushId)));

        // The arms are tried from the top and the first that fits answers, so one packet gets one
        // message. An unreadable weight becomes -1 and is caught as too small.
        string? FaultOf(RedPacket packet) => NumberText.Pairs(packet.Pool, fallback: -1) switch
        {
            _ when packet is not { Card: ItemID.whiteCard or ItemID.RedCard, Price: >= 0 } => "a packet must cost white or red cards",
            _ when packet.Count is < 1 or > MostRewards => $"a packet must give 1 to {MostRewards} rewards",
            { Length: < SmallestPool } => $"a pool needs {SmallestPool} rewards or more",
            var pool when pool.Any(entry => entry.Value < SmallestWeight) => $"a pool's weights must be {SmallestWeight} or more",
            var pool when pool.Any(entry => rewards.Find(entry.Id) is null) => "a pool names an unknown reward",
            _ => null,
        };
    }

    void CheckOffers(Component panel, params RefillOffer[] offers)
    {
        // An offer has a cheap and an expensive price row, and both must be in diamonds.
        foreach (var row in offers.SelectMany(offer => (int[])[offer.m_BuyCheapPayConfigId, offer.m_BuyExpensiveConfigId]))
            if (prices.Diamonds(row) is { } fault) Demand(panel, false, fault);
    }

    bool IsGoods((int Id, int Count) goods) => items.Find(goods.Id) is not null && goods.Count > 0;

    static void CheckClips(Component panel, CutoutPlayer tree, string[] names)
    {
        // A clip that exists but has no length is refused as well.
        foreach (var name in names) Demand(panel, tree.Find(name) is { length: > 0 }, $"the tree has no clip \"{name}\"");
    }

    static T Panel<T>(string name) where T : Component => Content.Load<Template>(UIManager.UIPrefabPath + name)!.Prototype.Get<T>()!;

    static void Demand(Component panel, bool holds, string otherwise)
    {
        if (!holds) EngineLog.Error($"{panel.Owner.Name}: {otherwise}");
    }
}
