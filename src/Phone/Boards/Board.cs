using System.Text.Json.Nodes;

namespace Scamper.Phone;

/// <summary>A board that keeps the player's best score.</summary>
sealed class Board(string name)
{
    string Key => "board." + name;

    /// <summary>0 without a score.</summary>
    int Best => Memory.GetInt(Key);

    public void Submit(int score) => Memory.SetInt(Key, Math.Max(Best, score));

    public JsonObject Standings(string uid, string nickname)
    {
        JsonObject? own = Best > 0 ? new() { ["uid"] = uid, ["nickname"] = nickname, ["score"] = Best, ["rank"] = 1 } : null;
        var nextMonday = Clock.Now.Date.AddDays(7 - ((int)Clock.Now.DayOfWeek + 6) % 7);
        return new()
        {
            ["time"] = (int)(nextMonday - Clock.Now).TotalSeconds,
            ["count"] = own is null ? 0 : 1,
            ["images"] = "",
            ["myrank"] = own?.DeepClone() ?? false,
            ["rank"] = own is null ? [] : new JsonArray(own),
        };
    }
}
