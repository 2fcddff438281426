using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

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
