using System.Diagnostics;
using Scamper.Game;
using Scamper.Game.App;
using Scamper.Game.MapFlow;
using Scamper.Game.Progression;
using Scamper.Game.Store;
using Scamper.Game.UIKit;
using Scamper.Studio.Playing;

namespace Scamper.Bench;

/// <summary>The peak resident set of a process that plays one game in the window, from the film on: all roles and pets, the shop, ten runs,
/// and a journey through all countries.</summary>
static class MemoryBench
{
    const int Runs = 10, RunSeconds = 30, FramesPerPicture = 60;

    /// <summary>Plays in a process of its own, which holds nothing of the other benches.</summary>
    public static void Run()
    {
        using var player = Process.Start(Environment.ProcessPath!, [typeof(MemoryBench).Assembly.Location, "memory"]);
        player.WaitForExit();
        if (player.ExitCode != 0) throw new InvalidOperationException("The game whose memory is measured has failed");
    }

    public static void Play(WindowHost window, string folder)
    {
        var host = new HeadlessHost(Launch.Setup(folder).WithFilm());
        Screen.Show();
        // One picture a second uploads all that a player would see: nothing crosses the view faster.
        host.Stepped += () =>
        {
            if (Clock.Frame % FramesPerPicture == 0) window.Draw();
        };
        while (MainUI.instance is null) host.Step();
        var round = new Round(host).ToMenu();
        PrintPeak("at the menu");
        Browse(round.ToHub());
        PrintPeak("after all roles and pets, and the shop");
        for (var run = 0; run < Runs; run++) round.Start().Play(Skill.Perfect, RunSeconds).Die().GiveUp().Again();
        PrintPeak($"after {Runs} runs");
        round.Start();
        // A profile's first journey leaves the mountains out.
        ThemeChange.PlayFlyTimer = 1;
        foreach (var _ in Journey.Frames())
            if (!round.DeclineVideo()) host.Step();
        Figure.AtMost("megabytes of memory at the peak, after all countries", Peak, 500);
    }

    static long Peak => Process.GetCurrentProcess().PeakWorkingSet64 >> 20;

    static void PrintPeak(string when) => Figure.Plain($"  megabytes {when}", Peak);

    static void Browse(Round round)
    {
        for (var role = 0; role < RoleManager.instance!.RoleCount; role++)
        {
            RoleUI.instance!.carousel.OnClickNextRole();
            round.WaitFor("the next role", () => !RoleUI.instance.Is_Lock).Host.Run(1);
        }
        Outfit.HatchAllPets();
        PetUI.Show(0);
        foreach (var _ in PetUI.instance!.m_Pages)
        {
            round.Host.Run(1);
            PetUI.instance.OnClickNextButton();
        }
        round.CloseAllAbove(UIPanelNames.ROLEUI);
        foreach (var showsDiamonds in (bool[])[true, false])
        {
            ShopUI.Show(null, showsDiamonds);
            round.Host.Run(1);
            round.CloseAllAbove(UIPanelNames.ROLEUI);
        }
    }
}
