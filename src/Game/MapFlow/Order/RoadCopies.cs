namespace Scamper.Game.MapFlow;

/// <summary>How many copies of each road have to be ready: by scene, and within it by the road's number.</summary>
public sealed class RoadCopies : Dictionary<int, Dictionary<int, LoadMapInfo>>
{
    /// <summary>The roads of a scene, which are added as an empty table if there are none yet.</summary>
    public Dictionary<int, LoadMapInfo> Of(int scene) => TryGetValue(scene, out var roads) ? roads : this[scene] = [];

    /// <summary>Adds the needs of another level order. A run follows one at a time, so a road that both name needs only the larger number.</summary>
    public void Merge(RoadCopies other)
    {
        foreach (var (scene, roads) in other)
            foreach (var (id, info) in roads)
                if (!Of(scene).TryGetValue(id, out var known) || known.num < info.num) this[scene][id] = info;
    }
}
