using Scamper.Game.App;
using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Online;

/// <summary>Holds the state of the online challenges: who the player is, which challenge he plays, and what each one pays.</summary>
public sealed class ChallengeManager : Component
{
    const string NickNameKey = "NickName", ReminderKey = "isFirstInChallenge", IconKey = "PLAYERICON";

    static readonly ChallengeType[] Types = [ChallengeType.黄金VIP场, ChallengeType.全民抢金币, ChallengeType.对战赢钻石, ChallengeType.对战赢金币];

    public static ChallengeManager? instance;

    /// <summary>The rewards, in the order of the types. An arena's are "rank_item_count" for the first three ranks, joined by ","; a PK's
    /// is "item_count".</summary>
    public List<string> m_ChallengeReward = [];

    public Arenas arenas = null!;
    public Duels duels = null!;

    public ChallengeType m_ChallengeType { get; set; }

    /// <summary>The group that an uploaded score goes to: an arena's, or the id of a PK's opponent.</summary>
    public int groupId { get; set; }

    /// <summary>Whether the SDK has accepted a nickname since the app started.</summary>
    public bool _isJoinChallenge { get; private set; }

    public bool IsRegistered => Settings.GetText(NickNameKey).Length > 0;

    /// <summary>The nickname that was accepted last. It is stored URL-escaped.</summary>
    public string RegisteredName => Uri.UnescapeDataString(Settings.GetText(NickNameKey));

    /// <summary>Set on a new day: the next entry reminds the player of the network.</summary>
    public bool isFirstInChallenge { get => Settings.GetInt(ReminderKey) == 1; set => Settings.SetInt(ReminderKey, value ? 1 : 0); }

    /// <summary>The sprite of the player's portrait.</summary>
    public string m_PlayerIcon { get => Portraits.Of(Portraits.NumberOf(PlayerUtils.GetString(IconKey, ""))); set => PlayerUtils.Save(IconKey, value); }

    public string LastMatchId => Settings.GetText("LastMatchId", "-1");

    /// <summary>The SDK's nickname. Writing it asks the SDK to accept a new one, behind the wait panel.</summary>
    public string m_PlayerNickName
    {
        get => Sdk.getNickName() ?? "";
        set
        {
            LoadWaitUI.Show();
            if (Device.IsEditor) ChangeNickNameCallBack(value, true);
            else if (!Sdk.UpdateNickName(value, "", isAccepted => ChangeNickNameCallBack(value, isAccepted))) ChangeNickNameCallBack(value, false);
        }
    }

    /// <summary>Whether a challenge is being entered or played.</summary>
    public static bool IsOn => instance is { m_ChallengeType: not ChallengeType.无 };

    internal static VantoroSDK Sdk => VantoroManager.instance.vantoroSDK;

    protected override void OnCreated() => instance ??= this;

    public bool IsSinglePK() => m_ChallengeType is ChallengeType.对战赢钻石 or ChallengeType.对战赢金币;

    /// <summary>Opens the entry panel, or the sign-up for a player who has none.</summary>
    public void OpenFromMenu()
    {
        if (isFirstInChallenge) Panels.Tip("请保持网络通畅！");
        CompetitionUI.Is_JoinCompetition = isFirstInChallenge = false;
        if (!IsRegistered)
        {
            JoinChallengeUI.Show();
            return;
        }
        if (DataConvert.instance!.Is_NeedConvertNickName) DataConvert.instance.PlayerNickNameConvert();
        ChallengeUI.Show();
    }

    void ChangeNickNameCallBack(string name, bool isAccepted)
    {
        Panels.Hide(UIPanelNames.LOADWAITUI);
        _isJoinChallenge = isAccepted;
        if (isAccepted) Settings.SetText(NickNameKey, Uri.EscapeDataString(name));
    }

    /// <summary>The reward text of a type; empty for none.</summary>
    public string GetReward(ChallengeType type)
    {
        if (m_ChallengeReward.ElementAtOrDefault(Array.IndexOf(Types, type)) is { } text) return text;
        Log.d("GetReward + wrong");
        return "";
    }

    /// <summary>The prize of a PK, or of a rank in an arena. A malformed reward text gives none, and a line in the log.</summary>
    public (int ItemId, int Count)? PrizeOf(ChallengeType type, int rank = 1)
    {
        var text = GetReward(type);
        switch (NumberText.ReadFields(text.Split(',').ElementAtOrDefault(rank - 1) ?? ""))
        {
            case [{ } itemId, { } count and > 0] when arenas.Find(type) is null: return (itemId, count);
            case [{ } place, { } itemId, { } count and > 0] when place == rank: return (itemId, count);
            default:
                EngineLog.Error($"wrong: the reward \"{text}\" of {type} has no prize for rank {rank}");
                return null;
        }
    }

    /// <summary>Pays the prize of a won PK, or that of the player's rank in an arena.</summary>
    public void GiveReward(ChallengeType type)
    {
        var isArena = arenas.Find(type) is not null;
        var rank = isArena ? arenas.mChallengeUserInfo.rank : 1;
        if (rank is < 1 or > Arenas.PrizeRanks || PrizeOf(type, rank) is not var (itemId, count)) return;
        ItemManager.instance!.AddItem(itemId, count);
        if (!isArena) UIManager.instance!.ShowAlertPicTip($"{itemId}_{count}", 0);
    }

    /// <summary>Uploads the score of a PK, or that of an arena run if it is the best since the list was last fetched.</summary>
    public void SubmitChallengeScore(int score)
    {
        if (arenas.Find(m_ChallengeType) is { } arena)
        {
            if (arena.HighScore >= score) return;
            arena.HighScore = score;
            groupId = arena.GroupId;
        }
        Sdk.submitChallengeScore(score);
    }

    /// <summary>Ends both arena sign-ups. A paid PK stays paid.</summary>
    public void ResetJoin()
    {
        arenas.Reset();
        if (arenas.Find(m_ChallengeType) is not null) m_ChallengeType = ChallengeType.无;
    }

    /// <summary>Shows how the run that has just ended went in the challenge, over its result screen.</summary>
    public void ShowOutcome()
    {
        if (IsSinglePK()) duels.Decide();
        else if (arenas.Find(m_ChallengeType) is not null && GameUI.instnce?.tracker.prePassTarget is { } passed && arenas.ClimbsPast(passed))
            RankChangeUI.Show(passed);
    }
}
