using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.App;

/// <summary>The notice for customers of China Unicom.</summary>
public sealed class CUUserPanel : IptvPanel
{
    public static void Show() => Panels.ShowAbove(UIPanelNames.CUUSERPANEL, 500);

    /// <summary>Opens the notice for a player whose card or build is Unicom's.</summary>
    public static void ShowToCustomers()
    {
        if (PaymentManager.instance.paymentSdk.isCUCard() || VantoroManager.instance.vantoroSDK.IsCU()) Show();
    }

    public void OnClickConfirm() => OnClose();

    public void OnClose() => Panels.Close(UIPanelNames.CUUSERPANEL);
}
