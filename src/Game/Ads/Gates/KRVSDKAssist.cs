using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Ads;

/// <summary>The Android gate for adverts. It tells the player why a video failed, and calls back only on success.</summary>
public static class KRVSDKAssist
{
    /// <summary>Whether a video button may be shown for a negative position. Any other position is always open.</summary>
    public static bool isAdsOpen(int AdsPos) => AdsPos < 0 ? KRVSDK.checkCanDisplayVideoEnter(AdsPos) : KRVSDK.hasAdType(PushType.Video);

    public static bool isCanShowAdEnter(int position) => isAdsOpen(position);

    /// <summary>Plays a video, or an interstitial for a position of 0 or more, and grants the item unless its id or count is 0.</summary>
    public static void AndroidPlayVideo(int pos, int itemId, int itemCount, CallBack_Void_B? callBack) =>
        AdGate.Play(pos, itemId, itemCount, (played, type, code) =>
        {
            if (played) callBack?.Invoke(true);
            else if (type == PushType.Video) Panels.Tip(AdGate.TipFor(code));
        });
}
