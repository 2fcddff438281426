using System.Text.Json.Nodes;

namespace Scamper.Phone;

/// <summary>The leaderboard and the competition.</summary>
[Serves(JavaNames.Operations)]
public sealed class Leaderboards : PhoneService
{
    readonly Board ranking = new("ranking"), competition = new("competition");

    public void addRankDataT(string record, string reply) => Upload(ranking, record, "score");

    public void getAddRankT(string type, string reply) => AskServer(reply, () => Json.Ok(Standings(ranking)));

    /// <summary>Answers the share beaten and the points to the next place. The player is alone on the board, so every score is the first.</summary>
    public void getRateT(string score, string reply) => AskServer(reply, () => "100%_0");

    public void getZhengBaiSaiT(string name, string reply) => AskServer(reply, CompetitionReply);

    public void addScoreT(string record, string name, string reply)
    {
        Upload(competition, record, "totalScore");
        getZhengBaiSaiT(name, reply);
    }

    void Upload(Board board, string record, string key)
    {
        if (Profile.Online && Json.IntIn(record, key) is { } score) board.Submit(score);
    }

    string CompetitionReply()
    {
        const string Rules = "competition";
        var data = Standings(competition);
        // The game opens the page of the rules by this id.
        (data["id"], data["title"]) = (Rules, Profile.Pages.GetValueOrDefault(Rules)?.Title ?? "");
        return Json.Ok(data);
    }

    JsonObject Standings(Board board) => board.Standings(Phone.Get<Account>().getUid(), Phone.Get<Account>().getNickNameT());
}
