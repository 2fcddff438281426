/*
 * Covers the stored best score, the estimated share of beaten players, the leaderboard and the
 * competition upload. The tests call the managers and the SDK directly, and where a reply comes
 * through a callback they step the game before reading it.
 */
using Scamper.Game.Platform;

namespace Scamper.Tests;

public sealed class RankTests : PlatformGame
{
    static RankManager Ranks => RankManager.instance;

    [Fact]
    public void ABestHoldsForItsDateAndNotForTheSameDayOfALaterMonth()
    {
        // Equalling the best is not a new best, so the second 100 gives false.
        Assert.Equal([true, false], [Ranks.SaveScore(100), Ranks.SaveScore(100)]);
        Game.Step();
        Restart();
        Assert.Equal(100, Ranks.highestScore);
        Clock.Calendar = () => HeadlessHost.FirstDay.AddMonths(1);
        // The score has to be read again for the changed date to count.
        Ranks.Read();
        Assert.Equal(0, Ranks.highestScore);
    }

    /// <summary>
    /// The share grows with the score: 40 * 10000 / 20000 = 20. It is held between 1 and 100, as
    /// the raw 0.02 and 200 show, and a reference score of 0 gives 100.
    /// </summary>
    [Theory]
    [InlineData("40%_20000", 10000, 20), InlineData("40%_20000", 100000, 100), InlineData("40%_20000", 10, 1), InlineData("99%_0", 0, 100)]
    public void TheEstimateFollowsTheServersLastAnswer(string answer, int score, float share)
    {
        Sdk.onGotBeatRat(answer);
        Assert.Equal(share, Ranks.getBeatInfo(score));
    }

    [Fact]
    public void TheBoardKeepsTheBestUpload()
    {
        var replies = 0;
        Sdk.addRankData(900);
        Sdk.addRankData(400);
        Ranks.GetGameRank(() => replies++);
        Game.Step();
        Assert.Equal((1, "我", "900"), (replies, Ranks.mUserInfo.nickName, Ranks.mUserInfo.score));
        Assert.Contains(Ranks.rankUsersInfo!, entry => entry!.userId == Sdk.getUid());
        // 90061 seconds are a day, an hour, a minute and one second, which is dropped. Less than a
        // minute gives an empty text.
        Assert.Equal(["1天1时1分", "", "0天1时0分"], ((int[])[90061, 59, 3600]).Select(Ranks.GetTimeFormatStr));
    }

    [Fact]
    public void ACompetitionUploadCarriesItsBonusesInShortestForm()
    {
        string? sent = null;
        CompetitionData? before = null, after = null;
        Sdk.GetSDKJavaClass()!.Calling += (method, arguments) => sent ??= method == "addScoreT" ? (string?)arguments[0] : null;
        CompetitionManager.Instance.getCompetitionData(data => before = data);
        Game.Step();
        GameDataManager.setVal(G_DataType.Score_Game, 1000);
        (DynamicData.RunDistance, DynamicData.RunTime) = (512.5f, 83.7f);
        CompetitionManager.Instance.addCompetitionData(data => after = data, 0.2f, 0.1f, 0.05f);
        Game.Step();
        // The bonuses are summed before they are applied: 1000 * (1 + 0.35) = 1350. The time of
        // 83.7 is cut to 83.
        Assert.Equal("""{"baseScore":1000,"expAdd":0.2,"petAdd":0.1,"vipAdd":0.05,"distance":512.5,"totalScore":1350,"totalTime":83}""", sent);
        Assert.True(before is { mRankInfo: null, title.Length: > 0, overTime: > 0 });
        Assert.True(after is { mRankInfo.score: "1350", title: "" });
    }

    [Fact]
    public void ABadEntryEndsTheListAndTheCallbackStillRuns()
    {
        CompetitionData? got = null;
        // The second of three entries cannot be read, so reading stops there and the last two
        // places stay null.
        Game.Answer(new() { Text = """{"status":1,"data":{"time":5,"title":"t","rank":[{"uid":1,"nickname":"a","score":9,"rank":1},{"rank":"x"},7]}}""" });
        CompetitionManager.Instance.getCompetitionData(data => got = data);
        Game.Step();
        Assert.Equal(["a", null, null], got!.otherRankInfos!.Select(entry => entry?.nickName));
    }
}
