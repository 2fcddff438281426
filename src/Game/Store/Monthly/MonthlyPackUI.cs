using System.Globalization;
using Scamper.Game.App;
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

    public void OnClickInfoButton()
    {
        GameHelper.PlayClick();
        MonthGiftMgr.instance!.OnClickInfoButton();
    }

    public void OnClose()
    {
        GameHelper.PlayClick();
        Panels.Close(panelName);
    }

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

/// <summary>China Mobile's monthly pack.</summary>
public sealed class GiftCMPayMonthlyUI() : MonthlyPackUI(UIPanelNames.GIFTCMPAYMONTHLYUI, "移动包月礼包界面")
{
    public static void Show() => Panels.ShowAbove(UIPanelNames.GIFTCMPAYMONTHLYUI, 1000);

    public static bool IsCanShow() => IsOffered(MonthGiftTypeEnum.移动);

    /// <summary>Whether an older version has bought the pack.</summary>
    public static bool IsAlreadyBuy() => Settings.GetInt("is_CM_Pay_Monthly_Enable_") == 1;

    public static void MonthGiftDataConvert()
    {
        if (IsAlreadyBuy()) Convert(MonthGiftTypeEnum.移动, "CM_Pay_Monthly_End_Day_");
    }
}

/// <summary>China Unicom's monthly pack.</summary>
public sealed class GiftCUPayMonthlyUI() : MonthlyPackUI(UIPanelNames.GIFTCUPAYMONTHLYUI, "联通包月礼包界面")
{
    public static void Show() => Panels.ShowAbove(UIPanelNames.GIFTCUPAYMONTHLYUI, 1000);

    public static bool IsCanShow() => IsOffered(MonthGiftTypeEnum.联通);

    /// <summary>Whether an older version has bought the pack.</summary>
    public static bool IsAlreadyBuy() => Settings.GetInt("is_CU_Pay_Monthly_Enable_") == 1;

    public static void MonthGiftDataConvert()
    {
        if (DataController.IsAndroid && IsAlreadyBuy()) Convert(MonthGiftTypeEnum.联通, "CU_Pay_Monthly_End_Day_");
    }
}
