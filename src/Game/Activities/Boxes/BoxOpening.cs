namespace Scamper.Game.Activities;

/// <summary>Rolls the rewards of a run's boxes, grants each at once, and keeps the list for the screen.</summary>
sealed class BoxOpening(DropTables tables, int boxes)
{
    const int RewardsAtMost = 2;

    static readonly string[] animNameList =
        ["布兰卡", "电锯卡", "陀螺卡", "枪卡", "西瓜", "桃子", "磁铁", "安全帽", "金币", "5元购物券", "15元购物券", "30元购物券", "活动道具", "苹果", "蜂蜜"];

    static readonly (ItemID Item, AnimType Kind)[] Items =
        [(ItemID.Melon, AnimType.xi_gua), (ItemID.Peach, AnimType.tao_zi), (ItemID.Magnet, AnimType.xi_tie_shi), (ItemID.Shield, AnimType.an_quan_mao)];

    static readonly (ItemID Item, AnimType Kind)[] Foods = [(ItemID.Apple, AnimType.food_apple), (ItemID.Honey, AnimType.food_honey)];

    readonly List<int[]> animIconList = [];
    readonly List<string> animTipList = [];

    /// <summary>False where the last toy card is due and the screen has to be asked for it.</summary>
    public bool Roll()
    {
        DropMoney();
        var cards = ItemDropMgr.GetCardCount();
        if (cards == 0)
        {
            DropCard();
            return true;
        }
        var dropped = (DropActivity() ? 1 : 0) + (DropFood() ? 1 : 0);
        if (dropped < RewardsAtMost && DropItem()) dropped++;
        if (dropped >= RewardsAtMost || DropTables.Row(tables.goodsDropTable, boxes) is not { } goods || !goods.Roll()) return true;
        if (goods.Outcome() < 0) DropMoney();
        else if (cards == ItemDropMgr.AllCards - 1) return false;
        else if (ItemDropMgr.RollCard()) DropCard();
        return true;
    }

    public void HandOver(IOpenBox screen) => screen.ShowAnim([.. animIconList], [.. animTipList]);

    /// <summary>Gives one of the missing toy cards, if any is missing.</summary>
    public void DropCard()
    {
        var missing = ItemDropMgr.Cards.Where(card => ItemDropMgr.GetCard(card.Type, card.Index) <= 0).ToList();
        if (missing.Count == 0) return;
        var (type, index) = Dice.Take(missing);
        ItemDropMgr.SetCard(type, index, 1);
        Queue((AnimType)type, 1, ItemDropMgr.GetCardCount());
    }

    void DropMoney()
    {
        if (DropTables.Row(tables.moneyDropTable, boxes) is { } row && Dice.Range(row.from, row.below) is > 0 and var coins)
            Give((ItemID.Coin, AnimType.qian), coins);
    }

    bool DropFood()
    {
        if (DropTables.Row(tables.foodTotalDropTable, boxes)?.Roll() != true) return false;
        var apples = ItemDropMgr.GetFoodAppleTotal();
        if (DropTables.Row(tables.foodDropTable, apples)?.Outcome() is not (>= 0 and var food)) return false;
        if (Foods[food].Item == ItemID.Apple) ItemDropMgr.SetFoodAppleTotal(apples + 1);
        Give(Foods[food], 1);
        return true;
    }

    bool DropItem()
    {
        if (DropTables.Row(tables.itemDropTable, boxes) is not { } row || !row.Roll() || row.Outcome() is not (>= 0 and var item)) return false;
        Give(Items[item], 1);
        return true;
    }

    bool DropActivity()
    {
        if (ItemDropMgr.curActId is not (> 0 and var activity)) return false;
        var count = ItemDropMgr.GetActivity(activity);
        var roll = Dice.Percent();
        if (!tables.newActivityGoodsDropTable.Exists(row => row.upTo >= count && row.chance >= roll)) return false;
        if (count < ItemDropMgr.activityCountMax) ItemDropMgr.SetActivity(activity, ++count);
        Queue(AnimType.activity, 1, count);
        return true;
    }

    void Give((ItemID Item, AnimType Kind) reward, int amount)
    {
        ItemManager.instance!.AddItem(reward.Item, amount);
        Queue(reward.Kind, amount, ItemManager.CountOf(reward.Item));
    }

    void Queue(AnimType kind, int amount, int owned)
    {
        animIconList.Add([(int)kind, amount, owned]);
        animTipList.Add($"恭喜您获得{animNameList[(int)kind]} x{amount}，当前总量为 x{owned}");
    }
}
