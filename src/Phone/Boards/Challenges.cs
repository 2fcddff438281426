using System.Text.Json.Nodes;

namespace Scamper.Phone;

/// <summary>The two daily arenas, and the opponents of single PKs.</summary>
[Serves(JavaNames.Operations)]
public sealed class Challenges : PhoneService
{
    internal Board[] Arenas => [new(Phone, 1, isArena: true, rules => rules.GoldArena), new(Phone, 2, isArena: true, rules => rules.CoinArena)];

    /// <summary>Signs the player up for an arena, or finds him an opponent. An opponent books nothing, since result pages ask for one too.</summary>
    public void pkBaominT(string type, string reply) => AskServer(reply, () =>
    {
        if (IsDuel(type)) return Json.Ok(Opponent(), "baomin");
        if (Enter(type) is not { } list) return Json.Status(false);
        list.Insert(0, "status", 1);
        list["baomin"] = new JsonObject { ["groupId"] = list["gid"]!.DeepClone() };
        return Json.Write(list);
    });

    public void getScoreListT(string type, string reply) => AskServer(reply, () => Enter(type) is { } list ? Json.Ok(list) : Json.Status(false));

    /// <summary>Every score counts towards the player's level. An arena's goes on its board, unless its group has ended.</summary>
    public void addPkScoreT(string record, string reply)
    {
        if (!Profile.Online || Json.IntIn(record, "score") is not { } score) return;
        Array.Find(Arenas, arena => arena.Number == Json.IntIn(record, "type") && arena.GroupId() == Json.IntIn(record, "groupId"))?.Submit(score);
        PlayerLevel.Count(score, Profile.Boards);
    }

    public void addScoreByMcT(string record, string reply)
    {
        if (Profile.Online && (Json.IntIn(record, "uid"), Json.IntIn(record, "score")) is ({ } uid, { } score))
            Array.Find(Arenas, arena => arena.GroupId() == Json.IntIn(record, "gid"))?.RaiseRival(uid, score);
    }

    /// <summary>Whether a challenge type is one of the two single PKs.</summary>
    internal static bool IsDuel(string type) => type is "11" or "13";

    /// <summary>Enters the player with score 0 unless he is on the board; null for a type that is no arena.</summary>
    JsonObject? Enter(string type)
    {
        if (Array.Find(Arenas, arena => $"{arena.Number}" == type) is not { } arena) return null;
        arena.Submit(0);
        var list = arena.ToJson();
        list["type"] = arena.Number;
        list["gid"] = arena.GroupId();
        return list;
    }

    JsonObject Opponent()
    {
        var rules = Profile.Boards;
        return new()
        {
            ["uuid"] = Dice.Range(1, 1_000_000),
            ["nickname"] = rules.Nicknames.ElementAtOrDefault(Dice.Range(0, rules.Nicknames.Length)) ?? "--",
            ["score"] = (int)MathF.Round(PlayerLevel.Of(rules) * (1 + Dice.Range(-rules.OpponentSpread, rules.OpponentSpread))),
        };
    }
}
