using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;

namespace Scamper.Game.Runner;

/// <summary>Removes solid things that the runner has smashed from their road, until that is used again.</summary>
static class Smashing
{
    /// <summary>The thing that a solid part belongs to. What stands directly on a road, or in a random row, is a thing by itself.</summary>
    public static SceneObject WholeOf(SceneObject part)
    {
        if (part.Parent is not { } parent || part.Name is "Tiger" or "TigerRun") return part;
        if (parent.Get<MapNode>() is not null || parent.Get<RandomObstacle>() is not null) return part;
        return part.Name == "sdaf1a23s1" ? parent.Parent?.Parent ?? parent : parent;
    }

    /// <summary>Hides an object until its road is reused. On a segment road it is restored when its parent is reused.</summary>
    public static void Smash(SceneObject? thing)
    {
        if (!thing.Alive()) return;
        if (thing.GetAbove<MapNode>() is { } road) road.obstacleList.Add(thing);
        else thing.Parent?.GetOrAdd<Mender>().Broken.Add(thing);
        thing.Active = false;
    }

    /// <summary>Smashes an object, and sends a copy of it flying ahead of the runner.</summary>
    public static void Ram(SceneObject thing)
    {
        KickFlyaway.SendCopyOf(thing);
        Smash(thing);
    }
}
