using System.Text.Json.Nodes;
using static Scamper.Game.Core.G_DataType;

namespace Scamper.Game.Platform;

/// <summary>Applies the server's package list to <see cref="ServerData"/>, the game-data slots and the payment tables.</summary>
static class PackageList
{
    static readonly (string Key, G_DataType Slot)[] Distances =
        [("cardMinDis", Card_Min_Distance), ("cardMaxDis", Card_Max_Distance), ("randomCardNum", Random_Card_Num), ("petDistance", Get_Pet_Distance)];

    /// <summary>False if a value had the wrong shape. What came before it stays applied.</summary>
    public static bool Apply(JsonObject list)
    {
        try
        {
            if (list.optJson("dropList") is { } drops) ApplyDrops(drops);
            if (list.ContainsKey("probability")) ServerData.lotteryProperties = [.. Integers(list["probability"]).Select(weight => (float)weight)];
            if (list.optJson("param") is { } parameters) ServerSwitches.Apply(parameters);
        }
        catch (FormatException failure)
        {
            Log.d("onGotPackageListData---" + failure.Message);
            return false;
        }
        var gift = list.optArray("charge") ?? [];
        if (gift.Count > 0) ServerData.showResurrectGiftType = gift[0].AsInt() ?? 0;
        if (gift.Count > 1) ServerData.showResurrectGiftRate = gift[1].AsInt() ?? 0;
        foreach (var (key, slot) in Distances)
            if (list.optInt(key) is >= 0 and var value) GameDataManager.setVal(slot, value);
        ServerData.isShowResurrectCloseBtn = list.optInt("showResurrectCloseBtn") > 0;
        return true;
    }

    static void ApplyDrops(JsonObject drops)
    {
        Log.d("dropList:" + drops.ToJson());
        if (drops.optArray("rate1") is { } first) ServerData.TresureBoxDropTable1 = [.. first.Select(Integers)];
        if (drops.optArray("rate2") is { } second) ServerData.TresureBoxDropTable2 = [.. second.Select(Integers)];
        if (drops.optArray("rate3") is { } third) ServerData.TresureBoxDropTable3 = [.. third.Select(Integers)];
        if (drops.optArray("level") is { } levels) ServerData.TresureBoxNumTable = Integers(levels);
        if (drops.optArray("items") is { } items) ServerData.TresureBoxItemTable = [.. items.Select(item => BoxItem(item.AsText()))];
    }

    static Item? BoxItem(string text)
    {
        if (text.Length == 0) return null;
        var fields = NumberText.Fields(text, fallback: 0);
        return Inventory.Items.CloneItem(fields[0], 0, fields is [not 0, var count, ..] ? count : 0);
    }

    static int[] Integers(JsonNode? node) =>
        node is JsonArray array
            ? [.. array.Select(element => element.AsInt() ?? throw new FormatException($"{element.AsText()} is no integer"))]
            : throw new FormatException($"{node.AsText()} is no array");
}
