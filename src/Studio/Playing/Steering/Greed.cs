namespace Scamper.Studio.Playing;

/// <summary>What a player does about the power-ups and mounts on the road.</summary>
public enum Greed
{
    /// <summary>He takes them as he does coins, when they come next.</summary>
    AsTheyCome,

    /// <summary>He leaves coins for them.</summary>
    TakesAll,

    /// <summary>He steps out of their lanes where that does no harm.</summary>
    TakesNone,
}
