using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Game.App;

public static class UIMangerExtendsion
{
    /// <summary>Shows rewards in the animated pop-up.</summary>
    /// <param name="data">Each reward as item id, "_" and count, joined by ",".</param>
    public static void ShowAlertPicTip(this UIManager uimanager, string data, float delayTime) => AlertPicManager.instance!.ShowAlertPicTip(data, delayTime);
}
