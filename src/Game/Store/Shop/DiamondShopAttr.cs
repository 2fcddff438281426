using Scamper.Game.Platform;
using Scamper.Game.Progression;

namespace Scamper.Game.Store;

/// <summary>A row of the shop's table.</summary>
public sealed class DiamondShopAttr
{
    /// <summary>The id of the row that plays a video on Android.</summary>
    public const int VideoRowId = 15;

    public int id;

    /// <summary>The charge point; below 0 for a row that plays a video.</summary>
    public int chargeId;

    public string title = "超值", content = "钻石x1";

    /// <summary>The text on iOS of a row that shows its contents on a tap.</summary>
    public string giftContent = "赠送";

    /// <summary>The price as it is shown.</summary>
    public string price = "5元";

    public string imageName = "UI_xr_zuanshi";
    public int itemId, itemCount;

    /// <summary>Switches, each 1 for yes. A gift is sold through its row of the gift catalogue.</summary>
    public int isClickShowTip, isBuyOnce, isGift, isMonthGift;

    /// <summary>The colour of the card, by the row's worth.</summary>
    public string colour = "Blue";

    /// <summary>The text of the flag at the card's corner, where it has one.</summary>
    public string flag = "";

    public bool IsFree => price == "免费";
    public bool IsMonthGift => isGift == 1 && isMonthGift == 1;

    public bool IsBought
    {
        get
        {
            if (isBuyOnce != 1) return false;
            var times = PaymentManager.instance.GetPaySuccessTimes(chargeId);
            Log.d("购买的" + price + "元次数:" + times);
            return times > 0;
        }
    }

    /// <summary>Whether the row still has something to give.</summary>
    public bool IsGiftCanShow => (ItemID)itemId switch
    {
        ItemID.RoleGift when isGift == 1 => !RoleManager.instance!.IsAllRoleUnLock(),
        ItemID.ShoesGift when isGift == 1 => !ShoesManager.instance!.IsAllShoesUnLock(),
        _ => true,
    };

    /// <summary>Whether this monthly row is the one that the player's carrier offers him now.</summary>
    public bool IsCanShowMonthGift
    {
        get
        {
            if (!MonthGiftMgr.instance!.IsShowMonthGiftBtn() || MonthGiftManager.GetIsMonthGiftHasBuy()) return false;
            var card = PaymentManager.instance.paymentSdk;
            return card.IsCMUser() ? itemId == (int)ItemID.CMPayMonthly : card.isCUCard() && itemId == (int)ItemID.CUPayMonthly;
        }
    }

    /// <summary>A row that is not on sale leaves its place empty.</summary>
    public bool IsOnSale => !IsMonthGift || IsCanShowMonthGift;

    public string Text
    {
        get
        {
            if (isClickShowTip != 1) return content;
            if (SDKManager.IsIos) return giftContent;
            return chargeId < 0 ? "钻石X10" : "点击查看";
        }
    }

    /// <summary>A monthly row sells the tier that the server names, so it must show that tier's price and contents.</summary>
    public DiamondShopAttr AsSold()
    {
        if (!IsMonthGift || SDKManager.IsIos || MonthGiftMgr.instance!.CurrentTier is not { } tier || tier.Pack.itemID == itemId) return this;
        var sold = (DiamondShopAttr)MemberwiseClone();
        sold.price = tier.Price + "元/月";
        sold.content = "每天" + Goods.InWords(tier.Pack.m_GiftContents);
        sold.imageName = tier.Pack.Iitem.spriteName;
        return sold;
    }
}
