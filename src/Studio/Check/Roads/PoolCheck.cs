/*
 * Compares the lists of the SpawnManager's pool with the names that the maps' legends use, and
 * logs what is missing, misnumbered or listed twice. Run does all the comparing, and
 * PooledDecorations tells it which decorations of a map must come from the pool.
 */
using Scamper.Game.Spawning;
using Scamper.Studio.Maps;

namespace Scamper.Studio;

/// <summary>Finds things that maps place and the object pool does not know.</summary>
static class PoolCheck
{
    public static void Run(IReadOnlyList<RoadMap> maps)
    {
        const string Path = "Spawning/SpawnManager";
        if (Content.Load<Template>(Path)?.Prototype.Get<SpawnManager>() is not { } pool) return;
        // Numbers count from 1, so the name at index 0 must have the number 1. A name without a
        // number is passed over.
        foreach (var (place, name) in pool.prefabNames.Index())
            if (ObstaclePlans.Find(name)?.obstacleID is { } number && number != place + 1)
                Complain($"{name} has the number {number}, but is the {place + 1}. obstacle in the list");
        foreach (var name in maps.SelectMany(map => map.Legend.ObstacleNames).Distinct().Where(name => ObstaclePlans.FindContainer(name) is null)
            .Except(pool.prefabNames))
            Complain($"the obstacle {name} is not in the list");
        // The pool keeps what is idle by its name.
        foreach (var name in pool.prefabNames.Intersect(pool.buildNames)) Complain($"{name} is an obstacle and a decoration: one would come in the other's place");
        // Unlike an obstacle, a prop that is null or lacks a PropSpawn is reported too, because
        // null never equals its place.
        foreach (var (place, prop) in pool.props.Index())
            if (prop?.Prototype.Get<PropSpawn>()?.spawnID != place + 1) Complain($"{prop?.Name} is the {place + 1}. prop in the list, but has another spawnID");
        foreach (var name in maps.SelectMany(PooledDecorations).Distinct().Except(pool.buildNames))
            Complain($"the decoration {name} is not in the list");

        static void Complain(string what) => EngineLog.Error($"{Path}: {what}");
    }

    static IEnumerable<string> PooledDecorations(RoadMap map)
    {
        // Names that StillDecoration can read are left out, so only the rest must be in the pool's
        // list.
        var lively = map.Legend.Decorations.Values.SelectMany(decoration => decoration.Names).Where(name => StillDecoration.Read(name) is null);
        return RoadSegment.IsFor(map) ? lively.Append(RoadSegment.LandOf(map)) : lively;
    }
}
