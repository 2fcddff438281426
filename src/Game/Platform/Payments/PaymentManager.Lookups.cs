namespace Scamper.Game.Platform;

/// <summary>The manager's names for what <see cref="ChargeTables"/> and <see cref="SpendRecord"/> know.</summary>
public sealed partial class PaymentManager
{
    readonly SpendRecord spending = new();

    public ChargeTables Tables { get; } = new();

    public Dictionary<int, chargeConfig> configs => Tables.Charges;
    public string chargesFileName => Tables.ChargesFile;

    public string chargesForItemFileName
    {
        get => Tables.ItemChargesFile;
        set => Tables.ItemChargesFile = value;
    }

    /// <summary>The yuan paid in all.</summary>
    public float totalPay => spending.Total;

    public float curDayPayTotal => spending.Today;

    /// <summary>The yuan paid today since the game started.</summary>
    public float curGamePayTotal => spending.Session;

    /// <summary>The price in yuan, or -1 if no charge sells it. The same holds for the three lookups below.</summary>
    public static float FindItemBuyMoney(int itemId, int count) => instance.getChargeConfig(ChargeType.ITEM, itemId, count)?.money ?? -1;

    public static float FindItemUpgradeMoney(int itemId, int count) => instance.getChargeConfig(ChargeType.UPGRADE, itemId, count)?.money ?? -1;

    public static float FindItemQuickUpgradeMoney(int itemId) => instance.getChargeConfig(ChargeType.ONEKEY_UPGRADE, itemId, 1)?.money ?? -1;

    public static float FindGiftMoney(string giftTag) => instance.ChargeOfTag(giftTag)?.money ?? -1;

    /// <summary>Writes an empty table for authors.</summary>
    public static void CreateDefaultChargeItemsCfg() => FileUtil.writeConfigToFile<List<chargeConfig>>(ChargeTables.ChargesName, [], false);

    public static void CreateDefaultItemChargeCfg() => FileUtil.writeConfigToFile<List<ChargeItemTmp>>(ChargeTables.ItemChargesName, [], false);

    public void Initialize() => Tables.Load(paymentSdk?.GetPhoneCardSymbol() ?? "");

    public void OnCfgUpgrade(string cfgName) => Tables.Reload(cfgName);

    public void ChargesForItemsConfigLoadResult() => OnCfgUpgrade(chargesForItemFileName);

    public chargeConfig? getChargeItem(int chargeId) => configs.GetValueOrDefault(chargeId);

    /// <summary>The charge point that gives at least that count or level of an item.</summary>
    public chargeConfig? getChargeConfig(ChargeType type, int itemId, int nums) => Tables.ChargeOf(ChargeTables.RowFor(SingleEntry(type, itemId), nums));

    /// <summary>Whether exactly that count or level of an item is sold.</summary>
    public bool HasChargeInfo(ChargeType type, ItemID itemId, int count) =>
        SingleEntry(type, (int)itemId)?.content.Exists(row => row.nums == count && (type == ChargeType.ITEM || row.itemId == (int)itemId)) == true;

    public ChargeItem? getChargeItemInfo(int itemId, int nums) => Tables.EntryFor(ChargeType.ALL, itemId);

    public ChargeItem? FindChargeItemByTag(string tag) => Tables.ByTag(tag);

    public bool HasChargeForTag(string tag) => FindChargeItemByTag(tag) is not null;

    public bool HasLargeCharge(string tag) => (tag.Length == 0 || ChargeOfTag(tag) is not null) && paymentSdk.HasLargeCharge();

    public int GetPaySuccessTimes(int chargeId) => SpendRecord.SuccessesOf(chargeId);

    public float getChargeCount() => totalPay;

    public float getChargePriceCountForToday() => curDayPayTotal;

    public float getChargeCountForGame() => curGamePayTotal;

    public PayInfo? getChargeInfo() => spending.mPayInfo;

    chargeConfig? ChargeOfTag(string tag) => Tables.ChargeOf(FindChargeItemByTag(tag)?.content.FirstOrDefault());

    ChargeItem? SingleEntry(ChargeType type, int itemId) =>
        type is ChargeType.ITEM or ChargeType.UPGRADE or ChargeType.ONEKEY_UPGRADE ? Tables.EntryFor(type, itemId) : null;
}
