namespace Scamper.Game.Platform.Dormant;

/// <summary>Probes a DNS resolver and then a second host, once. The callback gets the empty text, or the failed probe's code and its status.</summary>
public sealed class NetPing : Component
{
    public const int STATUS_UNKOWN = -1, STATUS_SUCCESS = 0, STATUS_TIMEOUT = 1, STATUS_ERROR = 2;

    public string dnsAddress = "", probeAddress = "";

    /// <summary>The seconds left to each probe; -1 once it has ended.</summary>
    public float DNSTime = 3, ZVIPTime = 3;

    Action<string>? mCallback;
    Ping? PingObj;

    public bool IsStart { get; private set; }
    public bool IsFinish { get; private set; }

    public void StartPing(Action<string> callback) => (mCallback, IsStart) = (callback, true);

    protected override void OnUpdate()
    {
        if (!IsStart || IsFinish) return;
        var isFirst = DNSTime > 0;
        ref var time = ref isFirst ? ref DNSTime : ref ZVIPTime;
        PingObj ??= new(isFirst ? dnsAddress : probeAddress);
        var status = PingHost(PingObj, ref time);
        if (status == STATUS_UNKOWN) return;
        time = -1;
        PingObj = null;
        if (isFirst && status == STATUS_SUCCESS) return;
        IsFinish = true;
        mCallback?.Invoke(status == STATUS_SUCCESS ? "" : (isFirst ? "70001-" : "70002-") + status);
    }

    static int PingHost(Ping ping, ref float time)
    {
        time -= Clock.Delta;
        Log.d($"{ping.Time}, {ping.Address}, {ping.IsDone}");
        if (ping.IsDone) return ping.Time < 0 ? STATUS_ERROR : STATUS_SUCCESS;
        return time <= 0 ? STATUS_TIMEOUT : STATUS_UNKOWN;
    }
}
