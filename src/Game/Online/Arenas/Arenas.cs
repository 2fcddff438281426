using System.Text.Json.Nodes;
using Scamper.Game.Activities;
using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Online;

/// <summary>The two daily arenas: signing up, the list of the one that was entered last, and the count-down to the end of its period.</summary>
public sealed class Arenas : Component
{
    public const int PrizeRanks = 3;
    const int LongestList = 20;

    /// <summary>The computer rival overtakes a player who leads by a factor between these.</summary>
    public float leastOvertake = 1.1f, mostOvertake = 1.5f;

    readonly ArenaSignUp goldVip = new(ChallengeType.黄金VIP场, "FullDiamond"), robCoin = new(ChallengeType.全民抢金币, "FullCoin");
    VantoroUserInfo? own;
    float curStep;

    /// <summary>The best rank whose climb has been shown since the list was opened; 0 for none.</summary>
    int compareRank;

    /// <summary>The list in the server's order, without the entries that could not be read.</summary>
    public IReadOnlyList<VantoroUserInfo> rankChallengeUsersInfo { get; private set; } = [];

    /// <summary>The player's entry. While the server has named none, he counts as last with score 0.</summary>
    public VantoroUserInfo mChallengeUserInfo => own ?? new() { mySelf = true, rank = rankChallengeUsersInfo.Count + 1 };

    /// <summary>The seconds left in the period, and whether they are being counted down.</summary>
    public int overTime { get; private set; }
    public bool isStartOverTime { get; private set; }

    static ChallengeManager Challenge => ChallengeManager.instance!;

    public ArenaSignUp? Find(ChallengeType type) => type == goldVip.Type ? goldVip : type == robCoin.Type ? robCoin : null;

    /// <summary>Asks for the arena's list, with a sign-up if the player has not joined. Only the reply marks him as joined.</summary>
    public void Enter(ArenaSignUp arena)
    {
        Challenge.m_ChallengeType = arena.Type;
        if (arena.IsJoined) ChallengeManager.Sdk.GetChallengeRank($"{(int)arena.Type}", AnalysisRankData);
        else ChallengeManager.Sdk.PKBaoming($"{(int)arena.Type}", OnPKBaoming);
    }

    public void AnalysisRankData(string text) => Apply(text, isSignUp: false);

    public void OnPKBaoming(string text) => Apply(text, isSignUp: true);

    void Apply(string text, bool isSignUp)
    {
        if (string.IsNullOrEmpty(text)) return;
        if (ArenaReply.Read(text, isSignUp) is not { } reply)
        {
            Panels.Tip("排行榜数据获取异常");
            return;
        }
        if (Find(reply.Type) is not { } arena) return;
        // A late reply still signs the player up, but he may have gone on to something else.
        var isAwaited = reply.Type == Challenge.m_ChallengeType && Panels.IsOpen(UIPanelNames.CHALLENGEUI);
        if (isAwaited) TakeList(reply, isSignUp ? null : arena);
        arena.Join(reply.GroupId);
        if (isAwaited) refreshAfterGetBaominData();
    }

    /// <param name="joined">The arena, if the player had joined it before: a best score that the server lacks is sent again.</param>
    internal void TakeList(ArenaReply reply, ArenaSignUp? joined)
    {
        overTime = reply.Time;
        if (reply.Own is not null)
        {
            own = reply.Own;
            reply.Own.nickName = Challenge.RegisteredName;
        }
        if (reply.Entries.Count > 0) rankChallengeUsersInfo = [.. reply.Entries.Take(LongestList)];
        foreach (var entry in rankChallengeUsersInfo) entry.mySelf = entry.rank == own?.rank;
        if (reply.Entries.Count > LongestList)
            Log.d(joined is null
                ? $"处理前排行榜数量2 {reply.Entries.Count} 处理后排行榜数量2 {LongestList}"
                : $"处理前排行榜数量1 {reply.Entries.Count} 处理后面排行榜数量1 {LongestList}");
        if (reply.Own is null) return;
        var score = NumberText.ToInt(reply.Own.score);
        if (score < joined?.HighScore)
        {
            Challenge.groupId = joined.GroupId;
            ChallengeManager.Sdk.submitChallengeScore(joined.HighScore);
        }
        if (reply.Own.rank == 1) LetComputerOvertake(reply, score);
    }

    /// <summary>The arena's computer rival is the entry with a negative id.</summary>
    void LetComputerOvertake(ArenaReply reply, int score)
    {
        if (reply.Entries.FindLast(entry => NumberText.ToInt(entry.userId) < 0) is not { } computer) return;
        var raised = (int)(Dice.Range(leastOvertake, mostOvertake) * score);
        ChallengeManager.Sdk.submitAIScore(new JsonObject { ["gid"] = $"{reply.GroupId}", ["uid"] = computer.userId, ["score"] = $"{raised}" }.ToJson());
    }

    static void refreshAfterGetBaominData()
    {
        ChallengeUI.instance!.Refresh();
        if (Panels.IsTop(UIPanelNames.CHALLENGEUI)) ChallengeRankUI.Show();
    }

    /// <summary>The list has been opened: the count-down starts, and every climb is worth showing again.</summary>
    public void OnListShown()
    {
        Settings.SetText("lastChallengeNowTime", $"{(long)(Clock.Now - new DateTime(2014, 1, 1)).TotalSeconds}");
        isStartOverTime = true;
        compareRank = 0;
    }

    protected override void OnUpdate()
    {
        if (!isStartOverTime || (curStep += Clock.Delta) < 1) return;
        curStep = 0;
        if (--overTime >= 0) return;
        Log.d("overTime进行了resetjoin方法");
        Challenge.ResetJoin();
        overTime = 0;
        isStartOverTime = false;
    }

    public string GetOverTime() => TimeManager.ConvertToString(overTime, TimeManager.HoursMinutesSeconds);

    /// <summary>The ladder of a run: the other players, the weakest first. A list of one is no ladder.</summary>
    public IEnumerable<VantoroUserInfo> GetSortedOtherChallengeUsersInfo() =>
        rankChallengeUsersInfo.Count < 2 ? [] : rankChallengeUsersInfo.Where(entry => !entry.mySelf).Reverse();

    public string PortraitOf(VantoroUserInfo entry) =>
        entry.mySelf || Find(Challenge.m_ChallengeType) is not { } arena ? Challenge.m_PlayerIcon : Portraits.Of(arena.PortraitOf(entry.userId));

    /// <summary>Whether passing this rival is a climb that has not been shown yet. If so, it counts as shown.</summary>
    public bool ClimbsPast(VantoroUserInfo rival)
    {
        if (rankChallengeUsersInfo.Count < PrizeRanks || rival.rank >= (compareRank == 0 ? mChallengeUserInfo.rank : compareRank)) return false;
        compareRank = rival.rank;
        return true;
    }

    public void Reset()
    {
        goldVip.Leave();
        robCoin.Leave();
    }
}
