/*
 * Gives KindFactory a label and a constructor call for each waypoint modifier, the plain one
 * changing nothing.
 */
using Scamper.Game.LevelData;

namespace Scamper.Game.Track;

public sealed class WaypointModifierFactory() : KindFactory<WaypointModifier, WaypointModifierType>(
    (WaypointModifierType.None, "无", () => new()),
    (WaypointModifierType.CaveLighting, "CaveLightning", () => new WaypointModifierCaveLighting()))
{
    public static WaypointModifierFactory Instance { get; } = new();
}
