namespace Scamper.Game.Platform;

/// <summary>The money that the player has paid, in yuan, and the number of payments of each charge.</summary>
sealed class SpendRecord
{
    const string TotalKey = "___totalPay", TodayKey = "___curDayPayTotal", DateKey = "___curDateStr";
    const string SuccessesKey = "pay_success_times_", ImportedKey = "hasChangeToNewVer";

    float today, session;
    DateTime checkedOn;

    public float Total { get; private set; }
    public float Today => OnCurrentDay().today;
    public float Session => OnCurrentDay().session;

    /// <summary>The record of older versions, if this start has imported one.</summary>
    public PayInfo? mPayInfo { get; private set; }

    public static int SuccessesOf(int chargeId) => PlayerUtils.GetInt(SuccessesKey + chargeId, 0);

    public void Load()
    {
        if (PlayerUtils.GetInt(ImportedKey, 0) != 1) Import();
        Total = PlayerUtils.GetFloat(TotalKey, 0);
        today = PlayerUtils.GetFloat(TodayKey, 0);
        OnCurrentDay();
    }

    public void Add(chargeConfig charge)
    {
        PlayerUtils.Save(SuccessesKey + charge.chargeId, SuccessesOf(charge.chargeId) + 1);
        OnCurrentDay();
        Total += charge.money;
        today += charge.money;
        session += charge.money;
        PlayerUtils.Save(TotalKey, Total);
        PlayerUtils.Save(TodayKey, today);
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

    /// <summary>Clears the sums of the day once the date has changed.</summary>
    SpendRecord OnCurrentDay()
    {
        var now = Clock.Now.Date;
        if (now == checkedOn) return this;
        checkedOn = now;
        var curDateStr = $"{now.Year}_{now.Month}_{now.Day}";
        if (PlayerUtils.GetString(DateKey, "") is { Length: > 0 } last && last != curDateStr) PlayerUtils.Save(TodayKey, today = session = 0);
        PlayerUtils.Save(DateKey, curDateStr);
        return this;
    }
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
