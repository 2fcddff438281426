namespace Scamper.Engine;

/// <summary>The camera and light of one pass.</summary>
/// <param name="Number">Different for each view of each frame.</param>
/// <param name="ToScreen">The view-projection matrix, relative to the eye. It is the one place where the left-handed axes are mirrored.</param>
internal readonly record struct View(int Number, Matrix4x4 ToScreen, Atmosphere Air, bool HasFog)
{
    /// <summary>Degrees by which the sun is turned about the upright.</summary>
    public float SunHeading { get; init; }
}
