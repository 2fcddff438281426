using System.Text.Json.Nodes;
using Scamper.Game.Platform;

namespace Scamper.Game.Ads;

/// <summary>One advert unit of a pool.</summary>
public sealed class AdDetail
{
    /// <summary>The advert network, and the ids that it knows the app and the unit by.</summary>
    public string mAdPlat = "", mAdAppID = "", mAdAppKey = "", mAdUnitID = "";

    /// <summary>The unit's eCPM; a higher one is preferred.</summary>
    public float mAdUnitECPM;

    /// <summary>The plays allowed in a day.</summary>
    public int mAdUnitLimit;

    public AdType mAdUnitType, mPoolType;

    /// <summary>The placement that the latest show request asked for.</summary>
    public bool bottom;

    public string? bgColor, offsetX, offsetY;

    /// <summary>The block that the SDK echoes in every event about this unit.</summary>
    public JsonObject toJson(AdType poolType) => new()
    {
        ["channel"] = mAdPlat, ["ecpm"] = mAdUnitECPM, ["limit"] = mAdUnitLimit, ["unitType"] = (int)mAdUnitType,
        ["appId"] = mAdAppID, ["appKey"] = mAdAppKey, ["unit"] = mAdUnitID, ["pool"] = (int)poolType,
    };

    public override string ToString() =>
        $"广告平台[{mAdPlat}] 广告类型[{mAdUnitType}] 广告ID[{mAdAppID}] 广告单元[{mAdUnitID}] 日上限[{mAdUnitLimit}] ECPM[{mAdUnitECPM}] ";

    internal static void SortByEcpm(List<AdDetail> units) => units.Sort(static (one, other) => other.mAdUnitECPM.CompareTo(one.mAdUnitECPM));
}

/// <summary>The rules of one display position.</summary>
/// <param name="mPushRate">The chance, in percent, that an interstitial is really played here.</param>
public sealed record AdCoverParam(int position, int mPushRate, int maxPlayTimeOneDay)
{
    public static AdCoverParam? Parse(JsonObject? json) => (json?["site"]).AsInt() is { } site ? new(site, json.optInt("rate"), json.optInt("limit")) : null;

    public override string ToString() => $"位置[{position}] 概率[{mPushRate}] 日限定次数[{maxPlayTimeOneDay}] ";
}
