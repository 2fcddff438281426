using Scamper.Game.Obstacles;

namespace Scamper.Studio.Maps;

/// <summary>Puts the obstacles of a map into their lanes.</summary>
static class ObstaclePlans
{
    public const float LaneWidth = 15;

    public const string Folder = "障碍物";

    /// <summary>One list for each plan of the map.</summary>
    public static IEnumerable<List<ObstacleComponentFieldInfo>> Of(RoadMap map, LaidRoad road)
    {
        for (var plan = 1; plan <= map.Plans; plan++) yield return [.. Placed(map, plan, road).Select(Describe)];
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
                // Each plan lets another one begin.
                var turn = turns[letter] = turns.GetValueOrDefault(letter, plan) + 1;
                var at = map.PoseAt(start + MapRow.Length / 2);
                var place = at.Position + Maths.Euler(0, at.Yaw, 0).Turn(Maths.Right) * ((lane - 1) * LaneWidth);
                yield return (names[turn % names.Length], at with { Position = place with { Y = road.HeightAt(place) } });
            }
    }

    public static string FileOf(string name) => TemplateFile.Of($"{Folder}/{name}");

    public static ObstacleComponent? Find(string name) => Content.Load<Template>($"{Folder}/{name}")?.Prototype.Get<ObstacleComponent>();

    /// <summary>What the template says of itself, in its place on the road.</summary>
    static ObstacleComponentFieldInfo Describe((string Name, RoadPose Pose) placed)
    {
        var info = Find(placed.Name)?.Serialized() ?? throw new FormatException($"{Folder}/{placed.Name} is no obstacle");
        (info.localPosition, info.localRotation, info.localScale) = (placed.Pose.Position, Maths.Euler(0, placed.Pose.Yaw, 0), Vector3.One);
        return info;
    }
}
