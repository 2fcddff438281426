namespace Scamper.Game.Progression;

/// <summary>A catalogue of things that are inventory items, numbered without gaps from a first id.</summary>
public abstract class ItemCatalogue<TRow>(string table, ItemID first) : Catalogue<TRow>(table) where TRow : Upgradable
{
    readonly Dictionary<int, TRow> rowsById = [];

    /// <summary>The number of rows in the last load.</summary>
    protected int Count { get; private set; }

    /// <summary>The rows in the order of their ids.</summary>
    public IEnumerable<TRow> Rows => Enumerable.Range((int)first, Count).Select(Find).OfType<TRow>();

    protected int OwnedCount => Rows.Count(row => row.isGet());

    /// <summary>The row of an item id, or none. Nothing is logged.</summary>
    public TRow? Find(int itemId) => rowsById.GetValueOrDefault(itemId);

    /// <summary>Loads the table, and puts stored levels that lie outside a row's range back inside it.</summary>
    public override void Initialize()
    {
        base.Initialize();
        foreach (var row in Rows)
            if (row.Level != row.Iitem.Level) ItemManager.instance!.UpgradeItemTo(row.itemId, row.Level);
    }

    protected override void Take(List<TRow> rows)
    {
        foreach (var row in rows)
        {
            row.Init();
            rowsById[row.itemId] = row;
        }
        Count = rows.Count;
    }
}
