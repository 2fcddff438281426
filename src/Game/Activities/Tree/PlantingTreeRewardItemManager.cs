namespace Scamper.Game.Activities;

/// <summary>A row of "PlantingTreeConfig": one kind of reward of the tree.</summary>
public sealed class PlantingTreeRewardItem
{
    /// <summary>The kind, which equals the row's position, and the item that it credits.</summary>
    public int ID, itemID;

    public string Name = "", Desc = "";

    /// <summary>Chance in percent and count, as "rate_count", on reaching level 1, on reaching level 2 and at the harvest, joined by ",".</summary>
    public string RateInLevel = "";
}

/// <summary>The tree's reward table. It is read once, before the tree's panel is made.</summary>
public sealed class PlantingTreeRewardItemManager : Component
{
    public const string Table = "PlantingTreeConfig";

    public static PlantingTreeRewardItemManager? instance;

    List<PlantingTreeRewardItem> rows = [];

    /// <summary>-1 where the row or its entry for the level is missing.</summary>
    public static int GetRateByLevel(PlantingTreeRewardItem? item, int level) => EntryOf(item, level) is [var rate, ..] ? rate : -1;

    /// <summary>-1 where the row or its entry is missing, 0 for an entry without a count.</summary>
    public static int GetCountByLevel(PlantingTreeRewardItem? item, int level) =>
        EntryOf(item, level) switch { [_, var count, ..] => count, [_] => 0, _ => -1 };

    public List<PlantingTreeRewardItem> GetPlantingTreeRewardItemList() => rows;

    /// <summary>The row at a position.</summary>
    public PlantingTreeRewardItem? GetPlantingTreeRewardItemByID(int id) => rows.ElementAtOrDefault(id);

    protected override void OnCreated()
    {
        instance = this;
        FileUtil.loadConfig(Table, ref rows);
    }

    static int[] EntryOf(PlantingTreeRewardItem? item, int level) => NumberText.Fields(item?.RateInLevel.Split(',').ElementAtOrDefault(level) ?? "", fallback: -1);
}
