using Scamper.Game.Bridge;

namespace Scamper.Game.MapFlow;

/// <summary>Positions on the segment roads of the chain.</summary>
public sealed partial class MapManager
{
    /// <summary>The length of the ray that looks for ground, when running and when flying.</summary>
    const float GroundReach = 100, GroundReachInFlight = 1000;

    /// <summary>The segment road that is run on, and the one ahead; none while that is a template road.</summary>
    public Ground? curGround => GroundOf(curMap);

    /// <inheritdoc cref="curGround"/>
    public Ground? nextGround => GroundOf(nextMap);

    /// <summary>Finds a place on the present road, on the next one or on the last one. False, and nothing changed, where it is on none of them.</summary>
    public bool GetMoveDirection(Vector3 position, ref TrackInfo last) =>
        curGround?.MoveDirection(position, ref last) == true
        || GetMoveDirectionByGround(position, nextGround, ref last)
        || GetMoveDirectionByGround(position, GroundOf(preMap), ref last);

    static bool GetMoveDirectionByGround(Vector3 position, Ground? ground, ref TrackInfo last)
    {
        var found = last;
        if (ground?.MoveDirection(position, ref found) != true || !InGround(position)) return false;
        last = found;
        return true;
    }

    static bool InGround(Vector3 pos) =>
        Physics.Ray(pos + Maths.Up * 10, -Maths.Up, Master.gameMode == GameMode.Fly ? GroundReachInFlight : GroundReach, out _, Layers.Mask("Ground"));

    static Ground? GroundOf(SceneObject? map) => map.Alive() ? map.Get<Ground>() : null;
}
