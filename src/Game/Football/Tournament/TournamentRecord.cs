namespace Scamper.Game.Football;

/// <summary>The stored state of the tournament, whose rules are in <see cref="Tournament"/>.</summary>
public static class TournamentRecord
{
    const string PromotionKey = "WORLD_PROMOTION_LEVEL", GroupKey = "Player_List_Name", SemiFinalKey = "Semi_Player_List_Name";
    const string FinalKey = "Final_Player_List_Name", InTournamentKey = "IS_ON_WORLD_CUP_GAME", RefundKey = "IS_GET_THE_WORLD_CUP_MAKE_UP";
    const string FailureKey = "IS_FAILURE_TEAM", CountDownKey = "Time_Count_Down", WonGoalsKey = "Won_Match_Goals";

    /// <summary>The stage that the player's team has reached.</summary>
    public static int WorldCupPromotionLevel
    {
        get => PlayerUtils.GetInt(PromotionKey, 0);
        set
        {
            if (value != WorldCupPromotionLevel) PlayerUtils.Save(PromotionKey, value);
        }
    }

    public static string PlayerList { get => PlayerUtils.GetString(GroupKey, ""); set => PlayerUtils.Save(GroupKey, value); }
    public static string SemiPlayerList { get => PlayerUtils.GetString(SemiFinalKey, ""); set => PlayerUtils.Save(SemiFinalKey, value); }
    public static string FinalPlayerList { get => PlayerUtils.GetString(FinalKey, ""); set => PlayerUtils.Save(FinalKey, value); }
    public static int IsOnWorldCupGame { get => PlayerUtils.GetInt(InTournamentKey, 0); set => PlayerUtils.Save(InTournamentKey, value); }

    /// <summary>Not 0 once the refund at the end of the event has been paid.</summary>
    public static int IsGetTheWorldCupMakeUp { get => PlayerUtils.GetInt(RefundKey, 0); set => PlayerUtils.Save(RefundKey, value); }

    /// <summary>Not 0 while the player's team has lost and may be revived.</summary>
    public static int IsFailureTeam { get => PlayerUtils.GetInt(FailureKey, 0); set => PlayerUtils.Save(FailureKey, value); }

    /// <summary>Seconds left to revive the team.</summary>
    public static float TimeCountDown { get => PlayerUtils.GetFloat(CountDownKey, 0); set => PlayerUtils.Save(CountDownKey, value); }

    /// <summary>The goals of a won match that has not been paid out yet; 0 if there is none.</summary>
    public static int WonGoals { get => PlayerUtils.GetInt(WonGoalsKey, 0); set => PlayerUtils.Save(WonGoalsKey, value); }
}
