namespace Scamper.Game.Progression;

/// <summary>Shows a red dot on the way to the achievements while a reward pack can be collected. It belongs on the panel's root.</summary>
public sealed class RewardDot : Component
{
    public SceneObject dot = null!;

    public void GainFocus() => dot.Active = AchievementManager.instance!.WaitingRewards > 0;
}
