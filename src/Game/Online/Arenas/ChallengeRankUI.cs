using Scamper.Game.App;
using Scamper.Game.UIKit;

namespace Scamper.Game.Online;

/// <summary>An arena's list, with its three prizes, the count-down and the way into a run.</summary>
public sealed class ChallengeRankUI : IptvPanel
{
    public static ChallengeRankUI? instance;

    /// <summary>The prizes of the first three ranks.</summary>
    public List<ChallengeRewardShow> m_ChallengeReward = [];

    public Label textTitle = null!, textTimeCountDown = null!;
    public ListView m_ChallengeRankList = null!;

    /// <summary>The player's own row, which stays in view below the list.</summary>
    public ChallengeRankUIItem ownRow = null!;

    int shownTime = -1;

    static ChallengeManager Challenge => ChallengeManager.instance!;

    /// <summary>Asks first whether name and score may be shown; the answer "yes" calls <see cref="ShowIT"/>.</summary>
    public static void Show() => Panels.Show(UIPanelNames.ISAGREEITEM);

    public static void ShowIT()
    {
        var isCovered = Panels.IsOpen(UIPanelNames.CHALLENGEUI) && !Panels.IsTop(UIPanelNames.CHALLENGEUI);
        if (isCovered || Challenge.arenas.Find(Challenge.m_ChallengeType) is null) return;
        Panels.Open<ChallengeRankUI>(UIPanelNames.CHALLENGERANKUI)?.Refresh();
    }

    protected override void OnCreated() => instance = this;

    public void Refresh()
    {
        var arenas = Challenge.arenas;
        var entries = arenas.rankChallengeUsersInfo;
        textTitle.Text = $"{Challenge.m_ChallengeType}";
        foreach (var (place, slot) in m_ChallengeReward.Index()) slot.Show(Challenge.PrizeOf(Challenge.m_ChallengeType, place + 1));
        arenas.OnListShown();
        m_ChallengeRankList.Fill(entries.Count, (row, index) => row.Get<ChallengeRankUIItem>()!.Refresh(entries[index]));
        ownRow.Refresh(arenas.mChallengeUserInfo);
    }

    protected override void OnUpdate()
    {
        if (shownTime != Challenge.arenas.overTime)
        {
            shownTime = Challenge.arenas.overTime;
            textTimeCountDown.Text = Challenge.arenas.GetOverTime();
        }
    }

    public void OnClickStartChallenge()
    {
        Panels.Click("全民竞技场界面", "开始挑战按钮", $"{Challenge.m_ChallengeType}");
        Panels.Hide(UIPanelNames.CHALLENGERANKUI);
        ChallengeUI.Hide();
        MainUI.LeaveForHub();
    }

    public void OnClose() => Panels.ClickAndHide(UIPanelNames.CHALLENGERANKUI);
}
