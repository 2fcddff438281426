/*
 * Picks what a pool loads next by filtering the configured units in the order in which
 * PushDataManager gives them, and what it plays next from the sorted ready list of ILoader.
 * LoaderManager asks NeedCacheNext first and then getNextLoadItems; both depend on the ready,
 * loading and failure state that the base class keeps.
 */
namespace Scamper.Game.Ads;

/// <summary>Loads and plays the units that earn most first.</summary>
public sealed class Loader_ECPM : ILoader
{
    /// <summary>This network is given up after fewer failures, and is retried without a wait.</summary>
    internal const string StrictNetwork = "huaweiad";

    const int StrictRetryTimes = 2;

    public int getBatchSize(AdType pool) => PoolSizes.BatchSize(pool);

    public int getReadyCacheSize(AdType pool) => PoolSizes.ReadyCacheSize(pool);

    /// <summary>
    /// True while the unit may still be tried: with a limit of 2, it passes after 0 or 1 failures
    /// and is held back after 2, until a success or ResetFailStatus clears the count.
    /// </summary>
    public bool checkIsFailTimeLimit(AdType pool, AdDetail unit) =>
        getLoadFailTimes(unit) < (unit.mAdPlat == StrictNetwork ? StrictRetryTimes : PoolSizes.RetryTimes(pool));

    public bool checkCanLoad(AdType pool, AdDetail unit) =>
        (pool == AdType.Banner || AdHelper.Instance.isPushItemHasPlayTimeToday(unit))
        && !isInFailList(unit) && !isInLoadings(unit) && !isInReadyList(pool, unit) && checkIsFailTimeLimit(pool, unit);

    public override List<AdDetail> getNextLoadItems(AdType pool)
    {
        // The batch is at most one more than the cache size and at least 1: sizes 5 and 2 give 3,
        // and a batch size of 0 gives 1. The long addition keeps a very large cache size from
        // overflowing.
        var size = (int)Math.Max(1, Math.Min(getBatchSize(pool), getReadyCacheSize(pool) + 1L));
        var batch = PushDataManager.UnitsOf(pool).Where(unit => checkCanLoad(pool, unit)).Take(size).ToList();
        LoaderManager.notifyLog(batch is [var first, ..] ? $"{pool} 存在可请求广告 {first.mAdUnitID}" : $"{pool} 广告池暂时没有可以缓存的广告");
        return batch;
    }

    public override AdDetail? getNextReadyAd(AdType pool) => ReadyIn(pool).FirstOrDefault();

    /// <summary>
    /// Loading units count too: with a cache size of 2, one ready and one loading are enough.
    /// </summary>
    public override bool NeedCacheNext(AdType pool) =>
        PushDataManager.UnitsOf(pool).Count > 0 && ReadyOrLoading(pool) < (pool is AdType.Banner or AdType.OpenScreen ? 1 : getReadyCacheSize(pool));

    public override bool CheckCanLoadAd(AdType pool) => PushDataManager.UnitsOf(pool).Any(unit => checkCanLoad(pool, unit));

    public override void printStatus(AdType pool)
    {
        if (PushDataManager.UnitsOf(pool).Count == 0)
        {
            LoaderManager.notifyLog($"广告池 {pool}没有广告配置数据");
            return;
        }
        LoaderManager.notifyLog($"\n\n\n>>>>>>>>>> 广告池 {pool} 的当前状态开始 <<<<<<<<<<");
        foreach (var unit in PushDataManager.UnitsOf(pool))
            LoaderManager.notifyLog($"[{unit.mAdPlat}, {unit.mAdUnitID}, {unit.mAdUnitECPM}] {StateOf(pool, unit)}");
        if (ReadyIn(pool).Count == 0) LoaderManager.notifyLog($"广告池{pool}没有加载好的广告位");
        LoaderManager.notifyLog($">>>>>>>>>> 广告池 {pool} 的当前状态结束 <<<<<<<<<<\n\n\n");
    }

    /// <summary>
    /// A unit that was never tried also falls into the last case, with 0 failures.
    /// </summary>
    string StateOf(AdType pool, AdDetail unit) =>
        isInReadyList(pool, unit) ? "缓存成功" : isInLoadings(unit) ? "缓存中" : $"失败: {getLoadFailTimes(unit)}, 失败列表? {isInFailList(unit)}";
}
