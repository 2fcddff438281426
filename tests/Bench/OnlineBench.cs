/*
 * Measures the online modes in two separate ways. Run needs no window: it lets a bot play duels
 * and compares the allocations of a tracked run with those of a plain one, each in its own
 * sandbox. ShowLongList takes a window, brings the competition screen to its resting state, and
 * times filling and scrolling a long ranking there.
 */
using Scamper.Game;
using Scamper.Game.App;
using Scamper.Game.Online;
using Scamper.Game.Platform;
using Scamper.Game.Runner;
using Scamper.Game.Tools;
using Scamper.Game.UIKit;
using Scamper.Phone;
using Scamper.Studio.Playing;

namespace Scamper.Bench;

/// <summary>How fair the single PKs are, and what the tracker and a long ranking cost.</summary>
static class OnlineBench
{
    /// <summary>
    /// With 100 duels the number of wins can be read as a percentage.
    /// </summary>
    const int Duels = 100, TrackedFrames = 3600, Rows = 100;

    public static void Run()
    {
        Figure.Between($"PKs of {Duels} that a beginner wins", Wins(Skill.Beginner), 35, 65);
        Figure.Between($"PKs of {Duels} that a good player wins", Wins(Skill.Good), 35, 65);
        // Both runs use the same bot and frame count, so what they allocate alike cancels out in
        // the difference.
        Figure.AtMost("bytes that the tracker adds to a steady frame", SteadyBytes(withTracker: true) - SteadyBytes(withTracker: false), 0);
    }

    public static void ShowLongList(WindowHost host, string folder)
    {
        var view = new PanelView("CompetitionUI", CompetitionUI.Show);
        host.Restart(ViewPlayer.Setup(view, folder));
        // Only logic runs on the way to the stage, since the player advances the host by Skip; the
        // first Step comes after the screen is shown.
        var player = new ViewPlayer(view, host.Skip);
        player.ReachStage();
        player.Show(view.Rest);
        host.Step(HeadlessHost.FrameTime);

        var names = VirtualPhone.Current!.Profile.Boards.Nicknames;
        // Ranks start at 1, so the nicknames must reach index 100. The integer division gives
        // falling scores: 900000, 450000, 300000 and so on.
        var entries = Enumerable.Range(1, Rows).Select(rank => new VantoroUserInfo { rank = rank, nickName = names[rank], score = $"{900000 / rank}" });
        var record = new CompetitionData { otherRankInfos = [.. entries] };
        var ranking = CompetitionUI.instance!.ranking;
        Figure.AtMost($"milliseconds to fill and draw a list of {Rows} rows", FrameCost.MillisecondsOf(() =>
        {
            ranking.Show(record);
            host.Step(HeadlessHost.FrameTime);
        }), 100);
        Figure.AtLeast("frames a second while it scrolls", FrameCost.BestOf(() =>
        {
            // Moving the content before each step gives every timed frame a new scroll position to
            // draw.
            ranking.m_ItemList.Content.Owner.LocalPosition += new Vector3(0, 60, 0);
            host.Step(HeadlessHost.FrameTime);
        }).Rate, 45);
    }

    /// <summary>The bot plays each PK until his first death.</summary>
    static int Wins(Skill skill)
    {
        using var sandbox = new Sandbox();
        var round = new Round(sandbox.Start(folder => Launch.Setup(folder))).ToMenu().ToChallenges();
        var wins = 0;
        for (var duel = 0; duel < Duels; duel++)
        {
            ItemManager.instance!.AddItem(ItemID.Coin, 600);
            round.StartDuel(ChallengeType.对战赢金币).Play(skill, frameTime: 1 / 30f).GiveUp();
            // The result is read before the panels are closed and the ranking button leads back
            // for the next duel.
            if (ChallengeManager.instance!.duels.vsUIState == VSState.Win) wins++;
            round.CloseAllAbove(UIPanelNames.RESULTUI).Press(nameof(ResultUI.OnClickRankBtn));
        }
        return wins;
    }

    /// <summary>What the median frame of a minute's run allocates.</summary>
    static long SteadyBytes(bool withTracker)
    {
        using var sandbox = new Sandbox();
        var round = new Round(sandbox.Start(folder => Launch.Setup(folder))).ToMenu();
        if (withTracker) round.ToChallenges().ToList(ChallengeType.全民抢金币).StartArena();
        else round.ToHub().Start();
        PlayerControl.self!.life = int.MaxValue;
        var (bot, bytes) = (new Bot(round.Host, Skill.Perfect), new long[TrackedFrames]);
        foreach (ref var frame in bytes.AsSpan())
        {
            // The bot acts before the counter is read, so its own allocations stay out of the
            // figure.
            bot.Act();
            var before = GC.GetAllocatedBytesForCurrentThread();
            round.Host.Step();
            frame = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        // Sorting 3600 frames and taking index 1800 gives the upper median, which a few frames
        // with large allocations can't move.
        return bytes.Order().ElementAt(TrackedFrames / 2);
    }
}
