namespace Scamper.Game.Ads;

/// <summary>Decides which adverts a display position may show.</summary>
static class AdPositions
{
    /// <summary>The unit that would play next. An interstitial position plays once more than its limit.</summary>
    public static AdDetail? getNextPlayAd(int position, AdType pool)
    {
        if (pool != AdType.AD) return LoaderManager.getReadyAd(pool);
        var rules = PushDataManager.findConvertParam(position);
        var plays = AdHelper.Instance.GetAdPlayedTimesToDayAtPosition(position);
        if (plays <= rules?.maxPlayTimeOneDay) return LoaderManager.getReadyAd(pool);
        LogHelper.logI(rules is null ? NoRules(position) : $"位置{position} 今日播放次数已超过上限{plays} / {rules.maxPlayTimeOneDay}， 不播放插屏");
        return null;
    }

    public static string NoRules(int position) => $"位置{position} 没有配置高级选项， 不播放插屏";

    /// <summary>The pool's positions as a JSON list, all made negative as those of videos are.</summary>
    public static string getDisplayPosInfo(AdType type) => $"[{string.Join(',', Listed(type).Select(position => position > 0 ? -position : position))}]";

    /// <summary>Positions are compared as the configuration writes them.</summary>
    public static bool checkCanShowAdEnter(AdType type, int pos) => PushDataManager.getPosStr(type) switch
    {
        "" or "all" => true,
        "none" => false,
        _ => Listed(type).Contains(pos),
    };

    static IEnumerable<int> Listed(AdType type) => PushDataManager.getPosStr(type).Split(',').Select(piece => NumberText.ToInt(piece));
}
