using System.Text.Json.Nodes;
using Scamper.Game.App;
using Scamper.Game.Platform;

namespace Scamper.Game.Ads;

/// <summary>Holds the cross-promotion list of iOS and downloads its pictures. No device gets a list; the editor has a test list.</summary>
public sealed class PromotionManager : Component
{
    /// <summary>The tries for each picture.</summary>
    const int ERROR_COUNT = 3;

    const int TestEntries = 2, GamesBeforePromotion = 2, PlaceholderWidth = 32;

    public static PromotionManager? instance;

    /// <summary>The editor's list: a JSON array of entries.</summary>
    public DataFile? testData;

    bool isLoadData;

    public List<PromotionDataVO> data { get; private set; } = [];

    public bool CheckIsPromotion() => RunStart.GetEnterGameCount() > GamesBeforePromotion;

    public void Initialize()
    {
        if (!SDKManager.IsIos || !CheckIsPromotion() || isLoadData) return;
        isLoadData = true;
        if (Device.IsEditor) LoadDataCallback2(testData?.Text ?? "");
        else KRVSDK.GetGamePromotionData(false, 1, LoadDataCallback);
    }

    /// <summary>Without a list, a later <see cref="Initialize"/> may ask again.</summary>
    public void LoadDataCallback(List<GameShowData>? list)
    {
        isLoadData = list is not null;
        Log.d(list is { Count: > 0 } ? $"Initilize All! _list.Count = {list.Count}" : "wrong");
        if (list is not { Count: > 0 }) return;
        data = list.ConvertAll(entry => new PromotionDataVO(entry));
        this.StartRoutine(DownImg());
    }

    /// <summary>Takes at most two entries of a test list, chosen at random.</summary>
    public void LoadDataCallback2(string dataStr)
    {
        var entries = Parse(dataStr);
        while (entries.Count > TestEntries) entries.RemoveAt(Dice.Range(0, entries.Count));
        if (entries.Count == 0) Log.d("内推数据为空");
        else LoadDataCallback(entries);
    }

    /// <summary>The entries of a JSON array that can be read.</summary>
    public static List<GameShowData> Parse(string list)
    {
        var array = JsonExtension.ParseObject($$"""{"list":{{list}}}""").optArray("list") ?? [];
        return [.. array.Select(entry => GameShowData.Parse(entry as JsonObject)).OfType<GameShowData>()];
    }

    /// <summary>A random entry that has the pictures for such a button, or null.</summary>
    public PromotionDataVO? GetPromontion(PromotionType type, bool hasDetail)
    {
        var fitting = data.FindAll(entry => entry.isDone && entry.PictureFor(type) is not null && (!hasDetail || entry.imgTexture is not null));
        return fitting.Count == 0 ? null : Dice.Pick(fitting);
    }

    public void OpenUrl(PromotionPos pos, PromotionDataVO? vo)
    {
        if (vo is null) return;
        Log.d($"内推打开{vo.download_link}{pos}{vo.id}");
        vo.clickEvent?.Invoke((int)pos);
    }

    /// <summary>Downloads one entry's pictures, and calls back after each that has come.</summary>
    public void StartDownImg(PromotionDataVO tempData, Action? call) => this.StartRoutine(DownImgLater(tempData, call));

    protected override void OnCreated() => instance = this;

    IEnumerator<Wait> DownImg()
    {
        foreach (var entry in data) yield return Wait.For(this.StartRoutine(DownImgLater(entry, null)));
    }

    static IEnumerator<Wait> DownImgLater(PromotionDataVO entry, Action? call)
    {
        (string Address, string Line, Action<Picture> Keep)[] pictures =
        [
            (entry.icon, "获取到贴图：", picture => entry.iconTexture = picture),
            (entry.banner, "获取到banner", picture => entry.bannerTexture = picture),
            (entry.img, "获取到img", picture => entry.imgTexture = picture),
        ];
        foreach (var (address, line, keep) in pictures)
            for (var tries = 0; tries < ERROR_COUNT; tries++)
            {
                var download = Download.Get(address);
                yield return Wait.Until(() => download.Done);
                if (download.Error is not null) Log.d($" error {download.Error} {address}");
                else if (Picture.FromBytes(download.Bytes) is { Width: > PlaceholderWidth } picture)
                {
                    Log.d(line + address);
                    keep(picture);
                    call?.Invoke();
                    break;
                }
            }
        entry.isDone = true;
    }
}
