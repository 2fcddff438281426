using Scamper.Game.Obstacles;
using Scamper.Studio.Maps;

namespace Scamper.Studio;

/// <summary>The measures that the checks of roads share, and their way to name a line of a map.</summary>
static class RoadRules
{
    public const float RunnerHeight = 12;

    /// <summary>Haze hides all beyond this distance, and only one road lies ahead.</summary>
    public const float Sight = 900;

    /// <summary>What spans the road hangs higher than this.</summary>
    const float Overhead = 20;

    static readonly Dictionary<string, float> Undersides = [];

    public static void Complain(this RoadMap map, int line, string problem) => EngineLog.Error($"{map.Name}, line {line}: {problem}");

    /// <summary>How far something drives until it meets the runner, if it sets out towards him when he is at a distance.</summary>
    public static float WayToMeeting(float distance, float speed, float runnerSpeed) => distance * speed / (speed + runnerSpeed);

    public static float TopOf(ObstacleComponent obstacle) => obstacle.ObstacleTrans.Get<BoxCollider>() is { } body ? body.Centre.Y + body.Size.Y / 2 : 0;

    /// <summary>How much room there is above the lanes.</summary>
    public static float UndersideOver(MapRow row, Legend legend) => (row.Left + row.Right)
        .Select(letter => legend.Decorations.GetValueOrDefault(letter))
        .Where(decoration => decoration?.Stance == Stance.AcrossTheRoad)
        .SelectMany(decoration => decoration!.Names)
        .Select(UndersideOf)
        .DefaultIfEmpty(float.MaxValue)
        .Min();

    static float UndersideOf(string decoration)
    {
        if (Undersides.TryGetValue(decoration, out var known)) return known;
        var made = StillDecoration.TemplateOf(decoration)!.Copy();
        var underside = made.GetAllBelow<MeshView>()
            .SelectMany(view => view.Mesh!.Positions.Select(view.Owner.ToWorld))
            .Where(point => MathF.Abs(point.X) < RoadShape.HalfWidth && point.Y > Overhead)
            .Select(point => point.Y)
            .DefaultIfEmpty(float.MaxValue)
            .Min();
        made.DestroyNow();
        return Undersides[decoration] = underside;
    }
}
