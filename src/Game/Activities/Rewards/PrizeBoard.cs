using System.Text.Json;
using System.Text.Json.Nodes;
using Scamper.Game.Platform;

namespace Scamper.Game.Activities;

/// <summary>The server's reply for the prize board. A reply that has failed or cannot be read gives a board without entries.</summary>
public sealed class PrizeBoard
{
    const int STATIC_DAY = 86400, STATIC_HOUR = 3600, Minute = 60;

    public PrizeBoard(string reply)
    {
        if (Parse(reply) is not { } root || Text(root, "status") != "1" || root["data"] is not JsonObject data) return;
        if (Text(data, "count") is { } count) curUserCount = count;
        else Log.d("count get error.");
        m_OverTime = Number(Text(data, "time")) ?? 0;
        if (Entry(data["myrank"]) is { } own) (Own, own.mySelf) = (own, true);
        foreach (var node in data["rank"] as JsonArray ?? [])
        {
            if (Entry(node) is not { } entry)
            {
                Log.d("allRankJson error.");
                break;
            }
            Entries.Add(entry);
        }
    }

    public string curUserCount { get; } = "100000+";

    /// <summary>The seconds until the prize draw.</summary>
    public int m_OverTime { get; }

    public VantoroUserInfo Own { get; } = new();

    public List<VantoroUserInfo> Entries { get; } = [];

    public string OwnRank => Number(Own.score) is not (null or 0) ? Own.rank.ToString() : "999999+";

    public string Countdown => m_OverTime <= 0
        ? "抽奖倒计时: 00天:00时00分"
        : $"大奖倒计时:{m_OverTime / STATIC_DAY}天{m_OverTime % STATIC_DAY / STATIC_HOUR:00}时{m_OverTime % STATIC_HOUR / Minute:00}分";

    static JsonObject? Parse(string reply)
    {
        try
        {
            return JsonNode.Parse(reply) as JsonObject;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    static VantoroUserInfo? Entry(JsonNode? node) =>
        node is JsonObject entry && Text(entry, "nickname") is { } name && Text(entry, "score") is { } score && Number(Text(entry, "rank")) is { } rank
            ? new() { nickName = name, userId = Text(entry, "uid") ?? "", score = score, rank = rank }
            : null;

    static string? Text(JsonObject parent, string name) => (parent[name] as JsonValue)?.ToString();

    static int? Number(string? text) => int.TryParse(text, out var number) ? number : null;
}
