namespace Scamper.Studio.Sounds;

/// <summary>Seeded white noise, so that every bake gives the same bytes.</summary>
public struct Noise(uint seed)
{
    uint state = seed * 2654435761 + 1;

    /// <summary>From -1 to 1.</summary>
    public float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (int)state / (float)int.MaxValue;
    }
}
