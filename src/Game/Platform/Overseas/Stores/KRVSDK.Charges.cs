/*
 * Carries the game's charges, subscription checks and product queries to the implementation that
 * KRVControl supplies, fetched again on each use. A new charge id is first looked up in the item
 * table of APXPayConfig, and a refused charge answers false at once. Product details come from the
 * store, or are built from the item table in the editor and where the store has no immediate
 * answer.
 */
using Scamper.Game.Platform.KRVSDKPAY;

namespace Scamper.Game.Platform;

/// <summary>Charges through an overseas store. On a device this edition's implementation never answers.</summary>
public static partial class KRVSDK
{
    /// <summary>Refuses a charge in a country that the store does not sell in.</summary>
    public static bool checkChargeCountryBySDK;

    public static float TotalPay => Payment.TotalPay;
    public static float TodayPay => Payment.TodayPay;

    static IPayment Payment => KRVControl.getPayImpl();

    public static void DoCharge(int cId, bool isBuyItem, int itemIdFor, int consumePath, Action<bool>? _callback) =>
        DoCharge(cId, "", isBuyItem, itemIdFor, consumePath, _callback);

    public static void DoCharge(int cId, string ext, bool isBuyItem, int itemIdFor, int consumePath, Action<bool>? _callback)
    {
        // The country counts only while the flag is set; an id with no item is refused either way.
        if ((!checkChargeCountryBySDK || canDoCharge()) && getChargeInfo(cId) is { } item)
        {
            // The record copy keeps this request's ext off the item that the lookup returned.
            Payment.DoCharge(item with { ext = ext }, isBuyItem, itemIdFor, consumePath, _callback);
            return;
        }
        Log.d("不能触发计费");
        _callback?.Invoke(false);
    }

    /// <summary>
    /// Needs the item table. Only OPPO limits the country: "US" is refused there, although
    /// findByChargeIndex would give it Taiwan's list.
    /// </summary>
    public static bool canDoCharge() =>
        APXPayConfig.getInstance() is { } table
        && (table.mChargeType != EnumChargeType.OPPO || GP_OppoChargeConfig.Instance?.isValidCountry(getCountryCode()) == true);

    public static void upgardeChargeTo(int newCid, int oldCid, int itemIdFor, int consumePath, Action<bool>? _callback) =>
        Payment.upgardeChargeTo(newCid, oldCid, itemIdFor, consumePath, _callback);

    /// <summary>
    /// A null answer counts as not running, the same as a list without the id.
    /// </summary>
    public static void CheckMonthValidate(int chargeId, Action<bool> _callback) =>
        CheckMulMonthValidate([chargeId], valid => _callback(valid?.Contains(chargeId) == true));

    public static void CheckMulMonthValidate(List<int> chargeIds, Action<List<int>?> _callback) => Payment.CheckMulMonthValidate(chargeIds, _callback);

    public static GP_ChargeItem? getChargeInfo(int chargeId) => APXPayConfig.GetPayItem(chargeId);

    public static int GetChargeIndexByProductId(string productId) => APXPayConfig.getInstance()?.GetChargeIndexByProductId(productId) ?? -1;

    public static void GetChargesDetail(Action<Dictionary<int, SkuDetails>?> callback)
    {
        if (APXPayConfig.getAllChargeIds() is { Count: > 0 } ids) GetChargesDetail(ids, callback);
        else callback(null);
    }

    public static void GetChargesDetail(List<int> chargeIds, Action<Dictionary<int, SkuDetails>?> callback)
    {
        // ToDictionary throws on a repeated key, hence Distinct. Ids without an item drop out: for
        // 3, 3 and 9 with only 3 in the table, the result has one entry.
        if (!Device.IsEditor) Payment.GetChargesDetail(chargeIds, callback);
        else callback(chargeIds.Distinct().Select(getChargeInfo).OfType<GP_ChargeItem>()
            .ToDictionary(item => item.chargeIndex, item => SkuDetails.Of(item, "US$")));
    }

    public static void GetChargeDetail(int chargeId, Action<SkuDetails?> callback) =>
        Payment.GetChargesDetail([chargeId], details => callback(details?.GetValueOrDefault(chargeId)));

    /// <summary>Asks the store about a product, and adds it to the item table if that lacks the id.</summary>
    public static void QueryChargetInfo(int chargeIndex, bool isSub, string productId, Action<SkuDetails?> callback)
    {
        // An id that is already in the table keeps its row, even if productId differs from the
        // names there.
        if (APXPayConfig.Instance is { } table && !table.HasChargeConfig(chargeIndex))
            table.AddDynamicCharge(new() { chargeId = chargeIndex, gpName = productId, iosName = productId });
        // Must exist before the query, because its object's name is the address for the reply.
        var receiver = LSDKInterface_StringCallback.createCallback("QueryChargetInfo", text =>
        {
            Log.d("QueryChargetInfo-" + text);
            callback(SkuDetails.Parse(text));
        });
        // No reply will come after false, so the receiver would otherwise be left over.
        if (!Payment.QueryChargeInfo(isSub, productId, receiver.Owner.Name, LSDKInterface_StringCallback.METHOD)) receiver.Owner.Destroy();
    }

    /// <param name="returnDefAfterAPIFail">Whether the item table stands in for a store that gives no answer.</param>
    public static SkuDetails? getChargeDetailImmediate(int cId, bool returnDefAfterAPIFail = true)
    {
        if (getChargeInfo(cId) is not { } item)
        {
            EngineLog.Error($"getChargeDetailImmediate getPayItem {cId} fail");
            return null;
        }
        var answer = Payment.GetChargeDetailImmediate(item.chargeName);
        Log.d($"getChargeDetailImmediate {item.chargeName} >> {answer}");
        return SkuDetails.Parse(answer) is { } details ? details with { mChargeIndex = item.chargeIndex }
            : returnDefAfterAPIFail ? SkuDetails.Of(item, "") : null;
    }
}
