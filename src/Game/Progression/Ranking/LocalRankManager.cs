using Scamper.Game.Bridge;

namespace Scamper.Game.Progression;

/// <summary>The ten best scores and the best distance on this device.</summary>
public sealed class LocalRankManager : Component
{
    public const int MaxRankCount = 10;

    /// <summary>An empty place. A record is role id, pet id, score and day of the month.</summary>
    const string defaultData = "1_1_0_-1";

    const string DistanceKey = "highDistance";

    public static LocalRankManager? instance;

    /// <summary>The scores, best first.</summary>
    public readonly int[] m_RankScore = new int[MaxRankCount];

    public int highDistance => Math.Max(0, NumberText.ToInt(Settings.GetText(DistanceKey)));

    protected override void OnCreated()
    {
        instance = this;
        for (var place = 0; place < MaxRankCount; place++)
            m_RankScore[place] = NumberText.Fields(Record(place), fallback: 0) is [_, _, > 0 and var score, _] ? score : 0;
    }

    /// <summary>Enters a score below all that are at least as high.</summary>
    public void AddRankData(string roleId, string petId, int score)
    {
        var place = Array.FindIndex(m_RankScore, entry => entry < score);
        if (place < 0) return;
        for (var lower = MaxRankCount - 1; lower > place; lower--) Enter(lower, m_RankScore[lower - 1], Record(lower - 1));
        Enter(place, score, $"{roleId}_{petId}_{score}_{Clock.Now.Day}");
    }

    /// <summary>A tie with the best score counts.</summary>
    public bool isHighScore(int score) => score >= m_RankScore.Max();

    /// <summary>Stores the run's distance if it is the best so far.</summary>
    public void saveDistance()
    {
        var metres = (int)MobbleUIManager.Run.GetGameDistance();
        if (metres > highDistance) Settings.SetText(DistanceKey, metres.ToString());
    }

    void Enter(int place, int score, string record)
    {
        m_RankScore[place] = score;
        Settings.SetText(Key(place), record);
    }

    static string Record(int place) => Settings.GetText(Key(place), defaultData);

    static string Key(int place) => "rank" + (place + 1);
}
