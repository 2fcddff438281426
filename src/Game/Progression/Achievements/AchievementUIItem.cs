using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>A row of the achievement list.</summary>
public sealed class AchievementUIItem : Component
{
    public Label textDescribe = null!, textRewardScore = null!, textProgress = null!, textNotComplete = null!;
    public SceneObject objComplete = null!;

    /// <summary>The bar that holds the progress text.</summary>
    public Slider progressBar = null!;

    public Image icon = null!;

    public void Refresh(AchievementAttr row)
    {
        var type = (AchievementType)row.type;
        textDescribe.Text = row.describe;
        textRewardScore.Text = row.achievementScore.ToString();
        var kind = AchievementKind.Of(type);
        if (kind is not null) ImageUtil.SetSprite(icon, kind.Sprite);
        objComplete.Active = row.isComplete;
        textNotComplete.Owner.Active = !row.isComplete && kind is { IsTotal: false };
        progressBar.Owner.Active = !row.isComplete && kind is { IsTotal: true };
        var progress = AchievementManager.instance!.GetAchievementProgress(type);
        textProgress.Text = $"{progress}/{row.requireCount}";
        progressBar.Max = row.requireCount;
        progressBar.Value = progress;
    }
}
