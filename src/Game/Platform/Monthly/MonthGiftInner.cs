namespace Scamper.Game.Platform;

/// <summary>What is stored about the monthly pack of one carrier.</summary>
sealed class MonthGiftInner(MonthGiftTypeEnum type)
{
    /// <summary>Claims since the subscription was last confirmed; -1 where there is none.</summary>
    public int Claims
    {
        get => PlayerUtils.GetInt(type + "monty_gift_get_total_count", -1);
        set => PlayerUtils.Save(type + "monty_gift_get_total_count", value);
    }

    /// <summary>The price tier that was bought. Writing -1 ends the subscription.</summary>
    public int Tier
    {
        get => PlayerUtils.GetInt(type + "__month_gift_price_type_", -1);
        set
        {
            PlayerUtils.Save(type + "__month_gift_price_type_", value);
            if (value < 0) Claims = -1;
        }
    }

    /// <summary>1 after a purchase, 2 once the server has reported the end.</summary>
    public int ServerStatus
    {
        get => PlayerUtils.GetInt(type + "_monty_vip_values__", -1);
        set => PlayerUtils.Save(type + "_monty_vip_values__", value);
    }

    /// <summary>Reading this may ask the payment SDK, and store what it says.</summary>
    public MonthGiftStatusType Status
    {
        get
        {
            const int LongestMonth = 31;
            if (Claims <= 0 || Claims >= LongestMonth && type is not (MonthGiftTypeEnum.联通 or MonthGiftTypeEnum.移动))
            {
                if (!PaymentManager.instance.paymentSdk.MonthlyStatus) return MonthGiftStatusType.未订购;
                Claims = 0;
            }
            if (Tier >= 0) return PlayerUtils.GetInt(TodayKey, 0) == 1 ? MonthGiftStatusType.已领取 : MonthGiftStatusType.可领取;
            Log.d("本地判断为已订购，经过服务器验证改成未订购");
            return MonthGiftStatusType.未订购;
        }
    }

    string TodayKey => $"{type}monty_gift_set_get_day{Clock.Now:yyyy_M_d}";

    public void RecordPurchase(int tier) => (Tier, ServerStatus) = (tier, 1);

    public void RecordClaim()
    {
        Claims = Math.Max(Claims, 0) + 1;
        PlayerUtils.Save(type + "monty_gift_last_get_day", Clock.Now.ToShortDateString());
        PlayerUtils.Save(TodayKey, 1);
    }
}
