using Scamper.Game.Ads;
using Scamper.Game.Online;
using Scamper.Game.Progression;

namespace Scamper.Game.App;

/// <summary>Counts the days on which the game was started, and resets all daily counters at the first start of a new one.</summary>
public sealed class LoginManager : Component
{
    const string LoginDayKey = "LOGIN_DAY", PoundKey = "TODAY_POUND_TIMES", PoundTotalKey = "TODAY_POUND_TOTAL_TIMES";
    const string PoundLimitKey = "m_todayTotalPoundTimeslimit", FreeShoesKey = "m_todayShowFreeShoes", LotteryKey = "TODAY_LOTTERY_TIMES";

    public static LoginManager? instance;

    /// <summary>The prizes of the egg-smashing draw: item id, count and weight joined by "_", the rows by ",".</summary>
    public string m_RewardString = "";

    /// <summary>What each new day allows.</summary>
    public int dailyPoundLimit = 20, dailyFreeRelays = 2;

    /// <summary>0 on the first day.</summary>
    public int m_LogInDay;

    public bool Is_ShowPoundEggUI = true;

    public List<EggRewardItem> m_EggRewardItemList { get; } = [];

    /// <summary>2 once today's free hammers have been given.</summary>
    public int m_TodayPoundTimes { get => PlayerUtils.GetInt(PoundKey, 0); set => SaveChange(PoundKey, value); }

    /// <summary>Eggs smashed today.</summary>
    public int m_TodayPoundTotalTimes { get => PlayerUtils.GetInt(PoundTotalKey, 0); set => SaveChange(PoundTotalKey, value); }

    public int m_todayTotalPoundTimeslimit { get => PlayerUtils.GetInt(PoundLimitKey, dailyPoundLimit); set => SaveChange(PoundLimitKey, value); }
    public int m_todayShowFreeShoes { get => PlayerUtils.GetInt(FreeShoesKey, 0); set => SaveChange(FreeShoesKey, value); }
    public int m_TodayLottertTimes { get => PlayerUtils.GetInt(LotteryKey, 0); set => SaveChange(LotteryKey, value); }

    protected override void OnCreated() => instance = this;

    public void Initialize()
    {
        AnalysisData();
        m_LogInDay = GetLogInDay();
        SaveLogInDay();
        if (m_LogInDay == 0 && m_TodayPoundTotalTimes > m_todayTotalPoundTimeslimit) Is_ShowPoundEggUI = false;
    }

    public void AnalysisData()
    {
        foreach (var row in m_RewardString.Split(','))
            if (NumberText.ReadFields(row) is [{ } itemId, { } count, { } weight]) m_EggRewardItemList.Add(new(itemId, count, weight));
            else EngineLog.Error($"The egg reward \"{row}\" is not three numbers");
    }

    /// <summary>The number of today's login day. Runs the daily reset if today is a new one.</summary>
    public int GetLogInDay()
    {
        if (LastLogin() is not var (date, count))
        {
            Log.d("_logInDay字段为空，执行新的一天");
            OnNewDay();
            return 0;
        }
        var today = Clock.Now.Date;
        if (date >= today) return count;
        Log.d($"执行新的一天旧{date.Year}:{date.Month}:{date.Day}新{today.Year}:{today.Month}:{today.Day}");
        OnNewDay();
        return count + 1;
    }

    /// <summary>The stored date never goes back, or turning the clock back and forth would repeat the daily reset.</summary>
    public void SaveLogInDay()
    {
        var day = LastLogin() is var (date, _) && date > Clock.Now ? date : Clock.Now;
        Settings.SetText(LoginDayKey, $"{day.Year}_{day.Month}_{day.Day}_{m_LogInDay}");
    }

    public void OnNewDay()
    {
        ChallengeManager.instance!.isFirstInChallenge = true;
        ChallengeManager.instance.ResetJoin();
        foreach (var key in (ReadOnlySpan<string>)["notFirstSubmitScore", "showWeiXinShare", "todayHaveShareWeixin"]) Settings.SetInt(key, 0);
        Settings.SetInt("todayDeathRelayFreeCount", dailyFreeRelays);
        foreach (var key in (ReadOnlySpan<string>)["KRV_FREEVIDEO_DAILY", "IOS_FREEVIDEO_DAILY", "Play_Video_Times_In_One_Day", "FreeRelive"])
            PlayerUtils.Save(key, 0);
        CommonDefine.CurrentResurrectionGiftCount = 0;
        IosVideoGiftUI.SaveTodayIsBuy(false);
        AndroidFreeVideoManager.SaveInterstitialDayCount(0);
        OnTrialManager.instance!.InitTrialTime();
        m_TodayPoundTimes = m_TodayPoundTotalTimes = m_todayShowFreeShoes = m_TodayLottertTimes = 0;
        m_todayTotalPoundTimeslimit = dailyPoundLimit;
        CommonDefine.LastVisitFriendTime = "0";
        CommonDefine.VisitFriendTime = CommonDefine.MaxPlantingTreeItemOneDay = 0;
    }

    /// <summary>Draws the prize of an egg, and gives it to the player unseen.</summary>
    public EggRewardItem GetReward()
    {
        var prize = RewardAt(Dice.Range(1, 101));
        ItemManager.instance!.AddUnseen(prize.itemId, prize.num);
        return prize;
    }

    /// <summary>The prize for a draw from 1 to 100. The last row takes the draws that the weights leave over.</summary>
    public EggRewardItem RewardAt(int draw)
    {
        var sum = 0;
        return m_EggRewardItemList.Find(row => (sum += row.probability) > draw) ?? m_EggRewardItemList[^1];
    }

    /// <summary>A stored value that cannot be read counts as none.</summary>
    static (DateTime Date, int Count)? LastLogin()
    {
        if (NumberText.ReadFields(Settings.GetText(LoginDayKey)) is not [{ } year, { } month, { } day, { } count]) return null;
        var isDate = year is >= 1 and <= 9999 && month is >= 1 and <= 12 && day >= 1 && day <= DateTime.DaysInMonth(year, month);
        return isDate && count >= 0 ? (new DateTime(year, month, day), count) : null;
    }

    static void SaveChange(string key, int value)
    {
        if (PlayerUtils.GetInt(key, 0) != value) PlayerUtils.Save(key, value);
    }
}
