using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>Sells the small pack.</summary>
public sealed class GiftLimitUI() : GiftPackUI(UIPanelNames.GIFTLIMITUI, PayPosCustom.小额礼包界面, isKept: false)
{
    protected override bool IsPlain => true;

    public static void Show() => Panels.Open<GiftLimitUI>(UIPanelNames.GIFTLIMITUI)?.Refresh(GiftManager.PackOf(ItemID.LimitGift), null);
}
