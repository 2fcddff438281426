namespace Scamper.Game.MapFlow;

/// <summary>Roads that wait, switched off, for their next turn.</summary>
sealed class RoadPool(SceneObject home)
{
    readonly Dictionary<string, List<SceneObject>> waiting = [];

    /// <summary>How many roads wait.</summary>
    public int Count => waiting.Values.Sum(roads => roads.Count);

    public void Put(SceneObject road)
    {
        road.Active = false;
        road.Position = AssetManager.initLocation;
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

    /// <summary>The road that has waited longest; none where none of that name waits.</summary>
    public SceneObject? Take(string name)
    {
        if (!waiting.TryGetValue(name, out var roads)) return null;
        while (roads.Count > 0)
        {
            var road = roads[0];
            roads.RemoveAt(0);
            if (!road.Alive()) continue;
            road.Parent = null;
            return road;
        }
        return null;
    }
}
