using Scamper.Game.LevelData;

namespace Scamper.Game.Track;

public enum WaypointModifierType { None = 0, CaveLighting = 1 }

/// <summary>Changes the dense path of a chunk just before meshes are made from it. This kind changes nothing.</summary>
public class WaypointModifier(WaypointModifierType type = WaypointModifierType.None) : KindRecord<WaypointModifierType>(type)
{
    public void Modify(TrackChunk chunk) => Modify(chunk.interpolatedWaypoints);

    protected virtual void Modify(TrackWaypoint[] waypoints) { }
}
