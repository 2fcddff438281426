using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>Base of the panels that state the terms of a monthly pack.</summary>
public abstract class MonthlyInfoUI(string panelName) : IptvPanel
{
    public void OnClose() => Panels.ClickAndClose(panelName);
}

public sealed class GiftCMPayMonthlyInfoUI() : MonthlyInfoUI(UIPanelNames.GIFTCMPAYMONTHLYINFOUI)
{
    public static void Show() => Panels.ShowAbove(UIPanelNames.GIFTCMPAYMONTHLYINFOUI, 200);
}

public sealed class GiftCUPayMonthlyInfoUI() : MonthlyInfoUI(UIPanelNames.GIFTCUPAYMONTHLYINFOUI)
{
    public static void Show() => Panels.ShowAbove(UIPanelNames.GIFTCUPAYMONTHLYINFOUI, 200);
}
