using Scamper.Game.UIKit;

namespace Scamper.Game.Ads;

/// <summary>The full-screen pages of promoted apps that iOS shows after loading.</summary>
public sealed class PanelBannerPush : PushStrip
{
    Action? CloseCallBack;

    protected override bool StopsUnderFinger => true;

    /// <summary>Opens the panel, if any banner may still be shown today.</summary>
    public static void ShowDue(Action? closed)
    {
        if (PushMgr.instance?.TakeBannersForToday() is not { Count: > 0 } banners) return;
        Log.d("展示banner内推的UI！");
        Panels.Open<PanelBannerPush>(UIPanelNames.PanelBannerPushUI)?.Init(banners, closed);
    }

    public void Init(List<InnerPushCombine> list, Action? CloseCall)
    {
        (InnerPushCombinelist, CloseCallBack) = (list, CloseCall);
        SetScroller();
    }

    public void OnClose()
    {
        Panels.Close(UIPanelNames.PanelBannerPushUI);
        CloseCallBack?.Invoke();
    }

    protected override void OnStarted() => mScrollRect.DragEnded += () => Log.d($"Stopped dragging {Owner.Name}!");
}
