namespace Scamper.Game.Ads;

/// <summary>Keeps the latest banner request alive until it is cancelled, so that a banner that loads later is still shown.</summary>
public static class BannerController
{
    public static bool autoShowWhenLoaded = true;

    static (int Position, string BgColor, bool Bottom, Action<bool>? Callback)? wanted;

    public static bool isBannerShowRequest => wanted is not null;

    /// <summary>The banner unit that was shown last.</summary>
    public static AdDetail? mCurrentBannerItem { get; private set; }

    public static void request(int pos, string bgColor, bool bottom, Action<bool>? callback) => wanted = (pos, bgColor, bottom, callback);

    public static void doCheckReplace(AdDetail unit) => mCurrentBannerItem = unit;

    public static void onBannerLoaded()
    {
        if (autoShowWhenLoaded && wanted is var (position, colour, bottom, callback)) LAdsAPI.ShowBanner(position, colour, bottom, callback);
    }

    public static void cancelReplaceLogic() => wanted = null;

    [GameStart]
    internal static void Reset()
    {
        autoShowWhenLoaded = true;
        wanted = null;
        mCurrentBannerItem = null;
    }
}
