/*
 * Plays the same trial twice, with the pool-size lists and without them, and compares the two
 * runs. The way in is passed as a function, so that each run walks through the menu by itself and
 * starts afresh.
 */
using Scamper.Game.Football;
using Scamper.Studio.Playing;

namespace Scamper.Tests;

/// <summary>The baked pool-size lists, in real runs.</summary>
public sealed class PoolListTests
{
    [Theory]
    [InlineData(false, false, null, 450)]
    [InlineData(true, false, null, 450)]
    [InlineData(false, true, null, 60)]
    [InlineData(true, false, FootballDetour.Dribble, 40)]
    [InlineData(true, false, FootballDetour.HitBall, 40)]
    public void TheListsSaveCopiesAndChangeNothingOnTheRoad(bool isSmallDevice, bool isFirstRun, FootballDetour? detour, float seconds)
    {
        var trial = new PoolTrial
        {
            IsSmallDevice = isSmallDevice,
            WayIn = round =>
            {
                round.ToMenu(withLessons: isFirstRun).ToHub().Start();
                // Without a detour the run simply goes on from the hub's start.
                if (detour is { } football) GoldenBall.Enter(football);
            },
        };
        var (with, without) = (trial.Play(seconds), (trial with { HasLists = false }).Play(seconds));
        Assert.Empty(with.Errors);
        // What the pools lent must match between the runs; only then does the smaller number of
        // copies below mean a saving.
        Assert.Equal(without.Lent, with.Lent);
        Assert.True(with.Copies < without.Copies, $"{with.Copies} copies with the lists, {without.Copies} without");
    }
}
