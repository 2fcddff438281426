using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>China Unicom's monthly pack.</summary>
public sealed class GiftCUPayMonthlyUI() : MonthlyPackUI(UIPanelNames.GIFTCUPAYMONTHLYUI, "联通包月礼包界面")
{
    public static void Show() => Panels.ShowAbove(UIPanelNames.GIFTCUPAYMONTHLYUI, 1000);

    public static bool IsCanShow() => IsOffered(MonthGiftTypeEnum.联通);

    /// <summary>Whether an older version has bought the pack.</summary>
    public static bool IsAlreadyBuy() => Settings.GetInt("is_CU_Pay_Monthly_Enable_") == 1;

    public static void MonthGiftDataConvert()
    {
        if (SDKManager.IsAndroid && IsAlreadyBuy()) Convert(MonthGiftTypeEnum.联通, "CU_Pay_Monthly_End_Day_");
    }
}
