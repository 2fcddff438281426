using Scamper.Game.Ads;
using Scamper.Game.Platform;

namespace Scamper.Game.Progression;

/// <summary>The face of a pet card while the egg hatches. It counts the first stage down.</summary>
public sealed class PetEggFace : Component
{
    public Label textHatchAttr = null!;
    public SceneObject objStartHatchBtn = null!, objEndHatchBtn = null!;

    /// <summary>The widgets of the first stage, and those of the second.</summary>
    public SceneObject stageOne = null!, stageTwo = null!;

    public Slider m_HatchProgress = null!;
    public Label textHatchFirstTimeCount = null!, textOnekeyHatchPrice = null!;
    public MealBar meals = null!;

    /// <summary>The two buttons that end the first stage early, and their width when one shows and when both do.</summary>
    public Widget oneKeyBtn = null!, videoBtn = null!;
    public float buttonWidth = 300, sharedButtonWidth = 186;

    PetCare care = null!;

    public void Refresh(PetCare pet)
    {
        care = pet;
        var state = pet.State;
        textHatchAttr.Text = PetTexts.GetPetAttrDescribe(pet.Pet, state, pet.Pet.Level);
        objStartHatchBtn.Active = state == HatchState.BoughtNotHatching;
        objEndHatchBtn.Active = state is HatchState.StageOneDone or HatchState.StageTwoDone;
        stageOne.Active = state == HatchState.HatchingStageOne;
        stageTwo.Active = state == HatchState.HatchingStageTwo;
        if (stageOne.Active) ShowStageOne();
        if (stageTwo.Active) meals.Show(pet.Meals(PetFeedType.Hatch));
    }

    protected override void OnUpdate()
    {
        if (stageOne.Active && ShowCountdown() == TimeSpan.Zero) care.FinishStageOne();
    }

    void ShowStageOne()
    {
        videoBtn.Owner.Active = AdGate.Offers(VideoPos.Hatching) || AndroidFreeVideoManager.IsCanPlayVideo((int)AndroidVideoPos.宠物喂养);
        oneKeyBtn.Owner.Active = SDKManager.IsIos || !KRVSDKAssist.isAdsOpen(VideoPos.Hatching);
        oneKeyBtn.Size.X = videoBtn.Size.X = videoBtn.Owner.Active && oneKeyBtn.Owner.Active ? sharedButtonWidth : buttonWidth;
        ShowCountdown();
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
