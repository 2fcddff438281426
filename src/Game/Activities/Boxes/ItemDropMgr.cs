namespace Scamper.Game.Activities;

/// <summary>Counts the treasure boxes of a run, opens them on the result screen, and keeps the collections that they fill.</summary>
public static class ItemDropMgr
{
    public const int card_type_max = 4, card_index_max = 4, AllCards = card_type_max * card_index_max;

    /// <summary>The most items that are kept for one activity.</summary>
    public const int activityCountMax = 99;

    static DropTables? tables;
    static int ownBox;
    internal static int[] actList { get; private set; } = [];

    /// <summary>The opening whose rewards have not been handed over yet.</summary>
    static (BoxOpening Opening, IOpenBox Screen)? pending;

    /// <summary>The activity whose items boxes can hold; 0 for none.</summary>
    public static int curActId { get; private set; }

    public static IEnumerable<(int Type, int Index)> Cards => Enumerable.Range(0, AllCards).Select(card => Math.DivRem(card, card_index_max));

    static DropTables Tables => tables ??= DropTables.Load();

    /// <summary>Begins a run without boxes.</summary>
    public static void LevelInit()
    {
        ownBox = 0;
        pending = null;
        if (actList.Length > 0) InitActivity(Dice.Pick(actList));
    }

    public static void AddBox() => ownBox++;

    public static int GetBoxCount() => ownBox;

    /// <summary>Draws whether a group of coins carries a box.</summary>
    public static bool IsDropBox() => Dice.Chance(Tables.boxDropTable);

    /// <summary>Adds a share of the run's boxes, rounded down.</summary>
    public static void SetVipOwnBox(float add) => ownBox += (int)(ownBox * add);

    /// <summary>Grants the rewards of all boxes, and then has the screen show them. A run without boxes pays a few coins too.</summary>
    public static void OpenBox(IOpenBox callback)
    {
        var opening = new BoxOpening(Tables, ownBox);
        pending = (opening, callback);
        if (opening.Roll()) ServerCallback(false);
        else callback.SendCardToServer();
    }

    /// <summary>Ends an opening that waits for the answer whether it holds the last toy card.</summary>
    public static void ServerCallback(bool value)
    {
        if (pending is not var (opening, screen)) return;
        pending = null;
        if (value) opening.DropCard();
        opening.HandOver(screen);
    }

    /// <summary>Rolls a card attempt. The more cards are owned, the less likely it is to pass.</summary>
    public static bool RollCard() => Dice.Chance(Tables.cardDropTable.ElementAtOrDefault(GetCardCount()));

    public static int GetCard(int type, int index) => EncodedCount.Read($"card_key_{type}_{index}");

    public static void SetCard(int type, int index, int value) => EncodedCount.Write($"card_key_{type}_{index}", value);

    public static int GetCardCount() => Cards.Count(card => GetCard(card.Type, card.Index) > 0);

    public static int GetCardCount(int type) => Cards.Count(card => card.Type == type && GetCard(type, card.Index) > 0);

    /// <summary>The coupons of a face value: 5, 15 or 30.</summary>
    public static int GetTicket(int face) => Coupon(face) is { } coupon ? ItemManager.CountOf(coupon) : 0;

    /// <summary>Adds coupons of a face value.</summary>
    public static void SetTicket(int face, int value)
    {
        if (Coupon(face) is { } coupon) ItemManager.instance!.AddItem(coupon, value);
    }

    public static int GetActivity(int id) => EncodedCount.Read("activity_key_" + id);

    public static void SetActivity(int id, int value) => EncodedCount.Write("activity_key_" + id, value);

    public static void InitActivity(int id) => curActId = id;

    /// <summary>Sets the activities, joined by ",", of which each run draws one. An empty text or "0" changes nothing.</summary>
    public static void setActivityData(string ids)
    {
        if (ids is not ("" or "0")) actList = NumberText.Fields(ids, fallback: -1, ',');
    }

    /// <summary>The apples that boxes have ever given.</summary>
    public static int GetFoodAppleTotal() => EncodedCount.Read("foodAppleTotalReg");

    public static void SetFoodAppleTotal(int n) => EncodedCount.Write("foodAppleTotalReg", n);

    public static int GetFoodApple() => ItemManager.CountOf(ItemID.Apple);
    public static int GetFoodHoney() => ItemManager.CountOf(ItemID.Honey);
    public static int GetMoney() => ItemManager.CountOf(ItemID.Coin);
    public static int GetMelon() => ItemManager.CountOf(ItemID.Melon);
    public static int GetPeach() => ItemManager.CountOf(ItemID.Peach);
    public static int GetHelmet() => ItemManager.CountOf(ItemID.Shield);
    public static int GetMagnet() => ItemManager.CountOf(ItemID.Magnet);

    /// <summary>Adds apples.</summary>
    public static void SetFoodApple(int n) => ItemManager.instance!.AddItem(ItemID.Apple, n);

    /// <summary>Adds honey.</summary>
    public static void SetFoodHoney(int n) => ItemManager.instance!.AddItem(ItemID.Honey, n);

    static ItemID? Coupon(int face) => face switch { 5 => ItemID.Coupon_5, 15 => ItemID.Coupon_15, 30 => ItemID.Coupon_30, _ => null };

    [GameStart]
    internal static void Forget()
    {
        tables = null;
        ownBox = 0;
        actList = [];
        pending = null;
        curActId = 0;
    }
}
