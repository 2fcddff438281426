using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>The reward packs that achievement points open, one after another.</summary>
public sealed class AchievementRewardUI : IptvPanel
{
    public static AchievementRewardUI? instance;

    public List<AchievementPack> packs = [];
    public Label textScore = null!;

    public static void Show() => Panels.Open<AchievementRewardUI>(UIPanelNames.ACHIEVEMENTREWARDUI)?.Refresh();

    protected override void OnCreated() => instance = this;

    public void Refresh()
    {
        textScore.Text = AchievementManager.instance!.m_AchievementData.achievementScore.ToString();
        foreach (var (number, pack) in packs.Index()) pack.Refresh(number);
    }

    public void OnClickGetReward(int pack)
    {
        GameHelper.PlayClick();
        AchievementManager.instance!.GetReward(pack);
        Refresh();
    }

    public void OnClose()
    {
        Panels.ClickAndClose(UIPanelNames.ACHIEVEMENTREWARDUI);
        AchievementUI.instance?.CheckTips();
    }
}
