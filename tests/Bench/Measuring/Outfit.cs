using Scamper.Game.Platform;
using Scamper.Game.Progression;

namespace Scamper.Bench;

/// <summary>The pet and the shoes that the measured runs take along, so that the figures hold for a player who has both.</summary>
static class Outfit
{
    /// <summary>Summons the last pet, whose grown form has the most parts, and gives the current role its pair. Call it before the run starts.</summary>
    public static void PutOn()
    {
        Summon(PetManager.instance!.Rows.Last());
        ItemManager.instance!.AddItem(RoleManager.instance!.Current!.shoesID, 1);
    }

    /// <summary>Hatches all pets. The last one runs along.</summary>
    public static void HatchAllPets()
    {
        foreach (var pet in PetManager.instance!.Rows) Summon(pet);
    }

    static void Summon(PetAttr pet)
    {
        pet.dealSuccess(DealReason.Unlock, 1);
        ItemManager.instance!.UpgradeItemTo(pet.itemId, pet.maxLevel);
        PetManager.instance!.cur_PetId = pet.itemId;
        PetManager.instance.SavePetHatchState(pet.itemId, HatchState.HatchConfirmed);
    }
}
