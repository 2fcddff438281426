namespace Scamper.Game.MapFlow;

/// <summary>Three roads in a row: the one that was passed last, the one under the runner, and the one ahead of him.</summary>
public sealed class MapChain(MapManager manager)
{
    public ChainRoad? Passed { get; private set; }
    public ChainRoad? Present { get; private set; }
    public ChainRoad? Ahead { get; private set; }

    /// <summary>The name of the road that advanced the chain last. Each road may do so once.</summary>
    public string nextRoadName { get; set; } = "";

    /// <summary>Makes a road that the caller has placed the present one.</summary>
    public void BeginOn(ChainRoad road)
    {
        Present = road;
        nextRoadName = "";
    }

    /// <summary>Moves each road one place back. The caller lays a new one ahead.</summary>
    /// <param name="recyclesPassed">Whether the road that was passed last goes now. Otherwise the caller removes it later.</param>
    public void Advance(bool recyclesPassed = true)
    {
        if (recyclesPassed) RecyclePassed();
        Passed = Present;
        Present = Ahead;
        Ahead = null;
    }

    /// <summary>Joins a road to the present one. Without one the chain ends there.</summary>
    /// <param name="exit">The exit of the present road: 1, or 2 on a fork.</param>
    public void Lay(ChainRoad? road, int exit = 1)
    {
        Ahead = road;
        if (road is null) return;
        road.Road.Name = RoadName.Laid(road.Road.Name);
        AddMapAtMap(Present!.Road, road, exit);
    }

    public void RecyclePassed()
    {
        manager.DestroyMap(Passed?.Road);
        Passed = null;
    }

    /// <summary>Takes all roads out.</summary>
    public void Clear()
    {
        RecyclePassed();
        manager.DestroyMap(Present?.Road);
        manager.DestroyMap(Ahead?.Road);
        Present = null;
        Ahead = null;
    }

    /// <summary>Puts a road to the exit of another, and opens it.</summary>
    static void AddMapAtMap(SceneObject cur, ChainRoad next, int exit)
    {
        var (road, row) = next;
        IRoad from = cur.Get<IRoad>()!, to = road.Get<IRoad>()!;
        SceneObject end = from.Exit(exit)!, start = to.Entry(row)!;
        // With the road at the origin, the entry's world pose is its pose on the road.
        road.SetPose(Vector3.Zero, Quaternion.Identity);
        road.SetPose(Vector3.Zero, end.Rotation * Quaternion.Conjugate(start.Rotation));
        road.Position = end.Position - start.Position;
        if (from is Ground last) last.nextGround = to as Ground;
        if (to is Ground following) following.preGround = from as Ground;
        to.Open(row);
    }
}
