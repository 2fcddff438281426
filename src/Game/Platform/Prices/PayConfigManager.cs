namespace Scamper.Game.Platform;

/// <summary>The price table, in the variant of this card, channel or build.</summary>
public static class PayConfigManager
{
    const string DefaultName = "pay_config";

    public static string Pay_Config_File_Name = DefaultName;

    public static readonly Dictionary<int, PayConfigItem> configs = [];

    public static void Initialize()
    {
        Pay_Config_File_Name = PaymentTables.Variant(Pay_Config_File_Name, PaymentManager.instance?.paymentSdk.GetPhoneCardSymbol(),
            VantoroManager.instance?.vantoroSDK.getChannelID(), GameDataManager.getValstr(G_DataType.Channel_ScriptDefineSymbol));
        Load();
    }

    public static PayConfigItem? getPayConfig(int configId) => configs.GetValueOrDefault(configId);

    public static void OnConfigUpdateResult(string param)
    {
        EngineLog.Info("计费配置文件更新");
        Load();
    }

    /// <summary>Writes a sample table for authors.</summary>
    public static void CreateDefaultPayConfig() => FileUtil.writeConfigToFile<List<PayConfigItem>>(Pay_Config_File_Name,
    [
        new() { id = 1, desc = "免费" },
        new() { id = 2, desc = "1000金币", priceInCoin = 1000, priceInLess = 10000 },
        new() { id = 3, desc = "20钻石", priceInDiamond = 20, priceInLess = 70 },
        new() { id = 4, desc = "6元", priceInMoney = 6 },
        new() { id = 5, desc = "1040碎片", buyInFragmentId = 1040, priceInFragment = 10 },
        new() { id = 6, desc = "50钻石 或者 8元", priceInMoney = 8, priceInDiamond = 50, priceInLess = 70 },
        new() { id = 7, desc = "50000 或者 8元", priceInMoney = 8, priceInCoin = 50000, priceInLess = 60000 },
        new() { id = 8, desc = "50钻石 或者 碎片", priceInDiamond = 50, buyInFragmentId = 1040, priceInFragment = 10, priceInLess = 70 },
    ], false);

    static void Load()
    {
        var rows = PaymentTables.Read<PayConfigItem>(Pay_Config_File_Name, row => row.id, OnConfigUpdateResult);
        if (rows.Count == 0) EngineLog.Error($"加载价格配置文件出错: {Pay_Config_File_Name}");
        else configs.Clear();
        foreach (var row in rows) configs[row.id] = row;
    }

    [GameStart]
    internal static void Reset()
    {
        Pay_Config_File_Name = DefaultName;
        configs.Clear();
    }
}
