/*
 * Reads the configuration in a fixed order: position rules, reset delay, then pool by pool the
 * sizes and units. Unusable units are logged and left out, and what remains goes to
 * PushDataManager. Sorting and the start of the loaders come last, once all pools are in.
 */
using System.Text.Json.Nodes;
using Scamper.Game.Platform;

namespace Scamper.Game.Ads;

/// <summary>Turns the configuration document into position rules and pools.</summary>
static class AdConfigParser
{
    /// <exception cref="FormatException">A unit's type is no number.</exception>
    public static void Parse(JsonObject document)
    {
        foreach (var position in document.optArray("coverParam") ?? []) PushDataManager.addConvertItem(AdCoverParam.Parse(position as JsonObject));
        PoolSizes.StoreResetDelay(document);
        // The position rules and the reset delay are already stored here, so they count even in a
        // document without pools.
        if (document.optArray("data") is not { Count: > 0 } pools) return;
        foreach (var pool in pools) ParsePool(pool as JsonObject);
        PushDataManager.sort();
        LoaderManager.startInit();
    }

    static void ParsePool(JsonObject? json)
    {
        var pool = (AdType)json.optInt("pool_type", -1);
        if (pool == AdType.Null) LogHelper.logI($"广告类型下发错误[{json.optString("pool_type")}]");
        else if (json.optArray("ad_detail") is not { } entries) LogHelper.logI("广告详情下发为空");
        else
        {
            PoolSizes.Store(pool, json!);
            // The query is lazy and runs while the list below is built. A unit that throws
            // therefore keeps its whole pool out, while the pools before it stay.
            var units = entries.Select((entry, index) => ParseUnit(pool, entry.AsText(), index)).OfType<AdDetail>();
            PushDataManager.addAdPoolDatas(pool, [.. units], json.optString("pos_control"));
        }
    }

    /// <summary>Reads "platform|appId|appKey|unit|adType|limit|ecpm". Null for an entry that is unusable, or used up for today.</summary>
    static AdDetail? ParseUnit(AdType pool, string text, int index)
    {
        LogHelper.logI("解析: " + text);
        if (text.Length == 0) return Skip($"广告详情为空: {index}");
        // Fields after the seventh are ignored. "net|app|key|unit|1|20|3.5" gives a Video unit
        // with 20 plays a day and an eCPM of 3.5.
        if (text.Split('|', StringSplitOptions.TrimEntries) is not [var platform, var appId, var appKey, var id, var kind, var limit, var ecpm, ..])
            return Skip($"广告详情格式不正确: {text}{(text.Contains('|') ? ", 分割长度小于[7]" : "")}");
        if (platform.Length == 0) return Skip("平台名称不能为空字符");
        var type = int.TryParse(kind, out var number) ? (AdType)number : throw new FormatException($"the advert type \"{kind}\" is no number");
        if (type == AdType.Null) return Skip("指定广告类型不正确： " + kind);
        if (!PlatManager.CurrentPlat.HasAdType(platform, type)) return Skip($"没有实现的广告： [{platform}, {type}]");
        // An eCPM that is unreadable or not finite becomes 0, which sorts behind every positive
        // one.
        var unit = new AdDetail
        {
            mAdPlat = platform, mAdAppID = appId, mAdAppKey = appKey, mAdUnitID = id, mPoolType = pool, mAdUnitType = type,
            mAdUnitLimit = NumberText.ToInt(limit), mAdUnitECPM = float.TryParse(ecpm, out var worth) && float.IsFinite(worth) ? worth : 0,
        };
        // With a limit of 2 the unit is kept after 0 or 1 plays today; with a limit of 0 it is
        // never kept.
        return AdHelper.Instance.isPushItemHasPlayTimeToday(unit) ? unit : Skip(unit + "   ==>已经没有播放的次数了, 不添加到缓存池");
    }

    static AdDetail? Skip(string reason)
    {
        LogHelper.logI(reason);
        return null;
    }
}
