using Scamper.Game.App;
using Scamper.Game.Football;
using Scamper.Game.UIKit;

namespace Scamper.Game.Tools;

sealed class FootballViews : IPanelViews
{
    public IEnumerable<PanelView> Views =>
    [
        new("WorldCupUI", () => ShowBracket(0)),
        new("WorldCupUI-final", () => ShowBracket(2)),
        new("WorldCupUI-lost", () => ShowBracket(1, isLost: true)) { Stage = ViewStage.Menu },
        new("LoadingWCUI", () => At(2, LoadingWCUI.Show)) { Rest = 1.5f },
        new("WorldCupResultUI", () => ShowResult(0, 2)) { Stage = ViewStage.Menu },
        new("WorldCupResultUI-champion", () => ShowResult(2, 4)) { Stage = ViewStage.Menu },
        new("WorldCupResultUI-lost", () => ShowResult(1, 1)) { Stage = ViewStage.Menu },
        new("ResurrectionWorldCupUI", ResurrectionWorldCupUI.Show) { Stage = ViewStage.Menu },
        new("BuyWorldCupTicketUI", BuyWorldCupTicketUI.Show) { Stage = ViewStage.Menu },
        new("GameUI-match", ShowMatch) { Stage = ViewStage.Menu, Rest = 2.6f, IsInAction = true },
    ];

    static void At(int stage, Action show)
    {
        Tournament.Restart();
        Tournament.Enter();
        while (Tournament.Stage < stage) Tournament.Promote();
        show();
    }

    static void ShowBracket(int stage, bool isLost = false) => At(stage, () =>
    {
        if (isLost) Tournament.Lose();
        WorldCupUI.Show();
    });

    static void ShowResult(int stage, int goals)
    {
        var needed = stage + 2;
        ShowBracket(stage);
        Panels.Hide(UIPanelNames.WORLDCUPUI);
        WorldCupResultUI.Show(goals, needed);
    }

    static void ShowMatch()
    {
        if (GameUI.instnce.Alive()) GameUI.Show();
        else
        {
            FootballLessons.WorldCupTutorialEnd();
            KickOff.Start();
        }
        GameUI.instnce!.football.ShowGuideEnergyProgress(static () => { });
    }
}
