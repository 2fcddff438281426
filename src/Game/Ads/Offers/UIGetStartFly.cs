using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.Ads;

/// <summary>Offers the start flight for a video. The run is paused meanwhile.</summary>
public sealed class UIGetStartFly : IptvPanel
{
    const string AfterTutorialKey = "zhiyouyicikaichangfeix";

    public static UIGetStartFly? instance;

    public SceneObject tutorial = null!;

    Action? callback;

    /// <param name="ac">Runs only after the video has been watched.</param>
    public static void Show(Action? ac)
    {
        Master.gameState = GameState.Pause;
        if (Panels.Open<UIGetStartFly>(UIPanelNames.UIGetStartFly, 1800) is not { } panel) return;
        panel.callback = ac;
        panel.Refresh();
    }

    /// <summary>The offer at the end of the tutorial run, which a device gets once.</summary>
    public static void ShowAfterTutorial()
    {
        if (!KRVSDKAssist.isCanShowAdEnter(VideoPos.StartFlight) || PlayerUtils.GetInt(AfterTutorialKey, 0) != 0) return;
        PlayerUtils.Save(AfterTutorialKey, 1);
        Show(PropManager.instance!.OnStartFly);
    }

    public void Refresh()
    {
        if (!GameUI.is_Guide) tutorial.Active = VideoHints.IsFirstTime("pushGetStartFly");
    }

    public void OnclickGetStartFly() => KRVSDKAssist.AndroidPlayVideo(VideoPos.StartFlight, 0, 0, _ =>
    {
        OnClose();
        callback?.Invoke();
        Panels.Tip("恭喜获得开局飞行");
    });

    public void OnClose()
    {
        Panels.Hide(UIPanelNames.UIGetStartFly);
        Master.gameState = GameState.Running;
    }

    protected override void OnCreated() => instance = this;
}
