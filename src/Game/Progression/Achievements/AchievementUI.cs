using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>The list of achievements, with a badge that counts the reward packs which can be collected.</summary>
public sealed class AchievementUI : IptvPanel
{
    public static AchievementUI? instance;

    public ListView list = null!;
    public SceneObject objTip = null!;
    public Label textNum = null!, textScore = null!;

    static AchievementManager Achievements => AchievementManager.instance!;

    public static void Show() => Panels.Open<AchievementUI>(UIPanelNames.ACHIEVEMENTUI)?.CheckTips();

    protected override void OnCreated()
    {
        instance = this;
        list.Fill(Achievements.AchievementCount, (row, position) => row.Get<AchievementUIItem>()!.Refresh(Achievements.GetAchievementAttr(position)));
    }

    public void CheckTips()
    {
        var waiting = Achievements.WaitingRewards;
        objTip.Active = waiting > 0;
        textNum.Text = waiting.ToString();
        textScore.Text = Achievements.m_AchievementData.achievementScore.ToString();
    }

    public void OnClickExchangeBtn() => Panels.ClickAnd(AchievementRewardUI.Show);

    public void OnClose() => Panels.ClickAndClose(UIPanelNames.ACHIEVEMENTUI);
}
