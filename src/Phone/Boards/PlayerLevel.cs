namespace Scamper.Phone;

/// <summary>How well the player runs: the median of his last scores. Rivals and opponents are made to match it.</summary>
static class PlayerLevel
{
    const string Key = "recentScores";

    static int[] Recent => Memory.GetRecord<int[]>(Key) ?? [];

    public static int Of(BoardRules rules) =>
        Recent.Order().ToArray() is { Length: > 0 } scores ? (int)(((long)scores[(scores.Length - 1) / 2] + scores[scores.Length / 2]) / 2) : rules.FirstLevel;

    public static void Count(int score, BoardRules rules) => Memory.SetRecord(Key, Recent.Append(Math.Max(0, score)).TakeLast(rules.RecentScores).ToArray());
}
