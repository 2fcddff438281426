namespace Scamper.Game;

/// <summary>How a kind of road is laid and looks.</summary>
public class TrackMaterial : Component
{
    /// <summary>The distance between two cross-sections.</summary>
    public int WAYPOINT_INTERPOLATION_RESOLUTION = 8;

    public TrackMaterialType type;
}
