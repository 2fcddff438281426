using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>Tells an iOS player that a video could not be played, and offers to end the game for another try.</summary>
public sealed class AlertDialogUI : IptvPanel
{
    public const string RestartsKey = "Play_Video_Times_In_One_Day";

    public static void Show() => Panels.ShowAbove(UIPanelNames.ALERTDIALOGUI, 1000);

    public void OnClickConfirm() => OnClose();

    public void OnClickExitBtn()
    {
        PlayerUtils.Save(RestartsKey, PlayerUtils.GetInt(RestartsKey, 0) + 1);
        if (SDKManager.IsIos) GameHelper.BridgeIOSSDK_ExitApp?.Invoke();
    }

    public void OnClose() => Panels.ClickAndHide(UIPanelNames.ALERTDIALOGUI);
}
