namespace Scamper.Game.Platform;

/// <summary>A competition as the screens see it.</summary>
public sealed class CompetitionData
{
    public string id = "", title = "", imgURL = "", bannerURL = "";

    /// <summary>The seconds until it ends.</summary>
    public int overTime;

    /// <summary>Null while the player has no score.</summary>
    public VantoroUserInfo? mRankInfo;

    public VantoroUserInfo?[]? otherRankInfos;

    /// <summary>Null for a failed reply, and for one of the wrong shape.</summary>
    internal static CompetitionData? Parse(string text, bool ranksOnly)
    {
        if (JsonExtension.DataOf(text) is not { Count: > 0 } data) return null;
        var competition = new CompetitionData { otherRankInfos = VantoroUserInfo.ReadList(data.optArray("rank")) };
        if (data.optJson("myrank") is { Count: > 0 } own)
        {
            competition.mRankInfo = VantoroUserInfo.ReadOwn(own);
            if (competition.mRankInfo is null) return null;
        }
        if (ranksOnly) return competition;
        if (data["time"].AsInt() is not { } time || data["title"] is null) return null;
        competition.overTime = time;
        competition.id = data.optString("id");
        competition.title = data.optString("title");
        competition.imgURL = data.optString("images");
        competition.bannerURL = data.optString("banner");
        return competition;
    }
}
