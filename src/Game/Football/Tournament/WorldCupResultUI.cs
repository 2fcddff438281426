using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.Football;

/// <summary>The end of a match, over the bracket. A win pays the stage's prize and promotes; a loss opens the revive window.</summary>
public sealed class WorldCupResultUI : IptvPanel
{
    public static WorldCupResultUI? instance;

    public SceneObject objWinUI = null!, objLoseUI = null!;

    /// <summary>What the win view shows after the final, and after the other stages.</summary>
    public SceneObject objChampion = null!, objPromoted = null!;

    public Label textScore = null!;
    public StagePrize prize = null!;
    public ReviveCountDown countDown = null!;

    public override bool IsCostlyToClose => true;

    public static void Show() => Panels.Open<WorldCupResultUI>(UIPanelNames.WORLDCUPRESULTUI, 1500);

    /// <summary>Opens the panel on the win view or the loss view of a match.</summary>
    public static void Show(int goals, int needed)
    {
        Show();
        instance!.ShowTheResultScore(goals, needed);
        if (goals < needed) instance.LoseResultUI();
        else instance.WinResultUI();
    }

    protected override void OnCreated() => instance = this;

    public void ShowTheResultScore(int shoot_in, int require_ball) => textScore.Text = $"目标进球数：{shoot_in} / {require_ball}";

    public void WinResultUI()
    {
        countDown.Pause();
        objWinUI.Active = true;
        objLoseUI.Active = false;
        var isFinal = Tournament.Stage == Tournament.Stages - 1;
        objChampion.Active = isFinal;
        objPromoted.Active = !isFinal;
        var (coins, diamonds) = prize.SetAward(Tournament.Stage);
        // The promotion comes first, so that no interruption lets a stage be won again after it has been paid.
        WorldCupUI.instance!.WinTheGame();
        if (coins > 0) ItemManager.instance!.AddItem(ItemID.Coin, coins);
        if (diamonds > 0) ItemManager.instance!.AddItem(ItemID.Diamond, diamonds);
    }

    public void LoseResultUI()
    {
        Tournament.Lose();
        objWinUI.Active = false;
        objLoseUI.Active = true;
        countDown.StartCountDown(Tournament.ReviveWindow, () =>
        {
            Tournament.Restart();
            CloseResBtn();
        });
    }

    public void OnClickBackMenu()
    {
        Panels.Click("世界杯结算界面", "胜利返回按钮");
        Leave();
    }

    /// <summary>The bracket goes on with the seconds that are left.</summary>
    public void CloseResBtn()
    {
        countDown.Pause();
        Leave();
        WorldCupUI.Show();
    }

    public void OnClose()
    {
        if (objWinUI.Active) OnClickBackMenu();
        else CloseResBtn();
    }

    public void OnClickResrrection()
    {
        countDown.Pause();
        KickOff.AcceptOffer();
    }

    static void Leave()
    {
        Panels.Hide(UIPanelNames.WORLDCUPRESULTUI);
        Panels.Hide(UIPanelNames.WORLDCUPUI);
        RoleUI.Show(-1);
    }
}
