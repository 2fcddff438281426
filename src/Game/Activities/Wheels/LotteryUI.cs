using Scamper.Game.App;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Game.Activities;

/// <summary>The lucky wheel of all platforms but iOS. A spin costs coins, and its prize is granted as it starts.</summary>
public sealed class LotteryUI() : WheelPanel(UIPanelNames.LOTTERYUI)
{
    const int OfferChance = 30;

    public int price = 2000;

    /// <summary>The coins in place of a role or a pet that the player owns already.</summary>
    public int compensation = 10000;

    public Label priceText = null!;
    public PlayerAssetUI balance = null!;

    public static void Show()
    {
        if (SDKManager.IsIos) LotteryUI_IOS.Show();
        else Panels.ShowAbove(UIPanelNames.LOTTERYUI, 1000);
    }

    /// <summary>Now and then opens the wheel for a player who has not bought, where the server allows it.</summary>
    public static void Offer()
    {
        var isAllowed = !SDKManager.IsIos && DataController.instance!.showEgg && VantoroManager.instance.vantoroSDK.IsShowLottery();
        if (isAllowed && UnaskedPanels.MayOpen && Dice.Chance(OfferChance)) Show();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        priceText.Text = $"{price}";
    }

    public void OnClickStartBtn()
    {
        GameHelper.PlayClick();
        if (needle.IsTurning) return;
        RecordStart();
        if (ItemManager.instance!.UseItem(ItemID.Coin, price)) SpinTo(wheel.CalculateAward());
        else PaymentManager.instance.StartBuyItem(-1, ItemID.Coin, price);
    }

    /// <summary>Grants the prize of a slot, and shows it when the needle has stopped there.</summary>
    public void SpinTo(int slot)
    {
        balance.Hold();
        var alreadyOwned = NewGetAward(wheel.prizes[slot]);
        needle.Spin(slot, () =>
        {
            balance.Release();
            if (alreadyOwned is null) UIManager.instance!.ShowAlertPicTip(wheel.prizes[needle.Slot].entry, 0);
            else Panels.Tip($"您已获得该{alreadyOwned}，所以获得{compensation}金币。");
        });
    }

    /// <returns>The kind of the prize, where the player has been given coins in its place.</returns>
    string? NewGetAward(WheelPrize prize)
    {
        var (inventory, (id, count)) = (ItemManager.instance!, prize.Goods);
        var item = inventory.GetItem(id);
        var alreadyOwned = item.Count <= 0 ? null : item.tag switch { TagString.Role => "角色", TagString.Pet => "宠物", _ => null };
        if (alreadyOwned is not null) inventory.AddItem(ItemID.Coin, compensation);
        else if (item.tag == TagString.Pet) PetManager.instance!.GetPetAttribute(id)?.dealSuccess(DealReason.Unlock, 1);
        else inventory.AddItem(id, count);
        return alreadyOwned;
    }
}
