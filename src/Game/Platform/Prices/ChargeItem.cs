namespace Scamper.Game.Platform;

/// <summary>What an entry of the table "item_charge" sells. <see cref="ALL"/> is only for lookups.</summary>
public enum ChargeType { NONE, ITEM, UPGRADE, ONEKEY_UPGRADE, MULTIPLE, ALL }

/// <summary>An entry of the table "item_charge" as it is stored.</summary>
public sealed class ChargeItemTmp
{
    public int id, itemId, type;
    public string tag = "tag";

    /// <summary>Rows of "item_count_charge", joined by commas.</summary>
    public string content = "";

    public ChargeItem Parse()
    {
        var entry = new ChargeItem { id = id, itemId = itemId, type = (ChargeType)type, tag = tag };
        foreach (var part in content.Split(',', StringSplitOptions.RemoveEmptyEntries))
            if (NumberText.Fields(part, fallback: 0) is [var item, var nums, .. var rest])
                entry.content.Add(new() { itemId = item, nums = nums, chargeId = rest.FirstOrDefault() });
            else EngineLog.Error($"item_charge: \"{part}\" in entry {id} has only one field and is skipped");
        return entry;
    }
}

/// <summary>An entry of the table "item_charge": it maps something that the game sells onto charge ids.</summary>
public sealed record ChargeItem
{
    public int id, itemId;
    public ChargeType type;
    public string tag = "tag", desciption = "desc";
    public List<ChargeItemContent> content = [];
}

public sealed class ChargeItemContent
{
    /// <summary>The item, its count or level, and the charge that pays for it.</summary>
    public int itemId, nums, chargeId;
}

/// <summary>Both charge tables as one record.</summary>
public sealed class ChargeData
{
    public List<ChargeItem> chargeItems = [];
    public List<chargeConfig> configs = [];
}
