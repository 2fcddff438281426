namespace Scamper.Game.Ads;

/// <summary>The facade of the advert module. A position of 0 or more asks for an interstitial, a negative one for a rewarded video.</summary>
public static class LAdsAPI
{
    const string VipKey = "__ad_vip__", FirstDayKey = "firstEnterGameTime";

    /// <summary>The master switch: while it is set, every operation refuses.</summary>
    public static bool closeAds;

    // The server's time, and the real time at which it was taken; -1 before that.
    static DateTime EnterGameTime;
    static double TimeSinceGetAdConfig = -1;

    /// <summary>A VIP gets no interstitials.</summary>
    public static bool VIP
    {
        internal get => Settings.GetInt(VipKey) == 1;
        set => Settings.SetInt(VipKey, value ? 1 : 0);
    }

    /// <summary>The module's clock. Once it has the server's time, changing the device's clock no longer starts a new day.</summary>
    public static DateTime Now
    {
        get => TimeSinceGetAdConfig < 0 ? Clock.Now : EnterGameTime.AddSeconds(Clock.Real - TimeSinceGetAdConfig);
        set
        {
            EnterGameTime = value;
            TimeSinceGetAdConfig = Clock.Real;
        }
    }

    /// <summary>The day of the first start.</summary>
    public static DateTime FirstInitTime
    {
        get => DateTime.TryParse(Settings.GetText(FirstDayKey), out var day) ? day : Clock.Now;
        set => Settings.SetText(FirstDayKey, $"{value:yyyy-MM-dd}");
    }

    static IPlat Plat => PlatManager.CurrentPlat;

    public static void InitSDK()
    {
        EngineLog.Info("Init Ads Module");
        if (closeAds) return;
        if (!Settings.Has(FirstDayKey)) FirstInitTime = Now;
        Handler.Check();
        // The callers hear of a play result before the loaders book it.
        LoadEvents.PlayResultEvent += __InternalHelper.OnPlayResult;
        if (!Device.IsEditor)
        {
            Plat.setEventObjName(new SceneObject("__dynamic_event__").Add<LoadEvents>().Owner.Name);
            AdHelper.Instance.LoadADConfig();
        }
        ADChargeCallback.newInstance();
    }

    /// <param name="callback">Told whether the advert was played; a refusal tells it false at once.</param>
    public static AdStatus ShowAd(int position, Action<bool>? callback)
    {
        if (closeAds) return AdStatus.ERROR;
        if (!Device.IsEditor) return __InternalHelper.showAd(position, position < 0 ? AdType.Video : AdType.AD, false, "", callback);
        callback?.Invoke(true);
        return AdStatus.READY;
    }

    /// <summary>The request stays until <see cref="HideBanner"/>: a banner that loads later is shown then.</summary>
    public static AdStatus ShowBanner(int position, string bgColor_argb, bool bottom, Action<bool>? callback)
    {
        LogHelper.logI($"ShowBanner: {bottom}, {bgColor_argb}");
        if (closeAds) return AdStatus.ERROR;
        BannerController.request(position, bgColor_argb, bottom, callback);
        return __InternalHelper.showAd(position, AdType.Banner, bottom, bgColor_argb, callback);
    }

    public static void HideBanner()
    {
        if (closeAds) return;
        BannerController.cancelReplaceLogic();
        Plat.HideBanner();
    }

    public static AdStatus ShowFloatIcon(int position, string offsetX, string offsetY, Action<bool>? callback)
    {
        LogHelper.logI($"ShowFloatIcon: {offsetX}, {offsetY}");
        return closeAds ? AdStatus.ERROR : __InternalHelper.showAd(position, AdType.FloatIcon, offsetX, offsetY, callback);
    }

    public static void CloseFloatIcon()
    {
        if (!closeAds) Plat.CloseFloatIcon();
    }

    /// <summary>In screen pixels.</summary>
    public static int GetBannerHeight() => closeAds ? 0 : Plat.GetBannerHeight();

    public static bool HasBannerShow() => !closeAds && Plat.IsBannerShown();

    public static bool hasReadyAd(int position, AdType poolType) => !closeAds && (Device.IsEditor || AdPositions.getNextPlayAd(position, poolType) is not null);

    public static bool canPlayToday(int pos, AdType type) => !closeAds && (Device.IsEditor || PushDataManager.checkCanPlayToday(pos, type));

    /// <summary>The positions that show an entry, as a JSON list.</summary>
    public static string getDisplayPosInfo(AdType type) => closeAds ? "" : AdPositions.getDisplayPosInfo(type);

    /// <summary>Whether a button that plays an advert may be shown for a position.</summary>
    public static bool checkCanShowEnter(AdType type, int pos) => canPlayToday(pos, type) && (Device.IsEditor || AdPositions.checkCanShowAdEnter(type, pos));

    /// <summary>Plays a video for the Java charge dialog, and tells it the result.</summary>
    public static void ShowChargeVideo()
    {
        if (closeAds) return;
        __InternalHelper.showAd(-1, AdType.Video, false, "", static played =>
        {
            var method = played ? "showSuccess" : "showError";
            LogHelper.logI("ShowChargeVideo " + method);
            JavaBridge.GetClass("com.vntr.adcharage.ui.ShowInfoDialog")?.Call(method);
        });
    }

    [GameStart]
    internal static void Reset()
    {
        closeAds = false;
        TimeSinceGetAdConfig = -1;
    }
}
