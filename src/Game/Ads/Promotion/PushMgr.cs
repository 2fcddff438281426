using Scamper.Game.Platform;

namespace Scamper.Game.Ads;

/// <summary>An entry of the push list with its pictures: the icon or the banner's background, and the banner's foreground.</summary>
public sealed class InnerPushCombine(LInnerPushModel content)
{
    public readonly LInnerPushModel pushContent = content;
    public Picture? iconTexture, jumpIconTexutur;
}

/// <summary>Fetches the maker's list of other apps on iOS, and keeps the entries whose picture has come.</summary>
public sealed class PushMgr : Component
{
    const string CountKey = "PanelBannerPushNum", DayKey = "PanelBannerPushTime";

    public static PushMgr? instance;

    public readonly List<InnerPushCombine> pushList = [];

    public List<LInnerPushModel>? iconPushList { get; private set; } = [];
    public List<LInnerPushModel>? bannerPushList { get; private set; } = [];

    public void ActionListLInnerPushModel(List<LInnerPushModel>? icons, List<LInnerPushModel>? banners)
    {
        Log.d($"进入ActionListLInnerPushModel\nLInnerPushModel1: {icons?.Count.ToString() ?? "null"}\nLInnerPushModel2: {banners?.Count.ToString() ?? "null"}");
        (iconPushList, bannerPushList) = (icons, banners);
        foreach (var model in (icons ?? []).Concat(banners ?? [])) this.StartRoutine(DownloadPictures(model));
    }

    /// <summary>The banners that may still be shown today. Taking any counts as one of today's displays.</summary>
    public List<InnerPushCombine> TakeBannersForToday()
    {
        var banners = pushList.FindAll(push => push.pushContent.mType == LInnerPushType.Banner);
        if (banners.Count == 0) Log.d("======>ShowPush: bannerList count 0");
        if (!DateTime.TryParse(Settings.GetText(DayKey), out var checkedAt) || checkedAt.Date != Clock.Now.Date)
        {
            Settings.SetText(DayKey, $"{Clock.Now:yyyy-MM-dd HH:mm:ss}");
            ResetBannerPustNum();
        }
        var number = Settings.GetInt(CountKey, 1);
        banners.RemoveAll(push => push.pushContent.dayPushTimes < number);
        if (banners.Count > 0) Settings.SetInt(CountKey, number + 1);
        return banners;
    }

    public void ResetBannerPustNum()
    {
        Log.d("重置今天的内推计数panelBannerPushNum");
        Settings.SetInt(CountKey, 1);
    }

    protected override void OnCreated() => instance = this;

    protected override void OnStarted()
    {
        if (Device.IsEditor) TestHelper.setTestConfig(new() { appId = 100001, channelId = "8000000" });
        if (!SDKManager.IsIos) return;
        Log.d("执行getInnerPushConfig方法！");
        LInnerPushAPI.getInnerPushConfig(ActionListLInnerPushModel);
    }

    protected override void OnDestroyed()
    {
        pushList.Clear();
        Content.ReleaseUnused();
    }

    /// <summary>An entry whose first picture fails stays out of the list.</summary>
    IEnumerator<Wait> DownloadPictures(LInnerPushModel model)
    {
        if (model.imgUrl.Length == 0) yield break;
        var download = Download.Get(model.imgUrl);
        yield return Wait.Until(() => download.Done);
        if (PictureOf(download) is not { } picture) yield break;
        var push = new InnerPushCombine(model) { iconTexture = picture };
        pushList.Add(push);
        if (model.mType != LInnerPushType.Banner || model.jumpImgUrl.Length == 0) yield break;
        download = Download.Get(model.jumpImgUrl);
        yield return Wait.Until(() => download.Done);
        push.jumpIconTexutur = PictureOf(download);
    }

    static Picture? PictureOf(Download download) => download.Error is null ? Picture.FromBytes(download.Bytes) : null;
}
