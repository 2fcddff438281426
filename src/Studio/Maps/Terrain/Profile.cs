namespace Scamper.Studio.Maps;

/// <summary>A point of a cross-section of the land.</summary>
/// <param name="Aside">From the middle of the road.</param>
/// <param name="Height">Above the road.</param>
/// <param name="Colour">That of the band from here outwards, as 0xRRGGBB.</param>
/// <param name="Rough">How far the point strays by chance.</param>
/// <param name="IsSoft">Whether that band is lit evenly, as cloud is, and not facet by facet.</param>
public readonly record struct Contour(float Aside, float Height, uint Colour, float Rough = 0, bool IsSoft = false);

/// <summary>One side of the land in cross-section, from below the middle of the road outwards.</summary>
public sealed class Profile(params Contour[] contours)
{
    /// <summary>Every profile is read at this many points, so that any can follow any other.</summary>
    public const int Points = 11;

    public Contour this[int point] => contours[Math.Min(point, contours.Length - 1)];
}
