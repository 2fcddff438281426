using Scamper.Game.Platform;

namespace Scamper.Game.Ads;

/// <summary>One event of the advert SDK.</summary>
/// <param name="channel">The advert network.</param>
public sealed record EventData(string channel, string unit, AdType type, AdType poolType, int code, string message)
{
    /// <summary>The configured unit that the event is about, if there is one.</summary>
    public AdDetail? Detail => PushDataManager.findAdDetail(poolType, channel, unit);

    public static EventData Parse(string text)
    {
        var json = JsonExtension.ParseObject(text);
        var revert = json.optJson("revert");
        var absent = revert is null ? 0 : -1;
        return new(revert.optString("channel"), revert.optString("unit"), (AdType)revert.optInt("unitType", absent), (AdType)revert.optInt("pool", absent),
            json.optInt("code"), json.optString("msg"));
    }
}

/// <summary>Receives the advert SDK's messages and raises them as events. The integer is the position at which the unit was last shown.</summary>
public sealed class LoadEvents : Component
{
    public static event Action<bool, EventData>? LoadResultEvent;
    public static event Action<int, EventData>? ShowEvent, CloseEvent;
    public static event Action<bool, int, EventData>? PlayResultEvent;

    public void onLoadSuccess(string text) => LoadResultEvent?.Invoke(true, EventData.Parse(text));

    public void onLoadFail(string text) => LoadResultEvent?.Invoke(false, EventData.Parse(text));

    public void onStartShow(string text) => Raise(ShowEvent, text);

    public void onClose(string text) => Raise(CloseEvent, text);

    public void onPlaySuccess(string text) => Raise((position, data) => PlayResultEvent?.Invoke(true, position, data), text);

    public void onPlayFail(string text) => Raise((position, data) => PlayResultEvent?.Invoke(false, position, data), text);

    protected override void OnCreated() => Owner.Survives = true;

    static void Raise(Action<int, EventData>? listeners, string text)
    {
        var data = EventData.Parse(text);
        listeners?.Invoke(__InternalHelper.getPos(data.channel, data.unit), data);
    }

    [GameStart]
    internal static void Reset()
    {
        LoadResultEvent = null;
        ShowEvent = null;
        CloseEvent = null;
        PlayResultEvent = null;
    }
}
