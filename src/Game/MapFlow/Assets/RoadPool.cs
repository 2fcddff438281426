/*
 * Keeps one list of idle roads per resting name; Put appends a road, and Take removes from the
 * front and leaves switching it on to the caller.
 */
namespace Scamper.Game.MapFlow;

/// <summary>The pool of inactive roads.</summary>
sealed class RoadPool(SceneObject home)
{
    readonly Dictionary<string, List<SceneObject>> waiting = [];

    /// <summary>The number of roads in the pool.</summary>
    public int Count => waiting.Values.Sum(roads => roads.Count);

    /// <summary>
    /// A name stays listed after its last road is taken, because Take keeps the emptied list.
    /// </summary>
    public IEnumerable<string> Names => waiting.Keys;

    public int CountOf(string name) => waiting.GetValueOrDefault(name)?.Count ?? 0;

    public void Put(SceneObject road)
    {
        road.Active = false;
        road.Position = AssetManager.initLocation;
        // MapChain renames a road when it lays it, so the resting name serves as key.
        road.Name = RoadName.Resting(road.Name);
        if (RoadName.SceneOf(road.Name) == 0) return;
        if (!waiting.TryGetValue(road.Name, out var roads)) waiting[road.Name] = roads = [];
        if (roads.Contains(road))
        {
            EngineLog.Error($"{road} already exist");
            roads.Remove(road);
            road.Destroy();
            return;
        }
        road.Parent = home;
        roads.Add(road);
    }

    /// <summary>Takes the oldest pooled road of that name, or null.</summary>
    public SceneObject? Take(string name)
    {
        if (!waiting.TryGetValue(name, out var roads)) return null;
        while (roads.Count > 0)
        {
            var road = roads[0];
            roads.RemoveAt(0);
            // A road destroyed while pooled is dropped here; until then the counts include it.
            if (!road.Alive()) continue;
            road.Parent = null;
            return road;
        }
        return null;
    }
}
