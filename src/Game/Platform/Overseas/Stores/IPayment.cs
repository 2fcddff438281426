/*
 * Defines what a store's payment code must offer and keeps the money totals in the settings, where
 * all implementations share them. KRVSDK sends charges and queries here, and answers come back
 * through callbacks, save for the immediate detail and the true or false of QueryChargeInfo.
 * Payment_CN logs and leaves callbacks uncalled, while Payment_Editor answers charges and
 * subscription checks before it returns.
 */
using System.Text.Json.Nodes;
using static Scamper.Game.Platform.KRVControl;

namespace Scamper.Game.Platform.KRVSDKPAY;

/// <summary>The seam to a store's payment SDK, with the stored money totals.</summary>
public abstract class IPayment
{
    public float TotalPay
    {
        get => Settings.GetFloat(MD5Code.Encode("TotalPay_"));
        // Replaces the stored total and doesn't add to it, so a caller must read, add and write
        // back. The key text has to be the same in getter and setter.
        set => Settings.SetFloat(MD5Code.Encode("TotalPay_"), value);
    }

    public float TodayPay
    {
        get => Settings.GetFloat(TodayKey);
        set => Settings.SetFloat(TodayKey, value);
    }

    /// <summary>
    /// The day is part of the key, so a new day starts with no stored total and needs no reset.
    /// </summary>
    string TodayKey => MD5Code.Encode("TodayPay_") + GetCurrentDay();

    public abstract void doInit();

    public abstract void DoCharge(GP_ChargeItem item, bool isBuyItem, int itemIdFor, int consumePath, Action<bool>? callback);

    /// <summary>Answers those of the subscriptions that are running.</summary>
    public abstract void CheckMulMonthValidate(List<int> chargeIds, Action<List<int>?> callback);

    /// <summary>The JSON of one product, or the empty text.</summary>
    public abstract string GetChargeDetailImmediate(string cid);

    public abstract void GetChargesDetail(List<int> chargeIds, Action<Dictionary<int, SkuDetails>?> callback);

    /// <summary>True if a reply will come to that object and method.</summary>
    public abstract bool QueryChargeInfo(bool isSub, string productName, string objectName, string methodName);

    public abstract void upgardeChargeTo(int chargeIdNew, int chargeIdOld, int itemIdFor, int consumePath, Action<bool>? callback);

    /// <summary>
    /// Has no zero padding, so month 3 and day 5 end in "-3-5". Another format would change
    /// TodayKey and lose sight of today's total.
    /// </summary>
    public string GetCurrentDay() => $"{Clock.Now.Year}-{Clock.Now.Month}-{Clock.Now.Day}";

    /// <summary>
    /// The type text comes from the enum's member name, HUAWEI giving "huawei", so renaming a
    /// member changes the data; only GooglePlay has its own short form. The id and price are sent
    /// as text, but month as the number 1 or 0.
    /// </summary>
    public JsonObject getPayDic(GP_ChargeItem item) => new()
    {
        ["cId"] = $"{item.chargeIndex}",
        ["month"] = item.isMonth ? 1 : 0,
        ["ext"] = item.ext,
        ["type"] = item.mType == EnumChargeType.GooglePlay ? "gp" : Enum.GetName(item.mType)?.ToLowerInvariant() ?? "",
        ["code"] = item.chargeName,
        ["price"] = $"{item.chargeAmount}",
        ["name"] = item.chargeDesc,
    };

    public string getPayData(GP_ChargeItem item) => getPayDic(item).ToJson();
}

/// <summary>This edition has no overseas store on a device.</summary>
public sealed class Payment_CN : IPayment
{
    public override void doInit() => printNotImpl();

    public override void DoCharge(GP_ChargeItem item, bool isBuyItem, int itemIdFor, int consumePath, Action<bool>? callback) => printNotImpl();

    public override void CheckMulMonthValidate(List<int> chargeIds, Action<List<int>?> callback) => printNotImpl();

    public override string GetChargeDetailImmediate(string cid) => printNotImpl(result: "");

    public override void GetChargesDetail(List<int> chargeIds, Action<Dictionary<int, SkuDetails>?> callback) => printNotImpl();

    /// <summary>
    /// False makes KRVSDK.QueryChargetInfo destroy the receiver it made for the reply.
    /// </summary>
    public override bool QueryChargeInfo(bool isSub, string productName, string objectName, string methodName) => false;

    public override void upgardeChargeTo(int chargeIdNew, int chargeIdOld, int itemIdFor, int consumePath, Action<bool>? callback) => printNotImpl();
}

/// <summary>In the editor every charge succeeds.</summary>
public sealed class Payment_Editor : IPayment
{
    public override void doInit() { }

    public override void DoCharge(GP_ChargeItem item, bool isBuyItem, int itemIdFor, int consumePath, Action<bool>? callback) => callback?.Invoke(true);

    /// <summary>
    /// Hands back the very list it was given, so each subscription asked about counts as running.
    /// </summary>
    public override void CheckMulMonthValidate(List<int> chargeIds, Action<List<int>?> callback) => callback(chargeIds);

    public override string GetChargeDetailImmediate(string cid) => "";

    public override void GetChargesDetail(List<int> chargeIds, Action<Dictionary<int, SkuDetails>?> callback) { }

    public override bool QueryChargeInfo(bool isSub, string productName, string objectName, string methodName)
    {
        // The empty reply isn't JSON, so SkuDetails.Parse turns it into null details for the
        // caller.
        PCHelper.call(objectName, methodName, "");
        return true;
    }

    public override void upgardeChargeTo(int chargeIdNew, int chargeIdOld, int itemIdFor, int consumePath, Action<bool>? callback) => callback?.Invoke(true);
}
