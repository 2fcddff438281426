namespace Scamper.Game.Progression;

/// <summary>The face of a pet card while the egg hatches. It counts the first stage down.</summary>
public sealed class PetEggFace : Component
{
    public Label textHatchAttr = null!;
    public SceneObject objStartHatchBtn = null!, objEndHatchBtn = null!;

    /// <summary>All that belongs to the first stage, and to the second.</summary>
    public SceneObject stageOne = null!, stageTwo = null!;

    public Slider m_HatchProgress = null!;
    public Label textHatchFirstTimeCount = null!, textOnekeyHatchPrice = null!;
    public MealBar meals = null!;

    PetCare care = null!;

    public void Refresh(PetCare pet)
    {
        var state = (care = pet).State;
        textHatchAttr.Text = PetTexts.GetPetAttrDescribe(pet.Pet, state, pet.Pet.Level);
        objStartHatchBtn.Active = state == HatchState.BoughtNotHatching;
        objEndHatchBtn.Active = state is HatchState.StageOneDone or HatchState.StageTwoDone;
        (stageOne.Active, stageTwo.Active) = (state == HatchState.HatchingStageOne, state == HatchState.HatchingStageTwo);
        if (stageOne.Active) ShowCountdown();
        if (stageTwo.Active) meals.Show(pet.Meals(PetFeedType.Hatch));
    }

    protected override void OnUpdate()
    {
        if (stageOne.Active && ShowCountdown() == TimeSpan.Zero) care.FinishStageOne();
    }

    TimeSpan ShowCountdown()
    {
        var left = care.Remaining;
        textHatchFirstTimeCount.Write($"{left.Minutes:00}:{left.Seconds:00}.{left.Milliseconds / 10:00}\"");
        textOnekeyHatchPrice.Write($"{care.OneKeyPrice}");
        m_HatchProgress.Value = left == TimeSpan.Zero ? 0 : (float)(left / care.StageLength);
        return left;
    }
}
