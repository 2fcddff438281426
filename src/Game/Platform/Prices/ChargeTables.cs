namespace Scamper.Game.Platform;

/// <summary>The charge points and the item-charge entries, with their lookups. A table that fails to load keeps its previous rows.</summary>
public sealed class ChargeTables
{
    public const string ChargesName = "chargeItems", ItemChargesName = "item_charge";

    List<ChargeItem> entries = [];

    public string ChargesFile { get; private set; } = ChargesName;
    public string ItemChargesFile { get; set; } = ItemChargesName;

    public Dictionary<int, chargeConfig> Charges { get; private set; } = [];

    /// <summary>In table order.</summary>
    public IReadOnlyList<ChargeItem> Entries => entries;

    /// <summary>Chooses the variants for a phone card and this build, and loads them.</summary>
    public void Load(string card)
    {
        var symbol = GameDataManager.getValstr(G_DataType.Channel_ScriptDefineSymbol);
        Log.d("ScriptDefineSymbol => " + symbol);
        ChargesFile = Choose(ChargesName);
        ItemChargesFile = Choose(ItemChargesName);
        Log.d("chargesFileName=" + ChargesFile);
        Log.d("chargesForItemFileName=" + ItemChargesFile);
        Reload(ItemChargesFile);
        Reload(ChargesFile);

        string Choose(string name) => PaymentTables.Variant(PaymentTables.Variant(name, card, symbol), Device.Platform == DevicePlatform.IPhone ? "ios" : null);
    }

    public void Reload(string name)
    {
        if (name == ChargesFile && Read<chargeConfig>(name, row => row.chargeId) is { } charges) Charges = charges.ToDictionary(row => row.chargeId);
        if (name == ItemChargesFile && Read<ChargeItemTmp>(name, row => row.id) is { } stored) entries = stored.ConvertAll(row => row.Parse());
    }

    public ChargeItem? ByTag(string tag) => entries.Find(entry => entry.tag == tag);

    /// <summary>The entry that sells an item. Of the upgrade types and of bundles only the first entry counts, and it serves all items.</summary>
    public ChargeItem? EntryFor(ChargeType type, int itemId) => type switch
    {
        ChargeType.UPGRADE or ChargeType.ONEKEY_UPGRADE => entries.Find(entry => entry.type == type) is { } shared ? shared with { itemId = itemId } : null,
        ChargeType.MULTIPLE => entries.Find(entry => entry.type == type),
        _ => entries.Find(entry => entry.itemId == itemId && (type == ChargeType.ALL || entry.type == type)),
    };

    /// <summary>The first row of an entry that gives at least that count or level.</summary>
    public static ChargeItemContent? RowFor(ChargeItem? entry, int nums) =>
        entry?.content.Find(row => row.nums >= nums && (entry.type == ChargeType.ITEM || row.itemId == entry.itemId));

    /// <summary>The row to charge for a request. More of an item than any row gives buys the largest.</summary>
    public static ChargeItemContent? NearestRow(ChargeItem entry, int nums)
    {
        if (RowFor(entry, nums) is { } row) return row;
        Log.d("没有找到匹配的计费点，将选择最合适的一个值(最大值)");
        return entry.type == ChargeType.ITEM ? entry.content.LastOrDefault() : null;
    }

    /// <summary>The entry that a charge pays for, and the first of its rows with that charge; null for a charge that nothing sells.</summary>
    public (ChargeItem Sale, ChargeItemContent Row)? SaleOf(int chargeId)
    {
        if (!Charges.ContainsKey(chargeId)) return null;
        foreach (var entry in entries)
            if (entry.content.Find(row => row.chargeId == chargeId) is { } row) return (entry, row);
        return null;
    }

    public chargeConfig? ChargeOf(ChargeItemContent? row) => row is null ? null : Charges.GetValueOrDefault(row.chargeId);

    List<T>? Read<T>(string name, Func<T, int> idOf)
    {
        if (PaymentTables.Read(name, idOf, Reload) is { Count: > 0 } rows) return rows;
        EngineLog.Error($"加载 {name}__出错，请修正");
        return null;
    }
}
