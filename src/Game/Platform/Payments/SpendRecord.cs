namespace Scamper.Game.Platform;

/// <summary>The money that the player has paid, in yuan, and the number of payments of each charge.</summary>
sealed class SpendRecord
{
    const string TotalKey = "___totalPay", TodayKey = "___curDayPayTotal", DateKey = "___curDateStr";
    const string SuccessesKey = "pay_success_times_", ImportedKey = "hasChangeToNewVer";

    // The sums of the day on which they were last changed.
    float today, session;
    DateTime day;

    public float Total { get; private set; }
    public float Today => IsOfToday ? today : 0;

    /// <summary>What was paid today since the game started.</summary>
    public float Session => IsOfToday ? session : 0;

    /// <summary>The record of older versions, if this start has imported one.</summary>
    public PayInfo? mPayInfo { get; private set; }

    bool IsOfToday => day == Clock.Now.Date;

    public static int SuccessesOf(int chargeId) => PlayerUtils.GetInt(SuccessesKey + chargeId, 0);

    public void Load()
    {
        if (PlayerUtils.GetInt(ImportedKey, 0) != 1) Import();
        Total = PlayerUtils.GetFloat(TotalKey, 0);
        day = Clock.Now.Date;
        // A stored sum without a date counts as today's.
        var storedOn = PlayerUtils.GetString(DateKey, "");
        if (storedOn.Length == 0 || storedOn == TextOf(day)) today = PlayerUtils.GetFloat(TodayKey, 0);
        SaveDay();
    }

    public void Add(chargeConfig charge)
    {
        PlayerUtils.Save(SuccessesKey + charge.chargeId, SuccessesOf(charge.chargeId) + 1);
        if (!IsOfToday)
        {
            day = Clock.Now.Date;
            today = 0;
            session = 0;
        }
        Total += charge.money;
        today += charge.money;
        session += charge.money;
        PlayerUtils.Save(TotalKey, Total);
        SaveDay();
    }

    void Import()
    {
        PayInfo? old = null;
        FileUtil.loadConfig(MD5Code.Encode("_PAY_FILE"), ref old);
        mPayInfo = old;
        if (old is not null)
        {
            PlayerUtils.Save(TodayKey, old.curDayItems.Sum(item => item.priceCount));
            PlayerUtils.Save(TotalKey, old.priceCount);
            PlayerUtils.Save(DateKey, old.curDateStr);
        }
        PlayerUtils.Save(ImportedKey, 1);
    }

    void SaveDay()
    {
        PlayerUtils.Save(TodayKey, today);
        PlayerUtils.Save(DateKey, TextOf(day));
    }

    static string TextOf(DateTime date) => $"{date.Year}_{date.Month}_{date.Day}";
}

/// <summary>The payment record of older versions.</summary>
public sealed class PayInfo
{
    public string curDateStr = "";
    public float priceCount;
    public List<PayItem> curDayItems = [];
}

public sealed class PayItem
{
    public int chargeId, successCount, failedCount;
    public float priceCount;
}
