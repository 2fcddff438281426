/*
 * Holds what AdConfigParser has read, in static maps that the rest of the module queries. Pools
 * are filled first and sorted afterwards; until sort has run, units stand in the order of the
 * document. Limits are checked against the daily counters of AdHelper at the time of each
 * question.
 */
namespace Scamper.Game.Ads;

/// <summary>The configured pools, best unit first, and the rules of the positions.</summary>
public static class PushDataManager
{
    static readonly Dictionary<int, AdCoverParam> mConvertParams = [];
    static readonly Dictionary<AdType, List<AdDetail>> mAdMap = [];
    static readonly Dictionary<AdType, string> mPosControl = [];

    /// <summary>
    /// True even if a configured pool has lost all its units, because the parser adds it with an
    /// empty list.
    /// </summary>
    public static bool HasData() => mAdMap.Count > 0;

    public static void addConvertItem(AdCoverParam? param)
    {
        if (param is not null) mConvertParams[param.position] = param;
    }

    public static void addAdPoolDatas(AdType pool, List<AdDetail> units, string posText)
    {
        // A pool that is listed twice keeps the units of both entries, but only the last position
        // text.
        mAdMap[pool] = [.. UnitsOf(pool), .. units];
        mPosControl[pool] = posText.Trim();
    }

    public static void sort()
    {
        foreach (var (pool, units) in mAdMap)
        {
            // The sort is not stable, so units of equal eCPM may change places.
            AdDetail.SortByEcpm(units);
            LogHelper.logI($"广告池[{pool}]的排序为： {string.Concat(units.Select(unit => $"\n\t{unit}"))}");
        }
    }

    /// <summary>Empty for a pool that is not configured.</summary>
    public static IReadOnlyList<AdDetail> UnitsOf(AdType pool) => mAdMap.TryGetValue(pool, out var units) ? units : Array.Empty<AdDetail>();

    public static AdCoverParam? findConvertParam(int position) => mConvertParams.GetValueOrDefault(position);

    /// <summary>The positions that a pool is open for: "all", "none", or numbers joined by commas.</summary>
    public static string getPosStr(AdType type) => mPosControl.GetValueOrDefault(type, "");

    public static AdDetail? findAdDetail(AdType pool, string platform, string unit) =>
        UnitsOf(pool).FirstOrDefault(detail => detail.mAdPlat == platform && detail.mAdUnitID == unit);

    /// <summary>
    /// AdDetail has no equality of its own, so this looks for the same object, not for equal ids;
    /// -1 if it is absent.
    /// </summary>
    public static int findAdDetailIndex(AdType pool, AdDetail unit) => mAdMap.GetValueOrDefault(pool)?.IndexOf(unit) ?? -1;

    /// <summary>
    /// The lists are new, but the units in them are shared with the pools.
    /// </summary>
    public static Dictionary<AdType, List<AdDetail>> copyAds() => mAdMap.ToDictionary(pool => pool.Key, pool => pool.Value.ToList());

    public static bool checkCanPlayToday(int pos, AdType pool)
    {
        if (UnitsOf(pool).Count == 0) return false;
        // Without a rule the limit is 0, which refuses an interstitial at once. With a limit of 5,
        // it passes after 4 plays and is refused after 5. Other pools ignore the position and need
        // only one unit with plays left.
        var limit = findConvertParam(pos)?.maxPlayTimeOneDay ?? 0;
        if (pool == AdType.AD && AdHelper.Instance.GetAdPlayedTimesToDayAtPosition(pos) >= limit) return false;
        return UnitsOf(pool).Any(AdHelper.Instance.isPushItemHasPlayTimeToday);
    }

    [GameStart]
    internal static void Reset()
    {
        mConvertParams.Clear();
        mAdMap.Clear();
        mPosControl.Clear();
    }
}
