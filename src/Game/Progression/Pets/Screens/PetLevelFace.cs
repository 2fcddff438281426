using Scamper.Game.Store;

namespace Scamper.Game.Progression;

/// <summary>The face of a pet card once the pet has hatched: its level, its next level, and whether it runs along.</summary>
public sealed class PetLevelFace : Component
{
    /// <summary>The group shown below the highest level, and the group shown at it.</summary>
    public SceneObject growing = null!, objMaxLevel = null!;

    public Label textCurLevelAttr = null!, textNextLevelAttr = null!, textMaxLevelAttr = null!;
    public MealBar meals = null!;
    public PayPriceHelper m_OneKeyUpgradePrice = null!;
    public SceneObject objEquipBtn = null!, objDontEquipBtn = null!;

    public void Refresh(PetCare care)
    {
        var pet = care.Pet;
        var state = care.State;
        growing.Active = state == HatchState.HatchConfirmed && !pet.IsAtMaxLevel;
        objMaxLevel.Active = !growing.Active;
        objDontEquipBtn.Active = PetManager.instance!.cur_PetId == pet.itemId;
        objEquipBtn.Active = !objDontEquipBtn.Active;
        textCurLevelAttr.Text = textMaxLevelAttr.Text = PetTexts.GetPetAttrDescribe(pet, state, pet.Level);
        if (!growing.Active) return;
        textNextLevelAttr.Text = PetTexts.GetPetAttrDescribe(pet, state, pet.Level + 1);
        meals.Show(care.Meals(PetFeedType.LevelUp));
        m_OneKeyUpgradePrice.SetPrice(pet.onekeyUpgradePayId, true);
    }
}
