namespace Scamper.Game.MapFlow;

/// <summary>A road that is laid.</summary>
/// <param name="Row">The level order's row for this use of the road; none where the order did not name it.</param>
public sealed record ChainRoad(SceneObject Road, MapConfig? Row)
{
    /// <summary>None where there is no road.</summary>
    public static ChainRoad? Of(SceneObject? road, MapConfig? row = null) => road is null ? null : new(road, row);
}
