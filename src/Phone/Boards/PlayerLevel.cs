namespace Scamper.Phone;

/// <summary>How well the player runs: the median of his last scores. Rivals and opponents are made to match it.</summary>
static class PlayerLevel
{
    const string Key = "recentScores";

    static int[] Recent => Memory.GetRecord<int[]>(Key) ?? [];

    public static int Of(BoardRules rules)
    {
        var scores = Recent.Order().ToArray();
        if (scores.Length == 0) return rules.FirstLevel;
        var (lower, upper) = (scores[(scores.Length - 1) / 2], scores[scores.Length / 2]);
        return (int)(((long)lower + upper) / 2);
    }

    public static void Count(int score, BoardRules rules) => Memory.SetRecord(Key, Recent.Append(Math.Max(0, score)).TakeLast(rules.RecentScores).ToArray());
}
