using System.Text.Json.Nodes;
using Scamper.Game.Activities;
using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.Online;

namespace Scamper.Game.Tools;

sealed class OnlineViews : IPanelViews
{
    const string Player = "追风的小獾", LongestName = "山那边跑来的大尾巴狼";
    const int OwnRank = 5;

    static readonly string[] Rivals = ["闪电栗子", LongestName, "月光跑者", "松果快递", "Maple99", "爱睡觉的熊"];

    public IEnumerable<PanelView> Views =>
    [
        new("JoinChallengeUI", JoinChallengeUI.Show),
        new("ChangeIconUI", ChangeIconUI.Show),
        new("ChallengeUI", ShowEntries),
        new("ChallengeRankUI", ShowArenaList),
        new("RankChangeUI", ShowClimb) { Stage = ViewStage.Run, Rest = 0.8f },
        new("VSUI", () => ShowVersus(VSState.Match)) { Stage = ViewStage.Menu, Rest = 1.05f },
        new("VSUI-win", () => ShowVersus(VSState.Win)),
        new("VSUI-lose", () => ShowVersus(VSState.Lose)),
        new("VSUI-wait", () => ShowVersus(VSState.Wait)),
        new("CompetitionUI", CompetitionUI.Show),
        new("CompetitionUI-offline", CompetitionUI.Show) { Phone = "offline" },
        new("CompetitionResultPanel", () => AppViews.Interrupt(GameState.Die, CompetitionResultUI.Show)) { Stage = ViewStage.Run },
        new("GameUI-arena", ShowTracker) { Stage = ViewStage.Run, IsInAction = true },
        new("PauseUI-duel", ShowLeavingQuestion) { Stage = ViewStage.Run },
        new("ToyRewardUI-served", ToyRewardUI.ShowIT),
    ];

    static ChallengeManager Challenge => ChallengeManager.instance!;

    static void SignUp(ChallengeType type)
    {
        Challenge.m_PlayerNickName = Player;
        Challenge.m_ChallengeType = type;
    }

    static void ShowEntries()
    {
        SignUp(ChallengeType.无);
        Challenge.arenas.Find(ChallengeType.全民抢金币)!.Join(1);
        ChallengeUI.Show();
    }

    static void EnterArena()
    {
        SignUp(ChallengeType.全民抢金币);
        Settings.SetText("NickName", Uri.EscapeDataString(Player));
        var list = new JsonArray([.. Enumerable.Range(1, 20).Select(Entry)]);
        var data = new JsonObject { ["time"] = 30725, ["type"] = 2, ["gid"] = 1, ["myrank"] = Entry(OwnRank), ["rank"] = list };
        Challenge.arenas.TakeList(ArenaReply.Read(new JsonObject { ["status"] = 1, ["data"] = data }.ToJsonString(), isSignUp: false)!, null);

        static JsonNode Entry(int rank) => new JsonObject
        {
            ["uid"] = rank, ["nickname"] = rank == OwnRank ? Player : Rivals[(rank - 1) % Rivals.Length], ["score"] = 36000 / rank, ["rank"] = rank,
        };
    }

    static void ShowArenaList()
    {
        EnterArena();
        ChallengeRankUI.ShowIT();
    }

    static void ShowClimb() => AppViews.Interrupt(GameState.Die, () =>
    {
        EnterArena();
        RankChangeUI.Show(Challenge.arenas.rankChallengeUsersInfo[2]);
    });

    static void ShowVersus(VSState page)
    {
        SignUp(ChallengeType.对战赢金币);
        Challenge.duels.vsUIState = page;
        Challenge.duels.singleEnemyPKInfo = new(LongestName, 4200, 3);
        VSUI.Show();
    }

    static void ShowTracker()
    {
        EnterArena();
        GameUI.Show();
        GameUI.instnce!.ShowCompetitionCountDown(75.456f);
    }

    static void ShowLeavingQuestion()
    {
        SignUp(ChallengeType.对战赢金币);
        AppViews.Interrupt(GameState.Pause, PauseUI.Show);
        PauseUI.instance!.OnClickBackMenu();
    }
}
