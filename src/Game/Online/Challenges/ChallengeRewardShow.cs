using Scamper.Game.UIKit;

namespace Scamper.Game.Online;

/// <summary>An item's picture with a count.</summary>
public sealed class ChallengeRewardShow : Component
{
    public Image imgReward = null!;
    public Label textCount = null!;

    /// <summary>Without a prize it keeps its look.</summary>
    public void Show((int ItemId, int Count)? prize)
    {
        if (prize is not var (itemId, count)) return;
        ImageUtil.SetIcon(imgReward, itemId);
        textCount.Text = $"x{count}";
    }
}
