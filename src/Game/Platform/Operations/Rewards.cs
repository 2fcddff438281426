using System.Text;
using System.Text.Json.Nodes;

namespace Scamper.Game.Platform;

/// <summary>Changes the inventory for the operations SDK. A reward entry is "type_id_num": type 1 adds items, 2 levels, 3 stages.</summary>
static class Rewards
{
    const int AllStages = 1000;

    static LanguageInf Texts => VantoroManager.mLanguageInf;
    static ItemManager Items => Inventory.Items;

    /// <summary>Whether a reply brings a reward.</summary>
    public static bool IsGranted(string reply) => EntriesOf(JsonExtension.ParseObject(reply)) is not null;

    /// <summary>Grants the entries of a reply such as <c>{"status":1,"data":["1_2_100"]}</c>.</summary>
    /// <param name="refusalTip">Shown for the status 0.</param>
    public static void GrantReply(string data, string refusalTip)
    {
        Log.d("giveUserReward:" + data);
        var reply = JsonExtension.ParseObject(data);
        if (data.Length == 0) VantoroManager.UI?.ShowAlertTip(Texts.getInvalidTip());
        else if (reply.optString("status") == "0") VantoroManager.UI?.ShowAlertTip(refusalTip);
        else if (EntriesOf(reply) is { } entries)
            Grant(entries.Select(entry => NumberText.Fields(entry.AsText(), fallback: 0)).Where(entry => entry is not [1 or 2, _, <= 0, ..]),
                VantoroManager.mEvents, ["role", "pet", "rider", "weapon"]);
    }

    /// <summary>Grants the comma-separated entries of a paid discount. Unlike a reply, it tells no listener and leaves new pets at their level.</summary>
    public static void GrantText(string data) => Grant(data.Split(',').Select(entry => NumberText.Fields(entry, fallback: 0)), null, ["role", "weapon"]);

    /// <summary>Takes "id_num" from the inventory, if the player has that many.</summary>
    public static void Take(string value)
    {
        Log.d("reduceUserItems:" + value);
        if (NumberText.ReadFields(value) is not [{ } id, { } num, ..]) return;
        if (id <= 0 || num == int.MinValue) return;
        num = Math.Abs(num);
        if (Items.UseItem(id, num)) VantoroManager.UI?.ShowAlertTip(Texts.getCostItemTip(id, Items.GetItem(id).name, num));
    }

    /// <summary>The reward entries of a reply; null where the server has refused, or has sent nothing that can be read.</summary>
    static JsonArray? EntriesOf(JsonObject? reply) => reply?["status"] is not null && reply.optString("status") != "0" ? reply.optArray("data") : null;

    /// <param name="levelledTags">The tags of items that start at level 1 when they are granted.</param>
    static void Grant(IEnumerable<int[]> entries, SDKEvents? listener, string[] levelledTags)
    {
        var tip = new StringBuilder();
        foreach (var entry in entries)
        {
            var line = entry switch
            {
                [1, var id, var num, ..] => AddItems(id, num, listener, levelledTags),
                [2, var id, var num, ..] => AddLevels(id, num, listener),
                [3, var mode, var num, ..] => OpenStages(mode, num, listener),
                _ => null,
            };
            if (line is not null) tip.Append(line).Append('\n');
        }
        VantoroManager.UI?.ShowAlertTip(tip.ToString());
    }

    static string AddItems(int id, int num, SDKEvents? listener, string[] levelledTags)
    {
        var item = Items.GetItem(id);
        Items.AddItem(id, num);
        listener?.OnItemCountChanged(id, num);
        if (item.Level <= 0 && levelledTags.Contains(item.tag, StringComparer.OrdinalIgnoreCase)) Items.UpgradeItem(id, 1);
        return Texts.getAddItemTip(id, item.name, num);
    }

    static string AddLevels(int id, int num, SDKEvents? listener)
    {
        Items.UpgradeItem(id, num);
        listener?.OnItemLevelChanged(id, num);
        return Texts.getUpgradeTip(id, Items.GetItem(id).name, num);
    }

    /// <param name="mode">-1 opens all stages, 0 adds some, 1 raises their number to a total.</param>
    static string? OpenStages(int mode, int num, SDKEvents? listener)
    {
        var open = ItemManager.CountOf(ItemID.GameLevel);
        int? added = mode switch { -1 => AllStages, 0 => num, 1 when open < num => num - open, _ => null };
        if (added is not null) Items.AddItem(ItemID.GameLevel, added.Value);
        listener?.OnLevelOpend(num);
        return added is null ? null : mode == -1 ? Texts.getOpenAllLevelTip() : Texts.getOpenLevelTip(added.Value);
    }
}
