using Scamper.Game.Platform;

namespace Scamper.Game.Online;

/// <summary>The server's answer to a sign-up for an arena, or to a request for its list.</summary>
/// <param name="Time">The seconds left in the period.</param>
/// <param name="Own">Null where the server does not name the player.</param>
/// <param name="Entries">The list up to the first entry that cannot be read.</param>
public sealed record ArenaReply(ChallengeType Type, int GroupId, int Time, VantoroUserInfo? Own, List<VantoroUserInfo> Entries)
{
    /// <summary>Null for a refusal, for a text that is no JSON, and for a reply that lacks a key.</summary>
    /// <param name="isSignUp">A sign-up's fields stand at the top level, a list's inside "data".</param>
    public static ArenaReply? Read(string text, bool isSignUp)
    {
        var reply = JsonExtension.ParseObject(text);
        if (!reply.IsSuccess() || (isSignUp ? reply : reply.optJson("data")) is not { } data) return null;
        var group = data.optJson("baomin")?["groupId"] ?? data["gid"];
        if ((data["type"].AsInt(), group.AsInt(), data["time"].AsInt(), data.optArray("rank")) is not ({ } type, { } groupId, { } time, { } list)) return null;
        var own = data.optJson("myrank") is { } entry ? VantoroUserInfo.ReadOwn(entry) : null;
        return new((ChallengeType)type, groupId, time, own, [.. (VantoroUserInfo.ReadList(list) ?? []).OfType<VantoroUserInfo>()]);
    }
}
