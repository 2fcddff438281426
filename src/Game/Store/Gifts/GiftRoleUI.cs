using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>Sells all roles at once.</summary>
public sealed class GiftRoleUI() : GiftPackUI(UIPanelNames.GIFTROLEUI, PayPosCustom.角色大礼包界面, isKept: false)
{
    public static void Show(CallBack_Void_B? callBack) =>
        Panels.OpenAbove<GiftRoleUI>(UIPanelNames.GIFTROLEUI, 1000)?.Refresh(GiftManager.PackOf(ItemID.RoleGift), callBack);

    public void ShowID() => EngineLog.Info("人物礼包::::" + MonthGiftMgr.MonthGiftPriceUse);
}
