namespace Scamper.Game;

public sealed class WaypointModifierFactory() : KindFactory<WaypointModifier, WaypointModifierType>(
    (WaypointModifierType.None, "无", () => new()))
{
    public static WaypointModifierFactory Instance { get; } = new();
}
