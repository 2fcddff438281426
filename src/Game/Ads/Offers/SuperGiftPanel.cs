using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Ads;

/// <summary>The daily super gift: three kinds of power-ups for a video. At its first opening it can be closed only after a countdown.</summary>
public sealed class SuperGiftPanel : IptvPanel
{
    const string DayKey = "SupergiftDateTime";

    public static SuperGiftPanel? instance;

    public CloseCountdown countDown = null!;
    public SceneObject btnClose = null!, iosVideoBtn = null!, androidVideoBtn = null!;

    /// <summary>The television's screen, and the film that it shows.</summary>
    public Widget tv = null!;

    public string videoName = "";

    /// <summary>How many of each power-up the video gives, and the diamonds that iOS adds.</summary>
    public int count = 3, iosDiamonds = 30;

    /// <summary>Only the day of the year is compared.</summary>
    public static bool IsTakenToday => Settings.GetInt(DayKey) == Clock.Now.DayOfYear;

    public static void MarkTaken() => Settings.SetInt(DayKey, Clock.Now.DayOfYear);

    public static void Show() => Panels.Open<SuperGiftPanel>(UIPanelNames.SUPERGIFTUI, 1000)?.Refresh();

    public void Refresh() => countDown.StartCountDown(btnClose);

    public void OnClickAndroidVideoBtn() => AdGate.Video(VideoPos.SuperGift, Grant);

    public void OnClickIosVideoBtn() => AdGate.Video(VideoPos.SuperGift, ItemID.Diamond, iosDiamonds, Grant);

    public void OnCloseClick() => Panels.Hide(UIPanelNames.SUPERGIFTUI);

    /// <summary>The back key waits for the close button.</summary>
    public void OnClose()
    {
        if (countDown.IsOver) OnCloseClick();
    }

    protected override void OnCreated()
    {
        instance = this;
        iosVideoBtn.Active = SDKManager.IsIos;
        androidVideoBtn.Active = !SDKManager.IsIos;
        if (videoName.Length > 0) Film.PlayOn(tv, videoName + ".mp4");
    }

    void Grant()
    {
        MarkTaken();
        OnCloseClick();
        foreach (var item in (ReadOnlySpan<ItemID>)[ItemID.StartFly, ItemID.Magnet, ItemID.Shield]) ItemManager.instance!.AddItem(item, count);
        Panels.Tip($"开场飞行X{count}\n安全帽X{count}\n吸铁石X{count}");
    }
}
