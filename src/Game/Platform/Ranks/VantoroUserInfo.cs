using System.Text.Json.Nodes;

namespace Scamper.Game.Platform;

/// <summary>One entry of a leaderboard or competition.</summary>
public sealed class VantoroUserInfo
{
    public string nickName = "--", userId = "", score = "0";
    public int rank;
    public bool mySelf;

    /// <summary>The rank as the player is told it. Without a score he counts as last.</summary>
    public string ShownRank => NumberText.ToInt(score) == 0 ? "999999+" : $"{rank}";

    public void LogShow() => Log.d($"nickName:{nickName} userId:{userId} rank:{rank} score:{score}");

    /// <summary>The player's own entry; null if it lacks a score or a rank.</summary>
    internal static VantoroUserInfo? ReadOwn(JsonObject entry) =>
        entry["score"] is { } score && entry["rank"].AsInt() is { } rank ? new() { mySelf = true, score = score.AsText(), rank = rank } : null;

    /// <summary>A rank list, or null for an empty one. The first bad entry and all places after it stay null.</summary>
    internal static VantoroUserInfo?[]? ReadList(JsonArray? entries)
    {
        if (entries is not { Count: > 0 }) return null;
        var list = new VantoroUserInfo?[entries.Count];
        for (var place = 0; place < list.Length; place++)
        {
            if (entries[place] is not JsonObject entry || entry["uid"] is null || entry["nickname"] is null || ReadOwn(entry) is not { } info)
            {
                Log.d("allRankJson error.");
                break;
            }
            info.mySelf = false;
            info.userId = entry.optString("uid");
            info.nickName = entry.optString("nickname");
            (list[place] = info).LogShow();
        }
        return list;
    }
}
