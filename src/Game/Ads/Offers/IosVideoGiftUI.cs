using Scamper.Game.UIKit;

namespace Scamper.Game.Ads;

/// <summary>The iOS daily gift: diamonds for a video, once a day.</summary>
public sealed class IosVideoGiftUI : IptvPanel
{
    const string TakenKey = "IOSVIDEOGIFT_ISBUY";

    public int diamonds = 30;

    int m_FromPos;
    Action? taken;

    public static bool GetIsTodayBuy() => PlayerUtils.GetInt(TakenKey, 0) == 1;

    public static void SaveTodayIsBuy(bool taken) => PlayerUtils.Save(TakenKey, taken ? 1 : 0);

    /// <param name="pos">The position of the video.</param>
    public static void Show(int pos, Action? taken = null)
    {
        if (!GetIsTodayBuy() && Panels.OpenAbove<IosVideoGiftUI>(UIPanelNames.IOSVIDEOGIFTUI, 1000) is { } gift)
        {
            gift.m_FromPos = pos;
            gift.taken = taken;
        }
    }

    public void OnClickPlayVideoBtn()
    {
        Panels.Record("iOS视频礼包界面", "iOS视频按钮");
        IosFreeVideoManager.PlayVideo(m_FromPos, (int)ItemID.Diamond, diamonds, watched =>
        {
            if (!watched) return;
            SaveTodayIsBuy(true);
            OnClose();
            taken?.Invoke();
        });
    }

    public void OnClose() => Panels.Close(UIPanelNames.IOSVIDEOGIFTUI);
}
