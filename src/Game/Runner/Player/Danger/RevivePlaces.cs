using Scamper.Game.MapFlow;

namespace Scamper.Game.Runner;

/// <summary>Finds the place at which a revived runner goes on.</summary>
static class RevivePlaces
{
    /// <summary>The step of the search for solid ground, and the run-up that the runner gets to its edge.</summary>
    const float Stride = 5, RunUp = 60;

    /// <summary>On template roads: the start of the next road, or of the path of a loop.</summary>
    public static SceneObject? OnTemplateRoad(bool isOnLoop)
    {
        var chain = MapManager.Instance;
        if (chain?.curMap?.Get<MapNode>() is null) return null;
        if (isOnLoop) return chain.curMap.GetBelow<SplineStart>()?.Owner;
        var start = chain.nextMap?.Get<IRoad>()?.Entry(null);
        return start?.Get<RecycleRoadTrigger>() is null ? start : chain.nextMap!.GetBelow<SplineStart>()?.Owner;
    }

    /// <summary>On a segment road: where the runner died or, if that is over a gap, a run-up before it.</summary>
    public static TrackInfo OnTrack(Ground ground, TrackInfo diedAt)
    {
        var place = diedAt.ground == ground ? diedAt : ground.At(0);
        if (!IsFirm(place))
        {
            while (place.id >= 0 && !IsFirm(place)) place -= Stride;
            if (place.id >= 0) place -= RunUp;
        }
        return place.id < 0 ? ground.At(0) : place;
    }

    static bool IsFirm(TrackInfo place) =>
        Physics.Ray(place.GetCurrentTrackPosition() + Maths.Up * 10, -Maths.Up, 20, out var hit, triggers: false)
        && !hit.Object.Tag.StartsWith("Dead", StringComparison.Ordinal);
}
