using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.Football;
using Scamper.Game.MapFlow;
using Scamper.Game.Progression;
using Scamper.Game.Runner;
using Scamper.Game.UIKit;

namespace Scamper.Studio.Playing;

public static class FootballCases
{
    const int Tickets = 1000;

    /// <summary>No attempt takes longer, in seconds of play.</summary>
    const float LongestAttempt = 30;

    public static IEnumerable<MonkeyCase> Monkeys =>
    [
        new("Football matches")
        {
            WayIn = host =>
            {
                var round = new Round(host).ToMenu().ToHub();
                ItemManager.instance!.AddItem(ItemID.WorldCupTicket, Tickets);
                round.ToBracket().ToMatch();
            },
            Steer = static _ =>
            {
                if (Master.gameState == GameState.Start && Panels.IsTop(UIPanelNames.MAINUI)) MainUI.LeaveForHub();
                if (Panels.IsTop(UIPanelNames.ROLEUI)) RoleUI.instance!.OnClickStartGameWorldCup();
            },
            MustHold = Watch(),
        },
        new("Football detours")
        {
            WayIn = static host => new Round(host).ToRun(),
            Steer = static _ =>
            {
                if (Master.gameState == GameState.Running && Master.gameMode == GameMode.NormalRun && MapManager.Instance is { CanLeaveRoad: true } chain
                    && chain.curMap?.Get<MapNode>() is { isCurve: false }
                        && PlayerControl.self is { characterState: CharacterState.旧版道路普通模式, IsSwimming: false, invincible: false })
                    GoldenBall.Enter((FootballDetour)Dice.Range(0, 3));
            },
            MustHold = Watch(),
        },
    ];

    public static IEnumerable<KillCase> Kills =>
    [
        new("A won match")
        {
            WayIn = static host =>
            {
                new Round(host).ToMenu().ToHub().ToBracket().ToMatch();
                for (var goal = 0; goal < 2; goal++) GameUI.instnce!.football.RoleShootChance(true);
                PlayerUtils.Save("CoinsBeforeWin", Coins);
            },
            Scene = static host =>
            {
                GameUI.instnce!.football.ShowTheShootResult();
                host.Step(3);
            },
            MustHold = static host =>
            {
                host.Step(2);
                var paid = Coins - PlayerUtils.GetInt("CoinsBeforeWin", Coins);
                return Tournament.IsSound && paid == 200 * Tournament.Stage ? null : $"{paid} coins are paid at stage {Tournament.Stage}";
            },
        },
    ];

    static int Coins => ItemManager.CountOf(ItemID.Coin);

    /// <summary>Every attempt ends, and a menu has nothing of a match left behind it.</summary>
    static Func<string?> Watch()
    {
        var (last, played) = (0.0, 0.0);
        return () =>
        {
            var isTrying = Matches.Current is not null && Master.gameState != GameState.Start;
            if (!isTrying) played = 0;
            else if (Master.gameState != GameState.Pause && !MapManager.Instance!.isShootGoalTutorial) played += Clock.ExactTime - last;
            last = Clock.ExactTime;
            return played > LongestAttempt ? "an attempt does not end" : PlayerControl.self!.role is null ? Leftover() : null;
        };
    }

    public static string? Leftover() =>
        Clock.Scale != 1 ? $"time runs at {Clock.Scale} in a menu"
        : MapManager.Instance is { IsWorldCupMode: true } or { IsOnBonusRoad: true } ? "a menu is in the stadium"
        : Scenes.FindAll<ShootBallBase>(inactiveToo: true).Any(game => game.Keeper.Model is not null || game.CurShot is not null) ? "a keeper or a shot is left"
        : PlayerControl.self!.football is not null ? "the ball is left"
        : null;
}
