namespace Scamper.Game.Track;

/// <summary>Lamps along a cave: bright cross-sections at regular distances, and dark ones between them.</summary>
public sealed class WaypointModifierCaveLighting() : WaypointModifier(WaypointModifierType.CaveLighting)
{
    /// <summary>The next lamp stands at the first cross-section that is farther away than this.</summary>
    public float lightsDistance = 20;

    public Colour32 lightColor = Colour32.White, noLightColor = new(127, 127, 127);

    protected override void Modify(TrackWaypoint[] waypoints)
    {
        if (waypoints.Length < 2) return;
        var lastLit = float.NegativeInfinity;
        foreach (ref var waypoint in waypoints.AsSpan())
        {
            var lit = waypoint.trackDistanceAbsolute > lastLit + lightsDistance;
            if (lit) lastLit = waypoint.trackDistanceAbsolute;
            waypoint.trackColor = waypoint.sidewallColor = lit ? lightColor : noLightColor;
        }
    }
}
