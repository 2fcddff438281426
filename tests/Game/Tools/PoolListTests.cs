using Scamper.Studio.Playing;

namespace Scamper.Tests;

/// <summary>The baked pool-size lists, in real runs.</summary>
public sealed class PoolListTests
{
    [Theory]
    [InlineData(false, false, 450)]
    [InlineData(true, false, 450)]
    [InlineData(false, true, 60)]
    public void TheListsSaveCopiesAndChangeNothingOnTheRoad(bool isSmallDevice, bool isFirstRun, float seconds)
    {
        var trial = new PoolTrial { IsSmallDevice = isSmallDevice, WayIn = round => round.ToMenu(withLessons: isFirstRun).ToHub().Start() };
        var (with, without) = (trial.Play(seconds), (trial with { HasLists = false }).Play(seconds));
        Assert.Empty(with.Errors);
        Assert.Equal(without.Lent, with.Lent);
        Assert.True(with.Copies < without.Copies, $"{with.Copies} copies with the lists, {without.Copies} without");
    }
}
