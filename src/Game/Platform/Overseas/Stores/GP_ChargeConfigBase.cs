/*
 * Holds a store's single price list and answers lookups on it by charge id or by billing kind.
 * Each sealed class passes its store's label to the base, which writes it into the group's desc
 * once the component is created. The static Instance properties search the scenes on each read, so
 * callers must allow for null.
 */
namespace Scamper.Game.Platform.KRVSDKPAY;

/// <summary>The table of a store that has one price list.</summary>
public abstract class GP_ChargeConfigBase(string storeName) : Component
{
    public GPChargeConfigGroup mGoup = new();

    /// <summary>
    /// The first match in list order wins, so a later item with the same id can't be reached here.
    /// </summary>
    public GP_ChargeItem? findByChargeIndex(int index) => mGoup.items.Find(item => item.chargeIndex == index);

    public List<string> getAllNormalCharges() => [.. mGoup.items.Where(item => !item.isMonth).Select(item => item.chargeName)];

    public List<string> getAllMonthCharges() => [.. mGoup.items.Where(item => item.isMonth).Select(item => item.chargeName)];

    public List<int> getAllChargeIds() => mGoup.items.ConvertAll(item => item.chargeIndex);

    protected override void OnCreated() => mGoup.desc = storeName;
}

public sealed class GP_MIChargeConfig() : GP_ChargeConfigBase("小米")
{
    public static GP_MIChargeConfig? Instance => Scenes.FindComponent<GP_MIChargeConfig>();
}

public sealed class GP_HUAWEIChargeConfig() : GP_ChargeConfigBase("华为")
{
    public static GP_HUAWEIChargeConfig? Instance => Scenes.FindComponent<GP_HUAWEIChargeConfig>();
}

public sealed class GP_SAMSUNGChargeConfig() : GP_ChargeConfigBase("三星")
{
    public static GP_SAMSUNGChargeConfig? Instance => Scenes.FindComponent<GP_SAMSUNGChargeConfig>();
}

public sealed class GP_VIVOChargeConfig() : GP_ChargeConfigBase("VIVO")
{
    public static GP_VIVOChargeConfig? Instance => Scenes.FindComponent<GP_VIVOChargeConfig>();
}
