namespace Scamper.Game.Platform.KRVSDKPAY;

/// <summary>A store's description of one product.</summary>
public sealed record SkuDetails
{
    public int mChargeIndex = -1;
    public long mPriceAmountMicros = -1;
    public string mChargeId = "", mPrice = "", mPriceCurrencyCode = "", mTitle = "", mDescription = "", mJson = "";
    public bool isMonth;

    /// <summary>Null unless the text is a JSON object.</summary>
    public static SkuDetails? Parse(string text) => JsonExtension.ParseObject(text) is not { } json ? null : new()
    {
        mJson = json.ToJson(),
        mChargeIndex = json.optInt("cIndex", -1),
        mChargeId = json.optString("productId"),
        mPrice = json.optString("price"),
        mPriceAmountMicros = long.TryParse(json.optString("price_amount_micros"), out var micros) ? micros : -1,
        mPriceCurrencyCode = json.optString("price_currency_code"),
        mTitle = json.optString("title"),
        mDescription = json.optString("description"),
        isMonth = json.optInt("is_sub") == 1,
    };

    /// <summary>The details that the game's own table gives.</summary>
    internal static SkuDetails Of(GP_ChargeItem item, string pricePrefix) => new()
    {
        mChargeIndex = item.chargeIndex, mChargeId = item.chargeName, mDescription = item.chargeDesc, isMonth = item.isMonth,
        mPrice = pricePrefix + item.chargeAmount, mPriceCurrencyCode = "USD", mPriceAmountMicros = (long)((decimal)item.chargeAmount * 1_000_000),
    };

    /// <summary>This edition has no price to display.</summary>
    public string getDisplayPrice() => "";
}
