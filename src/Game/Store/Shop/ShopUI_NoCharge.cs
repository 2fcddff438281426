using Scamper.Game.Ads;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>The shop of the iOS edition that takes no money: videos stand in the place of the table's rows.</summary>
public sealed class ShopUI_NoCharge : ShopPanel
{
    public static ShopUI_NoCharge? instance;

    public static bool isActivie => instance is { Running: true };

    protected override int VideoPosition => VideoPos.ShopGifts;

    public static void Show(CallBack_Void? callBack, bool isShowDiamondUI) =>
        Panels.OpenAbove<ShopUI_NoCharge>(UIPanelNames.SHOPUI_NOCHARGE, 500)?.Open(callBack, isShowDiamondUI);

    protected override void OnCreated() => instance = this;

    protected override void Hide() => Panels.Hide(UIPanelNames.SHOPUI_NOCHARGE);
}
