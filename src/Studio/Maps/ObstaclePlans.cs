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
        for (var plan = 1; plan <= map.Plans; plan++) yield return Read(map, plan, road);
    }

    static List<ObstacleComponentFieldInfo> Read(RoadMap map, int plan, LaidRoad road)
    {
        var obstacles = new List<ObstacleComponentFieldInfo>();
        var turns = new Dictionary<char, int>();
        foreach (var (stretch, row, start) in map.RowsInStretches)
            foreach (var (lane, letter) in row.Lanes[plan].Index())
            {
                if (letter == '.') continue;
                var names = map.Legend.ObstaclesOn(stretch, letter);
                // Each plan lets another one begin.
                var turn = turns[letter] = turns.GetValueOrDefault(letter, plan) + 1;
                obstacles.Add(Place(names[turn % names.Length], map.PoseAt(start + MapRow.Length / 2), lane - 1, road));
            }
        return obstacles;
    }

    public static string FileOf(string name) => TemplateFile.Of($"{Folder}/{name}");

    public static ObstacleComponent? Find(string name) => Content.Load<Template>($"{Folder}/{name}")?.Prototype.Get<ObstacleComponent>();

    /// <summary>What the template says of itself, in its place on the road.</summary>
    static ObstacleComponentFieldInfo Place(string name, RoadPose at, int lane, LaidRoad road)
    {
        var info = Find(name)?.Serialized() ?? throw new FormatException($"{Folder}/{name} is no obstacle");
        var turn = Maths.Euler(0, at.Yaw, 0);
        var place = at.Position + turn.Turn(Maths.Right) * (lane * LaneWidth);
        (info.localPosition, info.localRotation, info.localScale) = (place with { Y = road.HeightAt(place) }, turn, Vector3.One);
        return info;
    }
}
