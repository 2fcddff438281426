namespace Scamper.Game.Core;

/// <summary>A Park-Miller generator: the same seed gives the same numbers, so that a road can be built again. Seed 0 yields only 0, which callers use to
/// switch randomness off.</summary>
public sealed class RandomGenerator
{
    const ulong A = 16807, M = 2147483647;

    ulong originalSeed, seed;

    public void Init(int seed) => originalSeed = this.seed = (ulong)(long)seed;

    /// <summary>Begins the same sequence again.</summary>
    public void Reset() => seed = originalSeed;

    public ulong NextRandom() => seed = unchecked(seed * A) % M;

    public int randomSeed => valueInt;

    public int valueInt => unchecked((int)NextRandom());

    /// <summary>From 0 to 1.</summary>
    public float value => (float)(NextRandom() / (double)M);

    public float Range(float min, float max) => (max - min) * value + min;

    /// <summary>The upper bound itself comes up only when <see cref="value"/> is exactly 1.</summary>
    public int Range(int min, int max) => min + (int)((float)(max - min) * value);
}
