namespace Scamper.Game.Ads;

/// <summary>Knows of every unit whether it is ready, loading or has failed. A subclass decides what to load next.</summary>
public abstract class ILoader
{
    const int FailListMilliseconds = 30_000;

    readonly Dictionary<AdType, List<AdDetail>> Readys = [];
    readonly HashSet<AdDetail> Loadings = [];

    /// <summary>The units whose last load failed a moment ago, each with the timer that releases it.</summary>
    readonly Dictionary<AdDetail, AdTimer> Fails = [];

    /// <summary>The second of each unit's last failure, and the failures by platform and unit id.</summary>
    readonly Dictionary<AdDetail, long> failTimeMap = [];

    readonly Dictionary<string, int> LoadFailTimesMap = [];

    static long NowInSeconds => Clock.Now.Ticks / TimeSpan.TicksPerSecond;

    public abstract List<AdDetail> getNextLoadItems(AdType pool);

    public abstract AdDetail? getNextReadyAd(AdType pool);

    public abstract bool NeedCacheNext(AdType pool);

    public abstract bool CheckCanLoadAd(AdType pool);

    public abstract void printStatus(AdType pool);

    /// <summary>A unit that is used up for today, or ready already, is not added.</summary>
    public void addReady(AdType pool, AdDetail unit)
    {
        if (isInReadyList(pool, unit) || !AdHelper.Instance.isPushItemHasPlayTimeToday(unit)) return;
        ReadyIn(pool).Add(unit);
        AdDetail.SortByEcpm(ReadyIn(pool));
    }

    /// <summary>True if the pool still has a ready unit.</summary>
    public bool RemoveReady(AdType pool, AdDetail unit)
    {
        ReadyIn(pool).Remove(unit);
        return ReadyIn(pool).Count > 0;
    }

    public void AddLoading(AdDetail unit) => Loadings.Add(unit);

    public bool isInLoadings(AdDetail unit) => Loadings.Contains(unit);

    public bool isInFailList(AdDetail unit) => Fails.ContainsKey(unit);

    public bool isInReadyList(AdType pool, AdDetail unit) => ReadyIn(pool).Contains(unit);

    public int getLoadFailTimes(AdDetail unit) => LoadFailTimesMap.GetValueOrDefault(KeyOf(unit));

    public long getLastLoadFailTime(AdDetail unit) => failTimeMap.GetValueOrDefault(unit, -1);

    public int GetResetDelay() => PoolSizes.ResetDelay;

    public void loadResult(bool ok, AdType pool, AdDetail unit)
    {
        var failures = getLoadFailTimes(unit) + 1;
        Loadings.Remove(unit);
        Forgive(unit);
        if (ok)
        {
            LoaderManager.notifyLog($"{KeyOf(unit)}, 加载成功[{pool}, {unit.mAdUnitType}]， 清除失败次数");
            return;
        }
        LoaderManager.notifyLog($"{KeyOf(unit)}, 加载失败[{pool}, {unit.mAdUnitType}]， 当前失败次数为: {failures}");
        LoadFailTimesMap[KeyOf(unit)] = failures;
        failTimeMap[unit] = NowInSeconds;
        Fails[unit] = GHandler.WaitForMillSeconds(FailListMilliseconds, () =>
        {
            LoaderManager.notifyLog($"[{unit.mAdUnitType}, {unit.mAdUnitID}]失败30s, 被移除失败列表");
            Fails.Remove(unit);
        });
    }

    /// <summary>Lets the failed units of an empty pool be loaded again, once the reset delay has passed.</summary>
    public void ResetFailStatus()
    {
        if (GetResetDelay() <= 0) return;
        foreach (var (unit, failedAt) in failTimeMap.ToArray())
        {
            if (ReadyOrLoading(unit.mPoolType) > 0 || NowInSeconds - failedAt < GetResetDelay() * 60L) continue;
            Forgive(unit);
            EngineLog.Info("可重新加载: " + KeyOf(unit));
        }
    }

    /// <summary>Best ECPM first.</summary>
    protected List<AdDetail> ReadyIn(AdType pool) => Readys.TryGetValue(pool, out var ready) ? ready : Readys[pool] = [];

    protected int ReadyOrLoading(AdType pool) => ReadyIn(pool).Count + Loadings.Count(unit => unit.mPoolType == pool);

    void Forgive(AdDetail unit)
    {
        failTimeMap.Remove(unit);
        LoadFailTimesMap.Remove(KeyOf(unit));
        if (Fails.Remove(unit, out var release)) release.Stop();
    }

    static string KeyOf(AdDetail unit) => $"{unit.mAdPlat}_{unit.mAdUnitID}";
}
