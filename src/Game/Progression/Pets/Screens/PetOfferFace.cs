using Scamper.Game.Store;

namespace Scamper.Game.Progression;

/// <summary>The face of a pet card while the pet is not owned: what it can do, its price, and the goal that earns it for free.</summary>
public sealed class PetOfferFace : Component
{
    public Label textDontGetAttr = null!, textGetPetPropgress = null!, textGetPetCondition = null!;

    /// <summary>Says how a pet is earned whose way has no progress to show.</summary>
    public Label textOtherWay = null!;

    public PayPriceHelper m_BuyPrice = null!;
    public SceneObject objGetPetCondition = null!;
    public Slider m_GetPetProgress = null!;

    public void Refresh(PetAttr pet)
    {
        textDontGetAttr.Text = PetTexts.GetPetAttrDescribe(pet, HatchState.NotBought, pet.Level);
        m_BuyPrice.SetPrice(pet.unlockPayconfigId, true);
        objGetPetCondition.Active = pet.HasGoal;
        textOtherWay.Text = pet.HasGoal ? "" : pet.achievementDescribe;
        if (!pet.HasGoal) return;
        var progress = AchievementManager.instance!.GetPetProgress((AchievementType)pet.achievementType);
        m_GetPetProgress.Value = Math.Clamp((float)progress / Math.Max(1, pet.achievementValue), 0, 1);
        textGetPetPropgress.Text = $"{progress}/{pet.achievementValue}";
        textGetPetCondition.Text = pet.achievementDescribe;
    }
}
