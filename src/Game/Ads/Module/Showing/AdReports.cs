/*
 * Turns advert requests, loads, shows and plays into event names and hands them to the current
 * platform's log calls. __InternalHelper reports the requests, and LoaderManager the rest.
 * Requests reach Firebase and Facebook unfiltered; the ZV log is thinned out by the last reason
 * and the request times kept here.
 */
namespace Scamper.Game.Ads;

/// <summary>Reports requests, loads and plays to the SDK's three analytics channels.</summary>
static class AdReports
{
    /// <summary>The whole second of real time of each pool's last request.</summary>
    static readonly Dictionary<AdType, long> playResultLogMap = [];

    /// <summary>
    /// The last request reason that went to the ZV log, shared by the pools; held-back requests
    /// leave it as it is.
    /// </summary>
    static string lastSendAction = "";

    static IPlat Plat => PlatManager.CurrentPlat;

    /// <summary>
    /// A pool that is not listed, such as FloatIcon, gets the last name.
    /// </summary>
    public static string getAdName(AdType pool) => pool switch
    {
        AdType.AD => "ScreenAd",
        AdType.Video or AdType.Banner or AdType.ScreenVideo or AdType.NativeModel => pool.ToString(),
        AdType.NatveRendering => "NativeRender",
        AdType.OpenScreen => "OpenAd",
        _ => "unkown",
    };

    /// <summary>The SDK's own log is spared requests without a configuration, and quick repeats after a refusal.</summary>
    public static void Requested(string channel, AdType pool, int position, string reason)
    {
        var name = SendRequestEvents(pool, reason);
        var now = (long)Clock.Real;
        var repeats = lastSendAction is "playing" or "no_ready" && now - playResultLogMap.GetValueOrDefault(pool) <= 1;
        // Noted for held-back requests too, so a steady stream stays quiet: after a "no_ready"
        // sent at second 10, requests at 11 and 12 are held back, and one at 14 is sent.
        playResultLogMap[pool] = now;
        if (repeats || reason is "no_data" or "no_advance") return;
        lastSendAction = reason;
        Plat.SendZVLog(channel, pool, position, name, reason);
    }

    public static void IconRequested(string channel, AdType pool, string reason) => Plat.SendZVLog(channel, pool, 0, SendRequestEvents(pool, reason), reason);

    public static void Loaded(bool ok, EventData data) => Plat.SendZVLog(data.channel, data.poolType, 0, ok ? "loaded" : FailureOf(data), data.unit);

    public static void Shown(int position, EventData data) => Plat.SendZVLog(data.channel, data.poolType, position, getAdName(data.poolType), data.unit);

    public static void Played(bool ok, int position, EventData data)
    {
        var name = getAdName(data.poolType) + (ok ? "PlaySuccess" : "PlayFail");
        Plat.SendFirebaseLog(name, data.channel);
        // The channel goes out once as a parameter and once as part of the event name.
        Plat.SendFirebaseLog($"{name}_{data.channel}", "");
        Plat.SendFacebookLog(name, data.channel);
        Plat.SendZVLog(data.channel, data.poolType, position, ok ? "1" : FailureOf(data), data.unit);
        if (ok) VideoEvents.sendEventLogs(data.channel, data.poolType);
    }

    static string SendRequestEvents(AdType pool, string reason)
    {
        var name = getAdName(pool) + "Request";
        Plat.SendFacebookLog(name, reason);
        Plat.SendFirebaseLog(name, reason);
        return name;
    }

    /// <summary>
    /// Code 3 with the message "timeout" gives "3_timeout".
    /// </summary>
    static string FailureOf(EventData data) => $"{data.code}_{data.message}";

    [GameStart]
    internal static void Reset()
    {
        playResultLogMap.Clear();
        lastSendAction = "";
    }
}
