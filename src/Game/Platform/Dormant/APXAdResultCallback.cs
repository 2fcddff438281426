/*
 * Receives advert results as text messages, one handler per outcome, and passes them through Raise
 * to the listeners of OnResultEvt. Each handler fixes the success flag and the result code; the
 * message supplies the advert type and the seconds.
 */
using System.Runtime.CompilerServices;

namespace Scamper.Game.Platform.Dormant;

/// <summary>Turns the advert results of an older Java SDK into an event. A message holds the advert type, and may add "_" and seconds.</summary>
public sealed class APXAdResultCallback : Component
{
    public event Action<bool, PushType, AdPlayResultCode, float>? OnResultEvt;

    public void OnSuccess(string text) => Raise(true, AdPlayResultCode.成功, text);

    /// <summary>
    /// A skipped advert counts as a success here, and the log line reads OnSuccess, not this
    /// method's name.
    /// </summary>
    public void OnVIPSkip(string text) => Raise(true, AdPlayResultCode.VIP跳过, text, nameof(OnSuccess));

    public void OnFail(string text) => Raise(false, AdPlayResultCode.未知, text);

    public void OnSkip(string text) => Raise(false, AdPlayResultCode.跳过, text);

    public void OnNoData(string text) => Raise(false, AdPlayResultCode.无数据, text);

    public void OnPlaying(string text) => Raise(false, AdPlayResultCode.其他广告播放中, text);

    public void OnLimit(string text) => Raise(false, AdPlayResultCode.上限, text);

    public void OnCD(string text) => Raise(false, AdPlayResultCode.CD, text, "OnCD:" + text);

    public void OnKRVWallReward(string text) => Raise(true, AdPlayResultCode.成功, text, "OnKRVWallReward:" + text);

    public string toString() => "[APXAdResultCallback]";

    protected override void OnCreated() => Owner.Survives = true;

    /// <summary>
    /// The text "3_15" gives type 3 and 15 seconds, and "3" alone gives 0 seconds. Without an
    /// explicit line, the calling handler's name is logged.
    /// </summary>
    void Raise(bool success, AdPlayResultCode code, string text, [CallerMemberName] string line = "")
    {
        EngineLog.Info(line);
        var fields = text.Split('_');
        OnResultEvt?.Invoke(success, (PushType)NumberText.ToInt(fields[0]), code, float.TryParse(fields.ElementAtOrDefault(1), out var seconds) ? seconds : 0);
    }
}
