using Scamper.Game.Bridge;
using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.App;

/// <summary>The pause menu. Leaving the run from here pays nothing.</summary>
public sealed class PauseUI : IptvPanel
{
    public static PauseUI? instance;

    public Label textScore = null!, textGetCoin = null!, textDistance = null!;

    public static void Show()
    {
        Panels.ShowAbove(UIPanelNames.PAUSEUI, 500);
        instance!.Refresh();
    }

    protected override void OnCreated() => instance = this;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        SDKManager.Instance.sdkInstance.OnGamePause();
    }

    public void Refresh()
    {
        var run = MobbleUIManager.getInstance().mInf!;
        textScore.Text = $"{(int)run.GetGameScore()}";
        textGetCoin.Text = $"{run.GetPlayCoin()}";
        textDistance.Text = $"{(int)run.GetGameDistance()}米";
    }

    public void OnClickResume()
    {
        OnHide();
        GameUI.Resume();
    }

    public void OnClose() => OnClickResume();

    public void OnClickBackMenu()
    {
        OnHide();
        DataController.instance!.LeaveRunForMenu();
    }

    public void OnHide()
    {
        GameHelper.PlayClick();
        Panels.Hide(UIPanelNames.PAUSEUI);
    }
}
