using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.UIKit;

namespace Scamper.Game.Ads;

/// <summary>Offers the start flight for a video. Its opener has paused the run; closing resumes it.</summary>
public sealed class UIGetStartFly : IptvPanel
{
    public static UIGetStartFly? instance;

    public SceneObject tutorial = null!;
    public List<SceneObject> CornerImage = [], videoFinger = [];

    Action? callback;

    /// <param name="ac">Runs only after the video has been watched.</param>
    public static void Show(Action? ac)
    {
        Panels.Show(UIPanelNames.UIGetStartFly, 1800);
        instance!.callback = ac;
        instance.Refresh();
    }

    public void Refresh()
    {
        VideoHints.Show(CornerImage, videoFinger);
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
