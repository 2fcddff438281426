namespace Scamper.Game.Progression;

/// <summary>A row of the achievement list.</summary>
public sealed class AchievementUIItem : Component
{
    public Label textDescribe = null!, textRewardScore = null!, textProgress = null!, textNotComplete = null!;
    public SceneObject objComplete = null!;

    /// <summary>The bar that holds the progress text.</summary>
    public Slider progressBar = null!;

    /// <summary>The row's icon, and its picture for each type from 1 on.</summary>
    public Image icon = null!;
    public Picture[] icons = [];

    public void Refresh(AchievementAttr row)
    {
        var type = (AchievementType)row.type;
        textDescribe.Text = row.describe;
        textRewardScore.Text = row.achievementScore.ToString();
        icon.Picture = icons.ElementAtOrDefault(row.type - 1) ?? icon.Picture;
        objComplete.Active = row.isComplete;
        textNotComplete.Owner.Active = !row.isComplete && type is >= AchievementType.单局达到积分 and <= AchievementType.单局奔跑距离;
        progressBar.Owner.Active = !row.isComplete && type is >= AchievementType.进行游戏次数 and <= AchievementType.累计击败萨瑞克;
        var progress = AchievementManager.instance!.GetAchievementProgress(type);
        textProgress.Text = $"{progress}/{row.requireCount}";
        progressBar.Max = row.requireCount;
        progressBar.Value = progress;
    }
}
