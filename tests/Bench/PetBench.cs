/*
 * Measures a window in two stages that build on each other. Run starts the game in a sandbox, goes
 * to the hub, and unlocks all pets and a pair of shoes; then it measures the pet screen and its
 * page turns, closes the screen and measures an endless run. The host is declared after the
 * sandbox and so is disposed before it, while the folder still exists.
 */
using System.Diagnostics;
using Scamper.Game;
using Scamper.Game.App;
using Scamper.Game.MapFlow;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.Runner;
using Scamper.Studio.Playing;

namespace Scamper.Bench;

/// <summary>The pet screen with all pets hatched, and a run with a companion and shoes.</summary>
static class PetBench
{
    public static void Run()
    {
        using var sandbox = new Sandbox();
        using var host = new WindowHost(Launch.Setup(sandbox.Folder) with { Seed = 1 }, 960);
        GameUI.is_Guide = false;
        while (MainUI.instance is null) host.Step(HeadlessHost.FrameTime);
        AssetManager.self!.isShowStartScene = false;
        MainUI.LeaveForHub();
        var pets = PetManager.instance!;
        foreach (var pet in pets.Rows)
        {
            pet.dealSuccess(DealReason.Unlock, pet.maxLevel);
            // Each pass also makes its pet the current one, so the last row is the companion in
            // the run.
            pets.SavePetHatchState(pets.cur_PetId = pet.itemId, HatchState.HatchConfirmed);
        }
        ShoesManager.instance!.Find(ShoesManager.FirstPair)!.Own();

        PetUI.Show(0);
        MenuBench.Measure("the pet screen", host);
        // The pages only set the number of turns; each call presses next once from wherever the
        // last one stopped.
        Console.WriteLine($"longest turn of a page of pets  {PetUI.instance!.m_Pages.Max(_ => TurnPage(host)):F0} ms   (at most 100)");
        PetUI.instance.OnClose();

        RoleUI.instance!.OnClickStartEndlessGame();
        PlayerControl.self!.life = int.MaxValue;
        MenuBench.Measure("a run with pet and shoes", host);
    }

    /// <summary>The milliseconds of the press and of the first frame that draws the new page.</summary>
    static double TurnPage(WindowHost host)
    {
        var start = Stopwatch.GetTimestamp();
        PetUI.instance!.OnClickNextButton();
        host.Step(HeadlessHost.FrameTime);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
