using Scamper.Game.App;
using Scamper.Game.Platform;
using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Game.Ads;

/// <summary>The iOS gate for adverts. Unlike <see cref="KRVSDKAssist"/> it also calls back after a failure.</summary>
public static class IosFreeVideoManager
{
    public static void PlayVideo(int pos, int itemId, int itemCount, CallBack_Void_B? callBack)
    {
        if (Device.IsEditor)
        {
            if (itemId > 0) ItemManager.instance!.AddItem(itemId, itemCount);
            callBack?.Invoke(true);
            return;
        }
        AdGate.Play(pos, itemId, itemCount, (played, type, code) =>
        {
            if (!played && type == PushType.Video) Explain(code);
            callBack?.Invoke(played);
        });
    }

    /// <summary>Says that a video has failed. The answer can come so late that a run is on.</summary>
    public static void ShowAlertUI()
    {
        if (!UnaskedPanels.MayOpen) Panels.Tip(AdGate.TipFor(AdPlayResultCode.未知));
        else if (PlayerUtils.GetInt(AlertDialogUI.RestartsKey, 0) > 1) Panels.Tip(AdGate.TipFor(AdPlayResultCode.上限));
        else AlertDialogUI.Show();
    }

    static void Explain(AdPlayResultCode code)
    {
        Log.d($"广告未正常播放： {code}");
        if (code == AdPlayResultCode.未知) ShowAlertUI();
        else Panels.Tip(code switch { AdPlayResultCode.无数据 => "视频未加载!", AdPlayResultCode.跳过 => "视频未观看完，获取奖励失败", _ => AdGate.TipFor(code) });
    }
}
