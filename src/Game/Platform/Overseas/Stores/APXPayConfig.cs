namespace Scamper.Game.Platform.KRVSDKPAY;

/// <summary>A row of the overseas item table: a charge id with its product id and price in each store.</summary>
public sealed class PayItem
{
    public int chargeId;
    public bool isMonthly;
    public string displayName = "", gpName = "", miName = "", iosName = "";
    public float gpPrice, miPrice, iosPrice;
}

/// <summary>The overseas item table, and the store that this build sells through. Most stores have a table of their own beside it.</summary>
public sealed class APXPayConfig : Component
{
    static readonly Dictionary<int, PayItem> payIndexMaps = [];

    public static APXPayConfig? Instance;

    /// <summary>Names the file of <see cref="writeToLocal"/> and <see cref="loadFromConfig"/>.</summary>
    public string tag = "";

    public List<PayItem> GPPayItems = [];
    public EnumChargeType mChargeType;

    /// <summary>The table of the chosen store; null for stores without one, for OPPO, and where it is missing.</summary>
    GP_ChargeConfigBase? StoreTable => mChargeType switch
    {
        EnumChargeType.MI => GP_MIChargeConfig.Instance,
        EnumChargeType.HUAWEI => GP_HUAWEIChargeConfig.Instance,
        EnumChargeType.SAMSUNG => GP_SAMSUNGChargeConfig.Instance,
        EnumChargeType.VIVO => GP_VIVOChargeConfig.Instance,
        _ => null,
    };

    public static APXPayConfig? getInstance()
    {
        if (Instance is null) (Instance = Scenes.FindComponent<APXPayConfig>())?.doInit();
        return Instance;
    }

    /// <summary>The chosen store's item for a charge id, or null.</summary>
    public static GP_ChargeItem? GetPayItem(int chargeId) =>
        getInstance() is { } table && table.Find(chargeId) is { } item ? item with { mType = table.mChargeType } : null;

    /// <summary>OPPO and vivo list nothing.</summary>
    public static List<int> getAllChargeIds() => getInstance() switch
    {
        { mChargeType: not EnumChargeType.VIVO, StoreTable: { } store } => store.getAllChargeIds(),
        { mChargeType: EnumChargeType.GooglePlay or EnumChargeType.MI } table => table.__getAllChargeIds(),
        _ => [],
    };

    /// <summary>The product ids of the subscriptions, or of all else.</summary>
    public static string[] getAllCharges(bool isMonth) => getInstance() switch
    {
        { mChargeType: not EnumChargeType.VIVO, StoreTable: { } store } => [.. isMonth ? store.getAllMonthCharges() : store.getAllNormalCharges()],
        { } table => [.. isMonth ? table.getAllMonthCharges() : table.getAllNormalCharges()],
        _ => [],
    };

    public List<int> __getAllChargeIds() => GPPayItems.ConvertAll(row => row.chargeId);

    public List<string> getAllNormalCharges() => ProductIds(monthly: false);

    public List<string> getAllMonthCharges() => ProductIds(monthly: true);

    public bool HasChargeConfig(int chargeIndex) => GPPayItems.Exists(row => row.chargeId == chargeIndex);

    public int GetChargeIndexByProductId(string productId) => GPPayItems.Find(row => row.gpName == productId)?.chargeId ?? -1;

    public void AddDynamicCharge(PayItem? payItem)
    {
        Log.d(payItem is null ? "添加动态计费点失败， 信息为null" : $"添加动态计费点-{payItem.chargeId}");
        if (payItem is not null) GPPayItems.Add(payIndexMaps[payItem.chargeId] = payItem);
    }

    /// <summary>Indexes the rows that have a product id.</summary>
    public void doInit()
    {
        payIndexMaps.Clear();
        foreach (var row in GPPayItems)
        {
            Log.d($"++{row.chargeId} , {row.gpName}, {row.iosName} , {row.gpPrice}");
            if (row.gpName.Length > 0 || row.iosName.Length > 0) payIndexMaps[row.chargeId] = row;
        }
    }

    public void writeToLocal() => PayConfigFile.Write(this);

    public void loadFromConfig() => PayConfigFile.Read(this);

    protected override void OnCreated()
    {
        Owner.Survives = true;
        if (GPPayItems.Count > 0) doInit();
    }

    GP_ChargeItem? Find(int chargeId) => mChargeType switch
    {
        EnumChargeType.OPPO => GP_OppoChargeConfig.findByChargeIndex(KRVSDK.getCountryCode(), chargeId),
        EnumChargeType.HUAWEI or EnumChargeType.SAMSUNG or EnumChargeType.VIVO => StoreTable?.findByChargeIndex(chargeId),
        _ => StoreTable?.findByChargeIndex(chargeId) ?? (payIndexMaps.TryGetValue(chargeId, out var row) ? ItemOf(row) : null),
    };

    GP_ChargeItem ItemOf(PayItem row)
    {
        var (name, price) = mChargeType == EnumChargeType.MI ? (row.miName, row.miPrice)
            : Device.Platform == DevicePlatform.IPhone ? (row.iosName, row.iosPrice) : (row.gpName, row.gpPrice);
        return new() { chargeIndex = row.chargeId, chargeName = name, chargeAmount = price, chargeDesc = row.displayName, isMonth = row.isMonthly };
    }

    List<string> ProductIds(bool monthly) => mChargeType is EnumChargeType.GooglePlay or EnumChargeType.MI
        ? [.. GPPayItems.Where(row => row.isMonthly == monthly).Select(row => mChargeType == EnumChargeType.MI ? row.miName : row.gpName)]
        : [];

    [GameStart]
    internal static void Reset() => payIndexMaps.Clear();
}
