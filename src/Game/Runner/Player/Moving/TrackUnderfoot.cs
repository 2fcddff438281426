using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;
using Scamper.Game.Spawning;

namespace Scamper.Game.Runner;

/// <summary>Tells from a ray hit on a segment road which of its parallel tracks was hit.</summary>
static class TrackUnderfoot
{
    /// <summary>The track's number; -1 where the hit object does not tell it.</summary>
    public static int GetPathId(RayHit hit, Ground ground)
    {
        const string Track = "track";
        if (hit.Object.Get<BuildPathSelect>() is { } path) return path.pathId == 0 ? ground.roadID : path.pathId;
        if (hit.Mesh is not { Uvs.Count: > 0 } || hit.Object.GetAbove<ObstacleComponent>() is not null) return -1;
        for (var above = hit.Object; above is not null; above = above.Parent)
            if (above.Name.StartsWith(Track, StringComparison.Ordinal) && int.TryParse(above.Name.AsSpan(Track.Length), out var number)) return number;
        ZeltoLog.Error($"路径检测错误，跳过检测，装饰物({GetBuildName(hit.Object)})做道路时未指明路径");
        return -1;
    }

    /// <summary>The name of the decoration that contains an object.</summary>
    static string GetBuildName(SceneObject part)
    {
        for (var at = part; at.Parent is { } above; at = above)
            if (above.Get<BuildGroupNew>() is not null) return at.Name;
        return "";
    }
}
