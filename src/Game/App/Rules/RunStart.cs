using Scamper.Game.Ads;
using Scamper.Game.Bridge;
using Scamper.Game.UIKit;

namespace Scamper.Game.App;

/// <summary>The one way from the menus into a run or a match.</summary>
public static class RunStart
{
    /// <summary>Makes a run ready, and clears the screen for it. False, and no change, while another run is on.</summary>
    public static bool Prepare()
    {
        if (!RunState.MakeReady()) return false;
        BannerUIShow.instance.HideBanner();
        Panels.HideAll();
        return true;
    }

    /// <summary>Lays the road of the run that has been made ready, and plays its intro.</summary>
    /// <param name="playIntro">Plays the intro from its first scene on.</param>
    public static void Go(GAME_TYPE type, Action playIntro)
    {
        var run = MobbleUIManager.Run;
        run.StartGame1(type);
        if (run.IsShowStartScene()) playIntro();
        else BeginWithoutIntro();
    }

    static void BeginWithoutIntro()
    {
        RunState.Begin();
        DemoSceneManager.Instance.IsShowUICamera(false);
        MusicManager.self!.PlayBackgroundMusic();
        DataController.instance!.ShowMainCamera(true);
        GameUI.Show();
    }
}
