using System.Text.Json.Nodes;
using static Scamper.Game.Core.G_DataType;

namespace Scamper.Game.Platform;

/// <summary>Stores the server parameters and applies those that take effect on arrival. A later list replaces the values of an earlier one.</summary>
static class ServerSwitches
{
    /// <summary>Parameters whose integer goes into a slot as it is.</summary>
    static readonly (string Key, G_DataType Slot)[] Plain =
    [
        ("pushType", PUSH_TYPE), ("advanceButtonPosition", AdvanceButtonPosition), ("OpenGiftReward", Open_Gift_Reward),
        ("VipBtnShowAsCollection", VIP_Button_Collection), ("openActivity", Open_Activity), ("channelIcon", Channel_Icon),
    ];

    public static void Apply(JsonObject param)
    {
        foreach (var (key, value) in param)
            if (key.Length > 0) ServerData.Dynamicparams[key] = value.AsText();
        ReplaceTables(param);
        FillSlots(param);
        Settings.SetText("device_log", param.optString("deviceLog"));
        if (param.ContainsKey("appLog")) Settings.SetInt("appLog", param.optInt("appLog"));
        if (param.ContainsKey("adPages")) ServerData.initAddPages = [.. param.optString("adPages").Split('_')];
        foreach (var part in param.optString("autoShowPayInLevels").Split('_'))
            if (int.TryParse(part, out var level)) (ServerData.autoPayPropLevelIds ??= []).Add(level);
        if (param.optInt("configVerV2") is not (> 0 and var version)) return;
        GameDataManager.setVal(CONFIG_VERSION, version);
        ConfigUpdateManager.instance?.Initialize();
    }

    static void ReplaceTables(JsonObject param)
    {
        if (NamedTable(param, "itemChargeCfg") is { } charges)
        {
            PaymentManager.instance.chargesForItemFileName = charges;
            PaymentManager.instance.ChargesForItemsConfigLoadResult();
        }
        if (NamedTable(param, "payShowCfg") is not { } prices) return;
        PayConfigManager.Pay_Config_File_Name = prices;
        PayConfigManager.Initialize();
    }

    static string? NamedTable(JsonObject param, string key)
    {
        var name = param.optString(key);
        if (name.Length == 0) return null;
        if (FileUtil.HasCfg(name)) return name;
        EngineLog.Error("没找到配置文件--" + name);
        return null;
    }

    static void FillSlots(JsonObject param)
    {
        foreach (var (key, slot) in Plain)
            if (param[key].AsInt() is { } value) GameDataManager.setVal(slot, value);
        Fill("skipPropPage", SKIP_PROP_PAGE, value => value);
        Fill("closeGiftConfirm", CLOSE_GIFT_CONFIRM, value => value < 1 ? 0 : 1);
        Fill("paymentConfirm", Need_Confirm_Payment, value => value == 0 ? -1 : value);
        Fill(param.ContainsKey("showConfigDialog") ? "showConfigDialog" : "isShowCostConfirm", Need_Confirm_Currency, value => value < 1 ? -1 : 1);

        void Fill(string key, G_DataType slot, Func<int, int> meaning)
        {
            if (param.ContainsKey(key)) GameDataManager.setVal(slot, meaning(param.optInt(key, -1)));
        }
    }
}
