using Scamper.Game.Activities;
using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.Progression;
using Scamper.Game.Runner;
using Scamper.Game.UIKit;

namespace Scamper.Game.Tools;

sealed class AppViews : IPanelViews
{
    public IEnumerable<PanelView> Views =>
    [
        new("LoadingUI", ShowLoading),
        new("LoadWaitUI", LoadWaitUI.Show),
        new("MainUI", () => MainUI.Show(true)) { Stage = ViewStage.Menu, Rest = 2 },
        new("MainUI-tip", ShowAgreementTip) { Stage = ViewStage.Menu, Phone = "ios" },
        new("MainUI-tv", () => MainUI.Show(true)) { Stage = ViewStage.Menu, Phone = "tv" },
        new("HelpUI", HelpUI.Show),
        new("HelpUI-tv", HelpUI.Show) { Phone = "tv" },
        new("AboutUI", AboutUI.Show),
        new("InputUI", InputUI.Show),
        new("CUUserPanel", CUUserPanel.Show) { Phone = "carrier" },
        new("IsAgreeTipUI", () => Panels.Show(UIPanelNames.ISAGREEITEM)),
        new("IsAgreeTipToyUI", ToyRewardUI.Show),
        new("GameUI", ShowBusyHud) { Stage = ViewStage.Run, Phone = "winter", Rest = 0.3f, IsInAction = true },
        new("PauseUI", () => Interrupt(GameState.Pause, PauseUI.Show)) { Stage = ViewStage.Run },
        new("GuideUI", () => GuideUI.Show(Gesture.up)) { Rest = 0.5f },
        new("GuideUI-left", () => GuideUI.Show(Gesture.left)) { Rest = 0.5f },
        new("GuideUI-press", () => GuideUI.Show(Gesture.Press)) { Rest = 0.5f },
        new("GuideUI-tv", () => GuideUI.Show(Gesture.up)) { Rest = 0.5f, Phone = "tv" },
        new("ResurrectionUI", () => ShowOffer(isLesson: false)) { Stage = ViewStage.Run },
        new("ResurrectionUI-lesson", () => ShowOffer(isLesson: true)) { Stage = ViewStage.Run },
        new("ResurrectionUIvivo", ShowVivoOffer) { Stage = ViewStage.Run },
        new("ResurrectionGiftPanel", ResurrenctionGiftPanel.Show),
        new("ClickResurrectionUI", ShowTapGame) { Phone = "carrier" },
        new("ResultUI", ShowResult) { Stage = ViewStage.Run, Rest = 2.5f },
    ];

    /// <summary>Stops the run as a pause or a death does, with figures worth showing, and opens a panel in the place of the HUD.</summary>
    internal static void Interrupt(GameState state, Action show)
    {
        var runner = PlayerControl.self!;
        if (runner.PlayCoin < 100)
        {
            runner.AddCoin(286);
            runner.Score = 12480;
            runner.Distance = 2486;
        }
        Master.gameState = state;
        Panels.Hide(UIPanelNames.GAMEUI);
        show();
    }

    static void ShowLoading()
    {
        Panels.Show(UIPanelNames.LOADINGUI);
        LoadingUI.instance!.m_Slider.ValueTo(0.6f, 0.2f);
    }

    static void ShowAgreementTip()
    {
        MainUI.Show(true);
        MainUI.instance!.OnClickChestBtn();
    }

    static void ShowBusyHud()
    {
        GameUI.Show();
        var hud = GameUI.instnce!;
        var props = PropManager.instance!;
        props.UseMagnet(true, false);
        props.UseShield(true, false);
        props.UseDoubleCoin(true, false);
        hud.props.PlayShieldAnim();
        hud.startFlight.objPushStartFly.Active = true;
        hud.pickups.PlayBoxAnim();
        hud.pickups.PlayBoxAnim();
    }

    internal static void ShowOffer(bool isLesson)
    {
        UIGuideManager.UI_IsGuide = isLesson;
        Interrupt(GameState.Die, () => Death.OfferRevive(false));
    }

    static void ShowVivoOffer() => Interrupt(GameState.Die, () =>
    {
        UIGuideManager.UI_IsGuide = false;
        Death.OfferRevive(false);
        Panels.Close(UIPanelNames.RESURRECTIONUI);
        var panel = Panels.Open<ResurrectionUI>(UIPanelNames.RESURRECTIONUIvivo)!;
        panel.Refresh();
        var hint = panel.hint;
        hint.objPetEgg.Active = false;
        hint.imgReward.Owner.Active = true;
        hint.objBackUp.Active = true;
        hint.imgReward.Picture = hint.m_RankSp;
        hint.onGotBeatOver("86%_1520");
    });

    static void ShowTapGame()
    {
        ClickResurrectionUI.Show();
        // The last tap of all would close the panel.
        var taps = Math.Min(DeadGiftBox.ShowDeadGiftBoxClickTimes(), DataController.instance!.ClickLimitCounts - 1);
        for (var tap = 0; tap < taps; tap++) ClickResurrectionUI.instance!.fillBtn();
    }

    static void ShowResult()
    {
        Panels.Close(UIPanelNames.RESULTUI);
        Dice.Seed(3);
        ItemManager.instance!.UpgradeItemTo(ItemID.Role1, 4);
        ItemDropMgr.LevelInit();
        for (var box = 0; box < 18; box++) ItemDropMgr.AddBox();
        Interrupt(GameState.Die, ResultUI.Show);
    }
}
