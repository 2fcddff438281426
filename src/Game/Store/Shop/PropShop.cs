using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>The prop tab of the shops: single power-ups, and the pack of them all.</summary>
public sealed class PropShop : Component
{
    public PayPriceHelper m_GiftPropPrice = null!;
    public PackContents giftContents = null!;

    static GiftAttr? Pack => GiftManager.PackOf(ItemID.PropGift);

    public void Refresh()
    {
        foreach (var offer in Owner.GetAllBelow<PropOffer>(inactiveToo: true)) offer.RefershPropCount();
        if (Pack is not { } pack) return;
        m_GiftPropPrice.SetPrice(pack.unlockPayID, false);
        giftContents.Show(pack.m_GiftContents);
    }

    public void OnClickBuyPropGift()
    {
        GameHelper.PlayClick();
        if (Pack is { } pack) GameHelper.dealPay(pack, DealReason.Unlock, PayPosCustom.商店界面, static () => Scenes.FindComponent<PropShop>()?.Refresh());
    }
}
