namespace Scamper.Game;

/// <summary>How one road follows another.</summary>
public sealed partial class MapManager
{
    /// <summary>Puts a road to the exit of another, and opens it.</summary>
    /// <param name="type">1 for "End", 2 for "End2".</param>
    public void AddMapAtMap(SceneObject cur, SceneObject next, int type)
    {
        MapNode from = cur.Get<MapNode>()!, to = next.Get<MapNode>()!;
        isAwardMap = IsAward(mapRandom.SceneID, from.ID);
        SceneObject exit = (type == 2 ? from.EndPoint2 : from.EndPoint)!, entry = to.StartPoint!;
        next.Rotation = exit.Rotation * Quaternion.Conjugate(entry.LocalRotation);
        next.Position = exit.Position - next.Rotation.Turn(entry.LocalPosition);
        to.Open();
        if (nextMapConfig is { } config) to.ShowObstacles(config.obstacleID);
    }

    static bool IsAward(int scene, int road) => (scene, road) is (1, 26 or 27 or 28) or (2, 17 or 18);
}
