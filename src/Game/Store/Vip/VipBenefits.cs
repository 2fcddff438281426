using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>Shows a VIP level's daily reward and its privileges. Slots and lines for which it has nothing are hidden.</summary>
public sealed class VipBenefits : Component
{
    public List<RewardItemUI> m_VipRewardItems = [];

    /// <summary>Each line's parent is what is hidden.</summary>
    public List<Label> m_VipPrivilages = [];

    /// <summary>The row of the player's level, or of the first one where he is no member.</summary>
    public static VipData? Offered => VipManager.instance.GetVipDataByLevel(Math.Max(1, VipManager.instance.m_VipLevel));

    public void UpdatePrivilage(VipData? level)
    {
        foreach (var (i, slot) in m_VipRewardItems.Index())
        {
            var reward = level?.GetDailyRewardData(i);
            slot.Owner.Active = reward is not null;
            if (reward is not null) slot.init(reward.itemID, reward.count, "X{0}");
        }
        foreach (var (i, line) in m_VipPrivilages.Index())
        {
            line.Text = level?.GetShowAttribute(i) ?? "";
            line.Owner.Parent!.Active = line.Text.Length > 0;
        }
    }
}
