using Scamper.Game.Bridge;

namespace Scamper.Game.MapFlow;

/// <summary>Positions on the segment roads of a chain.</summary>
static class ChainGrounds
{
    /// <summary>The length of the ray that looks for ground, when running and when flying.</summary>
    const float GroundReach = 100, GroundReachInFlight = 1000;

    /// <summary>The segment road; none for a template road.</summary>
    public static Ground? GroundOf(ChainRoad? road) => road is not null && road.Road.Alive() ? road.Road.Get<Ground>() : null;

    /// <summary>Finds a place on the present road, on the next one or on the last one. False, and nothing changed, where it is on none of them.</summary>
    public static bool GetMoveDirection(this MapChain chain, Vector3 position, ref TrackInfo last) =>
        GroundOf(chain.Present)?.MoveDirection(position, ref last) == true
        || GetMoveDirectionByGround(position, GroundOf(chain.Ahead), ref last)
        || GetMoveDirectionByGround(position, GroundOf(chain.Passed), ref last);

    static bool GetMoveDirectionByGround(Vector3 position, Ground? ground, ref TrackInfo last)
    {
        var found = last;
        if (ground?.MoveDirection(position, ref found) != true || !InGround(position)) return false;
        last = found;
        return true;
    }

    static bool InGround(Vector3 pos) =>
        Physics.Ray(pos + Maths.Up * 10, -Maths.Up, Master.gameMode == GameMode.Fly ? GroundReachInFlight : GroundReach, out _, Layers.Mask("Ground"));
}
