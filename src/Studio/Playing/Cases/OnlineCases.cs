using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.Online;
using Scamper.Game.Runner;
using Scamper.Game.UIKit;
using Scamper.Phone;

namespace Scamper.Studio.Playing;

public static class OnlineCases
{
    const int Fee = 10, Prize = 18;

    public static IEnumerable<MonkeyCase> Challenges =>
        from phone in (string[])["default", "ios"] select Playing($"Online play on {phone}", PhoneFiles.Packaged.Load(phone));

    public static IEnumerable<KillCase> Kills =>
    [
        new("The fee of a PK is taken together with its mark")
        {
            WayIn = host => Remember(new Round(host).ToMenu().ToChallenges()),
            Scene = host => new Round(host).Enter(ChallengeType.对战赢钻石).Host.Step(3),
            MustHold = host => Outcome(host) is (0, false) or (-Fee, true) ? null : "diamonds gained and mark: " + Outcome(host),
        },
        new("A won PK pays once, and uses its fee up")
        {
            WayIn = host =>
            {
                var round = new Round(host).ToMenu().ToChallenges().StartDuel(ChallengeType.对战赢钻石).Die();
                PlayerControl.self!.Score = 5000;
                Remember(round);
            },
            Scene = host => new Round(host).GiveUp().Again(),
            MustHold = host => Outcome(host) is (0, true) or (Prize, false) ? null : "diamonds gained and mark: " + Outcome(host),
        },
    ];

    static ChallengeManager Challenge => ChallengeManager.instance!;

    /// <summary>The monkey of the whole rounds, who has signed up, can pay his fees, and is led from the menu into the challenges.</summary>
    static MonkeyCase Playing(string name, PhoneProfile phone)
    {
        var rounds = RoundCases.Playing(name, phone);
        return rounds with
        {
            WayIn = host => new Round(host).ToMenu().ToChallenges(),
            Steer = host =>
            {
                rounds.Steer(host);
                if (ItemManager.CountOf(ItemID.Coin) < 600) ItemManager.instance!.AddItem(ItemID.Coin, 2000);
                if (!Panels.IsTop(UIPanelNames.MAINUI) || VirtualPhone.Current!.Screen.Page is not null) return;
                if (Dice.Range(0, 4) == 0) MainUI.instance!.OnClickCompetitionBtn();
                else MainUI.instance!.OnClickAthleticsBtn();
            },
            MustHold = () => rounds.MustHold() ?? WhatIsWrong(),
        };
    }

    static string? WhatIsWrong() =>
        Master.gameState != GameState.Running || GameUI.instnce?.cur_Game_type != GAME_TYPE.EndLess ? null
        : Challenge.duels.Current is { IsPaid: false } ? "a PK runs without its fee"
        : ChallengeManager.IsOn && CompetitionUI.Is_JoinCompetition ? "a run is a challenge and a competition at once"
        : null;

    static void Remember(Round round)
    {
        Wallet.Note(ItemID.Diamond);
        round.Host.Step();
    }

    static (int Gained, bool IsPaid) Outcome(HeadlessHost host)
    {
        if (DataController.instance is null) Setups.StartManagers(host);
        return (Wallet.Gained(ItemID.Diamond), Challenge.duels.Find(ChallengeType.对战赢钻石)!.IsPaid);
    }
}
