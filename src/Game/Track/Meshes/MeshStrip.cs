namespace Scamper.Game.Track;

/// <summary>The kinds of strip that a mesh of the road is made of.</summary>
public enum MeshStrip
{
    Whole,

    /// <summary>One band on either side of the road, of two vertices each.</summary>
    TwoBands,

    /// <summary>A collision-only strip, without colours or texture.</summary>
    Unseen,
}
