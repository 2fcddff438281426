namespace Scamper.Game.Progression;

/// <summary>The counters behind the achievements: those of the run in progress, and the stored lifetime ones.</summary>
public sealed class AchievementData
{
    /// <summary>The start of every stored key of the achievements.</summary>
    public const string Prefix = "achievement_";

    public int curDistance, curScore, curCollectCoin, curUseItemCount, curKickCount, curKillBossCount;
    public int totalDistance, petEggTotalDistance, totalScore, totalCollectCoin, totalUseItemCount, totalKickCount, totalKillBossCount;
    public int totalPlayGameCount, totalOwnRoleCount, totalSinglePkCount;

    /// <summary>The achievement points.</summary>
    public int achievementScore;

    delegate void Visit(string key, ref int counter);

    public static AchievementData Load()
    {
        var data = new AchievementData();
        data.ForEachStored(static (string key, ref int counter) => counter = Math.Max(0, PlayerUtils.GetInt(Prefix + key, 0)));
        return data;
    }

    public void Save() => ForEachStored(static (string key, ref int counter) => PlayerUtils.Save(Prefix + key, counter));

    /// <summary>Adds the run's counters to the lifetime ones. It must be called once for each run.</summary>
    public void freshAchieveData()
    {
        Add(ref totalCollectCoin, curCollectCoin);
        Add(ref totalDistance, curDistance);
        Add(ref petEggTotalDistance, curDistance);
        Add(ref totalKickCount, curKickCount);
        Add(ref totalKillBossCount, curKillBossCount);
        Add(ref totalScore, curScore);
        Add(ref totalUseItemCount, curUseItemCount);
        Add(ref totalPlayGameCount, 1);

        static void Add(ref int total, int more) => total = (int)Math.Min((long)total + more, int.MaxValue);
    }

    /// <summary>The lifetime or run counter of an achievement; none for the goals of pets.</summary>
    public int? Counter(AchievementType type, bool lifetime) =>
        AchievementKind.Of(type) is not { } kind ? null : lifetime ? kind.InAll(this) : kind.InRun(this);

    void ForEachStored(Visit visit)
    {
        visit("totalCollecetCoin", ref totalCollectCoin);
        visit("totalDistance", ref totalDistance);
        visit("petEggTotalDistance", ref petEggTotalDistance);
        visit("totalKickCount", ref totalKickCount);
        visit("totalKillBossCount", ref totalKillBossCount);
        visit("totalOwnRoleCount", ref totalOwnRoleCount);
        visit("totalPlayGameCount", ref totalPlayGameCount);
        visit("totalScore", ref totalScore);
        visit("totalUseItemCount", ref totalUseItemCount);
        visit("achievementPoint", ref achievementScore);
        visit("totalSinglePkCount", ref totalSinglePkCount);
    }
}
