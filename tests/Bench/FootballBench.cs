using Scamper.Game;
using Scamper.Game.Bridge;
using Scamper.Game.Football;
using Scamper.Game.Runner;
using Scamper.Game.Tools;
using Scamper.Game.UIKit;
using Scamper.Studio.Playing;

namespace Scamper.Bench;

/// <summary>Whether timing decides a match, and what its frames cost.</summary>
static class FootballBench
{
    const int Tournaments = 20;

    public static void Run()
    {
        using var sandbox = new Sandbox();
        var round = new Round(sandbox.Start(folder => Launch.Setup(folder))).ToMenu().ToHub();
        SkipLessons();
        Figure.AtLeast($"tournaments of {Tournaments} won by taps just beyond the mark", StagesWon(round, 0).Count(won => won == Tournament.Stages),
            Tournaments / 2 + 1);
        Figure.AtMost($"matches won in {Tournaments} tournaments by taps at once", StagesWon(round, float.MinValue).Sum(), Tournaments / 5);

        KickOff.Start();
        var bot = new Bot(round.WaitForMatch().Host, Skill.Perfect);
        Figure.AtMost("bytes allocated by a frame of the run-up (the median)", SteadyBytes(() => Master.gameMode != GameMode.FIFA), 0);
        while (Matches.Current!.CurShot is null) bot.Step();
        Figure.AtMost("bytes allocated by a frame of the flight (the median)", SteadyBytes(() => Matches.Current!.curState != ShotState.Wait), 0);

        long SteadyBytes(Func<bool> goesOn)
        {
            var bytes = new List<long>();
            while (goesOn())
            {
                bot.Act();
                var before = GC.GetAllocatedBytesForCurrentThread();
                round.Host.Step();
                bytes.Add(GC.GetAllocatedBytesForCurrentThread() - before);
            }
            return bytes.Order().ElementAt(bytes.Count / 2);
        }
    }

    /// <summary>One attempt in the window, measured every second.</summary>
    public static void ShowMatch(WindowHost host, string folder)
    {
        var view = new PanelView("GameUI", () => KickOff.Start()) { Stage = ViewStage.Menu };
        host.Restart(ViewPlayer.Setup(view, folder));
        var player = new ViewPlayer(view, host.Skip);
        player.ReachStage();
        SkipLessons();
        player.Show(2);
        var (match, costs) = (Matches.Current!, new List<FrameCost>());
        while (match.curState != ShotState.Wait)
        {
            PlayerControl.self!.SetInvincible(2);
            costs.Add(FrameCost.Measure($"{Master.gameMode}, {match.curState}", host));
            for (var frame = 0; frame < 50; frame++) host.Skip();
        }
        FrameCost.PrintWorst("moment of a football match", costs);
    }

    static void SkipLessons()
    {
        FootballLessons.WorldCupTutorialEnd();
        FootballLessons.ShootGoalTutorialEnd();
    }

    /// <summary>For each tournament the matches won before the first loss.</summary>
    static List<int> StagesWon(Round round, float aim) => [.. Enumerable.Range(0, Tournaments).Select(_ =>
    {
        Tournament.Restart();
        for (var won = 0; won < Tournament.Stages; won++)
        {
            ItemManager.instance!.AddItem(ItemID.WorldCupTicket, 1);
            round.ToBracket().ToMatch().PlayMatch(new(round.Host, Skill.Perfect) { ShotAim = aim }, 1 / 30f).CloseAllAbove(UIPanelNames.ROLEUI);
            if (Tournament.IsLost) return won;
        }
        return Tournament.Stages;
    })];
}
