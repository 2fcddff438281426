namespace Scamper.Studio.Playing;

/// <summary>What a player does about the power-ups and mounts on the road.</summary>
public enum Greed
{
    /// <summary>The bot takes them as it does coins, when they come next.</summary>
    AsTheyCome,

    /// <summary>The bot leaves coins for them.</summary>
    TakesAll,

    /// <summary>The bot steps out of their lanes where that does no harm.</summary>
    TakesNone,
}
