/*
 * Plays the same run of 36000 frames three times with a bot, without a window, and judges what a
 * frame of game logic costs in time and memory. Play sets up a phone, goes through the menu and
 * the hub into the run and takes one Sample per frame; Run merges the repeats frame by frame and
 * prints the figures beside their limits. The merge relies on frame i being the same moment in all
 * repeats.
 */
using System.Diagnostics;
using Scamper.Game;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Studio.Playing;

namespace Scamper.Bench;

/// <summary>Ten minutes of a run with HUD, pet and shoes, without a window, through all countries. The bot's own thinking is not counted.</summary>
static class RunBench
{
    const int Frames = 10 * 60 * 60, Repeats = 3;

    readonly record struct Sample(double Milliseconds, long Bytes, string Road, GameMode Mode);

    public static void Run()
    {
        // Equal seeds give equal runs, so the least of each frame's times is what the frame costs without the machine's hiccups.
        var runs = Enumerable.Range(0, Repeats).Select(_ => Play("default")).ToList();
        // Only the time is the least of the three runs; bytes, road and mode come from the last
        // one.
        var frames = runs[^1].Select((frame, i) => frame with { Milliseconds = runs.Min(run => run[i].Milliseconds) }).ToList();
        var longest = frames.MaxBy(frame => frame.Milliseconds);
        // Ten minutes are 600 game seconds, so reaching 300 means that the times of all frames add
        // up to 2 seconds or less.
        Figure.AtLeast("seconds of a run simulated in a second", Frames * HeadlessHost.FrameTime / (frames.Sum(frame => frame.Milliseconds) / 1000), 300);
        Figure.AtMost("milliseconds of the longest frame of logic", longest.Milliseconds, 16, $"{longest.Road}, {longest.Mode}");
        // Element 18000 of the sorted frames is 0 only if at least 18001 of them allocate nothing;
        // the others may allocate without breaking the limit.
        Figure.AtMost("bytes of a steady frame with pet and shoes (the median)", frames.Select(frame => frame.Bytes).Order().ElementAt(Frames / 2), 0);
        Figure.Plain("  frames in a hundred that allocate at all", 100.0 * frames.Count(frame => frame.Bytes > 0) / Frames);
        Figure.Plain("  bytes a frame, with joints and pickups", frames.Average(frame => frame.Bytes));
        var withAdverts = Play("adverts");
        Figure.AtMost("bytes allocated by a steady frame with adverts", withAdverts.Select(frame => frame.Bytes).Order().ElementAt(Frames / 2), 0);
        Figure.Plain("  frames in a hundred that allocate at all", 100.0 * withAdverts.Count(frame => frame.Bytes > 0) / Frames);
    }

    static Sample[] Play(string phone)
    {
        using var sandbox = new Sandbox();
        var host = sandbox.Start(folder => Launch.Setup(folder, phone: phone));
        var round = new Round(host).ToMenu();
        Outfit.PutOn();
        round.ToHub().Start();
        PlayerControl.self!.life = int.MaxValue;
        var (bot, samples) = (new Bot(host, Skill.Perfect), new Sample[Frames]);
        foreach (ref var sample in samples.AsSpan())
        {
            round.DeclineVideo();
            bot.Act();
            var (start, before) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
            host.Step();
            // The bytes are read before the sample is put together, so looking up the road and the
            // mode does not count as the frame's.
            var bytes = GC.GetAllocatedBytesForCurrentThread() - before;
            sample = new(Stopwatch.GetElapsedTime(start).TotalMilliseconds, bytes, MapManager.Instance!.curMap!.Name, Master.gameMode);
        }
        return samples;
    }
}
