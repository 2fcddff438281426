/*
 * Checks RandomGenerator against fixed numbers, since one seed has to give one sequence and Range
 * has to keep its bounds.
 */
namespace Scamper.Tests;

public sealed class RandomGeneratorTests
{
    [Fact]
    public void TheSameSeedGivesTheSameNumbers()
    {
        var random = new RandomGenerator();
        random.Init(1);
        ulong[] first = [random.NextRandom(), random.NextRandom(), random.NextRandom()];
        Assert.Equal([16807UL, 282475249, 1622650073], first);
        random.Reset();
        Assert.Equal(16807, random.valueInt);
        for (var i = 0; i < 1000; i++)
        {
            Assert.InRange(random.Range(3, 9), 3, 8);
            Assert.InRange(random.Range(-1f, 1f), -1, 1);
        }
        // A seed of zero only gives zeros, so both ranges return their lower bound.
        random.Init(0);
        Assert.Equal((0UL, 3, 3f), (random.NextRandom(), random.Range(3, 9), random.Range(3f, 9f)));
    }
}
