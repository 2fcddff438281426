/*
 * Takes a show request through Refusal and, if nothing stands against it, gives the pool's best
 * ready unit to the platform. Request files the callback and the position under the unit's keys;
 * the SDK's later events find them there, through OnPlayResult and getPos. A refused caller is
 * told false before showAd returns. Both forms of showAd report the outcome to AdReports after the
 * decision.
 */
namespace Scamper.Game.Ads;

/// <summary>Decides every show request, and hands the SDK's play result to the caller who is waiting for it.</summary>
public static class __InternalHelper
{
    /// <summary>After a show, its pool refuses further requests for this long.</summary>
    const int PlayFlagMilliseconds = 3000;

    /// <summary>
    /// Keyed by platform, unit type and id. Showing a unit again before its result has come
    /// replaces the callback that was waiting.
    /// </summary>
    static readonly Dictionary<string, Action<bool>?> callMap = [];
    static readonly HashSet<AdType> playStatusMap = [];
    /// <summary>
    /// Entries outlive the play, because show and close events look up the position as well.
    /// </summary>
    static readonly Dictionary<string, int> PosMap = [];

    /// <summary>Shows an interstitial, a video or a banner.</summary>
    public static AdStatus showAd(int position, AdType pool, bool bottom, string bgColor, Action<bool>? callback)
    {
        var (status, reason, channel) = Request(position, pool, callback, unit => (unit.bottom, unit.bgColor) = (bottom, bgColor));
        AdReports.Requested(channel, pool, position, reason);
        return status;
    }

    /// <summary>Shows a floating icon.</summary>
    public static AdStatus showAd(int position, AdType pool, string offsetX, string offsetY, Action<bool>? callback)
    {
        var (status, reason, channel) = Request(position, pool, callback, unit => (unit.offsetX, unit.offsetY) = (offsetX, offsetY));
        AdReports.IconRequested(channel, pool, reason);
        return status;
    }

    public static string getAdDetailKey(AdDetail unit) => $"{unit.mAdPlat}_{unit.mAdUnitType}_{unit.mAdUnitID}";

    /// <summary>The position at which a unit was last shown, or 0.</summary>
    public static int getPos(string platform, string unit) => PosMap.GetValueOrDefault($"{platform}_{unit}");

    internal static void OnPlayResult(bool ok, int position, EventData data)
    {
        LogHelper.logI("播放成功: " + data.unit);
        // The callback is taken out before it runs, so it is told once, and it can show the same
        // unit again without its new entry being lost.
        if (data.Detail is not { } unit || !callMap.Remove(getAdDetailKey(unit), out var callback)) return;
        try
        {
            callback?.Invoke(ok);
        }
        catch (Exception failure)
        {
            // The play must still be counted by the listeners after this one.
            EngineLog.Failure($"The advert at position {position}", failure);
        }
    }

    static (AdStatus Status, string Reason, string Channel) Request(int position, AdType pool, Action<bool>? callback, Action<AdDetail> place)
    {
        if (Refusal(position, pool) is var (status, reason))
        {
            callback?.Invoke(false);
            return (status, reason, "");
        }
        // Not null here: Refusal returns null only after it has seen a ready unit in this pool.
        var unit = LoaderManager.getReadyAd(pool)!;
        // The callback, the position and the placement are set before ShowAd, so that the platform
        // gets a finished unit and a result raised during the call finds its caller.
        callMap[getAdDetailKey(unit)] = callback;
        PosMap[$"{unit.mAdPlat}_{unit.mAdUnitID}"] = position;
        place(unit);
        if (pool == AdType.Banner) BannerController.doCheckReplace(unit);
        PlatManager.CurrentPlat.ShowAd(position, pool, unit);
        // Otherwise the unit stays ready until LoaderManager.OnPlayResult removes it.
        if (PlatManager.isCN && pool != AdType.Banner) LoaderManager.removeReady(pool, unit);
        playStatusMap.Add(pool);
        // The pool is released by time, not by the play result, so a result that never comes
        // cannot block it.
        GHandler.WaitForMillSeconds(PlayFlagMilliseconds, () => playStatusMap.Remove(pool));
        return (AdStatus.PLAYING, "play", unit.mAdPlat);
    }

    /// <summary>Null if a unit is to be shown. A position plays once more than its limit.</summary>
    static (AdStatus Status, string Reason)? Refusal(int position, AdType pool)
    {
        if (!PushDataManager.HasData()) return (AdStatus.NO_CONFIG, "no_data");
        if (playStatusMap.Contains(pool)) return (AdStatus.PLAYING, "playing");
        var rules = PushDataManager.findConvertParam(position);
        var plays = AdHelper.Instance.GetAdPlayedTimesToDayAtPosition(position);
        // Without rules the comparison with null is false, so such a position has no limit here.
        // With a limit of 5, a request after 5 plays passes and one after 6 is refused.
        if (plays > rules?.maxPlayTimeOneDay)
            return Logged(AdStatus.PALY_TIMES_LIMIT, "limit", $"位置{position} 今日播放次数已超过上限{plays} / {rules.maxPlayTimeOneDay}， 不播放广告");
        // Only interstitials are subject to VIP, need rules for their position and have to pass
        // the draw; videos, banners and icons go straight to the ready check.
        if (pool == AdType.AD)
        {
            if (LAdsAPI.VIP) return (AdStatus.VIP, "vip");
            if (rules is null) return Logged(AdStatus.NO_ADVANCE, "no_advance", AdPositions.NoRules(position));
            var draw = Dice.Range(1, 101);
            var count = $"位置{position} 今日已播放{plays} / {rules.maxPlayTimeOneDay}次， ";
            // With a rate of 30, a draw of 30 goes on and 31 is refused. The draw precedes the
            // ready check, so "no_ready" for an interstitial means that it had passed the draw.
            if (draw > rules.mPushRate) return Logged(AdStatus.RATE_SKIP, "no_rate", $"{count}概率控制不播放插屏{draw} -> {rules.mPushRate}");
            LogHelper.logI($"{count}概率通过{draw} -> {rules.mPushRate}, 播放插屏");
        }
        return LoaderManager.getReadyAd(pool) is null ? Logged(AdStatus.NO_READY, "no_ready", "no ready") : null;
    }

    static (AdStatus, string) Logged(AdStatus status, string reason, string line)
    {
        LogHelper.logI(line);
        return (status, reason);
    }

    [GameStart]
    internal static void Reset()
    {
        callMap.Clear();
        playStatusMap.Clear();
        PosMap.Clear();
    }
}
