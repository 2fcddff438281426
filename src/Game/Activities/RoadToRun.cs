using Scamper.Game.App;
using Scamper.Game.Online;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.Activities;

/// <summary>The way from an activity to the hub, for a player who goes running for its collectibles.</summary>
static class RoadToRun
{
    public static void Take()
    {
        Panels.Click(MainUI.Page, "无尽模式按钮");
        Panels.Hide(UIPanelNames.MAINUI);
        CompetitionUI.Is_JoinCompetition = false;
        ChallengeManager.instance!.m_ChallengeType = ChallengeType.无;
        var roles = RoleManager.instance!;
        if (roles.Current?.isGet() != true) roles.cur_RoleId = RoleManager.FirstRole;
        if (MainUI.instance is not { } menu) return;
        menu.RefreshModel();
        RoleUI.Show(-1);
    }
}
