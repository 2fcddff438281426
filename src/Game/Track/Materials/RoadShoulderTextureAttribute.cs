namespace Scamper.Game.Track;

/// <summary>A strip beside the road and its part of the texture.</summary>
public sealed class RoadShoulderTextureAttribute
{
    /// <summary>In pixels: left, top, width and height.</summary>
    public Vector4 textureRect;

    /// <summary>The length of road over which the texture runs once.</summary>
    public float textureLen = 32;

    public float shoulderWidth;

    /// <summary>Degrees by which the strip rises away from the road.</summary>
    public float angle;

    public bool isFlipX, isFlipY;

    /// <summary>From the inner edge to the outer one: away from the road, and up.</summary>
    public Vector2 Extent => TrackPoint.Slope(shoulderWidth, angle);
}
