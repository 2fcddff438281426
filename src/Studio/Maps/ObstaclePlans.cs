using Scamper.Game.Obstacles;
using Scamper.Game.Track;

namespace Scamper.Studio.Maps;

/// <summary>Puts the obstacles of a map into their lanes.</summary>
static class ObstaclePlans
{
    public const float LaneWidth = 15;

    public const string Folder = "障碍物";

    /// <summary>The plans of a map, or of a segment road together with the one beside it.</summary>
    /// <param name="segment">The segment that they go into; none for a template road.</param>
    public static IEnumerable<ObstaclePlan> Of(LaidRoad road, SegmentSequence? segment, params RoadMap[] maps)
    {
        for (var number = 1; number <= maps[0].Plans; number++)
        {
            var plan = new ObstaclePlan();
            foreach (var (name, pose) in maps.SelectMany(map => Placed(map, number, road))) plan.Add(name, pose, segment);
            yield return plan;
        }
    }

    /// <summary>The templates of a plan's obstacles, each with its place.</summary>
    public static IEnumerable<(string Name, RoadPose Pose)> Placed(RoadMap map, int plan, LaidRoad road)
    {
        var turns = new Dictionary<char, int>();
        foreach (var (stretch, row, start) in map.RowsInStretches)
            foreach (var (lane, letter) in row.Lanes[plan].Index())
            {
                if (letter == '.') continue;
                var names = map.Legend.ObstaclesOn(stretch, letter);
                // Each plan starts at another name, so that the plans differ.
                var turn = turns[letter] = turns.GetValueOrDefault(letter, plan) + 1;
                var at = map.PoseAt(start + MapRow.Length / 2);
                var place = at.Beside((lane - 1) * LaneWidth);
                var pose = at with { Position = place with { Y = road.HeightAt(place) } };
                yield return (names[turn % names.Length], pose);
                if (start >= map.ForkAt) yield return (names[turn % names.Length], Fork.Mirrored(pose));
            }
    }

    public static string FileOf(string name) => TemplateFile.Of($"{Folder}/{name}");

    public static ObstacleComponent? Find(string name) => PrototypeOf(name)?.Get<ObstacleComponent>();

    public static ObstacleContainer? FindContainer(string name) => PrototypeOf(name)?.Get<ObstacleContainer>();

    public static SceneObject? PrototypeOf(string name) => Content.Load<Template>($"{Folder}/{name}")?.Prototype;
}
