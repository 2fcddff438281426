using Scamper.Game.App;

namespace Scamper.Game.Activities;

/// <summary>Today's hammers and smashes. The counters are the login bookkeeping's, which resets them on a new day.</summary>
public static class EggDay
{
    public static int Smashed => Login.m_TodayPoundTotalTimes;
    public static int Limit => Login.m_todayTotalPoundTimeslimit;
    public static bool IsUsedUp => Smashed >= Limit;

    /// <summary>Whether today's free hammers still wait.</summary>
    public static bool HasGift => Login.m_TodayPoundTimes <= 1;

    static LoginManager Login => LoginManager.instance!;

    public static void GiveFreeHammers(int count)
    {
        if (!HasGift) return;
        ItemManager.instance!.AddItem(ItemID.Hammer, count);
        Login.m_TodayPoundTimes = 2;
    }

    /// <summary>Takes a hammer, counts the smash and gives the player the egg's prize, unseen. Null without a hammer.</summary>
    public static EggRewardItem? Smash()
    {
        if (!ItemManager.instance!.UseItem(ItemID.Hammer, 1)) return null;
        Login.m_TodayPoundTotalTimes++;
        return Login.GetReward();
    }

    public static void AllowOneMore() => Login.m_todayTotalPoundTimeslimit++;

    /// <summary>The chances as the draw gives them, which are not the table's weights.</summary>
    public static List<Odds> Chances() =>
        Login.m_EggRewardItemList.ConvertAll(row => new Odds(row.itemId, row.num, Enumerable.Range(1, 100).Count(draw => Login.RewardAt(draw) == row)));
}
