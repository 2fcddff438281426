using Scamper.Game.Activities;
using Scamper.Game.Ads;
using Scamper.Game.Bridge;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.App;

/// <summary>The one way from the menus into a run or a match.</summary>
public static class RunStart
{
    const string EnterCountKey = "ENTERGAMECOUNT_";

    /// <summary>Makes a run ready, and clears the screen for it. False, and no change, while another run is on.</summary>
    public static bool Prepare()
    {
        if (!RunState.MakeReady()) return false;
        AdGate.AllowInterstitial();
        BannerUIShow.instance.HideBanner();
        Panels.HideAll();
        return true;
    }

    /// <summary>Writes who runs, and with what, into the game-data slots.</summary>
    public static void SaveGameData(int roleId)
    {
        var role = RoleManager.instance!.GetRoleAttrsByItemID(roleId)!;
        GameDataManager.setVal(G_DataType.Role_Id, role.itemId);
        GameDataManager.setVal(G_DataType.Health_Max, role.Iitem.Level);
        GameDataManager.setVal(G_DataType.Pet_ID, PetManager.instance!.cur_PetId);
        GameDataManager.setVal(G_DataType.Snow_Board_Index, ShoesManager.instance!.cur_ShoesId);
        WinterPartyManager.instance?.InitStartGame();
    }

    public static void SaveEnterGameCount() => PlayerUtils.Save(EnterCountKey, GetEnterGameCount() + 1);

    /// <summary>How many runs the player has started.</summary>
    public static int GetEnterGameCount() => PlayerUtils.GetInt(EnterCountKey, 0);

    /// <summary>Lays the road of the run that has been made ready, and plays its intro. A match has none: its HUD gives the signal to begin.</summary>
    /// <param name="playIntro">Plays the intro from its first scene on.</param>
    public static void Go(GAME_TYPE type, Action playIntro)
    {
        var run = MobbleUIManager.Run;
        run.StartGame1(type);
        if (type == GAME_TYPE.WorldCup) ShowRoad();
        else if (run.IsShowStartScene()) playIntro();
        else BeginWithoutIntro();
    }

    static void BeginWithoutIntro()
    {
        RunState.Begin();
        ShowRoad();
        MusicManager.self!.PlayBackgroundMusic();
        GameUI.Show();
    }

    /// <summary>Turns the view from the menus' room to the road.</summary>
    static void ShowRoad()
    {
        DemoSceneManager.Instance.IsShowUICamera(false);
        DataController.instance!.ShowMainCamera(true);
    }
}
