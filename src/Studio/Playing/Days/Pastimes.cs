using Scamper.Game.Activities;
using Scamper.Game.App;
using Scamper.Game.Progression;

namespace Scamper.Studio.Playing;

/// <summary>Smashes an egg with each of the day's free hammers.</summary>
public sealed class SmashingEggs : Habit
{
    public override string Source => "eggs";

    public override void InMenu(Round round)
    {
        if (!EggDay.HasGift) return;
        round.Press(nameof(MenuActivities.OnClickEggBtn));
        while (Owned(ItemID.Hammer) > 0 && !EggDay.IsUsedUp) round.Smash(isLeft: false);
    }
}

/// <summary>Makes every visit that is free, and spends all cans and fertiliser on the tree.</summary>
public sealed class Gardening : Habit
{
    public override string Source => "tree";

    public override void InHub(Round round)
    {
        if (PlantingTreePanel.instance?.visits.coolDown.SecondsLeft() > 0) return;
        round.Press(nameof(HubEntries.OnClickPlantingTreeBtn)).ToTree().Visit();
        while (true)
            if (PlantingTreePanel.instance!.tree.IsGrown) round.ShakeBare();
            else if (Owned(ItemID.Water) > 0) round.Water();
            else if (Owned(ItemID.Fertilize) > 0) round.Fertilise();
            else return;
    }
}
