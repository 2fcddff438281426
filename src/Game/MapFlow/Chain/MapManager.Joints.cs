namespace Scamper.Game.MapFlow;

/// <summary>Joins each road to the previous one.</summary>
public sealed partial class MapManager
{
    /// <summary>Puts a road to the exit of another, and opens it.</summary>
    /// <param name="type">1 for "End", 2 for "End2".</param>
    public void AddMapAtMap(SceneObject cur, SceneObject next, int type)
    {
        IRoad from = cur.Get<IRoad>()!, to = next.Get<IRoad>()!;
        isAwardMap = !IsWorldCupMode && from is MapNode { ID: var id } && IsAward(mapRandom.SceneID, id);
        SceneObject exit = from.Exit(type)!, entry = to.Entry(nextMapConfig)!;
        // With the road at the origin, the entry's world pose is its pose on the road.
        next.SetPose(Vector3.Zero, Quaternion.Identity);
        next.SetPose(Vector3.Zero, exit.Rotation * Quaternion.Conjugate(entry.Rotation));
        next.Position = exit.Position - entry.Position;
        if (from is Ground last) last.nextGround = to as Ground;
        if (to is Ground following) following.preGround = from as Ground;
        to.Open(nextMapConfig);
        if (to is Ground ground) ShowToySceneDoor(ground);
    }

    static bool IsAward(int scene, int road) => (scene, road) is (1, 26 or 27 or 28) or (2, 17 or 18);
}
