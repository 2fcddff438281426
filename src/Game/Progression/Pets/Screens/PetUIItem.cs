using Scamper.Game.Ads;
using Scamper.Game.App;
using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>A pet's card. It shows the face that fits the pet's state, and passes the player's presses on to <see cref="PetCare"/>.</summary>
public sealed class PetUIItem : Component
{
    public PetStage stage = null!;
    public SceneObject objPetInfo = null!, objComingSoon = null!;
    public Label textName = null!, textLevel = null!;

    /// <summary>The faces: not owned, an egg, and hatched.</summary>
    public PetOfferFace objDontGet = null!;
    public PetEggFace objHatch = null!;
    public PetLevelFace objUpgrade = null!;

    /// <summary>The pet that is shown; none on the coming-soon card.</summary>
    PetCare? care;

    public PetAttr? cur_PetAttr => care?.Pet;

    protected override void OnCreated()
    {
        GameEventDispatcher.addListener(ItemCountChangeEvent.ITEM_COUNT_CHAGE_EVENT_TAG, OnItemCountChange);
        GameEventDispatcher.addListener(ItemUpgradeEvent.ITEM_UPGRADE_EVENT_TAG, OnItemUpgrade);
        GameEventDispatcher.addListener(OnPetEquipChangeEvent.EVT_TAG, OnPetEquipChanged);
        PetManager.instance!.HatchStateChanged += RefreshIfShown;
    }

    protected override void OnDestroyed()
    {
        GameEventDispatcher.removeListener(ItemCountChangeEvent.ITEM_COUNT_CHAGE_EVENT_TAG, OnItemCountChange);
        GameEventDispatcher.removeListener(ItemUpgradeEvent.ITEM_UPGRADE_EVENT_TAG, OnItemUpgrade);
        GameEventDispatcher.removeListener(OnPetEquipChangeEvent.EVT_TAG, OnPetEquipChanged);
        PetManager.instance?.HatchStateChanged -= RefreshIfShown;
    }

    public void RefreshItem(int petId, bool isComingSoon, bool isRefreshModel)
    {
        care = !isComingSoon && PetManager.instance!.GetPetAttribute(petId) is { } pet ? new(pet) : null;
        Refresh();
        if (isRefreshModel || care is null) stage.ReFreshModel(care);
    }

    public void OnClickBuyPetBtn() => Pressed()?.Buy();

    public void OnClickStartHatch() => Pressed()?.StartHatch();

    public void OnClickOneKeyHatchFirst()
    {
        if (Pressed() is not { } pet) return;
        // Where no money can be paid, only a video ends the stage early.
        if (SDKManager.IsIos && DataController.instance!.Is_NoCharge) AdGate.Video(VideoPos.QuickHatch, pet.FinishStageOne);
        else pet.BuyStageOne();
    }

    public void OnClickHatchVideoBtn()
    {
        if (!SDKManager.IsIos) Panels.Record("宠物界面", "KRV 视频按钮");
        AdGate.Video(VideoPos.Hatching, care!.FinishStageOne);
    }

    public void OnClickEndHatch()
    {
        if (Pressed() is not { } pet) return;
        pet.Confirm();
        stage.objEffectStars.Replay();
        if (pet.State == HatchState.HatchConfirmed) stage.PlayPetHatchEndAnim(pet);
        else stage.ReFreshModel(pet);
    }

    public void OnClickHatchSecondBtn()
    {
        if (Pressed() is not { } pet) return;
        if (pet.FeedHoney()) ShowMeal(PetFeedType.Hatch, objHatch.meals, goesOn: pet.State == HatchState.HatchingStageTwo);
        else PetFoodShopUI.Show();
    }

    public void OnClickUpgradeBtn()
    {
        if (Pressed() is not { } pet) return;
        var level = pet.Pet.Level;
        if (pet.FeedApple(ShowNewLevel(pet.Pet))) ShowMeal(PetFeedType.LevelUp, objUpgrade.meals, goesOn: pet.Pet.Level == level);
        else PetFoodShopUI.Show();
    }

    public void OnClickOneKeyUpgradeBtn() => Pressed()?.BuyAllLevels(ShowNewLevel(cur_PetAttr!));

    public void OnClickEquipBtn()
    {
        if (Pressed() is not { Pet: var pet }) return;
        var isOldEnough = pet.Level >= PetManager.m_PetEquipLevel;
        if (isOldEnough) PetManager.instance!.cur_PetId = pet.itemId;
        Panels.Tip(isOldEnough ? "召唤成功!" : $"宠物达到{PetManager.m_PetEquipLevel}级，才能召唤！");
    }

    public void OnClickDontEquipBtn()
    {
        if (Pressed() is not { Pet: var pet } || PetManager.instance!.cur_PetId != pet.itemId) return;
        PetManager.instance.cur_PetId = -1;
        Panels.Tip("隐藏成功！");
    }

    /// <summary>The pet that a press acts on; none while an animation runs on the screen.</summary>
    PetCare? Pressed()
    {
        if (!PetUI.instance!.Is_CanClick)
        {
            Panels.Tip("宠物准备中，请稍候！");
            return null;
        }
        GameHelper.PlayClick();
        return care;
    }

    void Refresh()
    {
        var state = care?.State;
        objPetInfo.Active = care is not null;
        objComingSoon.Active = care is null;
        objDontGet.Owner.Active = care?.Pet.isGet() == false;
        objHatch.Owner.Active = state is > HatchState.NotBought and < HatchState.HatchConfirmed;
        objUpgrade.Owner.Active = care is not null && !objDontGet.Owner.Active && !objHatch.Owner.Active;
        if (care is null) return;
        textName.Text = care.Pet.Iitem.name;
        textLevel.Text = "等级" + care.Pet.Level;
        if (objDontGet.Owner.Active) objDontGet.Refresh(care.Pet);
        else if (objHatch.Owner.Active) objHatch.Refresh(care);
        else objUpgrade.Refresh(care);
    }

    /// <param name="goesOn">Whether the stage or level still needs more.</param>
    void ShowMeal(PetFeedType type, MealBar bar, bool goesOn)
    {
        stage.objEffectFeed.Replay();
        if (goesOn) stage.StartFeedAnim(type, bar.slider, bar.WriteCount(care!.Meals(type)));
    }

    /// <summary>The answer to an upgrade. It can come when the card shows another pet, or is gone.</summary>
    CallBack_Void ShowNewLevel(PetAttr pet) => () =>
    {
        if (Running && cur_PetAttr == pet) stage.PlayPetShowAnim();
    };

    void RefreshIfShown(int petId)
    {
        if (petId == cur_PetAttr?.itemId) Refresh();
    }

    void OnItemCountChange(object? sender, GameEvent evt)
    {
        if ((int)((ItemCountChangeEvent)evt).itemId != cur_PetAttr?.itemId) return;
        RefreshItem(cur_PetAttr.itemId, isComingSoon: false, isRefreshModel: true);
        PetUI.ShowGetPetEgg(cur_PetAttr.itemId);
    }

    void OnItemUpgrade(object? sender, GameEvent evt) => RefreshIfShown((int)((ItemUpgradeEvent)evt).itemId);

    void OnPetEquipChanged(object? sender, GameEvent evt) => Refresh();
}
