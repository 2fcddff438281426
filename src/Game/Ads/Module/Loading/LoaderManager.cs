/*
 * Drives the loading of advert pools. startInit hooks up the SDK events and a one-minute repeat,
 * then calls startLoad for the pools; startLoad takes a batch from mLoader, and Load passes it to
 * the platform with a time-out for each unit. An SDK result or a time-out goes back into mLoader
 * and leads to another startLoad or a retry a minute later. Which units are ready, loading or
 * failed is held by mLoader; this class holds the timers and the retry flags.
 */
namespace Scamper.Game.Ads;

/// <summary>Keeps the pools filled: it asks the SDK for batches, guards each load with a time-out, and books what was played.</summary>
public static class LoaderManager
{
    const int MinuteInMilliseconds = 60_000;

    /// <summary>Told of each unit just before it is asked for.</summary>
    public static Action<AdType, AdDetail>? LoadAdEvent;

    /// <summary>Told every log line of the loaders.</summary>
    public static Action<string>? LogEvent;

    // A unit object belongs to one pool, so the same id in two pools has two time-outs.
    static readonly Dictionary<AdDetail, AdTimer> loadTimeoutTimers = [];
    static readonly HashSet<AdType> poolsWithRetry = [];
    /// <summary>
    /// Guards the subscriptions and the repeat, which has no stop: a second startInit starts loads
    /// but must not add handlers twice, or each result would be booked twice.
    /// </summary>
    static bool started;

    public static ILoader mLoader { get; private set; } = new Loader_ECPM();

    static IPlat Plat => PlatManager.CurrentPlat;

    public static void startInit()
    {
        if (!started)
        {
            started = true;
            GHandler.Repeat(MinuteInMilliseconds, static () =>
            {
                EngineLog.Info("重置广告失败状态");
                mLoader.ResetFailStatus();
            });
            LoadEvents.LoadResultEvent += OnLoadResult;
            LoadEvents.PlayResultEvent += OnPlayResult;
            LoadEvents.ShowEvent += AdReports.Shown;
            LoadEvents.CloseEvent += OnClosed;
        }
        // Walks the enum by its numeric values, so the pools started are those numbered from AD to
        // FloatIcon.
        for (var pool = AdType.AD; pool <= AdType.FloatIcon; pool++) startLoad(pool, "startInit");
    }

    /// <param name="tag">Names the caller in the log.</param>
    public static void startLoad(AdType pool, string tag)
    {
        EngineLog.Info($"[{tag}]开始加载广告池: {pool}");
        // Ends without a retry; a later load result or a closed advert starts the pool again.
        if (!mLoader.NeedCacheNext(pool)) notifyLog($"当前不需要再缓存广告， 本次请求终止[{pool}]");
        else if (mLoader.getNextLoadItems(pool) is { Count: > 0 } batch) Load(pool, batch);
        else
        {
            notifyLog($"当前没有可以缓存的广告版位， 本次请求终止[{pool}]， 等1分钟之后进行重新尝试");
            RetryLater(pool, "startLoad > wait60 > no items");
        }
    }

    public static AdDetail? getReadyAd(AdType pool) => mLoader.getNextReadyAd(pool);

    public static bool removeReady(AdType pool, AdDetail unit) => mLoader.RemoveReady(pool, unit);

    public static void notifyLog(string text)
    {
        LogEvent?.Invoke(text);
        LogHelper.logI(text);
    }

    static void Load(AdType pool, List<AdDetail> batch)
    {
        foreach (var unit in batch) LoadAdEvent?.Invoke(pool, unit);
        Plat.LoadAd(pool, batch);
        foreach (var unit in batch)
        {
            mLoader.AddLoading(unit);
            // checkCanLoad passes over units that are loading, so a unit has no other time-out
            // running when this one is stored.
            loadTimeoutTimers[unit] = GHandler.WaitForMillSeconds(MinuteInMilliseconds, () =>
            {
                notifyLog($"[{unit.mAdPlat}, {unit.mAdUnitType}, {unit.mAdUnitID}] 加载超时， 尝试下一家加载");
                loadTimeoutTimers.Remove(unit);
                // A time-out is booked as a failed load. This must precede startLoad: it takes the
                // unit out of the loading count and puts it on the fail list, so that the next
                // batch can go to another unit.
                mLoader.loadResult(false, pool, unit);
                startLoad(pool, "startLoad > wait60 > timeout");
            });
        }
    }

