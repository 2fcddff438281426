/*
 * Brings the pets on as far as they can go, then equips the best one. InHub presses the one
 * operation that NextStep names, and reads the pet's state afresh before asking again, until the
 * answer is null. A press must therefore change the state or use up food, or the loop would not
 * end.
 */
using Scamper.Game.Progression;

namespace Scamper.Studio.Playing;

/// <summary>Hatches every egg, feeds what food there is, and takes the strongest pet along.</summary>
public sealed class TendingPets : Habit
{
    public override string Source => "pets";

    public override int Order => 10;

    public override void InHub(Round round)
    {
        var pets = PetManager.instance!;
        // The lowest level comes first, and takes apples until it is at its highest level or they
        // run out.
        foreach (var pet in pets.Rows.OrderBy(pet => pet.Level))
            while (NextStep(new(pet)) is { } operation) round.PressOnCard(pet.itemId, operation);
        // Between equal levels the higher item id wins. If no pet has reached the level for
        // equipping, nothing changes.
        var best = pets.Rows.Where(pet => pet.isGet() && pet.Level >= PetManager.m_PetEquipLevel).MaxBy(pet => (pet.Level, pet.itemId));
        if (best is not null && best != pets.Current) round.PressOnCard(best.itemId, nameof(PetUIItem.OnClickEquipBtn));
    }

    /// <summary>
    /// A first stage with time left gives null, so the bot moves on instead of waiting.
    /// </summary>
    static string? NextStep(PetCare care) => care.State switch
    {
        HatchState.BoughtNotHatching => nameof(PetUIItem.OnClickStartHatch),
        HatchState.HatchingStageOne when care.Remaining == TimeSpan.Zero => nameof(PetUIItem.OnClickEndHatch),
        HatchState.StageOneDone or HatchState.StageTwoDone => nameof(PetUIItem.OnClickEndHatch),
        HatchState.HatchingStageTwo when Owned(ItemID.Honey) > 0 => nameof(PetUIItem.OnClickHatchSecondBtn),
        HatchState.HatchConfirmed when Owned(ItemID.Apple) > 0 && !care.Pet.IsAtMaxLevel => nameof(PetUIItem.OnClickUpgradeBtn),
        _ => null,
    };
}
