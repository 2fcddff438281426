namespace Scamper.Game.MapFlow;

/// <summary>How one scene of the level order looks beyond its roads.</summary>
public sealed class Country
{
    public int Scene;

    /// <summary>The ring of distant shapes around the camera.</summary>
    public SceneObject Horizon = null!;

    /// <summary>As in <see cref="Atmosphere"/>.</summary>
    public Colour Zenith, Haze, SunColour, SkyLight;

    /// <summary>The country's blend weight in the current atmosphere, from 0 to 1.</summary>
    internal float Weight;
}