    /// <summary>A pool has at most one waiting retry, however many of its loads have failed.</summary>
    static void RetryLater(AdType pool, string tag)
    {
        if (!poolsWithRetry.Add(pool)) return;
        GHandler.WaitForMillSeconds(MinuteInMilliseconds, () =>
        {
            // Cleared before startLoad, which may itself call RetryLater; with the flag still set
            // that call would return at once and the retries would end.
            poolsWithRetry.Remove(pool);
            startLoad(pool, tag);
        });
    }

    static void OnLoadResult(bool ok, EventData data)
    {
        var pool = data.poolType;
        var unit = data.Detail;
        // Detail is null for a unit that is not in the configuration. Such a result is reported as
        // a failure and still leads to a refill.
        var isLoaded = ok && unit is not null;
        if (isLoaded) mLoader.addReady(pool, unit!);
        // Needs addReady first, because showing the waiting banner reads the ready list. A loaded
        // banner takes this branch and so sends no load report.
        if (isLoaded && pool == AdType.Banner) BannerController.onBannerLoaded();
        else AdReports.Loaded(isLoaded, data);
        if (unit is not null)
        {
            // Finds no timer if the time-out has already fired. A late success is still accepted,
            // and loadResult then clears the failure that the time-out booked.
            if (loadTimeoutTimers.Remove(unit, out var timeout)) notifyLog($"[{unit.mAdPlat}, {unit.mAdUnitType}, {unit.mAdUnitID}], 加载结果{ok} 取消加载超时等待");
            timeout?.Stop();
            // Must come before Refill, since NeedCacheNext counts loading units as well as ready
            // ones.
            mLoader.loadResult(ok, pool, unit);
        }
        Refill(pool, data.channel);
        mLoader.printStatus(pool);
    }

    static void Refill(AdType pool, string channel)
    {
        if (pool == AdType.OpenScreen) notifyLog("开屏广告不尝试重新加载");
        else if (!mLoader.NeedCacheNext(pool)) notifyLog($"广告池{pool}, 不需要加载广告");
        else if (mLoader.CheckCanLoadAd(pool)) startLoad(pool, "startInit > loadCB > NeedCacheNext > CheckCanLoadAd");
        else
        {
            notifyLog("当前没有可以加载的广告， 等1分钟之后进行重新尝试");
            if (channel == Loader_ECPM.StrictNetwork) startLoad(pool, "startInit > loadCB > huaweiad");
            else RetryLater(pool, "startInit > loadCB > wait60");
        }
    }

    static void OnPlayResult(bool ok, int position, EventData data)
    {
        var pool = data.poolType;
        var unit = data.Detail;
        var counters = AdHelper.Instance;
        AdReports.Played(ok && unit is not null, position, data);
        if (unit is not null)
        {
            if (ok)
            {
                counters.AddAdPlayedTimesToDayAtPosition(position);
                counters.AddPushItemAlreadyPlayTimesToday(unit);
            }
            // With isCN set, Request has already removed the unit when it was shown. Banners stay
            // ready in both cases, so the same one can be shown again.
            if (!PlatManager.isCN && pool != AdType.Banner) removeReady(pool, unit);
            notifyLog($"[{pool}, {unit.mAdPlat}, {unit.mAdUnitID}, {unit.mAdUnitECPM}] 播放成功, 已播放次数为: "
                + $"{counters.GetPushItemAlreadyPlayTimesToday(unit)} / {unit.mAdUnitLimit}");
        }
        mLoader.printStatus(pool);
    }

    static void OnClosed(int position, EventData data)
    {
        if (data.poolType != AdType.OpenScreen && mLoader.NeedCacheNext(data.poolType)) startLoad(data.poolType, "startInit > CloseEvent NeedCacheNext");
    }

    [GameStart]
    internal static void Reset()
    {
        // A new loader drops the ready, loading and failed units together. LoadEvents clears its
        // own listeners, so startInit has to subscribe again.
        mLoader = new Loader_ECPM();
        LoadAdEvent = null;
        LogEvent = null;
        started = false;
        loadTimeoutTimers.Clear();
        poolsWithRetry.Clear();
    }
}
