/*
 * Keeps a price list for each of seven countries and picks one by country code. The group fields,
 * Groups and Countries are matched by position, and OnCreated must write the codes into the groups
 * before a lookup by code can match. Both checks walk the groups and leave the comparing to
 * OppoRules.
 */
using System.Text.Json.Nodes;

namespace Scamper.Game.Platform.KRVSDKPAY;

/// <summary>The OPPO store's price lists, one for each country. Any other country gets Taiwan's.</summary>
public sealed class GP_OppoChargeConfig : Component
{
    /// <summary>
    /// A pair moved here but not in Groups would give a list another country's name and code.
    /// </summary>
    static readonly (string Desc, string Code)[] Countries =
        [("印度", "IN"), ("印度尼西亚", "ID"), ("台湾", "TW"), ("越南", "VN"), ("泰国", "TH"), ("菲律宾", "PH"), ("马来西亚", "MY")];

    public GPChargeConfigGroup mGoupIN = new(), mGoupID = new(), mGoupTW = new(), mGoupVN = new(), mGoupTH = new(), mGoupPH = new(), mGoupMY = new();

    public static GP_OppoChargeConfig? Instance => Scenes.FindComponent<GP_OppoChargeConfig>();

    /// <summary>In the order of <see cref="Countries"/>.</summary>
    GPChargeConfigGroup[] Groups => [mGoupIN, mGoupID, mGoupTW, mGoupVN, mGoupTH, mGoupPH, mGoupMY];

    /// <summary>
    /// The fallback depends on the country alone: "in" finds India's list, but an id missing from
    /// that list gives null and isn't sought in Taiwan's.
    /// </summary>
    public static GP_ChargeItem? findByChargeIndex(string code, int index) =>
        Instance is { } store ? (store.GroupOf(code) ?? store.mGoupTW).items.Find(item => item.chargeIndex == index) : null;

    public bool isValidCountry(string code) => GroupOf(code) is not null;

    public void resetNames()
    {
        // Zip stops at the shorter side, so a group added without a country would get no code.
        foreach (var (group, country) in Groups.Zip(Countries)) (group.desc, group.code) = country;
    }

    /// <summary>Logs every bad item, and every id in which a country differs from the one before it.</summary>
    public void validCharges()
    {
        List<int>? previous = null;
        // An empty list returns null, so the country after it is checked on its own items but
        // compared with nothing.
        foreach (var group in Groups) previous = OppoRules.checkChargeIndex(group, previous);
    }

    /// <summary>Logs every id in which a country differs from the item table.</summary>
    public void validToGP()
    {
        if (APXPayConfig.getInstance() is not { } table) EngineLog.Error("请保持和APXPayConfig在同一个场景中");
        else if (table.GPPayItems.Count == 0) EngineLog.Error("APXPayConfig上没有检测到计费配置");
        else Array.ForEach(Groups, group => OppoRules.compareToAPXPayConfig(table.GPPayItems, group));
    }

    public void saveToLocal() => SafeFile.Write(Path.Combine(Folders.Data, "oppo_charge.json"), new JsonArray([.. Groups.Select(readDatas)]).ToJson());

    public JsonObject readDatas(GPChargeConfigGroup group)
    {
        var items = group.items.Select(item => new JsonObject
        {
            ["chargeIndex"] = item.chargeIndex, ["chargeAmount"] = item.chargeAmount, ["chargeName"] = item.chargeName, ["chargeDesc"] = item.chargeDesc,
        });
        return new() { ["desc"] = group.desc, ["items"] = new JsonArray([.. items]) };
    }

    protected override void OnCreated()
    {
        Owner.Survives = true;
        // Must come before the check, whose error lines start with the group's desc.
        resetNames();
        if (Device.IsEditor) validCharges();
    }

    GPChargeConfigGroup? GroupOf(string code) => Array.Find(Groups, group => group.code.Equals(code, StringComparison.OrdinalIgnoreCase));
}
