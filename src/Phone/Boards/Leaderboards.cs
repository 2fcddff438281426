using System.Text.Json.Nodes;

namespace Scamper.Phone;

/// <summary>The two weekly boards: the prize board and the competition.</summary>
[Serves(JavaNames.Operations)]
public sealed class Leaderboards : PhoneService
{
    int gameScore;

    Board PrizeBoard => new(Phone, 3, isArena: false, rules => rules.PrizeBoard);
    Board Competition => new(Phone, 4, isArena: false, rules => rules.Competition);

    // The six values of a run come one by one, before the upload. Only the score counts here.
    public void setGameScore(int score) => gameScore = score;
    public void setGameTime(int seconds) { }
    public void setGameDistance(int metres) { }
    public void setGameDeadRoadName(int road) { }
    public void setGameOtherScore(int score) { }
    public void setGameBaseScore(int score) { }

    public void uploadRankDataT(string reply) => Upload(PrizeBoard, gameScore);

    public void addRankDataT(string record, string reply) => Upload(PrizeBoard, Json.IntIn(record, "score"));

    public void getAddRankT(string type, string reply) => AskServer(reply, () =>
    {
        var data = PrizeBoard.ToJson();
        data["count"] = data["rank"]!.AsArray().Count;
        data["images"] = "";
        return Json.Ok(data);
    });

    /// <summary>Answers the share of the prize board's rivals below a score, and the points up to the nearest one above it.</summary>
    public void getRateT(string score, string reply) => AskServer(reply, () =>
    {
        _ = int.TryParse(score, out var own);
        var scores = Array.ConvertAll(PrizeBoard.Settle().Rivals, rival => rival.Score);
        var beaten = 100 * scores.Count(other => other < own) / Math.Max(1, scores.Length);
        var missing = scores.Where(other => other > own).DefaultIfEmpty(own).Min() - own;
        return $"{beaten}%_{missing}";
    });

    public void getZhengBaiSaiT(string name, string reply) => AskServer(reply, () =>
    {
        if (Profile.Boards.Competitions is not { Length: > 0 } pages) return Json.Status(false);
        var data = Competition.ToJson();
        // The game opens the page of the rules by this id.
        var id = pages[Competition.Settle().Period / 7 % pages.Length];
        data["id"] = id;
        data["title"] = Profile.Pages.GetValueOrDefault(id)?.Title ?? "";
        data["images"] = PictureServer.AddressOf("Phone/Award");
        return Json.Ok(data);
    });

    public void addScoreT(string record, string name, string reply)
    {
        Upload(Competition, Json.IntIn(record, "totalScore"));
        getZhengBaiSaiT(name, reply);
    }

    public void rechargeGoodsT(string phone, string goods, string reply) => AskServer(reply, () => Json.Ok(new JsonObject { ["des"] = "", ["isshow"] = 1 }));

    public void oldRank(string coupons, string parameters) => Phone.Get<InfoPages>().showWebPage("reward");

    public void myGoodsT(string goods, string reply) { }

    /// <summary>Each board with its prizes, for the page of the rewards.</summary>
    internal string PrizeList => string.Join("\n\n", Profile.Boards.All().Select(board =>
        $"【{board.Title}】\n{string.Join('\n', board.Prizes.Select((prize, index) => $"第{index + 1}名：{prize.Text}"))}"));

    /// <summary>Posts the prizes of all periods that have ended.</summary>
    internal void Settle()
    {
        foreach (var board in (Board[])[PrizeBoard, Competition, .. Phone.Get<Challenges>().Arenas]) board.SettleIfUsed();
    }

    void Upload(Board board, int? score)
    {
        if (!Profile.Online || score is null) return;
        board.Submit(score.Value);
        PlayerLevel.Count(score.Value, Profile.Boards);
    }
}
