using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>Sells all pairs of shoes at once.</summary>
public sealed class GiftShoesUI() : GiftPackUI(UIPanelNames.GIFTSHOESUI, PayPosCustom.跑鞋大礼包界面, isKept: true)
{
    protected override bool IsPlain => SDKManager.IsIos;

    public static void Show(CallBack_Void_B? callBack) =>
        Panels.OpenAbove<GiftShoesUI>(UIPanelNames.GIFTSHOESUI, 1000)?.Refresh(GiftManager.PackOf(ItemID.ShoesGift), callBack);
}
