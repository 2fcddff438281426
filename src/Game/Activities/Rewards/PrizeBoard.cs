using System.Text.Json.Nodes;
using Scamper.Game.Platform;

namespace Scamper.Game.Activities;

/// <summary>The server's reply for the prize board. A reply that has failed or cannot be read gives a board without entries.</summary>
public sealed class PrizeBoard
{
    const int STATIC_DAY = 86400, STATIC_HOUR = 3600, Minute = 60;

    public PrizeBoard(string reply)
    {
        if (JsonExtension.DataOf(reply) is not { } data) return;
        if (data["count"] is JsonValue count) curUserCount = count.AsText();
        else Log.d("count get error.");
        m_OverTime = data.optInt("time");
        if (Entry(data["myrank"]) is { } own)
        {
            Own = own;
            own.mySelf = true;
        }
        foreach (var node in data.optArray("rank") ?? [])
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

    public string Countdown => m_OverTime <= 0
        ? "抽奖倒计时: 00天:00时00分"
        : $"大奖倒计时:{m_OverTime / STATIC_DAY}天{m_OverTime % STATIC_DAY / STATIC_HOUR:00}时{m_OverTime % STATIC_HOUR / Minute:00}分";

    static VantoroUserInfo? Entry(JsonNode? node) => node is JsonObject entry && entry["nickname"] is not null && entry["rank"].AsInt() is { } rank
        ? new() { nickName = entry.optString("nickname"), userId = entry.optString("uid"), score = entry.optString("score", "0"), rank = rank }
        : null;
}
