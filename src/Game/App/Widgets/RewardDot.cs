using Scamper.Game.Activities;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.Store;

namespace Scamper.Game.App;

/// <summary>Where something can wait for the player to take it.</summary>
public enum RewardSource { Achievements, Mail, Eggs, Pets, Vip, MonthlyPack, Subscription }

/// <summary>Shows a red dot on a button while something can be taken behind it. It belongs on the panel's root, which is told when the panel
/// comes to the front.</summary>
public sealed class RewardDot : Component
{
    public SceneObject dot = null!;
    public RewardSource[] sources = [];

    public void GainFocus() => dot.Active = Array.Exists(sources, HasReward);

    static bool HasReward(RewardSource source) => source switch
    {
        RewardSource.Achievements => AchievementManager.instance!.WaitingRewards > 0,
        RewardSource.Mail => VantoroManager.instance.vantoroSDK.getUnReadMailNum() > 0,
        RewardSource.Eggs => EggDay.HasGift,
        RewardSource.Pets => PetManager.instance!.Rows.Any(pet => new PetCare(pet).IsWaiting),
        RewardSource.Vip => VipManager.instance.IsVip() && VipManager.instance.IsTodayCanGetDailyReward(),
        RewardSource.MonthlyPack => MonthGiftManager.MonthGiftStatus == MonthGiftStatusType.可领取,
        RewardSource.Subscription => IosSubscription.CanCollect,
        _ => false,
    };
}
