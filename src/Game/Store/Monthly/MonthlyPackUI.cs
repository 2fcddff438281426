using System.Globalization;
using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>Base of the two carriers' panels. Their one button orders the pack, or claims today's goods.</summary>
public abstract class MonthlyPackUI(string panelName, string pageName) : IptvPanel
{
    const int monthDayCount = 30;

    public Label textBuy = null!;
    public SceneObject buyButton = null!;

    public void OnButtonReceive()
    {
        Panels.Click(pageName, "购买按钮");
        MonthGiftManager.OnBuyMonthGiftButtonClick();
    }

    public void OnClickInfoButton() => Panels.ClickAnd(MonthGiftMgr.instance!.OnClickInfoButton);

    public void OnClose() => Panels.ClickAndClose(panelName);

    protected static bool IsOffered(MonthGiftTypeEnum carrier) =>
        MonthGiftMgr.Carrier == carrier && MonthGiftManager.GetHasMonthGift() && !MonthGiftManager.GetIsMonthGiftHasBuy();

    /// <summary>Takes over a subscription that an older version has stored, if it is still running.</summary>
    protected static void Convert(MonthGiftTypeEnum carrier, string endKey)
    {
        if (DateTime.TryParse(Settings.GetText(endKey), CultureInfo.InvariantCulture, out var end) && end > Clock.Now)
            MonthGiftManager.TakeOver(carrier, monthDayCount - 1);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        MonthGiftManager.AddMonthGiftUIText(textBuy);
        MonthGiftManager.AddMonthGiftUIButton(buyButton);
    }

    protected override void OnDestroyed()
    {
        MonthGiftManager.RemoveMonthGiftUIText(textBuy);
        MonthGiftManager.RemoveMonthGiftUIButton(buyButton);
    }
}
