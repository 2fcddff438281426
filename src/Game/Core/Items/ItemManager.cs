using System.Text;

namespace Scamper.Game.Core;

/// <summary>The inventory: one item for each row of the table "items". Every change is saved and then announced.</summary>
public sealed class ItemManager : Component
{
    const string TimesLoaded = "item_config_load_times";

    public static ItemManager? instance;

    readonly Dictionary<int, Item> ItemDic = [];
    readonly Dictionary<string, List<Item>> itemsByTag = [];

    /// <summary>The rows of the table, without the player's counts.</summary>
    public static List<Item> ReadTable()
    {
        var rows = new List<Item>();
        FileUtil.loadConfig("items", ref rows);
        return rows;
    }

    protected override void OnCreated()
    {
        Owner.Survives = true;
        if (instance.Alive()) return;
        instance = this;
        foreach (var item in ReadTable()) Add(item);
    }

    void Add(Item item)
    {
        if (!ItemDic.TryAdd(item.itemId, item))
        {
            EngineLog.Error($"Two rows of the table \"items\" have the id {item.itemId}; the second, {item.name}, is left out");
            return;
        }
        item.Init();
        if (item.tag.Length == 0) return;
        if (!itemsByTag.TryGetValue(item.tag, out var tagged)) itemsByTag[item.tag] = tagged = [];
        tagged.Add(item);
    }

    /// <summary>The item of an id. An id without a row gives a new, empty item that is not stored.</summary>
    public Item GetItem(int itemId) => ItemDic.GetValueOrDefault(itemId) ?? new Item(itemId);

    public Item GetItem(ItemID itemId) => GetItem((int)itemId);

    /// <summary>How many of an item the player has; 0 in a scene without an inventory.</summary>
    public static int CountOf(int itemId) => instance?.GetItem(itemId).Count ?? 0;

    public static int CountOf(ItemID itemId) => CountOf((int)itemId);

    public Dictionary<int, Item> getItems() => ItemDic;

    public List<Item>? getItemsByTag(string tag) => itemsByTag.GetValueOrDefault(tag);

    /// <summary>The count for the screen.</summary>
    public static int ShownCountOf(ItemID itemId) => instance?.GetItem(itemId).ShownCount ?? 0;

    /// <summary>Gives the player some of an item, or takes some where the number is below 0.</summary>
    public void AddItem(int itemId, int num) => Change(itemId, num, true);

    public void AddItem(ItemID itemId, int num) => AddItem((int)itemId, num);

    /// <summary>Gives the player a prize that he is to see later. The counts on the screen leave it out until <see cref="ShowUnseen()"/>.</summary>
    public void AddUnseen(int itemId, int num)
    {
        GetItem(itemId).Unseen += num;
        AddItem(itemId, num);
    }

    public void AddUnseen(ItemID itemId, int num) => AddUnseen((int)itemId, num);

    /// <summary>Shows some of what was added unseen.</summary>
    public void ShowUnseen(int itemId, int num)
    {
        var item = GetItem(itemId);
        item.Unseen = Math.Max(0, item.Unseen - num);
        GameEventDispatcher.dispatcherEvent(null, new ItemCountChangeEvent((ItemID)itemId, 0, false));
    }

    public void ShowUnseen()
    {
        foreach (var item in ItemDic.Values.Where(item => item.Unseen > 0)) ShowUnseen(item.itemId, item.Unseen);
    }

    /// <summary>Sets an item's count to exactly 1, for things that are owned and not counted.</summary>
    public void Own(int itemId) => AddItem(itemId, 1 - GetItem(itemId).Count);

    /// <summary>Takes items if there are enough; false, and nothing changed, if not.</summary>
    public bool UseItem(int itemId, int num) => Use(itemId, num, true);

    public bool UseItem(ItemID itemId, int num) => UseItem((int)itemId, num);

    public bool UseItemWithoutLog(int itemId, int num) => Use(itemId, num, false);

    public bool UseItemWithoutLog(ItemID itemId, int num) => UseItemWithoutLog((int)itemId, num);

    /// <summary>Takes all of the amounts, or none.</summary>
    public bool UseItems(List<Item> items)
    {
        foreach (var wanted in items.GroupBy(item => item.itemId))
            if (GetItem(wanted.Key).Count < wanted.Sum(item => (long)item.Count)) return false;
        foreach (var item in items) UseItem(item.itemId, item.Count);
        return true;
    }

    public void UpgradeItem(int itemId, int level)
    {
        if (Find(itemId) is not { } item) return;
        item.Level += level;
        item.Save();
        GameEventDispatcher.dispatcherEvent(null, new ItemUpgradeEvent((ItemID)itemId));
    }

    public void UpgradeItem(ItemID itemId, int level) => UpgradeItem((int)itemId, level);

    public void UpgradeItemTo(int itemId, int levelTo) => UpgradeItem(itemId, levelTo - GetItem(itemId).Level);

    public void UpgradeItemTo(ItemID itemId, int levelTo) => UpgradeItemTo((int)itemId, levelTo);

    /// <summary>A copy of an item with an amount, for display; the inventory is not changed.</summary>
    public Item CloneItem(int itemId, int level, int count)
    {
        var item = GetItem(itemId);
        return new(itemId)
        {
            name = item.name,
            spriteName = item.spriteName,
            description = item.description,
            price = item.price,
            quality = item.quality,
            tag = item.tag,
            Level = level,
            Count = count,
        };
    }

    public Item CloneItem(int itemId, int count) => CloneItem(itemId, 0, count);

    public Item CloneItem(ItemID itemId, int level, int count) => CloneItem((int)itemId, level, count);

    public Item CloneItem(ItemID itemId, int count) => CloneItem((int)itemId, count);

    /// <summary>All that the player owns, as "id_count_level," one after another.</summary>
    public string GetItemDataString()
    {
        var text = new StringBuilder();
        foreach (var item in ItemDic.Values)
            if (item.Count > 0) text.Append(item.itemId).Append('_').Append(item.Count).Append('_').Append(item.Level).Append(',');
        return text.ToString();
    }

    public bool IsFristLoadItemConfig() => PlayerUtils.GetInt(TimesLoaded, 0) <= 0;

    public void AddItemConfigLoadTimes() => PlayerUtils.Save(TimesLoaded, PlayerUtils.GetInt(TimesLoaded, 0) + 1);

    bool Use(int itemId, int num, bool sendLog)
    {
        if (GetItem(itemId).Count < num) return false;
        Change(itemId, -num, sendLog);
        return true;
    }

    void Change(int itemId, int num, bool sendLog)
    {
        if (Find(itemId) is not { } item) return;
        // Clamp, so that a large grant can't overflow into a debt.
        item.Count = (int)Math.Clamp((long)item.Count + num, int.MinValue, int.MaxValue);
        item.Save();
        GameEventDispatcher.dispatcherEvent(null, new ItemCountChangeEvent((ItemID)itemId, num, num < 0) { needSendLog = sendLog });
    }

    // Logs an unknown id, since the caller goes on to tell the player that he got something.
    Item? Find(int itemId)
    {
        if (ItemDic.TryGetValue(itemId, out var item)) return item;
        EngineLog.Error("Don't have item with id :" + itemId);
        return null;
    }
}
