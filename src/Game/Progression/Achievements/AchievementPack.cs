using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>A reward pack on the track of points: its contents, its threshold, and whether it can be or has been collected.</summary>
public sealed class AchievementPack : Component
{
    public SceneObject objHalo = null!, objGotRewardMark = null!;

    /// <summary>The segment of the track that leads to this pack.</summary>
    public Image objProgress = null!;

    public Label threshold = null!;
    public List<RewardItemUI> contents = [];

    public void Refresh(int pack)
    {
        var achievements = AchievementManager.instance!;
        objHalo.Active = achievements.CanCollect(pack);
        objGotRewardMark.Active = achievements.IsGotReward(pack);
        objProgress.Fill = achievements.RewardProgress(pack);
        threshold.Text = achievements.m_RewardNeedScore[pack].ToString();
        var entries = NumberText.Pairs(achievements.m_RewardStr[pack], fallback: -1);
        foreach (var (place, tile) in contents.Index())
        {
            tile.Owner.Active = place < entries.Length;
            if (tile.Owner.Active) tile.init(entries[place].Id, entries[place].Value, "{0}");
        }
    }
}
