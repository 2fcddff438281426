/*
 * Gets the configuration text, picks a fall-back when the answer is empty, and hands the parsed
 * document to AdConfigParser. LoadADConfig asks and OnAnswer receives; only when no text is found
 * at all does OnAnswer schedule another request. The daily counters live in DataHelper under keys
 * that contain the day, so a new day starts at 0 without a reset.
 */
using System.Text.Json.Nodes;
using Scamper.Game.Platform;

namespace Scamper.Game.Ads;

/// <summary>Requests the advert configuration, with the cached and the SDK's default document as fall-backs, and keeps the daily counters.</summary>
public sealed class AdHelper
{
    const string CacheKey = "ad_config_cache_pre";
    const int MostRequests = 3, RetryMilliseconds = 30_000;

    int mAdReloadTimes;

    public static AdHelper Instance { get; private set; } = new();

    static IPlat Plat => PlatManager.CurrentPlat;

    public void LoadADConfig()
    {
        // The counter stands at 0, 1 and 2 for the three requests that go out; the fourth call
        // finds 3, reports "empty" and schedules nothing more.
        if (mAdReloadTimes++ < MostRequests)
        {
            LogHelper.logI("开始加载广告配置");
            Plat.GetAdConfig(OnAnswer);
            return;
        }
        LogHelper.logI("广告配置重复请求3次， 不再重复请求");
        Report("empty");
        Plat.SendFirebaseLog("AdConfigFail", "");
    }

    /// <summary>Fills the pools and starts the loaders. A unit whose type is no number ends the parse before they start.</summary>
    public void ParseADConfig(JsonObject json)
    {
        try
        {
            AdConfigParser.Parse(json);
        }
        catch (FormatException failure)
        {
            // What was stored before the bad unit stays in place; only the rest of the parse is
            // lost.
            LogHelper.logE("解析广告配置报错: {0}", failure.Message);
            Report("e2:" + failure.Message);
        }
    }

    public string GetDayKey() => $"{LAdsAPI.Now:yyyy-MM-dd}";

    /// <summary>
    /// The network is not part of the key, so units with the same type, app id and unit id share
    /// one count. DataHelper finds old counters by the day in the key, so the day's format must be
    /// the same in all of them.
    /// </summary>
    public string GetUniqueKey(AdDetail unit) => $"{GetDayKey()}_pushitem_{unit.mAdUnitType}_{unit.mAdAppID}_{unit.mAdUnitID}";

    public int GetPushItemAlreadyPlayTimesToday(AdDetail unit) => DataHelper.GetInt(GetUniqueKey(unit), 0);

    public void AddPushItemAlreadyPlayTimesToday(AdDetail unit) => DataHelper.Increment(GetUniqueKey(unit));

    public bool isPushItemHasPlayTimeToday(AdDetail unit) => GetPushItemAlreadyPlayTimesToday(unit) < unit.mAdUnitLimit;

    public int GetAdPlayedTimesToDayAtPosition(int position) => DataHelper.GetInt(PositionKey(position), 0);

    public void AddAdPlayedTimesToDayAtPosition(int position) => DataHelper.Increment(PositionKey(position));

    string PositionKey(int position) => $"position_{position}_{GetDayKey()}";

    void OnAnswer(string fetched)
    {
        LogHelper.logI("从服务器获取到广告配置数据: " + fetched);
        var text = fetched.Length > 0 ? fetched : FallBack();
        if (text.Length == 0)
        {
            LogHelper.logI("没有获取到广告控制参数， 间隔30秒重新请求");
            GHandler.WaitForMillSeconds(RetryMilliseconds, LoadADConfig);
            return;
        }
        // Sent for a fall-back text too, and before it is known whether the text can be parsed.
        Plat.SendFirebaseLog("AdConfigSuccess", "");
        if (JsonExtension.ParseObject(text) is not { } document)
        {
            Plat.SendFirebaseLog("AdConfigEx", "");
            Report("e1:the document is no JSON object");
            return;
        }
        // A fall-back text is not written back, and a text that is no JSON object never replaces
        // the cached one.
        if (fetched.Length > 0) Settings.SetText(CacheKey, fetched);
        if (!document.IsSuccess()) return;
        // The clock runs on from the server's time, so it needs room before the end of the calendar.
        if (fetched.Length > 0 && DateTime.TryParse(document.optString("dt"), out var now) && now.Year < DateTime.MaxValue.Year) LAdsAPI.Now = now;
        // Must follow the setting of the clock, because a first load compares today's key with the
        // last day to drop old counters. It must precede the parse, which reads the counters to
        // decide which units still have plays.
        DataHelper.load();
        ParseADConfig(document);
    }

    static string FallBack()
    {
        // The cached text is the last one that was fetched, so it goes before the SDK's default.
        var cached = Settings.GetText(CacheKey);
        LogHelper.logI("缓存中读取到配置:" + cached);
        if (cached.Length > 0) return cached;
        var builtIn = Plat.GetDefaultAdConfig();
        LogHelper.logI("本地默认配置:" + builtIn);
        if (builtIn.Length > 0) Plat.SendFirebaseLog("AdConfigCache", "");
        return builtIn;
    }

    static void Report(string message) => Plat.SendZVLog("AdConfig", AdType.Null, 0, message, "");

    [GameStart]
    internal static void Reset() => Instance = new();
}
