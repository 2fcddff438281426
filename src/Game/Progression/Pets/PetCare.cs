using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>Hatching and feeding one pet. Every step is stored at once, so a purchase that is answered late still acts on the right pet.</summary>
public sealed class PetCare(PetAttr pet)
{
    /// <summary>The one-key price falls by a diamond whenever this much of the first stage has passed.</summary>
    static readonly TimeSpan DiscountInterval = TimeSpan.FromSeconds(120);

    DateTime? start;

    public PetAttr Pet => pet;

    public HatchState State
    {
        get => Pets.GetPetHatchState(pet.itemId);
        private set => Pets.SavePetHatchState(pet.itemId, value);
    }

    public TimeSpan StageLength => TimeSpan.FromMinutes(pet.hatchTime);

    /// <summary>What is left of the first stage: never more than its length, whatever happens to the clock.</summary>
    public TimeSpan Remaining
    {
        get
        {
            var now = Clock.Now;
            if (start is not { } known || known > now) start = Pets.GetPetStartHatchTime(pet.itemId);
            return TimeSpan.FromTicks(Math.Clamp((StageLength - (now - start.Value)).Ticks, 0, StageLength.Ticks));
        }
    }

    /// <summary>The diamonds that end the first stage now.</summary>
    public int OneKeyPrice => Math.Max(0, (OneKeyRow?.priceInDiamond ?? 0) - (int)((StageLength - Remaining) / DiscountInterval));

    /// <summary>Whether the egg only needs a press to go on.</summary>
    public bool IsWaiting => State is HatchState.BoughtNotHatching or HatchState.StageOneDone or HatchState.StageTwoDone
        || (State == HatchState.HatchingStageOne && Remaining == TimeSpan.Zero);

    static PetManager Pets => PetManager.instance!;

    PayConfigItem? OneKeyRow => PayConfigManager.getPayConfig(pet.onekeyHatchPayId);

    /// <summary>The honey or apples that have been fed, and that the stage or level needs.</summary>
    public (int Fed, int Need) Meals(PetFeedType type) => type == PetFeedType.Hatch
        ? (Pets.GetPetHatchHoneyNum(pet.itemId), Need(pet.hatchUpgradePayId))
        : (Pets.GetPetUpgradeAppleNum(pet.itemId), Need(pet.upgradePayId));

    public void Buy()
    {
        if (!pet.isGet()) LocalPrice.Buy(pet, pet.unlockPayconfigId, DealReason.Unlock, 1);
    }

    public void StartHatch()
    {
        if (State != HatchState.BoughtNotHatching) return;
        Pets.SavePetStartHatchTime(pet.itemId);
        start = null;
        State = HatchState.HatchingStageOne;
    }

    /// <summary>Ends the first stage, if the pet is still in it.</summary>
    public void FinishStageOne()
    {
        if (State == HatchState.HatchingStageOne) State = HatchState.StageOneDone;
    }

    /// <summary>Ends the first stage for diamonds. Missing ones are bought with money first.</summary>
    public void BuyStageOne()
    {
        if (State != HatchState.HatchingStageOne || OneKeyRow is not { } row) return;
        var price = OneKeyPrice;
        LogSender.SaveIntentPayInfo(PayReason.Buy, (int)ItemID.Diamond, 1, price, (PayPos)PayPosCustom.宠物界面, "");
        if (ItemManager.instance!.UseItem(ItemID.Diamond, price)) FinishStageOne();
        else PaymentManager.instance.StartBuyItem(-1, (int)ItemID.Diamond, row.priceInLess, OnDiamondsBought);
    }

    /// <summary>Moves on from a stage that is done.</summary>
    public void Confirm()
    {
        if (State is HatchState.StageOneDone or HatchState.StageTwoDone) State++;
    }

    /// <summary>Feeds one honey; false when the player has none. The last one ends the second stage.</summary>
    public bool FeedHoney()
    {
        if (!ItemManager.instance!.UseItem(ItemID.Honey, 1)) return false;
        var (fed, need) = Meals(PetFeedType.Hatch);
        Pets.SavePetHatchHoneyNum(pet.itemId, ++fed);
        if (fed >= need) State = HatchState.StageTwoDone;
        return true;
    }

    /// <summary>Feeds one apple; false when the player has none. The last one of a level asks the purchase flow for the next level.</summary>
    public bool FeedApple(CallBack_Void raised)
    {
        if (!ItemManager.instance!.UseItem(ItemID.Apple, 1)) return false;
        var (fed, need) = Meals(PetFeedType.LevelUp);
        Pets.SavePetUpgradeAppleNum(pet.itemId, ++fed);
        if (fed >= need) GameHelper.dealPay(pet, DealReason.Upgrade, PayPosCustom.宠物界面, raised, -1);
        return true;
    }

    public void BuyAllLevels(CallBack_Void raised) => GameHelper.dealPay(pet, DealReason.QuickUpgrade, PayPosCustom.宠物界面, raised, -1);

    void OnDiamondsBought(bool isPaid, int param1, int param2)
    {
        if (isPaid) BuyStageOne();
    }

    static int Need(int payId) => Math.Max(1, PayConfigManager.getPayConfig(payId)?.priceInFragment ?? 0);
}
