using Scamper.Game.App;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.Activities;

/// <summary>The lucky wheel of all platforms but iOS. A spin costs coins.</summary>
public sealed class LotteryUI() : WheelPanel(UIPanelNames.LOTTERYUI)
{
    const int OfferChance = 30;

    public int price = 2000;

    /// <summary>The coins in place of a role or a pet that the player owns already.</summary>
    public int compensation = 10000;

    public Label priceText = null!;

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

    protected override Action Grant(WheelPrize prize)
    {
        var (inventory, (id, count)) = (ItemManager.instance!, prize.Goods);
        var item = inventory.GetItem(id);
        if (item.Count > 0 && item.tag is TagString.Role or TagString.Pet)
        {
            inventory.AddUnseen(ItemID.Coin, compensation);
            return () => Panels.Tip($"您已获得该{(item.tag == TagString.Role ? "角色" : "宠物")}，所以获得{compensation}金币。");
        }
        if (item.tag == TagString.Pet) PetManager.instance!.GetPetAttribute(id)?.dealSuccess(DealReason.Unlock, 1);
        else inventory.AddUnseen(id, count);
        return () => UIManager.instance!.ShowAlertPicTip(prize.entry, 0);
    }
}
