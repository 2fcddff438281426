/*
 * Acts out three habits of the player in Career, each at its own moment: on the result screen, in
 * the menu or at the start of a run. Career calls the hooks, and the habits press the game's own
 * buttons. Coins gained in the menu or on the result screen are booked under the habit's Source.
 */
using Scamper.Game.Activities;
using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.Progression;

namespace Scamper.Studio.Playing;

/// <summary>Turns a card after every run.</summary>
public sealed class TurningCards : Habit
{
    public override string Source => "cards";

    public override void OnResult(Round round)
    {
        round.Press(nameof(CardEntry.OnClickCards)).Press(nameof(CardItemUI.OnClickCard));
        // Career closes the panels above the result screen once this returns, so the cards must
        // have finished by then.
        round.WaitFor("the other cards", () => CardUI.instance!.objCollectAllBtn.Active);
    }
}

/// <summary>Collects every reward pack that the achievement points have reached.</summary>
public sealed class CollectingPacks : Habit
{
    public override string Source => "reward packs";

    public override void InMenu(Round round)
    {
        var achievements = AchievementManager.instance!;
        // With nothing to collect, no panel is opened.
        if (achievements.WaitingRewards == 0) return;
        round.Press(nameof(MainUI.OnClickChestBtn)).Press(nameof(TreasureChestUI.OnClickAchievement)).Press(nameof(AchievementUI.OnClickExchangeBtn));
        foreach (var (number, pack) in AchievementRewardUI.instance!.packs.Index())
            if (achievements.CanCollect(number)) round.Press(pack.Owner.GetBelow<Button>()!);
    }
}

/// <summary>Uses the power-ups in stock at the start of a run.</summary>
public sealed class UsingPowerUps : Habit
{
    public override string Source => "power-ups";

    public override void InRun(Round round)
    {
        Use(ItemID.Shield, PropType.Shield, nameof(HudProps.OnClickShield));
        Use(ItemID.Magnet, PropType.Magnet, nameof(HudProps.OnClickMagnet));
        Use(ItemID.DoubleCoin, PropType.DoubleCoin, nameof(HudProps.OnClickDoubleCoin));

        void Use(ItemID item, PropType type, string operation)
        {
            // A power-up that is still working is not spent again.
            if (Owned(item) == 0 || PropManager.instance!.Remaining(type) > 0) return;
            // If the button can't be reached, the power-up stays in stock.
            if (Touchable.AllReachable().Find(each => (each as Button)?.Click?.Operation == operation) is { } button) round.Press(button);
        }
    }
}
