using System.Diagnostics;
using Scamper.Game;
using Scamper.Game.App;
using Scamper.Game.Progression;
using Scamper.Game.Store;

namespace Scamper.Bench;

/// <summary>The start, browsing through all roles and pets, and the shop. It must be the first thing that the process does.</summary>
static class MenuBench
{
    public static void Run(WindowHost host, string folder)
    {
        host.Restart(Launch.Setup(folder).WithFilm() with { Seed = 1 });
        while (MainUI.instance is null)
        {
            // Enter ends the film.
            InputQueue.Report(Clock.Frame % 2 == 0 ? InputReport.Kind.KeyDown : InputReport.Kind.KeyUp, (int)Key.Enter);
            host.Step();
        }
        Figure.AtMost("seconds from start to the menu, skipping the film", (Clock.Now - Process.GetCurrentProcess().StartTime).TotalSeconds, 3);
        Launch.SkipLessons();
        MainUI.LeaveForHub();
        Figure.AtMost("milliseconds of the longest frame of a role switch", LongestSwitch(host), 50);
        Figure.AtMost("milliseconds of the longest turn of a page of pets", LongestTurn(host), 100);
        Figure.AtMost("milliseconds of the first opening of the shop", FrameCost.MillisecondsOf(() =>
        {
            ShopUI.Show(null, true);
            host.Step(HeadlessHost.FrameTime);
        }), 100);
    }

    /// <summary>Only the game's logic is timed.</summary>
    static double LongestSwitch(WindowHost host)
    {
        double longest = 0;
        for (var role = 0; role < RoleManager.instance!.RoleCount; role++)
        {
            RoleUI.instance!.carousel.OnClickNextRole();
            // The next role is read while the last one walks out, so the frames take their real time.
            for (; RoleUI.instance.Is_Lock; Thread.Sleep(TimeSpan.FromSeconds(HeadlessHost.FrameTime)))
                longest = Math.Max(longest, FrameCost.MillisecondsOf(host.Skip));
            host.Step(HeadlessHost.FrameTime);
        }
        return longest;
    }

    /// <summary>The press and the first frame that draws the new page, with all pets hatched.</summary>
    static double LongestTurn(WindowHost host)
    {
        Outfit.HatchAllPets();
        PetUI.Show(0);
        host.Step(HeadlessHost.FrameTime);
        return PetUI.instance!.m_Pages.Max(_ => FrameCost.MillisecondsOf(() =>
        {
            PetUI.instance.OnClickNextButton();
            host.Step(HeadlessHost.FrameTime);
        }));
    }
}
