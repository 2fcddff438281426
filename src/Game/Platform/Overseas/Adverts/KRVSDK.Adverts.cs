/*
 * Forwards the game's advert requests to LAdsAPI and translates its plain yes or no into the
 * four-value result that full adverts and floating icons report. Init starts the advert module
 * through InitAdverts, after payments, user, analytics and log. Banner overloads feed one another
 * down to the one that makes the call. Native adverts and cross-promotion never reach the module:
 * their methods answer at once with false or null, or do nothing.
 */
using System.Text.Json.Nodes;
using Scamper.Game.Ads;

namespace Scamper.Game.Platform;

/// <summary>
/// The numbers matter, because canPlayToday casts a value straight to AdType. KRVWall is set to 3,
/// so 2 has no name here.
/// </summary>
public enum PushType { AD, Video, KRVWall = 3 }

/// <summary>
/// Answer produces only the first and the last of these; the module's bool carries no reason for a
/// failure.
/// </summary>
public enum AdPlayResultCode { 成功, VIP跳过, CD, 上限, 其他广告播放中, 无数据, 跳过, 未知 }

/// <summary>Adverts, which the advert module shows. Native adverts and the cross-promotion list are not offered in this edition.</summary>
public static partial class KRVSDK
{
    /// <summary>Shows a rewarded video for a negative position, else an interstitial. Every failure is reported as undetermined.</summary>
    public static void ShowAdAndVideo(int position, Action<bool, PushType, AdPlayResultCode, int>? resultCB)
    {
        EngineLog.Info($"ShowAdAndVideo >>> {position}");
        LAdsAPI.ShowAd(position, Answer(position, resultCB));
    }

    public static void ShowFloatIcon(int position, float offsetX, float offsetY, Action<bool, PushType, AdPlayResultCode, int>? resultCB)
    {
        EngineLog.Info($"ShowFloatIcon >>> {position}");
        LAdsAPI.ShowFloatIcon(position, $"{offsetX}", $"{offsetY}", Answer(position, resultCB));
    }

    public static void closeFloatIcon()
    {
        EngineLog.Info("closeFloatIcon");
        LAdsAPI.CloseFloatIcon();
    }

    public static void ShowBanner(int position, Action<bool>? resultCB) => ShowBanner(position, true, resultCB);

    public static void ShowBanner(int position, bool bottom, Action<bool>? resultCB) => ShowBanner(position, "", bottom, resultCB);

    /// <summary>
    /// The other overloads end here; without an explicit choice, bottom is true and the colour text
    /// is empty.
    /// </summary>
    public static void ShowBanner(int position, string bgColor_argb, bool bottom, Action<bool>? resultCB)
    {
        EngineLog.Info($"ShowBanner>>>{position}");
        LAdsAPI.ShowBanner(position, bgColor_argb, bottom, resultCB);
    }

    public static int GetBannerHeight()
    {
        Log.d("GetBannerHeight");
        return LAdsAPI.GetBannerHeight();
    }

    public static void HideBanner() => LAdsAPI.HideBanner();

    public static bool HasBannerShow() => LAdsAPI.HasBannerShow();

    public static bool hasAdType(PushType type) => true;

    public static bool canPlayToday(int pos, PushType type) => LAdsAPI.canPlayToday(pos, (AdType)type);

    /// <summary>
    /// Asks for position 0, since the caller gives none. The callback runs before this method
    /// returns, as it does in checkIsScreenAdReady.
    /// </summary>
    public static void checkIsVideoReady(Action<bool> callback) => callback(LAdsAPI.hasReadyAd(0, AdType.Video));

    public static void checkIsScreenAdReady(int position, Action<bool> callback) => callback(LAdsAPI.hasReadyAd(position, AdType.AD));

    public static bool checkCanDisplayVideoEnter(int position) => LAdsAPI.checkCanShowEnter(AdType.Video, position);

    public static List<int> getVideoDisplayPosInfo()
    {
        EngineLog.Info("由于该方法在不同平台的实现不一样，请改用checkCanDisplayVideoEnter方法调用");
        var positions = LAdsAPI.getDisplayPosInfo(AdType.Video);
        // Empty text gives an empty list and is not parsed, as JsonNode.Parse would throw on it.
        // Elements for which AsInt yields null are dropped by OfType, so the list can be shorter
        // than the array.
        return positions.Length == 0 ? [] : [.. JsonNode.Parse(positions)!.AsArray().Select(position => position.AsInt()).OfType<int>()];
    }

    public static void SetIsVIP(bool isVIP) => LAdsAPI.VIP = isVIP;

    /// <summary>Sizes are in screen pixels.</summary>
    public static void ShowNativeHorizontalCenter(int position, int yOfBottom, int sizeOfHeight, Action<bool>? _callback, string bgColor) =>
        ShowNative(position, -1, yOfBottom, sizeOfHeight, _callback, bgColor);

    /// <summary>
    /// Answers false before returning, so a caller waiting for the result can go on.
    /// ShowNativeHorizontalCenter ends here too, with -1 for xOfLeft.
    /// </summary>
    public static void ShowNative(int position, int xOfLeft, int yOfBottom, int sizeOfHeight, Action<bool>? _callback, string bgColor) =>
        _callback?.Invoke(false);

    public static void ShowNative2(int position, int xOfLeft, int yOfBottom, int sizeOfHeight, Action<bool>? _callback, string bgColor) { }

    public static void HideNative() { }

    /// <summary>
    /// The callback gets null, not an empty list, and gets it before this method returns, so
    /// handlers must check for null.
    /// </summary>
    public static void GetGamePromotionData(bool isOnlyForOne, int positioin, Action<List<GameShowData>?>? _onGotDatas)
    {
        EngineLog.Info("GetGamePromotionData");
        _onGotDatas?.Invoke(null);
    }

    public static void SendGamePromotionLog(int position, int adId) { }

    /// <summary>
    /// The clickEvt that GameShowData.Parse sets on each entry ends here.
    /// </summary>
    public static void CallPushEvent(GameShowData item, int position) { }

    static void InitAdverts() => LAdsAPI.InitSDK();

    /// <summary>
    /// Wraps the game's callback for the module; a null callback is allowed and the answer is then
    /// dropped. The type comes from the sign of the position alone: -1 played gives (true, Video,
    /// 成功, 0), while 3 not played gives (false, AD, 未知, 0).
    /// </summary>
    static Action<bool> Answer(int position, Action<bool, PushType, AdPlayResultCode, int>? resultCB) =>
        played => resultCB?.Invoke(played, position < 0 ? PushType.Video : PushType.AD, played ? AdPlayResultCode.成功 : AdPlayResultCode.未知, 0);
}
