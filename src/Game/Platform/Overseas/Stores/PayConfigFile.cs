/*
 * Writes an item table to a JSON file and reads it back, for the table that the caller passes in.
 * Both directions get their path from PathOf, and stop there if the table has no tag. Write and
 * RowOf must use the same keys, so a new column has to be added to both.
 */
using System.Text.Json.Nodes;

namespace Scamper.Game.Platform.KRVSDKPAY;

/// <summary>Exports and imports the item table as JSON in the data folder, for authors.</summary>
static class PayConfigFile
{
    public static void Write(APXPayConfig table)
    {
        if (PathOf(table) is not { } path) return;
        var items = table.GPPayItems.Select(row => new JsonObject
        {
            ["chargeId"] = row.chargeId, ["isMonthly"] = row.isMonthly ? 1 : 0, ["displayName"] = row.displayName, ["gpName"] = row.gpName,
            ["gpPrice"] = row.gpPrice, ["miName"] = row.miName, ["miPrice"] = row.miPrice, ["iosName"] = row.iosName, ["iosPrice"] = row.iosPrice,
        });
        // The store is saved by its enum name, so renaming a member would make existing files fail
        // to load.
        SafeFile.Write(path, new JsonObject { ["payType"] = table.mChargeType.ToString(), ["items"] = new JsonArray([.. items]) }.ToJson());
    }

    public static void Read(APXPayConfig table)
    {
        if (PathOf(table) is not { } path) return;
        var file = JsonExtension.ParseObject(File.Exists(path) ? File.ReadAllText(path) : null);
        // This guards the whole load: a missing file or an unknown store is logged, and the table
        // keeps its old content.
        if (Enum.TryParse(file.optString("payType"), out EnumChargeType store))
        {
            table.mChargeType = store;
            // Replaces all rows; a file without an "items" array leaves the table empty.
            table.GPPayItems = [.. (file.optArray("items") ?? []).OfType<JsonObject>().Select(RowOf)];
        }
        else EngineLog.Error($"加载失败[{table.tag}]");
    }

    static PayItem RowOf(JsonObject row)
    {
        return new()
        {
            chargeId = row.optInt("chargeId"), isMonthly = row.optInt("isMonthly") == 1, displayName = row.optString("displayName"),
            gpName = row.optString("gpName"), miName = row.optString("miName"), iosName = row.optString("iosName"),
            gpPrice = Price("gpPrice"), miPrice = Price("miPrice"), iosPrice = Price("iosPrice"),
        };

        float Price(string key) => SDKUtils.GetVal(row, key, 0f);
    }

    /// <summary>
    /// The tag is part of the file name, so tables with different tags don't overwrite each other.
    /// </summary>
    static string? PathOf(APXPayConfig table)
    {
        if (table.tag.Length > 0) return Path.Combine(Folders.Data, $"apxpayconfig_{table.tag}.json");
        EngineLog.Error("请先设置TAG");
        return null;
    }
}
