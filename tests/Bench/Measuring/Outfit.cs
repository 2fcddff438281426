using Scamper.Game.Platform;
using Scamper.Game.Progression;

namespace Scamper.Bench;

/// <summary>The pet and the shoes that the measured runs take along, so that the figures hold for a player who has both.</summary>
static class Outfit
{
    /// <summary>Summons the last pet, whose grown form has the most parts, and gives the current role its pair. Call it before the run starts.</summary>
    public static void PutOn()
    {
        var (pets, items) = (PetManager.instance!, ItemManager.instance!);
        var pet = pets.Rows.Last();
        pet.dealSuccess(DealReason.Unlock, 1);
        items.UpgradeItemTo(pet.itemId, pet.maxLevel);
        pets.SavePetHatchState(pets.cur_PetId = pet.itemId, HatchState.HatchConfirmed);
        items.AddItem(RoleManager.instance!.Current!.shoesID, 1);
    }
}
